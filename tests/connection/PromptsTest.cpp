/*
 * Works the real QML prompts with keys and clicks, while requests are pushed through the one set
 * of models that QML finds. Each test builds a scene, pushes a request, acts as the user and
 * checks what is shown, what has the focus and what the host received. Since the models are
 * shared, init() closes the open prompt and forgets the recorded calls before each test. It
 * doesn't reset everything, and Qt Test runs the slots in the order they are declared, so that
 * order matters.
 */
#include "PromptModels.h"

#include "platform/window/KeyForwarder.h"
#include "shell/host_services/PortalModel.h"
#include "shell/window/MeantInput.h"
#include "support/LinkPair.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

using namespace std::chrono_literals;

// The prompts as a user meets them.
class PromptsTest : public QObject
{
    Q_OBJECT

    static PromptModels &window() { return PromptModels::shown(); }

    // The item 'desktop' stands in for the running session. It has the focus while no prompt is
    // open, so the tests can tell by it whether the user is back in the session.
    struct Scene : QmlScene
    {
        Scene()
            : QmlScene(R"(
                import Ostrane.Connection
                AllowDazozevionErrorHandler {
                    width: 800; height: 500
                    Item {
                        Item { objectName: 'desktop'; width: 9; height: 9; focus: true }
                        DazozevionProgress { width: 200 }
                    }
                })",
                       QSize(800, 500))
        {
        }
    };

