#include "platform/window/WindowAdaptor.h"
#include "platform/link/MethodChannel.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QQuickWindow>
#include <QScreen>

class WindowAdaptorTest : public QObject
{
    Q_OBJECT

private:
    struct Fixture
    {
        Fixture()
        {
            window.create();
            channel.onOther([this](const MethodCall &call) {
                events.append(call.method());
                return QVariant();
            });
        }
        // What came back: the result, or the error's text.
        QVariant call(const char *method, const QVariant &argument = {})
        {
            QVariant answer(QStringLiteral("none"));
            channel.call(QLatin1StringView(method), argument, &window, [&](const MethodReply &reply) {
                answer = reply.isSuccess() ? reply.result() : reply.errorMessage();
            });
            return answer;
        }
        QStringList take() { return std::exchange(events, {}); }

        FakeHost host;
        QQuickWindow window;
        WindowAdaptor adaptor{host, window};
        MethodChannel channel{adaptor, WindowAdaptor::channel};
        QStringList events;
    };

private slots:
    void theHostMayWatchHoldBackAndRefuse()
    {
        Fixture f;
        QCOMPARE(f.call("setTitle", QStringLiteral("nobody listens")), QVariant());
        QCOMPARE(f.window.title(), QStringLiteral("nobody listens"));
        QCOMPARE(f.host.methods(WindowAdaptor::channel), QStringList{"setTitle"});

        f.host.hold(WindowAdaptor::channel, QStringLiteral("setTitle"));
        f.channel.call(QLatin1StringView("setTitle"), QStringLiteral("late"));
        QCOMPARE(f.window.title(), QStringLiteral("nobody listens"));
        f.host.release();
        QCOMPARE(f.window.title(), QStringLiteral("late"));

        f.host.refuse(WindowAdaptor::channel, QStringLiteral("setTitle"), QStringLiteral("not now"));
        QCOMPARE(f.call("setTitle", QStringLiteral("refused")), QStringLiteral("not now"));
        QCOMPARE(f.window.title(), QStringLiteral("late"));

        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("^A window command can't be carried out: "));
        f.host.answer(WindowAdaptor::channel, QStringLiteral("setTitle"));
        QCOMPARE(f.call("setTitle", 5), QStringLiteral("Expected a text, found an integer"));
        QCOMPARE(f.window.title(), QStringLiteral("late"));

        // Some hosts answer with a result.
        f.host.answer(WindowAdaptor::channel, QStringLiteral("setTitle"), true);
        QCOMPARE(f.call("setTitle", QStringLiteral("agreed")), true);
        QCOMPARE(f.window.title(), QStringLiteral("agreed"));

