#include "LocalizationContext.h"

#include "AllAppLocalizations.h"
#include "LanguageChoice.h"

#include <algorithm>
#include <stdexcept>

const AppLocalizations &lookupAppLocalizations(const QString &locale)
{
    const auto isSeparator = [](QChar character) { return character == u'-' || character == u'_'; };
    const QStringView language(locale.cbegin(), std::find_if(locale.cbegin(), locale.cend(), isSeparator));
    for (const AppLocalizations *texts : allAppLocalizations()) {
        if (texts->localeName() == language)
            return *texts;
    }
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
