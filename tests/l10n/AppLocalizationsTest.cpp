#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "support/TestCase.h"

// How messages with arguments are joined. The texts themselves are checked by the build.
class AppLocalizationsTest : public QObject
{
    Q_OBJECT
private slots:
    void countsChooseTheirText_data()
    {
        QTest::addColumn<QString>("language");
        QTest::addColumn<qint64>("count");
        QTest::addColumn<QString>("minutesAgo"); // has no text for zero
        QTest::addColumn<QString>("items"); // has one

        const auto row = [](const char *language, qint64 count, const char *minutesAgo, const char *items) {
            QTest::addRow("%s %lld", language, count) << language << count << minutesAgo << items;
        };
        row("en", 0, "0 minutes ago", "Total size: 5 KB, no items");
        row("en", 1, "1 minute ago", "Total size: 5 KB, 1 item");
        row("en", 12345, "12345 minutes ago", "Total size: 5 KB, 12345 items");
        row("de", 0, "vor 0 Minuten", "Gesamtgröße: 5 KB, no items");
        row("es", 1000000, "hace 1000000 minutos", "Tamaño total: 5 KB, 1000000 items");
        row("fr", 0, "il y a 1 minute", "Taille totale : 5 KB, no items");
        row("fr", 2, "il y a 2 minutes", "Taille totale : 5 KB, 2 items");
        row("pt", 0, "há 1 minuto", "Tamanho total: 5 KB, no items");
        row("zh", 0, "0 分钟前", "总大小：5 KB，无项目");
        row("zh", 1, "1 分钟前", "总大小：5 KB，1 个项目");
    }

    void countsChooseTheirText()
    {
        QFETCH(QString, language);
        QFETCH(qint64, count);
        const AppLocalizations &texts = lookupAppLocalizations(language);
        QTEST(texts.da_list_time_minutes_ago(count), "minutesAgo");
        QTEST(texts.file_manager_total_size("5 KB", count), "items");
    }

    void compactNumbersFollowTheLanguage()
    {
        const auto sent = [](const char *language, qint64 count) {
            return lookupAppLocalizations(language).add_device_emails_sent(count);
        };
        QCOMPARE(sent("en", 0), "No invitations sent.");
        QCOMPARE(sent("en", 999), "Successfully sent 999 invitations!");
        QCOMPARE(sent("en", 12000), "Successfully sent 12K invitations!");
        QCOMPARE(sent("zh", 12000), "已成功发送 1.2万 份邀请！");
        QCOMPARE(sent("fr", 5), "5\u00a0invitations envoyées avec succès\u00a0!");
    }

    void valuesSelectTheirText_data()
    {
        QTest::addColumn<QString>("platform");
        QTest::addColumn<QString>("name");

        QTest::newRow("a case") << "macOS"
                                << "Mac";
        QTest::newRow("with the name of its type") << "Platform.windows"
                                                   << "Windows";
        QTest::newRow("in other letters") << "macos"
                                          << "remote";
        QTest::newRow("nothing") << ""
                                 << "remote";
    }

    void valuesSelectTheirText()
    {
        QFETCH(QString, platform);
        QFETCH(QString, name);
        QCOMPARE(lookupAppLocalizations("en").my_device_access_your_device_os(platform),
                 " their <b>" + name + " credentials</b> for this device");
    }

    void argumentsAndApostrophesStayAsTheyAre()
    {
        QCOMPARE(lookupAppLocalizations("fr").search_menu_dazozev_to_address("{0} '%1"),
                 "Se connecter à l'adresse ou au nom d'hôte '{0} '%1'");
    }

    void aLocaleFindsItsLanguage()
    {
        QCOMPARE(lookupAppLocalizations("zh-Hant-TW").localeName(), "zh");
        QCOMPARE(lookupAppLocalizations("pt_PT").localeName(), "pt");
        QVERIFY_THROWS_EXCEPTION(std::invalid_argument, lookupAppLocalizations("it"));
    }
};

TEST_CASE(AppLocalizationsTest)
#include "AppLocalizationsTest.moc"