        // Other channels are none of its business.
        MethodChannel other(f.adaptor, QStringLiteral("com.ostrane.viewer/other"));
        other.call(QLatin1StringView("setTitle"), QStringLiteral("elsewhere"));
        QCOMPARE(f.window.title(), QStringLiteral("agreed"));
        other.onOther([](const MethodCall &call) { return call.argument(); });
        QCOMPARE(f.host.push(other.name(), QStringLiteral("x"), 5).result, 5);
    }

    void geometryIsTheWindowsUnlessTheHostGivesOne()
    {
        Fixture f;
        f.call("setSize", values(1.0, 640.0, 480.0));
        f.call("setPosition", values(1.0, 30.0, 40.0));
        const QVariantMap own{{"posX", 30.0}, {"posY", 40.0}, {"width", 640.0}, {"height", 480.0}};
        QCOMPARE(f.call("getGeometry", 1.0), own);
        // The same pixels counted in larger ones.
        QCOMPARE(f.call("getGeometry", 2.0).toMap().value("width"), 320.0);
        f.host.answer(WindowAdaptor::channel, QStringLiteral("getGeometry"));
        QCOMPARE(f.call("getGeometry", 1.0), own);
        f.host.answer(WindowAdaptor::channel, QStringLiteral("getGeometry"), QVariantMap{{"posX", 1.0}});
        QCOMPARE(f.call("getGeometry", 1.0), (QVariantMap{{"posX", 1.0}}));
    }

    void whatIsTooLargeForAWindowIsCut()
    {
        Fixture f;
        f.call("setSize", values(1.0, 1e300, 480.0));
        f.call("setAlignment", values(1.0, 1.0));
        QCOMPARE(f.window.size(), QSize(32767, 480));
    }

    void aHiddenWindowStaysAlignedWhileItGrows()
    {
        Fixture f;
        const QRect room = f.window.screen()->availableGeometry();
        f.call("setSize", values(1.0, 200.0, 100.0));
        f.call("setAlignment", values(0.0, 0.0));
        f.call("setMinSize", values(1.0, 400.0, 300.0));
        QCOMPARE(f.window.size(), QSize(400, 300));
        QVERIFY((f.window.frameGeometry().center() - room.center()).manhattanLength() <= 2);
        f.call("setSize", values(1.0, 100.0, 350.0));
        QCOMPARE(f.window.size(), QSize(400, 350));

        f.call("setAlignment", values(1.0, -1.0));
        QCOMPARE(f.window.frameGeometry().topRight(), room.topRight());
        f.call("setSize", values(1.0, 10000.0, 350.0));
        QCOMPARE(f.window.framePosition(), room.topLeft());

        // Once people see it, it grows where it stands.
        f.call("setSize", values(1.0, 400.0, 300.0));
        f.call("show");
        QVERIFY(f.window.isVisible());
        const QPoint place = f.window.position();
        f.call("setSize", values(1.0, 500.0, 400.0));
        QCOMPARE(f.window.position(), place);
    }

    void whatHappensIsToldOnceItHasSettled()
    {
        Fixture f;
        f.call("setSize", values(1.0, 300.0, 200.0));
        f.call("show");
        f.call("focus");
        QTRY_VERIFY(f.events.contains("resized"));
        QVERIFY(f.take().contains("focus"));

        for (int x = 10; x < 100; x += 10)
            f.call("setPosition", values(1.0, double(x), 50.0));
        QTRY_VERIFY(!f.events.isEmpty());
        QCOMPARE(f.take(), QStringList{"moved"});
        // There and back again is nothing.
        f.call("setSize", values(1.0, 400.0, 200.0));
        f.call("setSize", values(1.0, 300.0, 200.0));
        QTest::qWait(150);
        QCOMPARE(f.take(), QStringList());

        const QRect before = f.window.geometry();
        f.call("setFullScreen", true);
        QTRY_COMPARE(f.events.value(0), "enterFullScreen");
        f.take();
        // Geometry waits until the window is free again.
        f.call("setSize", values(1.0, 320.0, 240.0));
        QVERIFY(f.window.windowStates() & Qt::WindowFullScreen);
        QVERIFY(f.window.size() != QSize(320, 240));
        f.call("setFullScreen", false);
        QTRY_COMPARE(f.events.value(0), "leaveFullScreen");
        QTRY_COMPARE(f.window.geometry(), QRect(before.topLeft(), QSize(320, 240)));

        f.window.setWindowStates(Qt::WindowMinimized);
        QTest::qWait(150);
        f.take();
        f.call("restore");
        QTRY_VERIFY(f.events.contains("restored"));
        QVERIFY(!(f.window.windowStates() & Qt::WindowMinimized));

        QQuickWindow other;
        other.show();
        other.requestActivate();
        QTRY_VERIFY(f.events.contains("blur"));
    }

    // The host decides what becomes of a window that someone closes, and it may send events of its own.
    void closingIsToldAndLeftToTheHost()
    {
        Fixture f;
        f.call("show");
        QVERIFY(!f.window.close());
        QVERIFY(f.window.isVisible());
        QCOMPARE(f.take().filter("close").size(), 1);
        QVERIFY(f.host.push(WindowAdaptor::channel, QStringLiteral("restored")).handled);
        QVERIFY(f.take().contains("restored"));
    }
};

TEST_CASE(WindowAdaptorTest)
#include "WindowAdaptorTest.moc"
