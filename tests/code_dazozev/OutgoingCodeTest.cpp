/*
 * Checks the way out, from typed digits to the call that connects. The tests of the view model go
 * through TestCode and look at the calls and pushes of the fake host. The boxes and the single
 * field need no host: they are given keys, edits and a clipboard, and report by signals. Both
 * kinds of entry submit nine bare digits, which is the form the view model takes.
 */
#include "TestCode.h"

#include "code_dazozev/code_entry/CodeBoxes.h"
#include "code_dazozev/code_entry/CodeField.h"
#include "l10n/AppLocalizations.h"
#include "support/TestCase.h"

#include <QClipboard>
#include <QGuiApplication>
#include <QSignalSpy>

// Typing another computer's code, and connecting by it.
class OutgoingCodeTest : public QObject
{
    Q_OBJECT

private:
    // Goes through the real clipboard and Ctrl+V, since the boxes fetch the text themselves. A
    // QVERIFY that fails here leaves only this helper, and the calling test runs on.
    static void paste(CodeBoxes &boxes, int box, const QString &text)
    {
        QGuiApplication::clipboard()->setText(text);
        QVERIFY(boxes.press(box, Qt::Key_V, Qt::ControlModifier));
    }

private slots:
    void connectsByNineDigits()
    {
        FakeHost host;
        TestCode page(host);
        // None of these may reach the host. The last one would close the bracket of
        // [codeconnect:...] too early if it were put in unchecked.
        for (const char *code : {"", "12345678", "1234567890", "12345678x", "12345678]"})
            page.outgoing.startDazozevion(code);
        QCOMPARE(host.methods(outgoingChannel), QStringList());
        page.outgoing.startDazozevion("987654321");
        // The flag at the end says whether the code is this computer's own, and no code has been
        // made yet.
        QCOMPARE(host.take(outgoingChannel).first().argument, QVariant(QVariantList{"[codeconnect:987654321]", false}));

        // The host refuses this computer's own code, and is told of it.
        QSignalSpy refused(&page.outgoing, &CodeDazozevViewModel::showSelfDazozevionError);
        page.turnOn();
        // The same digits that are dialled next, so the flag turns to true. The call is still
        // sent, and the refusal is left to the host.
        page.makeCode("123456789");
        page.outgoing.startDazozevion("123456789");
        QCOMPARE(host.take(outgoingChannel).first().argument, QVariant(QVariantList{"[codeconnect:123456789]", true}));
        host.push(outgoingPushes, "showSelfDazozevionError");
        QCOMPARE(refused.size(), 1);
        host.push(codeChannel, "codeDazozevCodeExpired");
        page.outgoing.startDazozevion("123456789");
        // Once the code has expired, the same digits no longer count as this computer's own.
        QCOMPARE(host.take(outgoingChannel).first().argument, QVariant(QVariantList{"[codeconnect:123456789]", false}));
    }

    // The host may do that before it answers the call, or afterwards.
    void nobodyWasAskedByACodeThatIsTurnedDown()
    {
        // Two refusals at two moments make four runs, each with a new host and page.
        for (const char *refusal : {"showInvalidCodeError", "showSelfDazozevionError"}) {
            for (const bool isEarly : {true, false}) {
                FakeHost host;
                TestCode page(host);
                host.answer(outgoingChannel, "codeDazozev");
                if (isEarly)
                    host.hold(outgoingChannel, "codeDazozev");
                page.outgoing.startDazozevion("987654321");
                // hasAsked turns true with the host's reply, so it is still false while that reply
                // is held.
                QCOMPARE(page.outgoing.hasAsked(), !isEarly);
                host.push(outgoingPushes, refusal);
                // In the early case the reply arrives after the refusal. It must not set hasAsked
                // again, or the window would wait for somebody who was never asked.
                host.release();
                QVERIFY(!page.outgoing.hasAsked());
            }
        }
    }

    void followsWhetherItIsAllowed()
    {
        FakeHost host;
        TestCode page(host);
        // Connecting by code counts as allowed until the host says otherwise.
        QVERIFY(page.outgoing.isParamEnabled());
        // Both flags or neither.
        QVERIFY(!host.push(outgoingPushes, "outboundEnableChanged", values(false, 1)).error.isEmpty());
        // The false in that push was well formed, but the 1 beside it is an int and not a bool.
        // Taking over the first flag alone would show as false here.
        QVERIFY(page.outgoing.isParamEnabled());
        host.push(outgoingPushes, "outboundEnableChanged", values(false, true));
        QVERIFY(!page.outgoing.isParamEnabled());
        QVERIFY(page.outgoing.isDisabledViaPolicy());
        // The digits are fine this time, so it is the ban that keeps the call back.
        page.outgoing.startDazozevion("987654321");
        QCOMPARE(host.methods(outgoingChannel), QStringList());
    }

