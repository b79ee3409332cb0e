#include "LocalizationContext.h"

#include "AppLocalizationsDe.h"
#include "AppLocalizationsEn.h"
#include "AppLocalizationsEs.h"
#include "AppLocalizationsFr.h"
#include "AppLocalizationsPt.h"
#include "AppLocalizationsZh.h"
#include "LanguageChoice.h"

#include <algorithm>
#include <stdexcept>

template <typename Language> static const AppLocalizations &texts()
{
    static const Language language;
    return language;
}

const AppLocalizations &lookupAppLocalizations(const QString &locale)
{
    const auto isSeparator = [](QChar character) { return character == u'-' || character == u'_'; };
    const QStringView language(locale.cbegin(), std::find_if(locale.cbegin(), locale.cend(), isSeparator));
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
