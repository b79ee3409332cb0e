#include "SessionModels.h"

#include "connection/PromptModels.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QSignalSpy>

using namespace SessionChannels;

// The page of a session under a user's hands.
class DesktopPageTest : public QObject
{
    Q_OBJECT

private:
    std::unique_ptr<PromptModels> m_prompts;
    std::unique_ptr<SessionModels> m_models;
    QStringList m_typed;

    // The desktop has four times as many pixels as are drawn. With the toolbar above it, it begins at 30.
    static void showDesktop(QSize drawn)
    {
        const QVariantList place = values(drawn.width() * 2, drawn.height() * 2, drawn.width(), drawn.height(), 0, 0);
        windowHost().push(allWindows, "updateTextureInfo", QVariantList{0} + place);
        windowHost().push(texture, "updateTextureInfo", QVariantList{1} + place);
    }
    static QList<QVariantList> sent()
    {
        QList<QVariantList> events;
        for (const FakeHost::Call &call : windowHost().take(session))
            events.append(QVariantList{call.method} + call.argument.toList());
        return events;
    }
    static QStringList keyCommands()
    {
        QStringList commands;
        for (const FakeHost::Call &call : windowHost().take(keyHandler))
            commands.append(call.method);
        return commands;
    }
    // What has arrived at the remote computer.
    QString typed()
    {
        QTest::qWait(50);
        return std::exchange(m_typed, {}).join(QString());
    }

private slots:
    void initTestCase()
    {
        m_prompts = std::make_unique<PromptModels>(windowHost());
        m_models = std::make_unique<SessionModels>(windowHost());
        connect(&m_models->keyboardsEnd, &HostLink::keyArrived, this,
                [this](bool pressed, quint32, quint32, const QString &text) {
                    if (pressed)
                        m_typed.append(text);
                });
    }
    void cleanup()
    {
        windowHost().push(texture, "clearTextureInfo");
        windowHost().calls.clear();
        m_typed.clear();
    }

    void thePointerIsTheRemoteComputers()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        showDesktop({200, 100});
        scene.settle();
        windowHost().calls.clear();

        scene.moveTo({10, 40});
        QCOMPARE(sent(), (QList<QVariantList>{{"pointerEvent", 0, 20.0, 20.0}}));
        scene.press({10, 40}, Qt::RightButton);
        scene.moveTo({12, 45});
        // A drag goes on outside of the picture.
        scene.moveTo({300, 45});
        scene.release({300, 45}, Qt::RightButton);
        QCOMPARE(sent(),
                 (QList<QVariantList>{{"pointerEvent", 2, 20.0, 20.0},
                                      {"pointerEvent", 2, 24.0, 30.0},
                                      {"pointerEvent", 2, 600.0, 30.0},
                                      {"pointerEvent", 0, 600.0, 30.0}}));
        scene.moveTo({20, 50});
        sent();
        scene.doubleClick("remoteDesktop");
        QList<int> buttons;
        for (const QVariantList &event : sent())
            buttons.append(event[1].toInt());
        buttons.removeAll(-1);
        QCOMPARE(buttons.count(1), 2);
        QCOMPARE(buttons.last(), 0);

