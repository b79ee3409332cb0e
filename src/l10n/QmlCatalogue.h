#pragma once

#include "l10n/AppLocalizations.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// How QML follows the language: every text is a property that changes with it, and a message with arguments joins them
// for its caller's binding.
class QmlCatalogue : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(QString localeName READ localeName NOTIFY localeChanged)
public:
    QmlCatalogue();

    QString localeName() const { return AppLocalizations::current().localeName(); }

signals:
    void localeChanged();

protected:
    // The current texts. A binding that calls a method isn't evaluated again by itself; this makes it depend on the
    // language.
    const AppLocalizations &observed() const;
};