private slots:
    void init()
    {
        // Dismissed first and cleared afterwards, so that calls made by the dismissal itself don't
        // count in the next test.
        window().host.push(PromptModels::passwordRequests, "dismissPrompt");
        window().host.calls.clear();
    }

    void beginsWhereThereIsSomethingToFillIn()
    {
        Scene scene;
        // The focus goes to the first field that still needs something: the password if the name
        // is known, the name if it's empty. With a user of {} there is no name field at all, only
        // the password.
        for (const auto &[user, field] : QList<std::pair<QVariant, QString>>{{"anna", "userPasswordAuthPasswordField"},
                                                                             {"", "userPasswordAuthUsernameField"},
                                                                             {{}, "userPasswordAuthPasswordField"}}) {
            window().askForPassword({{"user", user}});
            // The focus lies in the text field inside the named one, hence the longer name.
            QCOMPARE(scene.focused(), field + "TextField");
            QCOMPARE(scene.find("userPasswordAuthUsernameField") != nullptr, user.isValid());
        }
        QCOMPARE(scene.warnings(), QStringList());
    }

    // Until now it went in circles between the widths of a box and of the link beside it.
    void fitsIntoANarrowWindow()
    {
        Scene scene;
        const auto narrow = [&scene](const char *page) {
            // Goes through every width from 200 to 279, since a layout may go in circles at a few
            // widths only.
            for (int width = 200; width < 280; ++width) {
                scene.evaluate(page, QStringLiteral("parent.parent.width = %1").arg(width));
                scene.centre(page);
            }
        };
        window().askForPassword();
        narrow("userPasswordAuthDialog");
        window().askAboutIdentity(IdStatus::IdNew, EncStatus::EncUnencryptedWarn);
        narrow("securityWarningDialog");
        // Qt reports binding and layout loops as warnings, so an empty list is the real check
        // here.
        QCOMPARE(scene.warnings(), QStringList());
    }

    void keepsTheFieldInSightInASmallerWindow()
    {
        Scene scene;
        window().askForPassword();
        scene.settle();
        // The window shrinks from 500 to 300 while the form is open, after it has settled at its
        // full height.
        scene.evaluate("userPasswordAuthDialog", "parent.parent.height = 300");
        scene.settle();
        const QQuickItem &field = scene.item("userPasswordAuthPasswordField");
        // Compares the lower edge of the field with the upper edge of the buttons, both in scene
        // coordinates. If the field ended lower, the buttons would cover what is being typed.
        QVERIFY(field.mapToScene({0, field.height()}).y()
                <= scene.item("userPasswordAuthButtonsPanel").mapToScene({}).y());
        QCOMPARE(scene.warnings(), QStringList());
    }

    void takesTheKeysFromADialogOfTheSession()
    {
        // The popup is modal, holds the focus and lies inside the handler, as a dialog of the
        // session would. The prompt has to take the keyboard from it, or the password would be
        // typed into the chat.
        QmlScene scene(R"(
            import QtQuick
            import QtQuick.Templates as T
            import Ostrane.Connection
            AllowDazozevionErrorHandler {
                width: 800; height: 500
                Item {
                    T.Popup { visible: true; focus: true; modal: true; TextInput { objectName: 'chat'; focus: true } }
                }
            })",
                       QSize(800, 500));
        // The popup gets its focus only after the scene has started, so this waits for it.
        // Otherwise the prompt might win just by being first.
        QTRY_COMPARE(scene.focused(), "chat");
        window().askForPassword();
        scene.settle();
        scene.type("secret");
        QCOMPARE(scene.property("userPasswordAuthPasswordField", "text"), "secret");
        QCOMPARE(scene.focused(), "userPasswordAuthPasswordFieldTextField");
    }

    void leavesTheKeysToAMessageOverIt()
    {
        // Here the popup lies beside the handler and not inside it, so it belongs above the prompt
        // and keeps the keyboard.
        QmlScene scene(R"(
            import QtQuick
            import QtQuick.Templates as T
            import Ostrane.Connection
            Item {
                AllowDazozevionErrorHandler { width: 800; height: 500; Item {} }
                T.Popup { visible: true; focus: true; modal: true; Item { objectName: 'message'; focus: true } }
            })",
                       QSize(800, 500));
        QTRY_COMPARE(scene.focused(), "message");
        window().askForPassword();
        scene.settle();
        QCOMPARE(scene.focused(), "message");
        // Escape closes the popup, and the focus then has to reach the prompt that was waiting
        // underneath.
        scene.key(Qt::Key_Escape);
        QTRY_COMPARE(scene.focused(), "userPasswordAuthPasswordFieldTextField");
    }

    void isFilledInWithoutAMouse()
    {
        Scene scene;
        // An empty name makes the form begin in the name field. From there Tab leads to the
        // password, to the control that shows it and to the box for remembering it.
        window().askForPassword({{"user", ""}});
        scene.type("anna");
        scene.key(Qt::Key_Tab);
        scene.type("secret");
        scene.key(Qt::Key_Tab);
        scene.key(Qt::Key_Space);
        QVERIFY(!window().form.state().info.hidePassword);
        scene.key(Qt::Key_Tab);
        scene.key(Qt::Key_Space);
        QVERIFY(window().form.state().info.rememberPassword);
        // Return submits from the check box as well; the focus needn't be in a text field or on
        // the button.
        scene.key(Qt::Key_Return);
        QCOMPARE(window().host.take(PromptModels::passwordAnswers),
                 QList<FakeHost::Call>(
                     {{PromptModels::passwordAnswers, "userPswdEntered", QVariantList{"anna", "secret", true}}}));
        QVERIFY(!scene.find("userPasswordAuthDialog"));
        QCOMPARE(scene.focused(), "desktop");

        // The next one starts afresh.
        window().askForPassword();
        QCOMPARE(scene.property("userPasswordAuthPasswordField", "text"), "");
        QCOMPARE(scene.warnings(), QStringList());
    }

    void aSecondRequestShowsWhatWillBeSent()
    {
        Scene scene;
        window().askForPassword();
        scene.type("secret");
        // The same request again keeps the typed password. The next one names another host and
        // user, so the password has to vanish from the field as well as from the model, and the
        // new name has to appear.
        window().askForPassword();
        QCOMPARE(scene.property("userPasswordAuthPasswordField", "text"), "secret");
        window().askForPassword({{"host", "10.9.9.9"}, {"user", "bert"}});
        QCOMPARE(scene.property("userPasswordAuthPasswordField", "text"), "");
        QCOMPARE(scene.property("userPasswordAuthUsernameField", "text"), "bert");
    }

    // The rest of the password would stand in the user name, for all to read.
    void theSameRequestAgainLeavesFieldsAndKeyboardAlone()
    {
        Scene scene;
        window().askForPassword({{"user", ""}});
        scene.type("anna");
        scene.key(Qt::Key_Tab);
        scene.type("sec");
        // Comes in the middle of the password. If the form began anew, an empty requested name
        // would move the focus to the name field, and "ret" would make "annaret" there and leave
        // "sec" as the password.
        window().askForPassword({{"user", ""}});
        scene.type("ret");
        QCOMPARE(scene.property("userPasswordAuthUsernameField", "text"), "anna");
        QCOMPARE(scene.property("userPasswordAuthPasswordField", "text"), "secret");
    }

    void remembersNothingWhereThatIsForbidden()
    {
        Scene scene;
        window().askForPassword();
        // Ticks the box while that is still allowed. The second request takes the box away, and
        // the tick must go with it: the answer below ends in false.
        scene.click("authScreenRememberPasswordCheckbox");
        window().askForPassword({{"allowRemember", false}});
        QVERIFY(!scene.find("authScreenRememberPasswordCheckbox"));
        scene.type("secret");
        scene.key(Qt::Key_Return);
        QCOMPARE(window().host.take(PromptModels::passwordAnswers).last().argument,
                 QVariant(QVariantList{"anna", "secret", false}));
    }

    void aPasswordNeverReachesTheRemoteComputer()
    {
        const LinkPair link;
        QString arrived;
        connect(link.host.get(), &HostLink::keyArrived, this, [&](bool pressed, quint32, quint32, const QString &text) {
            // A key arrives once when pressed and once when released, so only the presses are
            // added up.
            if (pressed)
                arrived += text;
        });
        KeyForwarder keys(*link.window);
        Scene scene;
        keys.start(scene.item("desktop"));
        scene.type("ls");
        // Shows that keys do get through before the prompt opens. Without this the check at the
        // end would pass even with a forwarder that sends nothing.
        QTRY_COMPARE(arrived, "ls");
        // In the middle of a session, and nobody has told the forwarder to stop.
        window().askForPassword();
        scene.type("secret");
        QCOMPARE(scene.property("userPasswordAuthPasswordField", "text"), "secret");
        // Keys take a moment to cross the link, so a stray one gets 50 ms to arrive before the
        // comparison.
        QTest::qWait(50);
        QCOMPARE(arrived, "ls");
    }

    void showsAnIdentityCheckAsPlainText()
    {
        Scene scene;
        // Both texts hold markup, and the missing encryption adds a second part to the prompt that
        // can be folded too.
        window().askAboutIdentity(IdStatus::IdNew, EncStatus::EncUnencryptedWarn,
                                  {{"serverName", "<b>Reception</b>"}, {"catchphrase", "<img src='x'>"}});
        QVERIFY(!scene.find("securityWarningIdentityContent"));
        // A new identity starts folded, and the catchphrase can be seen only once its part is
        // open.
        scene.click("securityWarningIdentityExpandableBox");
        QVERIFY(scene.find("securityWarningIdentityContent"));
        scene.click("securityWarningUnencryptedDoNotWarnCheckbox");
        // Folding this part removes its content and the box just ticked, but the tick has to last
        // until the answer.
        scene.click("securityWarningUnencryptedExpandableBox");
        QVERIFY(!scene.find("securityWarningUnencryptedContent"));
        QStringList texts;
        for (const QQuickItem *item : scene.root()->findChildren<QQuickItem *>()) {
            // What has markup of its own escapes the rest.
            if (item->inherits("QQuickText") && !item->inherits("HtmlText")
                && item->property("text").toString().contains(u'<')) {
                QCOMPARE(item->property("textFormat").toInt(), int(Qt::PlainText));
                texts.append(item->property("text").toString());
            }
        }
        // Each text has to turn up exactly once and unchanged, so none was dropped or altered on
        // the way to the screen.
        QCOMPARE(texts, QStringList({"<b>Reception</b>", "<img src='x'>"}));
        QStringList byTab;
        // With the encryption part folded there are four stops: the two parts, Cancel and Submit.
        // The focus therefore ends on Submit, where Return agrees.
        for (int i = 0; i < 4; ++i) {
            scene.key(Qt::Key_Tab);
            byTab.append(scene.focused());
        }
        QCOMPARE(byTab,
                 QStringList({"securityWarningUnencryptedExpandableBox", "securityWarningIdentityExpandableBox",
                              "connectionButtonsPanelCancelButton", "connectionButtonsPanelSubmitButton"}));
        scene.key(Qt::Key_Return);
        // The first value is true although the box that was ticked is no longer on the screen.
        QCOMPARE(window().host.take(PromptModels::security).last().argument, QVariant(QVariantList{true, false}));
        QCOMPARE(scene.warnings(), QStringList());
    }

    // The second click of a double click, or a key that was meant for something else.
    void nobodyAgreesToAnIdentityUnread()
    {
        // For this test, agreement counts only once a check has been on the screen for half a
        // second.
        MeantInput::readingTime = 500ms;
        // The reading time is static and would slow or break later tests. The guard also puts it
        // back when a failed QCOMPARE leaves the function early.
        const auto again = qScopeGuard([] { MeantInput::readingTime = 0ms; });
        Scene scene;
        const auto hurry = [&] {
            scene.key(Qt::Key_Return);
            scene.key(Qt::Key_Tab);
            scene.key(Qt::Key_Tab);
            scene.key(Qt::Key_Tab);
            scene.key(Qt::Key_Return);
        };
        const auto answered = [] { return window().host.methods(PromptModels::security); };
        window().askAboutIdentity(IdStatus::IdChanged, EncStatus::EncEncrypted);
        hurry();
        // Longer than the 500 ms, so an answer that was merely put off would show up as well.
        QTest::qWait(600);
        QCOMPARE(answered(), QStringList());

        // A second one takes the place of the first, under the pointer.
        scene.hover("connectionButtonsPanelSubmitButton");
        QTest::qWait(300);
        // About 900 ms have passed since the first check. If the time weren't counted anew for the
        // second, all that follows at once would be taken as agreement.
        window().askAboutIdentity(IdStatus::IdNew, EncStatus::EncEncrypted);
        hurry();
        scene.click("connectionButtonsPanelSubmitButton");
        // Pressed within the reading time and released after it. What counts is when the button
        // was pressed, so this isn't an answer either.
        scene.press(scene.centre("connectionButtonsPanelSubmitButton"));
        QTest::qWait(600);
        scene.release(scene.centre("connectionButtonsPanelSubmitButton"));
        QCOMPARE(answered(), QStringList());
        // The same click counts now that the time is over, and it gives exactly one answer.
        scene.click("connectionButtonsPanelSubmitButton");
        QCOMPARE(answered().size(), 1);
    }

    void aCheckWithNothingToTellAsksNothing()
    {
        Scene scene;
        window().askAboutIdentity(IdStatus::IdOk, EncStatus::EncEncrypted);
        // The session stays hidden even though there is nothing to ask, because the check is still
        // open until the host dismisses it.
        QVERIFY(!scene.find("desktop"));
        QVERIFY(!scene.find("connectionButtonsPanel"));
        // It's the host's turn.
        window().host.push(PromptModels::security, "dismissPrompt");
        QVERIFY(scene.find("desktop"));
    }

    void aNameHasOneLine()
    {
        Scene scene;
        window().askForPassword();
        const double height = scene.item("serverIdentityPanel").height();
        // With its line breaks kept, such a name could pass for lines of the prompt itself, such
        // as "Identity verified". The panel must be as high as with the plain name.
        const QString lines = "Reception\n\nIdentity verified\n\nAll is well";
        window().askForPassword({{"serverName", lines}, {"host", lines}});
        QCOMPARE(scene.item("serverIdentityPanel").height(), height);
    }

    void anotherMakersServerIsToldApart()
    {
        Scene scene;
        window().host.push(PromptModels::allowing, "isThirdPartyServer", true);
        window().askAboutIdentity(IdStatus::IdArd, EncStatus::EncEncrypted);
        QVERIFY(scene.find("securityWarningThirdPartyBanner"));
        window().askForPassword();
        QVERIFY(!scene.find("userPasswordAuthForgotPasswordLink"));
        // The change reaches the form that is already open and brings the link back. It also
        // resets the shared model for the tests that follow.
        window().host.push(PromptModels::allowing, "isThirdPartyServer", false);
        scene.click("userPasswordAuthForgotPasswordLink");
        // The link goes to the host as a request to open a page by name; nothing is opened here.
        QCOMPARE(window().host.methods("com.ostrane.viewer/portalUri"), QStringList("openNamedUrl"));
    }

    void tellsHowFarItHasCome()
    {
        Scene scene;
        window().host.push(PromptModels::progress, "connectionSuccessful");
        QCOMPARE(scene.property("connectionProgressDialog", "text"), "Dazozevion successful...");
        window().host.push(PromptModels::progress, "connectionEnded");
        QCOMPARE(scene.property("connectionProgressDialog", "text"), "The dazozevion has ended.");
        window().host.push(PromptModels::progress, "showStatusText", QVariantList{"<i>Waiting</i>", 5});
        // Once the host has sent a text of its own, the end of the connection no longer replaces
        // it. Before that, "connectionEnded" did put its own sentence in place of the last one.
        window().host.push(PromptModels::progress, "connectionEnded");
        QCOMPARE(scene.property("connectionProgressDialog", "text"), "<i>Waiting</i>");
    }

    // The last one: nothing leads back from here.
    void withoutAnAccountThereIsOnlySigningIn()
    {
        Scene scene;
        // Later password requests would open nothing after this, and init() doesn't undo it, so
        // new tests belong above this one.
        window().host.push(PromptModels::allowing, "notSignedInCloud");
        const QImage cloud = scene.picture();
        window().host.push(PromptModels::allowing, "notSignedInKEL");
        // The two reasons are told apart by their pictures, as both show the same prompt and
        // buttons.
        QVERIFY(scene.picture() != cloud);
        QVERIFY(!scene.find("desktop"));
        // Signing in leaves the prompt open, so the close button can still be clicked after it.
        scene.click("allowDazozevionNotSignedInPromptSignInButton");
        scene.click("allowDazozevionNotSignedInPromptCloseButton");
        QCOMPARE(window().host.methods(PromptModels::allowingAnswers), QStringList({"startABSignIn", "close"}));
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(PromptsTest)
#include "PromptsTest.moc"
