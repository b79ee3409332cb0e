#include "QmlCatalogue.h"

#include "LocalizationContext.h"

#include <QJSEngine>

QmlCatalogue::QmlCatalogue()
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &QmlCatalogue::localeChanged);
}

const AppLocalizations &QmlCatalogue::observed() const
{
    // The engine notes each property that is read while it evaluates a binding, also when C++ reads it.
    if (QJSEngine *engine = qjsEngine(this))
        engine->toScriptValue(const_cast<QmlCatalogue *>(this)).property(QStringLiteral("localeName"));
    return AppLocalizations::current();
}
