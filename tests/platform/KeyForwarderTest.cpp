/*
 * Checks which key events cross the link to the host and which stay in the window. The Fixture
 * shows a small window with an item for the desktop, a password field and a shortcut, and notes as
 * text what reaches the host's end. Keys are forwarded between start and stop, and then only while
 * the desktop has the focus; the tests change both and compare the notes.
 */
#include "platform/window/KeyForwarder.h"
#include "support/LinkPair.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickWindow>

#include <private/qquickshortcut_p.h>

class KeyForwarderTest : public QObject
{
    Q_OBJECT

private:
    struct Fixture
    {
        Fixture()
        {
            connect(link.host.get(), &HostLink::keyArrived, link.host.get(),
                    [this](bool pressed, quint32 key, quint32, const QString &text) {
                        // A press of B becomes "+B b" and its release "-B b", so tests can compare
                        // whole sequences.
                        arrived.append((pressed ? u'+' : u'-') + QKeySequence(int(key)).toString() + u' ' + text);
                    });
            qmlRegisterType<QQuickShortcut>("Shortcuts", 1, 0, "Shortcut");
            QQmlComponent component(&engine);
            // The counter goes up for Ctrl+W and for a key press that reaches the desktop, so an
            // unchanged count means that the window acted on neither.
            component.setData(R"(
                import QtQuick
                import Shortcuts
                Window {
                    width: 100; height: 100
                    property int shortcuts: 0
                    Shortcut { sequence: "Ctrl+W"; onActivated: ++shortcuts }
                    Item { objectName: "desktop"; Keys.onPressed: ++shortcuts }
                    TextInput { objectName: "password" }
                })",
                              {});
            window.reset(qobject_cast<QQuickWindow *>(component.create()));
            desktop = window->findChild<QQuickItem *>("desktop");
            password = window->findChild<QQuickItem *>("password");
            forwarder = std::make_unique<KeyForwarder>(*link.window);
            window->show();
            window->requestActivate();
            QTRY_VERIFY(window->isActive());
        }
        void send(QEvent::Type type, Qt::Key key, const QString &text, bool repeats = false, quint32 scanCode = 0,
                  quint64 time = 0)
        {
            QKeyEvent event(type, key, Qt::NoModifier, scanCode, 0, 0, text, repeats);
            event.setTimestamp(time);
            QCoreApplication::sendEvent(window.get(), &event);
        }

        QQmlEngine engine;
        LinkPair link;
        std::unique_ptr<QQuickWindow> window;
        std::unique_ptr<KeyForwarder> forwarder;
        QQuickItem *desktop;
        QQuickItem *password;
        QStringList arrived;
    };

private slots:
    void keysGoEitherToTheHostOrToTheWindow()
    {
        Fixture f;
        f.desktop->forceActiveFocus();
        QTest::keyClick(f.window.get(), Qt::Key_A);
        QCOMPARE(f.window->property("shortcuts"), 1);

        f.forwarder->start(*f.desktop);
        QTest::keyClick(f.window.get(), Qt::Key_B);
        QTest::keyClick(f.window.get(), Qt::Key_W, Qt::ControlModifier);
        // Ctrl+W makes four, a press and a release for each of its keys, and B makes two.
        QTRY_COMPARE(f.arrived.size(), 4 + 2);
        QCOMPARE(f.arrived.mid(0, 2), (QStringList{"+B b", "-B b"}));
        QCOMPARE(f.window->property("shortcuts"), 1);

        // The prompt has the focus, though nobody has stopped the desktop's keys yet.
        f.arrived.clear();
        f.password->forceActiveFocus();
        for (const char letter : {'k', 'e', 'y'})
            QTest::keyClick(f.window.get(), letter);
        QCOMPARE(f.password->property("text"), "key");
        f.desktop->forceActiveFocus();
        f.forwarder->stop();
        QTest::keyClick(f.window.get(), Qt::Key_C);
        QTest::keyClick(f.window.get(), Qt::Key_W, Qt::ControlModifier);
        // Nothing should arrive, so there is nothing to wait for; a key sent by mistake gets this
        // time to cross the link.
        QTest::qWait(20);
        QCOMPARE(f.arrived, QStringList());
        // A and C make 2, so a higher count needs something of Ctrl+W to have reached the window
        // as well.
        QVERIFY(f.window->property("shortcuts").toInt() > 2);
    }

    void nothingStaysPressed()
    {
        Fixture f;
        f.desktop->forceActiveFocus();
        f.forwarder->start(*f.desktop);
        // Return has confirmed a password and is still held, which the system doesn't always say.
        f.send(QEvent::KeyPress, Qt::Key_Return, "\r", true);
        // Its press wasn't forwarded, so neither is this release. The press at the same time, 500,
        // is the key still being held and not a new one, so the host hears nothing of Return, not
        // even the release at 540.
        f.send(QEvent::KeyRelease, Qt::Key_Return, "\r", false, 36, 500);
        f.send(QEvent::KeyPress, Qt::Key_Return, "\r", false, 36, 500);
        f.send(QEvent::KeyRelease, Qt::Key_Return, "\r", false, 36, 540);
        // Shift goes up before the key does.
        f.send(QEvent::KeyPress, Qt::Key_Exclam, "!", false, 10);
        // Matched to its press by scan code 10: the host gets a release of the key that it saw
        // pressed, with the text of this event, "-! 1".
        f.send(QEvent::KeyRelease, Qt::Key_1, "1", false, 10);
        // Held for a while, until a dialog opens.
        f.send(QEvent::KeyPress, Qt::Key_X, "x");
        // A release marked as a repeat isn't passed on, while the repeated press is, which gives
        // "+X x" twice.
        f.send(QEvent::KeyRelease, Qt::Key_X, "x", true);
        f.send(QEvent::KeyPress, Qt::Key_X, "x", true);
        f.password->forceActiveFocus();
        f.forwarder->stop();
        // The host has already been sent a release of X without text, so the real one must not
        // follow it.
        f.send(QEvent::KeyRelease, Qt::Key_X, "x");
        QTRY_COMPARE(f.arrived, (QStringList{"+! !", "-! 1", "+X x", "+X x", "-X "}));
    }
};

TEST_CASE(KeyForwarderTest)
#include "KeyForwarderTest.moc"
