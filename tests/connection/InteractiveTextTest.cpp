/*
 * Plays the host's side of a conversation in rounds: it sends a set of elements to show, and gets
 * evaluateExpr as the answers change and one response at the end. The first tests work on the
 * model, the others type and click in a QML scene on top of it. All of them share one window and
 * one host, so init closes whatever the last test left open. Because last empties the record of
 * calls, each check sees only what was sent since the one before.
 */
#include "PromptModels.h"

#include "support/QmlScene.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

namespace {

const QString channel = QStringLiteral("com.ostrane.viewer/interactiveText");
// Fills the places of a record that a test has no use for; the places can't be left out, as each
// value is known by its position.
const QVariant null;

// The leading number of a record tells its kind: 1 for a text, 2 for a choice, 3 for a list, 4 for
// a check box and 5 for a message.
QVariant edit(const char *name, bool plainText, const QVariant &value = {})
{
    // The label is the name in capitals, so a record of the answers shows USER where the response
    // says user.
    return values(1, QString(name), null, null, QString(name).toUpper(), plainText, null, null, value);
}
QVariant choice(const char *name, int index)
{
    // A choice has no label here and a flag ahead of its index, while a list has the label and no
    // flag.
    return values(2, QString(name), null, null, null, true, index, QString("one"), QString("two"));
}
QVariant list(const char *name, int index)
{
    return values(3, QString(name), null, null, QString("Places"), index, QString("here"), QString("there"));
}
QVariant check(const char *name, bool checked)
{
    return values(4, QString(name), null, null, QString("Trust"), checked);
}
QVariant message(const char *text)
{
    return values(5, QString("m"), null, null, QString(text));
}

// The number and clears are of type QVariant so that tests can also pass what isn't allowed, such
// as 1.5 or a text.
QVariantMap round(const QVariant &number, const QVariantList &elements, const QVariant &clears = false)
{
    return {{"round", number}, {"clearPrevious", clears}, {"elements", elements}};
}

QVariantMap response(bool ok, const QVariantList &responses)
{
    return {{"ok", ok}, {"responses", responses}};
}

} // namespace

class InteractiveTextTest : public QObject
{
    Q_OBJECT

    static PromptModels &window() { return PromptModels::shown(); }
    static InteractiveTextModel &model() { return window().module.questions; }
    // Only for an index that the current round has. A new round brings new elements, so the
    // reference shouldn't be kept across one.
    static UiElement &element(int index) { return *model().elements()[index].value<UiElement *>(); }

    static FakeHost::Reply show(const QVariantMap &round)
    {
        return windowHost().push(channel, "showInteractiveTextWindow", round);
    }
    // The OK button is switched by its name in the same way as the elements, through a list that
    // holds one record.
    static void enable(const char *name, bool enabled, bool visible = true)
    {
        windowHost().push(channel, "updateInteractiveTextWindow",
                          QVariantList{QVariant(values(QString(name), enabled, visible))});
    }
    // Takes every call on the channel but returns only the last argument of this method. Calls of
    // other methods are lost with it, and asking twice in a row gives an invalid QVariant the
    // second time.
    static QVariant last(const char *method)
    {
        QVariant argument;
        for (const FakeHost::Call &call : windowHost().take(channel)) {
            if (call.method == QLatin1String(method))
                argument = call.argument;
        }
        return argument;
    }

    // The small item called desktop begins with the focus, so a test can tell that it gets it back
    // when the dialog closes.
    struct Scene : QmlScene
    {
        Scene()
            : QmlScene(R"(
                import Ostrane.Connection
                Item {
                    width: 800; height: 500
                    AllowDazozevionErrorHandler {
                        anchors.fill: parent
                        Item { Item { objectName: 'desktop'; width: 9; height: 9; focus: true } }
                    }
                    InteractiveText {}
                })",
                       QSize(800, 500))
        {
        }
    };

