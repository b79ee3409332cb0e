/*
 * Tests reading the theme mode from launch arguments, following the mode that a host pushes,
 * following the desktop's colour scheme, mixing colours and drawing plain text. A mode travels
 * from the fake host's push to a cubit, from there to the theme, and on to QML bindings that are
 * read back from a scene. The theme is one object for the whole process, so init() resets it
 * before each test.
 */
#include "lumo_theme/theme/DesktopSetting.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "lumo_theme/theme/SystemAppearance.h"
#include "lumo_theme/theme/ThemeCubit.h"
#include "support/FakeHost.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QSignalSpy>

class TestTheme : public QObject
{
    Q_OBJECT
private slots:
    // The theme outlives each test, so one that ended in dark would otherwise hand its colours to
    // the next.
    void init() { theme.show(false); }

    void readsTheLaunchArguments_data()
    {
        QTest::addColumn<QStringList>("arguments");
        QTest::addColumn<int>("mode");
        // The argument string doubles as the row's name, so a failure shows the command line it
        // came from.
        const auto row = [](const char *arguments, ThemeMode mode) {
            QTest::newRow(arguments) << QString(arguments).split(' ') << int(mode);
        };
        row("isAb hidden", ThemeMode::System);
        row("--theme=0", ThemeMode::System);
        row("isAb --theme=1", ThemeMode::Light);
        row("--theme=2 hidden", ThemeMode::Dark);
        // A plus sign, a leading zero and a 0x prefix are all accepted, so the value is read as a
        // number and not compared as text.
        row("--theme=+2", ThemeMode::Dark);
        row("--theme=02", ThemeMode::Dark);
        row("--theme=0x2", ThemeMode::Dark);
        // Numbers outside 0 to 2, a doubled sign, a word and an empty value all fall back to
        // System.
        row("--theme=3", ThemeMode::System);
        row("--theme=-1", ThemeMode::System);
        row("--theme=+-2", ThemeMode::System);
        row("--theme=dark", ThemeMode::System);
        row("--theme=", ThemeMode::System);
        // An unusable value doesn't end the search: 7 is passed over and the 2 after it counts. Of
        // two usable values the first wins.
        row("--theme=7 --theme=2", ThemeMode::Dark);
        row("--theme=1 --theme=2", ThemeMode::Light);
        row("--Theme=2 -theme=2", ThemeMode::System);
    }

    void readsTheLaunchArguments()
    {
        QFETCH(QStringList, arguments);
        QTEST(int(ThemeState::parseThemeFromArgs(arguments)), "mode");
    }

    void tellsOfEachNewModeOnce()
    {
        ThemeCubit cubit(host, ThemeMode::Dark);
        QSignalSpy changes(&cubit, &ThemeCubit::stateChanged);
        // A repeat of the mode that the cubit was made with must not signal.
        choose(ThemeMode::Dark);
        QCOMPARE(changes.count(), 0);
        choose(ThemeMode::Light);
        choose(ThemeMode::Light);
        // 3 and -1 are out of range; the string and the double hold a valid number in the wrong
        // type. The host gets an error for each, and the count of 1 below shows that the state
        // didn't move.
        for (const QVariant &wrong : {QVariant(3), QVariant(-1), QVariant("1"), QVariant(1.0)})
            QVERIFY(!host.push("com.ostrane.dazozev/theme", "updateTheme", wrong).error.isEmpty());
        QCOMPARE(changes.count(), 1);
        QVERIFY(cubit.state().themeMode == ThemeMode::Light);
    }

