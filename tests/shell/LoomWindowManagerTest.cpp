#include "shell/window/LoomWindowManager.h"
#include "platform/window/WindowAdaptor.h"
#include "shell/window/LoomFocusManager.h"
#include "shell/window/WindowFocusService.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickWindow>
#include <QSignalSpy>

namespace {

struct Listener final : LoomWindowListener
{
    explicit Listener(QStringList &told, QString name = {}) : told(told), name(std::move(name)) {}
    void note(const char *event)
    {
        told.append(name + QLatin1StringView(event));
        if (const auto once = std::exchange(then, {}))
            once();
    }
    void onWindowFocus() override { note("focus"); }
    void onWindowBlur() override { note("blur"); }
    void onWindowMoved() override { note("moved"); }
    void onWindowResized() override { note("resized"); }
    void onWindowClose() override { note("close"); }
    void onEnterFullScreen() override { note("enterFullScreen"); }
    void onLeaveFullScreen() override { note("leaveFullScreen"); }
    void onWindowRestored() override { note("restored"); }

    QStringList &told;
    QString name;
    std::function<void()> then;
};

} // namespace

class LoomWindowManagerTest : public QObject
{
    Q_OBJECT

private:
    const QString channel = WindowAdaptor::channel;

private slots:
    void commandsCarryTheRatio()
    {
        FakeHost host;
        std::optional<double> ratio = 2.0;
        LoomWindowManager windows(host, [&] { return ratio; });
        const auto sent = [&] {
            QList<std::pair<QString, QVariant>> calls;
            for (const FakeHost::Call &call : host.take(channel))
                calls.append({call.method, call.argument});
            return calls;
        };
        using Sent = QList<std::pair<QString, QVariant>>;

        windows.setMinimumSize({800, 500});
        windows.setPhysicalSize({1920, 1080});
        windows.setPosition({-5, 7.5});
        windows.setAlignment();
        windows.show();
        QCOMPARE(sent(),
                 (Sent{{"setMinSize", values(2.0, 800.0, 500.0)},
                       {"setSize", values(1.0, 1920.0, 1080.0)},
                       {"setPosition", values(2.0, -5.0, 7.5)},
                       {"setAlignment", values(0.0, 0.0)},
                       {"show", {}}}));

        // Nowhere to be drawn yet: what needs a ratio isn't sent, and counts as done.
        ratio.reset();
        int done = 0;
        windows.setMinimumSize({800, 500}, [&] { ++done; });
        windows.setSize({800, 500}, [&] { ++done; });
        windows.getGeometry(this, [&](QRectF geometry) { done += geometry == QRectF(0, 0, 0, 0); });
        QCOMPARE(done, 3);
        windows.setPhysicalSize({10, 20});
        QCOMPARE(sent(), (Sent{{"setSize", values(1.0, 10.0, 20.0)}}));
    }

    void stepsFollowTheAnswer()
    {
        FakeHost host;
        LoomWindowManager windows(host, [] { return 1.0; });
        host.answer(channel, "show");
        host.answer(channel, "focus");
        host.hold(channel, "show");
        windows.show([&] { windows.focus([&] { windows.restore([&] { windows.setTitle("done"); }); }); });
        QCOMPARE(host.methods(channel), QStringList{"show"});
        host.release();
        // Also after the last one, which the host refuses.
        QCOMPARE(host.methods(channel), (QStringList{"show", "focus", "restore", "setTitle"}));
    }

    void geometryIsTakenOnlyWhole()
    {
        FakeHost host;
        LoomWindowManager windows(host, [] { return 1.0; });
        QPointF position;
        QSizeF size;
        QStringList errors;
        const auto failed = [&](const QString &error) { errors.append(error); };
        const auto ask = [&] {
            windows.getPosition(
                this, [&](QPointF answer) { position = answer; }, failed);
            windows.getSize(
                this, [&](QSizeF answer) { size = answer; }, failed);
        };
        QVariantMap geometry{{"posX", 10.0}, {"posY", 20.0}, {"width", 300.0}, {"height", 200.0}};
        host.answer(channel, "getGeometry", geometry);
        ask();
        QCOMPARE(position, QPointF(10, 20));
        QCOMPARE(size, QSizeF(300, 200));

        geometry["posY"] = 21;
        host.answer(channel, "getGeometry", geometry);
        ask();
        geometry.remove("posY");
        host.answer(channel, "getGeometry", geometry);
        ask();
        host.refuse(channel, "getGeometry", "no window");
        ask();
        QCOMPARE(errors.size(), 6);
        QCOMPARE(errors.last(), QStringLiteral("no window"));
        QCOMPARE(position, QPointF(10, 20));
    }

