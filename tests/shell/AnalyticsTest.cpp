/*
 * Checks which presses reach their action, which analytics events they leave behind, and how a
 * Debouncer delays work. A press carries an item, a name, a key and an action; the tracking drops
 * quick repeats, runs the action and records an event through the analytics service, whose calls
 * end up in a FakeHost to be read back. Two tests supply their own clock, so the filter's interval
 * can be tried without waiting. Another drives the same path from QML.
 */
#include "shell/reporting/AnalyticsServiceImpl.h"
#include "shell/reporting/AnalyticsTrackingUtils.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QQmlComponent>
#include <QQmlEngine>

using namespace std::chrono_literals;

namespace {

const QString channel = QStringLiteral("com.ostrane.dazozev/analytics");

// Takes the host's calls on the analytics channel and flattens each to method and argument, such
// as "recordEvent save", so that comparing one list checks names, order and number at once.
QStringList recorded(FakeHost &host)
{
    QStringList names;
    for (const FakeHost::Call &call : host.take(channel))
        names.append(call.method + QLatin1Char(' ') + call.argument.toString());
    return names;
}

} // namespace

class AnalyticsTest : public QObject
{
    Q_OBJECT

private slots:
    void aBurstOfPressesCountsOnce()
    {
        FakeHost host;
        AnalyticsServiceImpl analytics(host);
        std::chrono::steady_clock::time_point now{};
        AnalyticsTrackingUtils tracking(analytics, [&] { return now; });
        QObject button;
        QObject other;

        // Presses of two items and a double tap, at these milliseconds, and which of them are let through.
        QStringList acted;
        const auto press = [&](QObject *item, int at, const char *name, const char *key = "") {
            // The tracking asks for the time through a lambda that reads now, so setting it here
            // moves the clock.
            now = std::chrono::steady_clock::time_point(std::chrono::milliseconds(at));
            tracking.trackAndExecute(
                QLatin1String(name), QLatin1String(key), [&] { acted.append(QString::number(at)); }, item);
        };
        // The first save on button passes and holds back its repeats at 600 and 999. The same name
        // on other passes at 600, and a different event on button passes at 601, so neither shares
        // that filter.
        press(&button, 0, "save");
        press(&button, 600, "save");
        press(&other, 600, "save");
        press(&button, 601, "", "cancel");
        // A double tap passes although save on this button was let through only 601 ms earlier,
        // and its event gets a suffix of its own.
        tracking.trackDoubleTapAndExecute(
            QStringLiteral("save"), {}, [&] { acted.append(QStringLiteral("double")); }, &button);
        press(&button, 999, "save");
        // Exactly 1000 ms after the press that was let through is late enough. The dropped presses
        // at 600 and 999 don't restart the interval, but this one does, so 1100 is dropped.
        press(&button, 1000, "save");
        press(&button, 1100, "save");
        // With neither name nor key a press acts but records nothing, and is not filtered. Without
        // an item nothing is filtered either, so these four all act and add two events.
        press(&button, 1100, "");
        press(&button, 1100, "");
        press(nullptr, 1100, "save");
        press(nullptr, 1100, "save");

        QCOMPARE(acted, (QStringList{"0", "600", "601", "double", "1000", "1100", "1100", "1100", "1100"}));
        QCOMPARE(
            recorded(host),
            (QStringList{"recordEvent save", "recordEvent save", "recordEvent cancel", "recordEvent save-onDoubleTap",
                         "recordEvent save", "recordEvent save", "recordEvent save"}));
    }

    // A new item at the address of one that has gone is another item.
    void theFilterGoesWithItsItem()
    {
        FakeHost host;
        AnalyticsServiceImpl analytics(host);
        AnalyticsTrackingUtils tracking(analytics, [] { return std::chrono::steady_clock::time_point(); });
        alignas(QObject) std::byte place[sizeof(QObject)];
        int acted = 0;
        for (int i = 0; i < 2; ++i) {
            // The clock stands still, so the second press can only act if what was remembered
            // about the first item went with it.
            QObject *item = new (place) QObject;
            // The press may close what was pressed.
            tracking.trackAndExecute(
                QStringLiteral("close"), {},
                [&] {
                    ++acted;
                    // The item is already gone when the action returns, so the tracking must not
                    // touch it after that.
                    item->~QObject();
                },
                item);
        }
        QCOMPARE(acted, 2);
    }

    void componentsPressThroughIt()
    {
        FakeHost &host = windowHost();
        // This host wasn't made here, so calls it already holds are dropped before counting.
        host.take(channel);
        QQmlEngine engine;
        engine.addImportPath(QStringLiteral("qrc:/"));
        QQmlComponent component(&engine);
        // Five calls raise pressed: the first save, the one with only a key, the one with neither,
        // the double tap and the first link. The second save is filtered. A null action still
        // records its event, and the failing action has no name, so it records none.
        component.setData(R"(
            import QtQml
            import Ostrane.Shell
            QtObject {
                id: button
                property int pressed: 0
                function press(name, key) { Analytics.press(button, name, key, () => ++pressed) }
                Component.onCompleted: {
                    press("save", "saveButton")
                    press("save", "saveButton")
                    press(undefined, "saveButton")
                    press(undefined, undefined)
                    Analytics.doubleTap(button, "save", "", () => ++pressed)
                    Analytics.pressUnfiltered("link", "", () => ++pressed)
                    Analytics.pressUnfiltered("link", "", null)
                    Analytics.pressUnfiltered("", "", () => broken())
                }
            })",
                          {});
        // Has to come before create(), which runs Component.onCompleted and with it the failing
        // action.
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression(QStringLiteral("ReferenceError: broken")));
        const std::unique_ptr<QObject> button(component.create());
        QVERIFY2(button, qPrintable(component.errorString()));
        QCOMPARE(button->property("pressed"), 5);
        QCOMPARE(recorded(host),
                 (QStringList{"recordEvent save", "recordEvent saveButton", "recordEvent save-onDoubleTap",
                              "recordEvent link", "recordEvent link"}));
    }

    void onlyTheLastOfABurstRunsLater()
    {
        Debouncer debouncer(20ms);
        QStringList ran;
        // The name is captured by value because the loop variable is gone by the time the action
        // runs.
        for (const char *name : {"first", "second", "third"})
            debouncer.run([&, name] { ran.append(QLatin1String(name)); });
        QVERIFY(ran.isEmpty());
        QTRY_COMPARE(ran, QStringList{"third"});
        debouncer.run([&] { ran.append(QStringLiteral("cancelled")); });
        debouncer.cancel();
        // Twice the delay, so an action that survived cancel() would have run by now.
        QTest::qWait(40);
        QCOMPARE(ran, QStringList{"third"});
    }
};

TEST_CASE(AnalyticsTest)
#include "AnalyticsTest.moc"