    void tellsWhatIsForbiddenAndByWhom()
    {
        struct Case
        {
            bool incoming;
            bool incomingByPolicy;
            bool outgoing;
            bool outgoingByPolicy;
            // A pointer to the getter of the text, not the text itself, so that it is read in the
            // current language when compared. Null stands for no restriction.
            QString (AppLocalizations::*text)() const;
        };
        // A policy flag matters only for a direction that is off. In the third row outgoing is
        // allowed, so its policy flag is passed over and the text speaks of the settings that
        // forbid incoming. With both off, the last row has one cause of each kind and gets the
        // text for both.
        const Case cases[] = {
            {true, true, true, false, nullptr},
            {false, true, true, false, &AppLocalizations::code_dazozev_restricted_policy},
            {false, false, true, true, &AppLocalizations::code_dazozev_restricted_settings},
            {true, true, false, false, &AppLocalizations::code_dazozev_restricted_settings},
            {true, false, false, true, &AppLocalizations::code_dazozev_restricted_policy},
            {false, true, false, true, &AppLocalizations::code_dazozev_disabled_policy},
            {false, false, false, false, &AppLocalizations::code_dazozev_disabled_settings},
            {false, true, false, false, &AppLocalizations::code_dazozev_disabled_both},
        };
        FakeHost host;
        TestCode page(host);
        const CodeDazozevAccess &access = page.module.access;
        QVERIFY(access.allDisabled());
        // These two pushes and the started server are needed first, so that the flags in the table
        // alone decide the outcome.
        host.push("com.ostrane.dazozev/obConns", "paramChanged", true);
        host.push("com.ostrane.dazozev/ibConns", "paramChanged", true);
        page.startServer();
        // All rows use the same page, so each also checks the change from the row before.
        for (const Case &c : cases) {
            page.allow(c.incoming, c.incomingByPolicy);
            host.push(outgoingPushes, "outboundEnableChanged", values(c.outgoing, c.outgoingByPolicy));
            // The getter is called through its pointer, and a row without one expects an empty
            // text.
            QCOMPARE(access.restriction(), c.text ? (AppLocalizations::current().*c.text)() : QString());
            QCOMPARE(access.isRestricted(), c.text != nullptr);
            QCOMPARE(access.allDisabled(), !c.incoming && !c.outgoing);
            // With the server running, listening depends on the incoming flag alone, whatever the
            // outgoing one says.
            QCOMPARE(access.isListening(), c.incoming);
        }
    }

    void movesThroughTheBoxes()
    {
        CodeBoxes boxes;
        int at = 0;
        // The boxes only report where the focus should go, and the test keeps the place itself as
        // the window would.
        connect(&boxes, &CodeBoxes::moved, this, [&](int box) { at = box; });
        QSignalSpy submitted(&boxes, &CodeBoxes::submitted);
        for (const char *digit : {"1", "2", "3"})
            boxes.enter(at, digit);
        QCOMPARE(at, 3);
        QCOMPARE(boxes.code(), "123");
        // Box 8 is the last, so the focus stays. Boxes 3 to 7 are still empty, and code() simply
        // leaves such gaps out.
        boxes.enter(8, "9");
        QCOMPARE(at, 8);

        struct Step
        {
            int from;
            int key;
            Qt::KeyboardModifiers modifiers;
            int to;
        };
        // Nothing wraps around: Right in the last box stays at 8. Control with F, B and A moves
        // forward, back and to the start.
        const Step steps[] = {
            {8, Qt::Key_Right, {}, 8},
            {0, Qt::Key_Up, {}, 0},
            {2, Qt::Key_Tab, {}, 3},
            {2, Qt::Key_Right, Qt::KeypadModifier, 3},
            {2, Qt::Key_F, Qt::ControlModifier, 3},
            {4, Qt::Key_B, Qt::ControlModifier, 3},
            {4, Qt::Key_A, Qt::ControlModifier, 0},
            {4, Qt::Key_Left, Qt::MetaModifier, 0},
            {4, Qt::Key_End, {}, 8},
        };
        for (const Step &step : steps) {
            // Set by hand, because a key that moves nowhere may send no signal, and the place of
            // the step before would be left standing.
            at = step.from;
            QVERIFY(boxes.press(step.from, step.key, int(step.modifiers)));
            QCOMPARE(at, step.to);
        }
        // Keys that the boxes don't take return false, so that others can handle them: Shift+Tab
        // from here, and a digit, which arrives by enter instead.
        for (const Step &step : {Step{2, Qt::Key_Tab, Qt::ShiftModifier, 2}, Step{2, Qt::Key_5, {}, 2}})
            QVERIFY(!boxes.press(step.from, step.key, int(step.modifiers)));

        // A digit goes where it stands, and from an empty box the one beside it.
        boxes.press(2, Qt::Key_Backspace, 0);
        // The boxes held 1, 2, 3 and, at the end, 9. Box 2 had a digit of its own, so just the 3
        // is gone.
        QCOMPARE(boxes.code(), "129");
        at = 2;
        // Box 2 is empty now, so Backspace takes the 2 from box 1 and moves there.
        boxes.press(2, Qt::Key_Backspace, 0);
        QCOMPARE(at, 1);
        QCOMPARE(boxes.code(), "19");
        // Delete works the other way: box 7 is empty, so the 9 in box 8 goes.
        boxes.press(7, Qt::Key_Delete, 0);
        QCOMPARE(at, 8);
        QCOMPARE(boxes.code(), "1");
        // One digit isn't a code, so nothing is submitted.
        boxes.accept(0);
        QCOMPARE(submitted.size(), 0);
    }