    void eventsReachEveryListener()
    {
        FakeHost host;
        LoomWindowManager windows(host, [] { return 1.0; });
        QStringList told;
        Listener listener(told);
        windows.addListener(&listener);
        windows.addListener(&listener);
        const QStringList events{"focus",           "blur",    "moved", "resized", "close", "enterFullScreen",
                                 "leaveFullScreen", "restored"};
        for (const QString &event : events) {
            QVERIFY(host.push(channel, event).answered);
            QCOMPARE(std::exchange(told, {}), (QStringList{event, event}));
        }
        windows.removeListener(&listener);
        const FakeHost::Reply unknown = host.push(channel, "exploded", 5);
        QVERIFY(unknown.answered && unknown.error.isEmpty() && !unknown.result.isValid());
        host.push(channel, "focus");
        QCOMPARE(told, QStringList{"focus"});
    }

    void listenersComeAndGoDuringAnEvent()
    {
        FakeHost host;
        LoomWindowManager windows(host, [] { return 1.0; });
        QStringList told;
        Listener first(told, "first "), late(told, "late ");
        auto gone = std::make_unique<Listener>(told, "gone ");
        Listener last(told, "last ");
        for (Listener *listener : {&first, gone.get(), &last})
            windows.addListener(listener);
        first.then = [&] {
            windows.removeListener(gone.get());
            gone.reset();
            windows.removeListener(&first);
            windows.addListener(&late);
            // An event that arises while another is handed round.
            host.push(channel, "blur");
        };
        host.push(channel, "focus");
        QCOMPARE(std::exchange(told, {}), (QStringList{"first focus", "last blur", "late blur", "last focus"}));
        host.push(channel, "moved");
        QCOMPARE(told, (QStringList{"last moved", "late moved"}));
    }

    void focusIsAStreamWithoutAPast()
    {
        FakeHost host;
        LoomWindowManager windows(host, [] { return 1.0; });
        WindowFocusService service(windows);
        host.push(channel, "blur");
        QSignalSpy stream(&service, &WindowFocusService::focusStream);
        host.push(channel, "focus");
        host.push(channel, "blur");
        QCOMPARE(stream, (QList<QVariantList>{{true}, {false}}));
    }

    void theFocusComesBackWithTheWindow()
    {
        QQmlEngine engine;
        QQmlComponent component(&engine);
        component.setData(R"(
            import QtQuick
            import QtQuick.Templates as T
            T.ApplicationWindow {
                width: 300; height: 200; visible: true
                TextInput { objectName: "field"; width: 100; height: 20 }
                T.Popup {
                    objectName: "popup"; focus: true; width: 50; height: 50
                    contentItem: TextInput { objectName: "inPopup"; focus: true }
                }
            })",
                          {});
        const std::unique_ptr<QObject> object(component.create());
        QVERIFY2(object, qPrintable(component.errorString()));
        auto *window = qobject_cast<QQuickWindow *>(object.get());
        auto *field = window->findChild<QQuickItem *>("field");
        QObject *popup = window->findChild<QObject *>("popup");

        FakeHost host;
        WindowAdaptor adaptor(host, *window);
        LoomWindowManager windows(adaptor, [] { return 1.0; });
        LoomFocusManager focus(windows, *window);
        QQuickWindow other;
        other.show();
        const auto leave = [&] {
            other.requestActivate();
            QTRY_VERIFY(!window->isActive());
        };
        const auto comeBack = [&] {
            windows.focus();
            QTRY_VERIFY(window->isActive());
        };
        comeBack();
        field->forceActiveFocus();
        QCOMPARE(window->activeFocusItem(), field);
        leave();
        QVERIFY(!field->hasActiveFocus());
        comeBack();
        QCOMPARE(window->activeFocusItem(), field);

        // A dialog that closes meanwhile passes it on.
        QMetaObject::invokeMethod(popup, "open");
        QTRY_COMPARE(window->activeFocusItem()->objectName(), QStringLiteral("inPopup"));
        leave();
        QMetaObject::invokeMethod(popup, "close");
        QTRY_VERIFY(!popup->property("visible").toBool());
        comeBack();
        QCOMPARE(window->activeFocusItem(), field);

        // Somebody took it away without wanting it.
        window->contentItem()->forceActiveFocus();
        field->setFocus(false);
        host.push(channel, "restored");
        QVERIFY(window->activeFocusItem() != window->contentItem());
    }
};

TEST_CASE(LoomWindowManagerTest)
#include "LoomWindowManagerTest.moc"