        scene.touch("remoteDesktop");
        QCOMPARE(sent(), (QList<QVariantList>{{"pointerEvent", 1, 200.0, 100.0}, {"pointerEvent", 0, 200.0, 100.0}}));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Whoever sits at the remote computer moves the same pointer.
    void aRestingPointerIsLeftAlone()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        showDesktop({200, 100});
        scene.settle();
        scene.moveTo({10, 40});
        scene.moveTo({20, 40});
        QCOMPARE(sent().size(), 2);
        // With each picture, and when a finger has gone.
        for (const QPointF place : {QPointF(20, 10), QPointF(qInf(), qInf())}) {
            QHoverEvent repeated(QEvent::HoverMove, place, place, place);
            QCoreApplication::sendEvent(scene.item("remoteDesktop").parentItem(), &repeated);
            QCOMPARE(sent(), QList<QVariantList>());
        }
    }

    void aDragGoesOnInTheNextWindow()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        showDesktop({400, 270});
        // Another window shows what is to the right, and stands there.
        windowHost().push(allWindows, "updateTextureInfo", values(1, 800, 540, 400, 270, 800, 0));
        for (const int window : {0, 1}) {
            windowHost().push(allWindows, "clientSurfaceResized", values(window, 400, 270));
            windowHost().push(allWindows, "windowMoved", values(window, 400 * window, 0));
        }
        windowHost().push(allWindows, "windowFocused", values(0, 1));
        scene.settle();
        scene.press({10, 40});
        sent();
        scene.moveTo({390, 40});
        for (int event = 0; event < 2; ++event)
            QTest::ignoreMessage(QtWarningMsg, "Mouse event at 450, 40 occurs outside target window (400x300).");
        scene.moveTo({450, 40});
        scene.release({450, 40});
        windowHost().push(allWindows, "windowFocused", values(0));
        QCOMPARE(sent(),
                 (QList<QVariantList>{{"pointerEvent", 1, 780.0, 20.0},
                                      {"pointerEvent", 1, 900.0, 20.0},
                                      {"pointerEvent", 0, 900.0, 20.0}}));
    }

    void theWheelNeverScrollsTheLocalView_data()
    {
        QTest::addColumn<QPoint>("pixels");
        QTest::addColumn<QPoint>("angle");
        QTest::addColumn<int>("phase");
        QTest::addColumn<QPointF>("scrolled");
        QTest::newRow("one step down") << QPoint() << QPoint(0, -120) << int(Qt::NoScrollPhase) << QPointF(0, -50);
        QTest::newRow("wheel with invented pixels")
            << QPoint(0, -1) << QPoint(0, -120) << int(Qt::NoScrollPhase) << QPointF(0, -50);
        QTest::newRow("trackpad") << QPoint(3, -2) << QPoint(24, -16) << int(Qt::ScrollUpdate) << QPointF(3, -2);
    }
    void theWheelNeverScrollsTheLocalView()
    {
        QFETCH(const QPoint, pixels);
        QFETCH(const QPoint, angle);
        QFETCH(const int, phase);
        QFETCH(const QPointF, scrolled);
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        showDesktop({800, 600});
        scene.settle();
        windowHost().calls.clear();
        QWheelEvent wheel({100, 130}, {100, 130}, pixels, angle, Qt::NoButton, Qt::NoModifier, Qt::ScrollPhase(phase),
                          false);
        QCoreApplication::sendEvent(&scene.window(), &wheel);
        QCOMPARE(sent(), (QList<QVariantList>{{"onPointerZoomUpdateEvent", scrolled.x(), scrolled.y(), 200.0, 200.0}}));
        scene.press({100, 130});
        scene.moveTo({50, 60});
        scene.release({50, 60});
        QCOMPARE(windowHost().take(ownWindow), QList<FakeHost::Call>());
    }

    void onlyTheScrollBarsScroll()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        showDesktop({800, 1000});
        scene.settle();
        windowHost().calls.clear();
        scene.press({393, 40});
        scene.moveTo({393, 150});
        scene.moveTo({393, 299});
        scene.release({393, 299});
        QCOMPARE(sent(), QList<QVariantList>());
        QCOMPARE(m_models->windows.getScrollOffset(0), QPointF(0, 1000 - 270));
        scene.moveTo({100, 130});
        QCOMPARE(sent().last(), (QVariantList{"pointerEvent", 0, 200.0, 2 * (100.0 + 730)}));

        // What is left of the desktop fits.
        showDesktop({300, 200});
        QCOMPARE(m_models->windows.getScrollOffset(0), QPointF(0, 0));
        QCOMPARE(windowHost().take(ownWindow).last().argument, QVariant(values(0, 0.0, 0.0)));
    }

    void aPageThatComesBackBeginsAtItsTop()
    {
        QmlScene scene("import Ostrane.Session\n DazozevedViewer { width: 800; height: 600 }", {800, 600});
        showDesktop({400, 1200});
        scene.press({793, 40});
        scene.moveTo({793, 150});
        scene.release({793, 150});
        QVERIFY(m_models->windows.getScrollOffset(0).y() > 0);
        m_prompts->askForPassword();
        windowHost().take(ownWindow);
        windowHost().push(PromptModels::passwordRequests, "dismissPrompt");
        QCOMPARE(windowHost().take(ownWindow).value(0).argument, QVariant(values(0, 0.0, 0.0)));
    }

    void aScrollBarFadesWhenItHasBeenSeen()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        showDesktop({400, 1000});
        const QQuickItem *thumb = nullptr;
        for (const QQuickItem *item : scene.root()->findChildren<QQuickItem *>()) {
            if (item->inherits("QQuickScrollBar") && item->isVisible())
                thumb = item->property("contentItem").value<QQuickItem *>();
        }
        QVERIFY(thumb);
        QCOMPARE(thumb->opacity(), 1);
        QQuickItem *bar = thumb->parentItem();
        QCOMPARE(bar->mapRectToScene({0, 0, bar->width(), bar->height()}), QRectF(388, 34, 10, 300 - 34 - 18));
        QSignalSpy steps(thumb, &QQuickItem::opacityChanged);
        QTRY_COMPARE(thumb->opacity(), 0);
        QVERIFY(steps.size() > 2);

        // The pointer finds it again beside the thumb, where presses are the remote computer's.
        scene.moveTo({393, 250});
        QCOMPARE(thumb->opacity(), 1);
        sent();
        scene.clickAt({393, 250});
        QCOMPARE(sent().size(), 2);
        scene.moveTo({100, 100});
        QTRY_COMPARE(thumb->opacity(), 0);
        // So does whatever scrolls.
        QVERIFY(bar->setProperty("position", 0.1));
        QCOMPARE(thumb->opacity(), 1);
    }

    void withoutAPictureThereIsNothingToOperate()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        QTRY_COMPARE(windowHost().methods(windowEvents), QStringList{"clientSurfaceResized"});
        QCOMPARE(windowHost().take(windowEvents).first().argument, QVariant(values(400.0, 300.0, 1.0)));
        QVERIFY(!scene.find("sessionToolbar"));
        scene.clickAt({100, 100});
        scene.type("x");
        QCOMPARE(typed(), QString());

        // A picture whose place nobody knows.
        windowHost().push(allWindows, "updateTextureInfo", values(0, 0, 0, 0, 0, 0, 0));
        windowHost().push(texture, "updateTextureInfo", values(1, 800, 600, 400, 300, 0, 0));
        scene.clickAt({100, 100});
        QCOMPARE(sent(), QList<QVariantList>());
        QVERIFY(scene.find("sessionToolbar"));
        QTRY_COMPARE(windowHost().methods(windowEvents), QStringList{"clientSurfaceResized"});
        QCOMPARE(windowHost().take(windowEvents).first().argument, QVariant(values(400.0, 270.0, 1.0)));
    }

    // Both the desktop and what lies in front of it see to it that the keyboard isn't left to nobody.
    void aDialogWithNothingToTypeIntoKeepsTheKeyboard()
    {
        QmlScene scene("import QtQuick.Templates as T\n import Ostrane.Session\n"
                       "Item { objectName: 'window'; width: 400; height: 300\n"
                       "  DesktopPage { anchors.fill: parent }\n"
                       "  T.Popup { id: dialog; focus: true; width: 99; height: 99\n"
                       "    contentItem: Loader { objectName: 'loading'; focus: true } } }");
        showDesktop({300, 200});
        QTRY_COMPARE(scene.focused(), "remoteDesktop");
        scene.evaluate("window", "dialog.open()");
        scene.settle();
        const QSignalSpy moves(&scene.window(), &QQuickWindow::activeFocusItemChanged);
        QTest::qWait(100);
        QCOMPARE(moves.size(), 0);
        scene.type("x");
        QCOMPARE(typed(), QString());
        scene.evaluate("window", "dialog.close()");
        QTRY_COMPARE(scene.focused(), "remoteDesktop");
    }

    void keysGoToTheRemoteComputerOnlyFromTheDesktop()
    {
        QmlScene scene("import QtQuick.Templates as T\n import Ostrane.Session\n"
                       "Item { width: 500; height: 400\n"
                       "  DesktopPage { objectName: 'page'; anchors.fill: parent }\n"
                       "  T.TextField { objectName: 'field'; y: 350; width: 200; height: 40 } }",
                       {500, 400});
        scene.type("a");
        showDesktop({300, 200});
        QCOMPARE(keyCommands(), QStringList{"startHandlingKeys"});
        scene.type("b");
        QCOMPARE(typed(), "b");

        // A field takes the keyboard, and a press anywhere else gives it back.
        scene.click("field");
        scene.type("secret");
        QCOMPARE(scene.property("field", "text"), "secret");
        QCOMPARE(typed(), QString());
        QCOMPARE(keyCommands(), QStringList{"stopHandlingKeys"});
        scene.click("remoteDesktop");
        scene.type("c");
        QCOMPARE(typed(), "c");
        QCOMPARE(keyCommands(), QStringList{"startHandlingKeys"});

        // The toolbar never takes it, its question does.
        scene.click("ctrlAltDelToolbarButtonKey");
        scene.type("d");
        QCOMPARE(typed(), "d");
        scene.click("toolbarDisconnectButtonKey");
        scene.type("no");
        scene.key(Qt::Key_Space);
        QCOMPARE(typed(), QString());
        QVERIFY(scene.find("disconnectDialogKey"));
        scene.click("cancelTerminateSessionButton");
        QTRY_VERIFY(!scene.find("disconnectDialogKey"));
        scene.type("e");
        QCOMPARE(typed(), "e");

        // Behind a prompt, whether that takes the keyboard or not.
        keyCommands();
        scene.item("page").setVisible(false);
        scene.type("behind");
        QCOMPARE(typed(), QString());
        QCOMPARE(keyCommands(), QStringList{"stopHandlingKeys"});
        scene.root()->findChild<QQuickItem *>("page")->setVisible(true);
        scene.type("f");
        QCOMPARE(typed(), "f");

        windowHost().push(texture, "clearTextureInfo");
        scene.type("gone");
        QCOMPARE(typed(), QString());
        QCOMPARE(keyCommands(), (QStringList{"startHandlingKeys", "stopHandlingKeys"}));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aPasswordNeverReachesTheRemoteComputer()
    {
        QmlScene scene("import Ostrane.Session\n DazozevedViewer { width: 800; height: 600 }", {800, 600});
        showDesktop({300, 200});
        scene.type("a");
        QCOMPARE(typed(), "a");

        // The host asks again while a session is running.
        m_prompts->askForPassword();
        scene.type("sec");
        // All of the form is for typing.
        scene.click("authScreenRememberPasswordCheckbox");
        scene.clickAt({5, 5});
        scene.type("ret");
        QCOMPARE(typed(), QString());
        windowHost().take(PromptModels::passwordAnswers);
        scene.key(Qt::Key_Return);
        QCOMPARE(windowHost().take(PromptModels::passwordAnswers).first().argument,
                 QVariant(values(QStringLiteral("anna"), QStringLiteral("secret"), true)));
        QCOMPARE(typed(), QString());
        scene.type("b");
        QCOMPARE(typed(), "b");
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Whatever takes the place of the desktop in the middle of a drag.
    void nothingStaysPressedOnTheRemoteComputer_data()
    {
        QTest::addColumn<int>("interruption");
        QTest::newRow("prompt") << 0;
        QTest::newRow("no picture") << 1;
        QTest::newRow("question over the desktop") << 2;
    }
    void nothingStaysPressedOnTheRemoteComputer()
    {
        QFETCH(const int, interruption);
        QmlScene scene("import Ostrane.Session\n DazozevedViewer { width: 800; height: 600 }", {800, 600});
        showDesktop({300, 200});
        scene.settle();
        scene.press({100, 100});
        scene.moveTo({120, 100});
        sent();
        if (interruption == 0)
            m_prompts->askForPassword();
        else if (interruption == 1)
            windowHost().push(texture, "clearTextureInfo");
        else
            m_models->disconnecting.showDialog();
        scene.settle();
        QCOMPARE(sent().value(0), (QVariantList{"pointerEvent", 0, 240.0, 140.0}));
        scene.moveTo({140, 100});
        scene.release({140, 100});
        for (const QVariantList &event : sent())
            QCOMPARE(event[1], 0);
        m_models->disconnecting.hideDialog();
        windowHost().push(PromptModels::passwordRequests, "dismissPrompt");
        showDesktop({300, 200});
        scene.settle();
        scene.press({100, 100});
        QCOMPARE(sent().last(), (QVariantList{"pointerEvent", 1, 200.0, 140.0}));
        scene.release({100, 100});
    }

    void lettersThatTakeSeveralKeysArriveWhole()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 400; height: 300 }");
        showDesktop({200, 100});
        scene.settle();
        QInputMethodEvent composed;
        composed.setCommitString("\u00e1");
        QVERIFY(QCoreApplication::sendEvent(&scene.item("remoteDesktop"), &composed));
        QCOMPARE(typed(), "\u00e1");
    }

    void theQuestionBeforeTheEndOutlivesAPrompt()
    {
        QmlScene scene("import Ostrane.Session\n DazozevedViewer { width: 800; height: 600 }", {800, 600});
        showDesktop({300, 200});
        scene.click("toolbarDisconnectButtonKey");
        m_prompts->askForPassword();
        QTRY_VERIFY(!scene.find("disconnectDialogKey"));
        windowHost().push(PromptModels::passwordRequests, "dismissPrompt");
        QTRY_VERIFY(scene.find("disconnectDialogKey"));
        scene.click("cancelTerminateSessionButton");
        QTRY_VERIFY(!scene.find("disconnectDialogKey"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void endsTheSessionWhenAskedTwice()
    {
        QmlScene scene("import Ostrane.Session\n DesktopPage { width: 300; height: 400 }", {300, 400});
        showDesktop({300, 200});
        scene.click("toolbarDisconnectButtonKey");
        // However small the window is made.
        QCOMPARE(scene.item("disconnectDialogKey").width(), 300);
        scene.key(Qt::Key_Escape);
        QTRY_VERIFY(!scene.find("disconnectDialogKey"));
        QTest::qWait(1000);
        scene.click("toolbarDisconnectButtonKey");
        sent();
        scene.click("terminateSessionButton");
        QCOMPARE(sent(), (QList<QVariantList>{{"closeSession"}}));
        // Nobody is there any more to end it.
        QCOMPARE(windowHost().take("com.ostrane.dazozev/log").last().argument.toList().mid(1),
                 values(QStringLiteral("CDesktopModel"),
                        QStringLiteral("Session already closed, closeSession not invoked")));
        QTRY_VERIFY(!scene.find("disconnectDialogKey"));
        QStringList events;
        for (const FakeHost::Call &call : windowHost().take("com.ostrane.dazozev/analytics"))
            events.append(call.argument.toString());
        QCOMPARE(events, (QStringList{"disconnect", "disconnect", "terminateSession"}));
    }
};

TEST_CASE(DesktopPageTest)
#include "DesktopPageTest.moc"