private slots:
    // The calls are cleared last, because closing an open round may itself send a response that
    // the test would count.
    void init()
    {
        window();
        model().cancel();
        windowHost().push(channel, "endInteractiveTextConversation");
        windowHost().calls.clear();
    }

    void sendsWhatWasAnswered()
    {
        // Showing a round already sends its first values to the host, before anybody has touched
        // them.
        show(round(1,
                   {edit("user", true, "preset"), choice("place", 0), list("seat", 1), check("trust", false),
                    message("Hello")}));
        // A choice is answered with its index and its text, a list with the index alone. The
        // message asks nothing, so it isn't in the answer.
        QVariantList expected{QVariant(values(1, QString("user"), QString("preset"))),
                              QVariant(values(2, QString("place"), 0, QString("one"))),
                              QVariant(values(3, QString("seat"), 1)), QVariant(values(4, QString("trust"), false))};
        QCOMPARE(last("evaluateExpr"), QVariant(expected));

        // Nothing goes out before the host finds it enough.
        model().confirm();
        // Confirming sends nothing as long as the host hasn't enabled buttonOk.
        QCOMPARE(windowHost().take(channel), QList<FakeHost::Call>());
        enable("buttonOk", true);
        element(0).setText("anna");
        element(1).choose(1);
        element(3).check(true);
        // What is hidden is answered all the same, but leaves no record.
        enable("trust", true, false);
        expected = {QVariant(values(1, QString("user"), QString("anna"))),
                    QVariant(values(2, QString("place"), 1, QString("two"))), QVariant(values(3, QString("seat"), 1)),
                    QVariant(values(4, QString("trust"), true))};
        QCOMPARE(last("evaluateExpr"), QVariant(expected));
        model().confirm();
        model().cancel();
        // The evaluateExpr calls were taken just before, so this has to be the only call left. The
        // cancel after the confirm adds none.
        QCOMPARE(windowHost().take(channel), (QList<FakeHost::Call>{{channel, "response", response(true, expected)}}));
        QVERIFY(!model().isOpen());

        show(round(2, {edit("code", false)}));
        // Texts leave their label and value, the choice only its text as it has no label, and the
        // message itself. Trust was hidden when the round was confirmed, so it is missing.
        QCOMPARE(model().retained(), (QStringList{"USER", "anna", "two", "Places", "there", "Hello"}));
        element(0).setText("x");
        // Another round, though nobody has answered this one.
        show(round(3, {}));
        // The answer was a single x, yet eight bullets are kept, so the record gives away neither
        // the text nor its length.
        QCOMPARE(model().retained().last(), QString(8, QChar(0x2022)));
        // A round that is replaced gets no response.
        QVERIFY(!windowHost().methods(channel).contains("response"));
        // The same number again is accepted. With clearPrevious the record of the earlier rounds
        // goes.
        show(round(3, {check("c", true)}, true));
        QCOMPARE(model().retained(), QStringList());
        model().cancel();
        // A cancelled round sends no answers, only that it wasn't ok.
        QCOMPARE(last("response"), QVariant(response(false, {})));
    }

    void aMalformedRoundChangesNothing_data()
    {
        // An empty error in a row means that any error will do.
        QTest::addColumn<QVariant>("argument");
        QTest::addColumn<QString>("error");
        const auto row = [](const char *name, const QVariant &argument, const char *error) {
            QTest::newRow(name) << argument << QString(error);
        };
        row("no map", "x", "Expected a Map parameter, but got String");
        row("round 0", round(0, {}), "Expected a round of at least 1, but got 0");
        row("half a round", round(1.5, {}), "Expected a round of at least 1, but got 1.5");
        row("a text", round("2", {}), "Expected a round of at least 1, but got 2");
        row("no round", QVariantMap{}, "Expected a round of at least 1, but got null");
        row("no clearPrevious", QVariantMap{{"round", 1}}, "Expected a bool clearPrevious, but got Null");
        row("no elements", QVariantMap{{"round", 1}, {"clearPrevious", true}},
            "Expected a List of elements, but got Null");
        row("no record", round(1, {7}), "Expected a not empty List element, but got int");
        // A good message stands in front of the unknown kind 6. The round has to be refused as a
        // whole, not shown up to the bad element.
        row("unknown kind", round(1, {message("fine"), QVariant(values(6, QString("x")))}), "");
        // The text's record ends before its value, and a good one follows it. The next row has the
        // number 5 where an option needs a text.
        row("too short", round(1, {QVariant(values(1, QString("x"), null, null, null, true)), message("next")}), "");
        row("wrong option", round(1, {QVariant(values(3, QString("x"), null, null, null, 0, 5))}), "");
    }
    void aMalformedRoundChangesNothing()
    {
        QFETCH(const QVariant, argument);
        QFETCH(const QString, error);
        // A good round, half filled in and with its button enabled, is what the bad push must
        // leave untouched.
        show(round(1, {edit("user", true)}));
        element(0).setText("half typ");
        enable("buttonOk", true);
        windowHost().calls.clear();
        const QString found = windowHost().push(channel, "showInteractiveTextWindow", argument).error;
        QVERIFY(!found.isEmpty());
        if (!error.isEmpty())
            QCOMPARE(found, error);
        // The same with a bad item behind a good one.
        QVERIFY(!windowHost()
                     .push(channel, "updateInteractiveTextWindow",
                           QVariantList{QVariant(values(QString("buttonOk"), false, true)),
                                        QVariant(values(QString("user"), 1, true))})
                     .error.isEmpty());
        // This works only if buttonOk is still enabled. The first item of the refused update would
        // have disabled it.
        model().confirm();
        QCOMPARE(last("response"),
                 QVariant(response(true, {QVariant(values(1, QString("user"), QString("half typ")))})));
    }

    void isFilledInByKeyboard()
    {
        Scene scene;
        show(round(1, {message("<b>Who?</b>"), edit("user", true), edit("password", false, "given")}));
        // The message comes first but can't be typed into, so the focus goes to the first text
        // field.
        QTRY_COMPARE(scene.focused(), "interactiveText-userTextField");
        // Enter does nothing yet.
        scene.type("anna");
        scene.key(Qt::Key_Return);
        QVERIFY(scene.find("interactiveTextDialog"));
        // The host sent "given" for this field, but an element that isn't plain text starts empty
        // all the same.
        QCOMPARE(scene.property("interactiveText-password", "text"), "");
        scene.key(Qt::Key_Tab);
        // How many other stops lie between the two fields isn't part of this test.
        while (scene.focused() != "interactiveText-passwordTextField")
            scene.key(Qt::Key_Tab);
        scene.type("pw");
        // The screen shows a bullet for each character, while the response below carries the text
        // itself.
        QCOMPARE(scene.property("interactiveText-passwordTextField", "displayText"), "••");
        enable("buttonOk", true);
        scene.key(Qt::Key_Return);
        QCOMPARE(last("response"),
                 QVariant(response(true,
                                   {QVariant(values(1, QString("user"), QString("anna"))),
                                    QVariant(values(1, QString("password"), QString("pw")))})));
        QTRY_COMPARE(scene.focused(), "desktop");

        // The next round begins with empty fields, and one without any at its button.
        show(round(2, {edit("password", false)}));
        QTRY_COMPARE(scene.focused(), "interactiveText-passwordTextField");
        // The name is the same as in the last round, but what was typed there must not turn up
        // again.
        QCOMPARE(scene.property("interactiveText-password", "text"), "");
        // Below a long text it scrolls into view.
        scene.settle();
        show(round(3, QVariantList(15, message("Hello")) << edit("code", false)));
        QTRY_COMPARE(scene.focused(), "interactiveText-codeTextField");
        scene.settle();
        // The field has to lie more than 36 pixels above the middle of the button, so it isn't
        // merely focused but scrolled clear of it.
        QVERIFY(scene.centre("interactiveText-code").y() + 20 < scene.centre("interactiveTextSignIn").y() - 16);
        // The choice starts at index 5 though it has two options, and the window has to cope with
        // that without a warning.
        show(round(4, {check("trust", false), choice("place", 5)}, true));
        enable("buttonOk", true);
        // A check box or a choice doesn't take the first focus, so without a text field it goes to
        // the button.
        QTRY_COMPARE(scene.focused(), "interactiveTextSignIn");
        scene.settle();
        // In its middle, as automation does it.
        scene.click("interactiveText-trust");
        QVERIFY(element(0).isChecked());
        scene.click("interactiveText-place");
        // The options open in a popup that may take a moment, so they are waited for and left to
        // settle before the click.
        QTRY_VERIFY(scene.find("interactiveText-place-1"));
        scene.settle();
        scene.click("interactiveText-place-1");
        QCOMPARE(element(1).index(), 1);
        scene.click("interactiveTextCancel");
        QCOMPARE(last("response"), QVariant(response(false, {})));
        QTRY_VERIFY(!scene.find("interactiveTextDialog"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void waitsForAPromptToGo()
    {
        Scene scene;
        // The password prompt is there first. The round arrives behind it and must neither show
        // its dialog nor take the focus.
        window().askForPassword();
        show(round(1, {edit("user", true)}));
        QCOMPARE(scene.focused(), "userPasswordAuthPasswordFieldTextField");
        QVERIFY(!scene.find("interactiveTextDialog"));
        windowHost().push(PromptModels::passwordRequests, "dismissPrompt");
        QTRY_COMPARE(scene.focused(), "interactiveText-userTextField");
        scene.type("an");
        // What was typed stays while another prompt has the window.
        window().askForPassword();
        QTRY_VERIFY(!scene.find("interactiveTextDialog"));
        QTRY_COMPARE(scene.focused(), "userPasswordAuthPasswordFieldTextField");
        windowHost().push(PromptModels::passwordRequests, "dismissPrompt");
        QTRY_COMPARE(scene.focused(), "interactiveText-userTextField");
        scene.type("na");
        // The text was typed as "an" and "na" with a prompt in between. It reads anna only if the
        // first half was kept and the cursor came back to its end.
        QCOMPARE(scene.property("interactiveText-user", "text"), "anna");
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(InteractiveTextTest)
#include "InteractiveTextTest.moc"
