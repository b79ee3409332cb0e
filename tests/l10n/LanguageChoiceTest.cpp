#include "l10n/LanguageChoice.h"
#include "support/TestCase.h"

class LanguageChoiceTest : public QObject
{
    Q_OBJECT
private slots:
    void resolvesPreferredLocales_data()
    {
        QTest::addColumn<QStringList>("preferred");
        QTest::addColumn<QString>("language");

        QTest::newRow("nobody's choice") << QStringList{} << "en";
        QTest::newRow("a language that the interface doesn't speak") << QStringList{"it-IT"} << "en";
        QTest::newRow("another region") << QStringList{"de_AT"} << "de";
        QTest::newRow("traditional script") << QStringList{"zh_Hant_TW"} << "zh";
        QTest::newRow("the second choice") << QStringList{"it", "fr-FR"} << "fr";
        QTest::newRow("the first choice wins") << QStringList{"de-DE", "fr"} << "de";
        QTest::newRow("a bare language wins over a region before it") << QStringList{"it", "de-DE", "fr"} << "fr";
        QTest::newRow("a second region of the language") << QStringList{"de-DE", "de-CH", "fr"} << "de";
        QTest::newRow("a region decides when another follows") << QStringList{"it", "de-DE", "fr-FR"} << "de";
        QTest::newRow("codes are compared exactly") << QStringList{"DE", "iw"} << "en";
    }

    void resolvesPreferredLocales()
    {
        QFETCH(QStringList, preferred);
        QTEST(resolveLanguage(preferred), "language");
    }

    void readsTheEnvironment_data()
    {
        using Variables = QMap<QByteArray, QByteArray>;
        QTest::addColumn<Variables>("environment");
        QTest::addColumn<QStringList>("locales");

        QTest::newRow("nothing set") << Variables{} << QStringList{};
        QTest::newRow("locale") << Variables{{"LANG", "de_AT.UTF-8@euro"}} << QStringList{"de_AT"};
        QTest::newRow("the more special variable wins")
            << Variables{{"LANG", "de_DE.UTF-8"}, {"LC_MESSAGES", "fr_FR"}} << QStringList{"fr_FR"};
        QTest::newRow("all categories") << Variables{{"LC_ALL", "es_ES"}, {"LC_MESSAGES", "fr_FR"}}
                                        << QStringList{"es_ES"};
        QTest::newRow("a list of languages")
            << Variables{{"LANG", "de_DE.UTF-8"}, {"LANGUAGE", "it:pt_BR::fr"}} << QStringList{"it", "pt_BR", "fr"};
        QTest::newRow("a list without a locale") << Variables{{"LANG", "C"}, {"LANGUAGE", "de"}} << QStringList{};
    }

    void readsTheEnvironment()
    {
        using Variables = QMap<QByteArray, QByteArray>;
        QFETCH(Variables, environment);
        const QList<QByteArray> names{"LANGUAGE", "LC_ALL", "LC_MESSAGES", "LANG"};
        Variables before;
        for (const QByteArray &name : names) {
            if (qEnvironmentVariableIsSet(name))
                before.insert(name, qgetenv(name));
            environment.contains(name) ? qputenv(name, environment[name]) : qunsetenv(name);
        }
        const QStringList locales = systemLocales();
        for (const QByteArray &name : names)
            before.contains(name) ? qputenv(name, before[name]) : qunsetenv(name);
        QTEST(locales, "locales");
    }
};

TEST_CASE(LanguageChoiceTest)
#include "LanguageChoiceTest.moc"
