#include "support/HostProgram.h"
#include "support/TestCase.h"

#include <QRegularExpression>

namespace {

// What can be pressed in the chosen window, by the pattern of its key.
QStringList shown(HostProgram &host, const QString &pattern)
{
    // What the last press closes takes a moment to go.
    const QRegularExpression key(QStringLiteral("^") + pattern + QStringLiteral("$"));
    return host.answer("wait 300\ndialogs").split(u'\n').filter(key);
}

} // namespace

// A program whose host doesn't know one of its calls fails its test: the host says so on its console, which TestProgram
// reads. So it's enough to go everywhere.
class WalkTest : public QObject
{
    Q_OBJECT

private slots:
    void theHostKnowsWhatEachPageAsks_data()
    {
        QTest::addColumn<QStringList>("options");
        QTest::newRow("signed in") << QStringList{"--test-features"};
        QTest::newRow("in a console") << QStringList{"--console-sign-in", "--no-inbound"};
    }
    void theHostKnowsWhatEachPageAsks()
    {
        QFETCH(QStringList, options);
        HostProgram host(options);
        host.environment.remove(QStringLiteral("DISPLAY"));
        host.environment.remove(QStringLiteral("WAYLAND_DISPLAY"));
        host.start();
        // An entry may open others below it, and then has closed those of another.
        QStringList seen;
        for (bool isNew = true; isNew;) {
            isNew = false;
            for (const QString &page : shown(host, QStringLiteral("sideBar\\w+Button"))) {
                if (seen.contains(page))
                    continue;
                seen.append(page);
                host.write("press " + page.toUtf8() + "\n");
                isNew = true;
                break;
            }
        }
        QVERIFY(seen.size() > 2);
        host.write("wait 300\nquit\n");
        QCOMPARE(host.waitForEnd(), 0);
    }

    void settingsAreFoundAsTheyWereLeft()
    {
        const QTemporaryDir home;
        const auto console = [&home](const QByteArray &commands) {
            HostProgram host({"--still"});
            for (const char *folder : {"XDG_CONFIG_HOME", "XDG_DATA_HOME"})
                host.environment.insert(QString::fromLatin1(folder), home.path());
            host.start();
            host.write(commands + "wait 300\nquit\n");
            return host.waitForEnd() == 0 ? host.console() : QString();
        };
        const QByteArray theme = "press sideBarSettingsButton\n"
                                 "press sideBarApplicationSettingsButton\n"
                                 "press settingsCardappearance\n";
        const QByteArray proxy = "press sideBarOutboundSettingsButton\n"
                                 "press settingsCardoutProxy\n";
        const QByteArray parameter = "press settingsNavBackButton\n"
                                     "press settingsCardoutAdvanced\n"
                                     "text settingsAdvancedSearchBar ConnectTimeout\n";
        const QByteArray device = "press sideBarDeviceAccessButton\n"
                                  "press gridDeviceItem_1.gridDeviceName.menuButton\n"
                                  "press contextMenuProperties\n"
                                  "press deviceSettingsTaboptions\n";
        const QString changed = console(theme
                                        + "press settingsDropDownTheme\n"
                                          "press settingsDropDownThemeItem2\n"
                                        + proxy
                                        + "press proxyOptionCustom\n"
                                          "text proxyServerInput proxy.example:3128\n"
                                          "enter proxyServerInput\n"
                                        + parameter
                                        + "text settingsInputConnectTimeout 45\n"
                                          "enter settingsInputConnectTimeout\n"
                                          // A server that goes takes its settings along.
                                          "press sideBarInboundSettingsButton\n"
                                          "press myDeviceOffButton\n"
                                          "press settingsCardsecurity\n"
                                          "wait 400\nserver drop\nwait 300\n"
                                          "state myDeviceOffButton\n"
                                        + device
                                        + "press deviceSettingsQualityDropdown\n"
                                          "press deviceSettingsQualityDropdownItem3\n");
        QVERIFY2(changed.contains(u"label Enable inbound connections"), qPrintable(changed));

        const QString found =
            console(theme + "wait 300\nstate settingsDropDownTheme\n" + proxy + "wait 300\nstate proxyServerInput\n"
                    + parameter + "wait 300\nstate settingsInputConnectTimeout\n" + device
                    + "wait 300\nstate deviceSettingsQualityDropdown\n");
        for (const char *value : {"label Dark", "text proxy.example:3128", "text 45", "label Low"})
            QVERIFY2(found.contains(QLatin1StringView(value)), qPrintable(found));
    }

    // What a person sees of it is in windows/ConnectingTest.
    void theHostKnowsWhatASessionAsks()
    {
        HostProgram host({"--do", "desktop edit-a", "--do", "window session-1-2"});
        host.start();
        host.write("window session-1\n");
        const QStringList buttons = shown(host, QStringLiteral("(.*\\.)?\\w+ToolbarButton(Key)?"));
        QVERIFY(!buttons.isEmpty());
        for (const QString &button : buttons) {
            // What the session doesn't offer can't be pressed.
            if (host.answer("state " + button.toUtf8()).contains(u"shown 1\nenabled 1"))
                host.write("press " + button.toUtf8() + "\nwait 100\n");
        }
        host.write(
            "lose The line is dead\nwait 300\nwindow session-1\ndialogs\nstate connectionProgressDialog\nquit\n");
        QCOMPARE(host.waitForEnd(), 0);
        QVERIFY2(host.console().contains(u"The line is dead"), qPrintable(host.console()));
    }
};

TEST_CASE(WalkTest)
#include "WalkTest.moc"