    // A window on screen runs through the colours between; one that isn't shown yet starts in its theme.
    void followsTheMode()
    {
        ThemeCubit cubit(host, ThemeMode::Dark);
        theme.follow(cubit);
        QCOMPARE(theme.colors()->surface, QColor(0x14, 0x13, 0x13));
        choose(ThemeMode::Light);
        QCOMPARE(theme.colors()->surface, QColor(0xF4, 0xF5, 0xF7));

        QmlScene scene("import Ostrane.LumoTheme\n Rectangle { objectName: 'box'; width: 9; height: 9; color: "
                       "Theme.colorExt.success }");
        QCOMPARE(scene.property("box", "color").value<QColor>(), QColor(0x22, 0x9F, 0x5B));
        QList<QColor> seen;
        // The cubit is the context object, so the connection ends with it although the theme lives
        // on.
        connect(&theme, &OstrDazozevAppTheme::changed, &cubit, [&] { seen += theme.colorExt()->success; });
        choose(ThemeMode::Dark);
        QVERIFY(theme.isDark());
        QTRY_COMPARE(scene.property("box", "color").value<QColor>(), QColor(0x96, 0xD5, 0xA7));
        // More than two steps means that there were colours between the ends. Red rises from 0x22
        // to 0x96 on the way to dark, so it may stand still but not fall.
        QVERIFY(seen.size() > 2);
        for (qsizetype i = 1; i < seen.size(); ++i)
            QVERIFY(seen[i].red() >= seen[i - 1].red());
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The user's choice on the desktop wins over the desktop's colours, which are light here.
    void followsTheDesktop()
    {
        SystemAppearance system;
        QSignalSpy changes(&system, &SystemAppearance::changed);
        const auto tell = [&](const QString &key, const QVariant &value) {
            // The call is direct, as both objects live in this thread, so isDark() can be asked
            // right after it.
            QMetaObject::invokeMethod(system.findChild<DesktopSetting *>(), "take",
                                      Q_ARG(QString, "org.freedesktop.appearance"), Q_ARG(QString, key),
                                      Q_ARG(QDBusVariant, QDBusVariant(value)));
            return system.isDark();
        };
        QVERIFY(!system.isDark());
        QVERIFY(tell("color-scheme", 1u));
        // Under color-scheme, 1 means dark, 2 light and 0 no preference. A 2 under another key
        // must change nothing.
        QVERIFY(tell("accent-color", 2u));
        QVERIFY(!tell("color-scheme", 2u));
        // The value may come wrapped in a second variant and still has to be understood.
        QVERIFY(tell("color-scheme", QVariant::fromValue(QDBusVariant(1u))));
        QVERIFY(!tell("color-scheme", 0u));
        // Light at first, then dark, light, dark, light: four changes from five messages.
        QCOMPARE(changes.count(), 4);
    }

    void mixesColours()
    {
        ColorsSchemeExt colours;
        colours.show(0.5);
        // Halfway between the light 229F5B and the dark 96D5A7. For red that is (34 + 150) / 2 =
        // 92, or 0x5C.
        QCOMPARE(colours.success, QColor(0x5C, 0xBA, 0x81));
        QCOMPARE(colours.red, QColor(0xCD, 0x21, 0x2B));
    }

    // A name that looks like markup is shown letter for letter, in lines as high as the style says.
    void writesPlainText()
    {
        // Taken as rich text, the tag would vanish and its image be requested. The width checked
        // below shows that the tag is drawn as letters.
        const QString name = "<img src=\"http://127.0.0.1:9/x\">Bob & Co";
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Column {
                property string name
                LumoText { objectName: 'name'; text: parent.name }
                LumoText { objectName: 'two'; textStyle: Theme.typography.bodySmall(); text: 'One\nTwo' }
                LumoText { objectName: 'own'; text: 'One'; color: Theme.colorExt.green }
                LumoText { objectName: 'fromTheRight'; width: 300; text: '\u0645\u0643\u062a\u0628' }
                LumoText { objectName: 'endless'; text: 'Read ' + 'x'.repeat(200000) + ' on' }
                LumoText { objectName: 'turned'; text: 'Delete gnp\u202Egpj.exe, \u2067letter?' }
            })",
                       {400, 300}, {{"name", name}});
        QVERIFY(scene.property("name", "implicitWidth").toReal() > 250);
        QCOMPARE(scene.property("name", "implicitHeight").toReal(), 20.0);
        QCOMPARE(scene.evaluate("two", "font.pixelSize").toInt(), 14);
        QCOMPARE(scene.evaluate("two", "font.weight").toInt(), 400);
        QCOMPARE(scene.property("two", "implicitHeight").toReal(), 2 * 19.0);
        // Arabic text aligns to the right by default. The item is wider than its text, so the
        // difference would be seen.
        QCOMPARE(scene.evaluate("fromTheRight", "effectiveHorizontalAlignment").toInt(), int(Qt::AlignLeft));
        // The characters U+202E and U+2067 turn the reading direction, which would make gpj.exe
        // look like exe.jpg, so they are taken out.
        QCOMPARE(scene.property("turned", "text"), "Delete gnpgpj.exe, letter?");
        // The run of 200000 letters is cut to 9999 and an ellipsis, 10000 characters in all, while
        // the words around it stay.
        QCOMPARE(scene.property("endless", "text"), "Read " + QString(9999, 'x') + QChar(0x2026) + " on");

        // Items that exist already have to follow the change through their bindings, both with the
        // default colour and with one set on the item.
        theme.show(true);
        QCOMPARE(scene.property("name", "color").value<QColor>(), theme.colors()->onSurface);
        QCOMPARE(scene.property("own", "color").value<QColor>(), theme.colorExt()->green);
    }

private:
    // Sends the mode as its number, over the same channel and method that the malformed values
    // above take.
    FakeHost::Reply choose(ThemeMode mode) { return host.push("com.ostrane.dazozev/theme", "updateTheme", int(mode)); }

    FakeHost host;
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
};

TEST_CASE(TestTheme)
#include "TestTheme.moc"
