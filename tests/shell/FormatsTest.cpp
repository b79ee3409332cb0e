#include "shell/base/Formats.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "shell/base/Texts.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>

class FormatsTest : public QObject
{
    Q_OBJECT

private slots:
    void sizesHaveOneDigitAfterThePoint()
    {
        const AppLocalizations &english = lookupAppLocalizations(QStringLiteral("en"));
        const std::pair<qint64, const char *> sizes[] = {
            {0, "0 bytes"},
            {-5, "0 bytes"},
            {1, "1.0 bytes"},
            {1023, "1023.0 bytes"},
            {1024, "1.0 KB"},
            {1280, "1.3 KB"}, // a half goes up
            {1331, "1.3 KB"},
            {1536, "1.5 KB"},
            {1'048'575, "1024.0 KB"},
            {Q_INT64_C(5) << 30, "5.0 GB"},
            {std::numeric_limits<qint64>::max(), "8.0 EB"},
        };
        for (const auto &[bytes, text] : sizes)
            QCOMPARE(formatBytesToString(english, bytes), QLatin1String(text));
        QCOMPARE(formatBytesToString(lookupAppLocalizations(QStringLiteral("fr")), 3), QStringLiteral("3.0 octets"));
    }

    void elapsedTimesAreInCalendarMonths()
    {
        const AppLocalizations &english = lookupAppLocalizations(QStringLiteral("en"));
        const std::tuple<const char *, const char *, const char *> times[] = {
            {"2026-03-10T12:00:59", "2026-03-10T12:00:00", "0 minutes ago"},
            {"2026-03-10T11:00:01", "2026-03-10T12:00:00", "59 minutes ago"},
            {"2026-03-10T11:00:00", "2026-03-10T12:00:00", "1 hour ago"},
            {"2026-03-09T12:00:01", "2026-03-10T12:00:00", "23 hours ago"},
            {"2026-03-09T12:00:00", "2026-03-10T12:00:00", "1 day ago"},
            {"2026-01-31T12:00:00", "2026-02-28T12:00:00", "28 days ago"},
            {"2026-01-15T23:00:00", "2026-02-15T01:00:00", "1 month ago"},
            {"2024-03-16T12:00:00", "2026-03-15T12:00:00", "1 year ago"},
            {"2024-03-15T12:00:00", "2026-03-15T12:00:00", "2 years ago"},
        };
        for (const auto &[date, now, text] : times) {
            const auto time = [](const char *iso) { return QDateTime::fromString(QLatin1String(iso), Qt::ISODate); };
            QCOMPARE(toElapsedText(time(date), english, time(now)), QLatin1String(text));
        }
    }

    void theHostsTimesAreLocalOnes()
    {
        const qint64 epoch = Q_INT64_C(116'444'736'000'000'000);
        QCOMPARE(convertWindowsFileTimeToDateTime(epoch), QDateTime(QDate(1970, 1, 1), QTime(0, 0), Qt::UTC));
        QCOMPARE(toLocalDateTimeFromWindowsFileTime(epoch + 15'000'000), QDateTime::fromMSecsSinceEpoch(1500));
        QCOMPARE(toLocalDateTimeFromWindowsFileTime(epoch).timeSpec(), Qt::LocalTime);
        QVERIFY(!toLocalDateTimeFromWindowsFileTime(0).isValid());
        QVERIFY(!toLocalDateTimeFromWindowsFileTime(-1).isValid());
    }

    void viewsFollowTheLanguage()
    {
        LocalizationContext::instance().setPreferredLocales({"en"});
        QQmlEngine engine;
        engine.addImportPath(QStringLiteral("qrc:/"));
        QQmlComponent component(&engine);
        component.setData(R"(
            import QtQml
            import Ostrane.Shell
            QtObject {
                property date when
                property string size: Formats.formatBytesToString(5)
                property string used: Formats.toElapsedText(when)
            })",
                          {});
        const std::unique_ptr<QObject> object(component.create());
        QVERIFY2(object, qPrintable(component.errorString()));
        QCOMPARE(object->property("size"), QStringLiteral("5.0 bytes"));
        QCOMPARE(object->property("used"), QString());
        object->setProperty("when", QDateTime::currentDateTime().addSecs(-65));
        QCOMPARE(object->property("used"), QStringLiteral("1 minute ago"));
        LocalizationContext::instance().setPreferredLocales({"de"});
        QCOMPARE(object->property("size"), QStringLiteral("5.0 Bytes"));
        QCOMPARE(object->property("used"), QStringLiteral("vor 1 Minute"));
        LocalizationContext::instance().setPreferredLocales({});
    }

    void flagsAreReadFromTexts()
    {
        const std::pair<const char *, std::optional<bool>> flags[] = {
            {"true", true}, {"false", false}, {"1", true},   {" +1 ", true}, {"0x1", true}, {"0", false},
            {"-3", false},  {"2", {}},        {"TRUE", {}},  {"yes", {}},    {"", {}},      {"--1", {}},
            {"0x", {}},     {"08", {}},       {"0x0x1", {}}, {"1.0", {}},
        };
        for (const auto &[text, flag] : flags)
            QVERIFY2(parseBool(QString::fromLatin1(text)) == flag, text);
        QCOMPARE(parseBool({}), false);
    }

    void textsAreTakenApart()
    {
        for (const char *digits : {"0", "007", "123456789"})
            QVERIFY2(isDigitsOnly(QString::fromLatin1(digits)), digits);
        for (const char *other : {"", "1 ", "-1", "1a", "١"})
            QVERIFY2(!isDigitsOnly(QString::fromUtf8(other)), other);
        QCOMPARE(toTitleCase(QStringLiteral("oFFline  sINCE élan")), QStringLiteral("Offline  Since Élan"));
        QCOMPARE(toTitleCase({}), QString());
        const std::pair<const char *, const char *> paths[] = {
            {"/home/a.jpg", "a.jpg"}, {"C:\\a\\b.jpg", "b.jpg"}, {"a/b\\c", "c"}, {"/a/", ""}, {"a", "a"}, {"", ""}};
        for (const auto &[path, name] : paths)
            QCOMPARE(fileNameFromPath(QLatin1String(path)), QLatin1String(name));
    }
};

TEST_CASE(FormatsTest)
#include "FormatsTest.moc"