    void pastesFromTheBoxOn()
    {
        CodeBoxes boxes;
        int at = 0;
        connect(&boxes, &CodeBoxes::moved, this, [&](int box) { at = box; });
        QSignalSpy submitted(&boxes, &CodeBoxes::submitted);
        // Only boxes 4 to 8 lie ahead, so five digits find a place and the remaining 4321 are
        // dropped.
        paste(boxes, 4, "987654321");
        QCOMPARE(boxes.digits(), (QStringList{"", "", "", "", "9", "8", "7", "6", "5"}));
        // A letter, a tab, a line break and a text without digits each spoil the whole paste. The
        // digits already there stay as they were.
        for (const char *text : {"123 - 456 - 78x", "123\t456", "12\n3", " - - "}) {
            paste(boxes, 0, text);
            QVERIFY(boxes.hasError());
            QCOMPARE(boxes.code(), "98765");
        }
        paste(boxes, 0, "123 - 456 - 789");
        QVERIFY(!boxes.hasError());
        QCOMPARE(at, 8);
        QVERIFY(boxes.isComplete());
        // A complete code is submitted without separators, and the boxes are emptied for the next
        // one.
        boxes.accept(8);
        QCOMPARE(submitted.first().first(), "123456789");
        QVERIFY(boxes.code().isEmpty());
    }

    void groupsTheDigitsOfAField()
    {
        // text and cursor are what the input holds right after a change; shown and at are what the
        // field has to make of them.
        struct Edit
        {
            const char *text;
            int cursor;
            const char *shown;
            int at;
        };
        // The cursor ends right behind the last digit that was to its left. In "1234" four digits
        // precede it, so it lands behind the 4 of "123 - 4", at 7. A tenth digit is cut off, which
        // leaves the cursor at 15, the end of a full code.
        const Edit edits[] = {
            {"", 0, "", 0},
            {"123", 3, "123", 3},
            {"1234", 4, "123 - 4", 7},
            {"123 - 456 - 7890", 16, "123 - 456 - 789", 15},
            {"123 456 789", 11, "123 - 456 - 789", 15},
            {"12a3b", 5, "123", 3},
            // A separator can't be deleted.
            {"123 -456", 5, "123 - 456", 3},
            {"123 - 456- 789", 9, "123 - 456 - 789", 9},
            // The first digit of the second group can, and one in front of a full code moves the others on.
            {"123 - 56", 6, "123 - 56", 3},
            {"0123 - 456 - 789", 1, "012 - 345 - 678", 1},
        };
        CodeField field;
        // One field goes through all the rows, so each edit starts from what the last one left.
        for (const Edit &edit : edits) {
            field.edit(edit.text, edit.cursor);
            QCOMPARE(field.text(), edit.shown);
            QCOMPARE(field.cursor(), edit.at);
        }

        QSignalSpy submitted(&field, &CodeField::submitted);
        field.edit("12345678", 8);
        // Eight digits are an error, but they stay in the field so that the missing one can be
        // added.
        field.submit();
        QVERIFY(field.hasError());
        QCOMPARE(field.text(), "123 - 456 - 78");
        field.edit("123 - 456 - 789", 15);
        QVERIFY(!field.hasError());
        field.submit();
        QCOMPARE(submitted.first().first(), "123456789");
        QCOMPARE(field.text(), "");
    }
};

TEST_CASE(OutgoingCodeTest)
#include "OutgoingCodeTest.moc"
