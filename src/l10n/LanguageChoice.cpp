#include "LanguageChoice.h"

#include <QRegularExpression>

const QStringList &supportedLanguages()
{
    static const QStringList languages{QStringLiteral("en"), QStringLiteral("de"), QStringLiteral("es"),
                                       QStringLiteral("fr"), QStringLiteral("pt"), QStringLiteral("zh")};
    return languages;
}

// A language named without a region is a clear wish and wins over an earlier one with a region, unless that one already
// decided: the first locale does so when the second doesn't refine it, and any other when one more follows.
QString resolveLanguage(const QStringList &preferredLocales)
{
    static const QRegularExpression separator(QStringLiteral("[-_]"));
    QString remembered;
    for (qsizetype i = 0; i < preferredLocales.size(); ++i) {
        const auto languageAt = [&](qsizetype at) { return preferredLocales.value(at).section(separator, 0, 0); };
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

QStringList systemLocales()
{
    QString locale;
    for (const char *variable : {"LC_ALL", "LC_MESSAGES", "LANG"}) {
        locale = qEnvironmentVariable(variable);
        if (!locale.isEmpty())
            break;
    }
    // Without a locale the list of languages doesn't count either.
    if (locale.isEmpty() || locale == u"C" || locale == u"POSIX")
        return {};

    const QString languages = qEnvironmentVariable("LANGUAGE");
    QStringList locales = (languages.isEmpty() ? locale : languages).split(u':', Qt::SkipEmptyParts);
    static const QRegularExpression encodingAndVariant(QStringLiteral("[.@].*"));
    locales.replaceInStrings(encodingAndVariant, QString());
    return locales;
}
