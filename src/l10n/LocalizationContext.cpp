#include "LocalizationContext.h"

#include "AppLocalizationsDe.h"
#include "AppLocalizationsEn.h"
#include "AppLocalizationsEs.h"
#include "AppLocalizationsFr.h"
#include "AppLocalizationsPt.h"
#include "AppLocalizationsZh.h"
#include "LanguageChoice.h"

#include <QRegularExpression>

#include <stdexcept>

template <typename Language> static const AppLocalizations &texts()
{
    static const Language language;
    return language;
}

const AppLocalizations &lookupAppLocalizations(const QString &locale)
{
    static const QRegularExpression separator(QStringLiteral("[-_]"));
    const QString language = locale.section(separator, 0, 0);
    if (language == u"de")
        return texts<AppLocalizationsDe>();
    if (language == u"en")
        return texts<AppLocalizationsEn>();
    if (language == u"es")
        return texts<AppLocalizationsEs>();
    if (language == u"fr")
        return texts<AppLocalizationsFr>();
    if (language == u"pt")
        return texts<AppLocalizationsPt>();
    if (language == u"zh")
        return texts<AppLocalizationsZh>();
    throw std::invalid_argument("AppLocalizations.delegate failed to load unsupported locale \"" + locale.toStdString()
                                + "\"");
}

const AppLocalizations &AppLocalizations::current()
{
    return LocalizationContext::instance().locale();
}

LocalizationContext &LocalizationContext::instance()
{
    static LocalizationContext context;
    return context;
}

LocalizationContext::LocalizationContext() : m_locale(&lookupAppLocalizations(resolveLanguage(systemLocales())))
{
}

void LocalizationContext::setPreferredLocales(const QStringList &locales)
{
    const AppLocalizations *locale = &lookupAppLocalizations(resolveLanguage(locales));
    if (locale == m_locale)
        return;
    m_locale = locale;
    emit localeChanged();
}
