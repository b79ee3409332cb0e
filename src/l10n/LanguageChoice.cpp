#include "LanguageChoice.h"

#include "AllAppLocalizations.h"

#include <algorithm>

namespace {

QString upTo(const QString &text, QStringView ends)
{
    const auto end = std::find_first_of(text.begin(), text.end(), ends.begin(), ends.end());
    return text.first(end - text.begin());
}

} // namespace

const QStringList &supportedLanguages()
{
    static const QStringList languages = [] {
        QStringList codes;
        for (const AppLocalizations *texts : allAppLocalizations())
            codes += texts->localeName();
        return codes;
    }();
    return languages;
}

// A locale without a region ("fr") decides at once. One with a region ("de-AT") does so only in the first place, and only
// if the second has another language; elsewhere it waits for the next locale, which may name a language alone.
QString resolveLanguage(const QStringList &preferredLocales)
{
    QString remembered;
    for (qsizetype i = 0; i < preferredLocales.size(); ++i) {
        const auto languageAt = [&](qsizetype at) { return upTo(preferredLocales.value(at), u"-_"); };
        const QString language = languageAt(i);
        const bool supported = supportedLanguages().contains(language);
        if (supported && language == preferredLocales[i])
            return language;
        if (!remembered.isEmpty())
            return remembered;
        if (!supported)
            continue;
        if (i == 0 && languageAt(1) != language)
            return language;
        remembered = language;
    }
    return remembered.isEmpty() ? supportedLanguages().first() : remembered;
}

QString environmentSetting(const char *name)
{
    return qEnvironmentVariable(name);
}

QStringList systemLocales(const LocaleSetting &setting)
{
    QString locale;
    for (const char *name : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
        locale = setting(name);
        if (!locale.isEmpty())
            break;
    }
    // Without a locale the list of languages doesn't count either.
    if (locale.isEmpty() || locale == u"C" || locale == u"POSIX")
        return {};

    const QString languages = setting("LANGUAGE");
    QStringList locales = (languages.isEmpty() ? locale : languages).split(u':', Qt::SkipEmptyParts);
    for (QString &each : locales)
        each = upTo(each, u".@"); // without its encoding and its variant
    return locales;
}
