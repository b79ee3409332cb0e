/*
 * Plays the host's part for the incoming side of connecting by code: a test pushes what a host
 * would say, then checks the state that follows and the orders that went back. Every test builds
 * its own Fixture, so nothing is carried over from one to the next. Most begin with turnOn, which
 * starts the server and allows codes, then let makeCode supply a code and ask supply somebody who
 * wants in. The host's record of calls grows until it is cleared or taken, so the place of those
 * steps decides what a later check counts.
 */
#include "TestCode.h"

#include "support/TestCase.h"

#include <QSignalSpy>

using Kind = CodeDazozevState::Kind;

// This computer's own code, and who may come in by it.
class IncomingCodeTest : public QObject
{
    Q_OBJECT

private:
    // The host has to stand before the page, because members are built in the order they are
    // declared and the page is given a reference to it. The other two are references into that
    // same page, so a push through the page shows in them at once.
    struct Fixture
    {
        FakeHost host;
        TestCode page{host};
        CodeDazozevBloc &code = page.code;
        CodeDazozevQueryBloc &request = page.request;
        Kind kind() const { return code.state().kind; }
    };

private slots:
    // Two conditions must hold, a running server and permission. Here permission comes first, so
    // the state asks for the server, and a code pushed at that point changes nothing and sends no
    // order.
    void hasACodeWhileTheServerRunsAndCodesAreAllowed()
    {
        Fixture f;
        f.page.allow(true);
        QCOMPARE(f.kind(), Kind::RequiresServerStarted);
        f.page.makeCode();
        QCOMPARE(f.kind(), Kind::RequiresServerStarted);
        QCOMPARE(f.host.methods(codeChannel), QStringList());

        f.page.startServer();
        QCOMPARE(f.kind(), Kind::Enabled);
        // The order to start goes out by itself as soon as the second condition holds; nobody has
        // toggled anything.
        QCOMPARE(f.host.methods(codeChannel), QStringList("startCodeDazozev"));
        f.page.makeCode();
        // The digits are shown in threes, so 123456789 reads 123 - 456 - 789. The 120 seconds are
        // makeCode's default.
        QCOMPARE(f.code.state().formattedCode(), "123 - 456 - 789");
        QCOMPARE(f.code.state().secondsRemaining, 120);

        f.host.calls.clear();
        // The second argument says that a policy forbids it. The record was cleared just before,
        // so the stop order stands alone in the check.
        f.page.allow(false, true);
        QCOMPARE(f.kind(), Kind::Disabled);
        QVERIFY(f.page.availability.viaPolicy());
        QCOMPARE(f.host.methods(codeChannel), QStringList("stopCodeDazozev"));
        // Permission that returns turns codes on again without a toggle. An account that gets its
        // codes back does not, as the next test shows.
        f.page.allow(true);
        QCOMPARE(f.kind(), Kind::Enabled);

        // A server that fails ends in Disabled, not in the RequiresServerStarted of one that has
        // yet to start.
        f.host.push(serverChannel, "serverDazozevionFailed");
        QCOMPARE(f.kind(), Kind::Disabled);
    }

    void followsWhetherTheAccountHasCodes()
    {
        Fixture f;
        f.page.turnOn();
        // The server runs and codes are allowed, so it is this flag alone that turns them off.
        f.host.push(availableChannel, "codeDazozevFeatureEnabled", false);
        QCOMPARE(f.kind(), Kind::Disabled);
        QVERIFY(!f.page.availability.featureEnabled());
        // Nobody has turned it on again since.
        f.host.push(availableChannel, "codeDazozevFeatureEnabled", true);
        QCOMPARE(f.kind(), Kind::Disabled);

        // The host's call is answered only once the window has asked for the rest.
        f.host.hold(availableChannel, "getInboundEnabled");
        // While the reply to getInboundEnabled is held back, the push of started has to stay
        // unanswered too. If it were answered early, the host could go on before the window knows
        // what is allowed.
        QVERIFY(!f.host.push(availableChannel, "started").answered);
        f.host.release();
        QVERIFY(f.host.push(availableChannel, "stopped").answered);
        QVERIFY(!f.page.availability.enabled());
    }

    // The seconds fall in real time, so QTRY_COMPARE keeps the event loop running until the value
    // is reached or its time runs out.
    void countsDownAndWaitsForTheNextCode()
    {
        Fixture f;
        f.page.turnOn();
        f.page.makeCode("111222333", 1);
        QTRY_COMPARE(f.code.state().secondsRemaining, 0);
        // At 0 the code is still there. Going back to Enabled is a step of its own, and the next
        // check waits for it.
        QVERIFY(f.code.state().hasCode());
        QTRY_COMPARE(f.kind(), Kind::Enabled);

        // A new code begins with its own time.
        f.page.makeCode("111222333", 30);
        QTRY_COMPARE(f.code.state().secondsRemaining, 29);
        f.page.makeCode("444555666", 120);
        // The old countdown stood at 29. The new code has to show its full 120 at once and then go
        // to 119, not on to 28.
        QCOMPARE(f.code.state().secondsRemaining, 120);
        QTRY_COMPARE(f.code.state().secondsRemaining, 119);
        // The host can end a code early: 119 seconds are left here, and the state still returns to
        // Enabled.
        f.host.push(codeChannel, "codeDazozevCodeExpired");
        QCOMPARE(f.kind(), Kind::Enabled);
    }

    void showsOnlyDigitsAndStaysOffAfterAnError()
    {
        Fixture f;
        f.page.turnOn();
        f.page.makeCode();
        f.host.calls.clear();
        // The last of these ends in U+0663, which Unicode and QChar::isDigit count as a digit
        // though it isn't one of 0 to 9. A test by isDigit would let it pass.
        for (const char *code : {"12345678x", "", "12345678\u0663"}) {
            f.page.makeCode(code);
            // A bad code leaves the one before it in place, and each causes exactly one call to
            // the host. Taking the calls empties the record, so every turn of the loop counts from
            // nothing.
            QCOMPARE(f.code.state().code, "123456789");
            QCOMPARE(f.host.take(codeChannel).size(), 1);
        }
        // The seconds come as text here instead of a number, and the push itself brings back an
        // error.
        QVERIFY(!f.host.push(codeChannel, "codeDazozevGenerated", QVariantList{"1", "120"}).error.isEmpty());

        f.host.push(codeChannel, "codeDazozevError", "no network");
        QCOMPARE(f.kind(), Kind::Error);
        // Server, permission and account are each reported as fine again, and the error stays. It
        // takes the toggle to leave it.
        f.page.startServer();
        f.page.allow(true);
        f.host.push(availableChannel, "codeDazozevFeatureEnabled", true);
        QCOMPARE(f.kind(), Kind::Error);
        f.code.toggleOnOff();
        QCOMPARE(f.kind(), Kind::Enabled);
    }

    void aRefusalIsLoggedAndToldToWhoeverAsked()
    {
        // The count goes up only through orderRefused, so it tells refusals that reach a person
        // from those that are merely logged.
        Fixture f;
        int told = 0;
        f.host.orderRefused = [&](const QString &, const QString &) { ++told; };
        f.host.refuse(codeChannel, "startCodeDazozev", "busy");
        f.host.refuse(codeChannel, "stopCodeDazozev", "busy");
        // One warning is expected for each refused order: the start from turnOn, the stop after
        // the error and the start from the toggle. QTest fails the test if one of them never
        // appears.
        for (const char *method : {"start", "stop", "start"})
            QTest::ignoreMessage(QtWarningMsg, QRegularExpression(QStringLiteral("refused %1.*busy").arg(method)));
        f.page.turnOn();
        f.host.push(codeChannel, "codeDazozevError", "no network");
        // Both orders so far followed from pushes of the host, so there was nobody to tell. The
        // toggle is somebody's own wish, and its refusal is told once.
        QCOMPARE(told, 0);
        f.code.toggleOnOff();
        QCOMPARE(told, 1);
        // A start that was refused doesn't clear the error.
        QCOMPARE(f.kind(), Kind::Error);
    }

    // Somebody who can't see the code can't have read it out.
    void callsTheCodeBackWhileTheWindowHasNoFocus()
    {
        Fixture f;
        f.page.turnOn();
        f.host.calls.clear();
        // No code has been pushed yet, only the start order sent. Losing the focus withdraws that
        // as well.
        f.page.focus(false);
        QVERIFY(f.code.state().awaitsFocus);
        f.page.focus(true);
        // The stop belongs to losing the focus and the start to getting it back, so both orders
        // and their sequence are checked at once.
        QCOMPARE(f.host.methods(codeChannel), (QStringList{"stopCodeDazozev", "startCodeDazozev"}));
        QVERIFY(!f.code.state().awaitsFocus);

        // It loses the focus again before the host has answered.
        f.page.focus(false);
        f.host.hold(codeChannel, "startCodeDazozev");
        // The start goes out here but its reply is held, and the focus is lost before the release.
        // The late reply must not clear awaitsFocus, or no code would be asked for when the window
        // comes back.
        f.page.focus(true);
        f.page.focus(false);
        f.host.release();
        QVERIFY(f.code.state().awaitsFocus);
        // From here on the host replies to the start order at once again.
        f.host.answer(codeChannel, "startCodeDazozev");
        f.host.calls.clear();
        f.page.focus(true);
        QCOMPARE(f.host.methods(codeChannel), QStringList("startCodeDazozev"));
        QVERIFY(!f.code.state().awaitsFocus);

        // Turned on meanwhile, it begins with the focus.
        f.host.push(serverChannel, "stopped");
        f.page.focus(false);
        f.host.calls.clear();
        f.page.startServer();
        // turnOn isn't needed, as permission still holds from the beginning. Without the focus,
        // the started server only leaves the wish noted, and the order follows with the focus.
        QVERIFY(f.code.state().awaitsFocus);
        QCOMPARE(f.host.methods(codeChannel), QStringList());
        f.page.focus(true);
        QCOMPARE(f.host.methods(codeChannel), QStringList("startCodeDazozev"));
    }

    // Each request has its own number, and an answer counts only for the number that is open. That
    // keeps a late click from letting in somebody else.
    void letsInOnlyWhoWasAgreedTo()
    {
        Fixture f;
        f.page.turnOn();
        f.page.makeCode();
        // The result is thrown away: this only empties the record, so that the checks below see
        // new answers alone.
        f.page.answers();

        f.page.ask("Ann\n<b>Support</b>", "ann@example.com");
        // The line break in the name becomes a space, while the tags stay as plain characters.
        QCOMPARE(f.request.request()->name, "Ann <b>Support</b>");
        QCOMPARE(f.request.request()->email, "ann@example.com");
        const int ann = f.request.request()->number;
        f.request.respondToQuery(ann, true);
        // The first answer closes the request. The same answer again and the opposite one both
        // find nothing open, so a single true goes out.
        f.request.respondToQuery(ann, true);
        f.request.respondToQuery(ann, false);
        QCOMPARE(f.page.answers(), QVariantList{true});
        QVERIFY(!f.request.request());

        // Bob takes the place of Ann, who asked again. What was meant for her isn't his.
        f.page.ask("Ann", "ann@example.com");
        // The same person asking later gets a new number, so an old answer can't be used for the
        // new question.
        const int annAgain = f.request.request()->number;
        QVERIFY(annAgain != ann);
        f.page.ask("Bob", "bob@example.com");
        // Ann's number no longer fits once Bob has asked, and 0 fits nobody. None of the three
        // sends anything, and Ann isn't sent a refusal on being replaced either.
        f.request.respondToQuery(annAgain, true);
        f.request.respondToQuery(annAgain, false);
        f.request.respondToQuery(0, true);
        QCOMPARE(f.page.answers(), QVariantList());
        QCOMPARE(f.request.request()->name, "Bob");
        // Who asks once more leaves the open question alone.
        const int bob = f.request.request()->number;
        f.page.ask("Bob", "bob@example.com");
        // The number has to stay the same, or an answer that is just being given would miss its
        // question.
        QCOMPARE(f.request.request()->number, bob);
        f.request.respondToQuery(f.request.request()->number, false);
        QCOMPARE(f.page.answers(), QVariantList{false});
    }

    // Every row is one push that has to end an open request. The argument is left empty for
    // methods that carry none.
    void isOverOnceItWasWithdrawn_data()
    {
        QTest::addColumn<QString>("channel");
        QTest::addColumn<QString>("method");
        QTest::addColumn<QVariant>("argument");
        QTest::newRow("by who asked") << queryChannel << "codeDazozevQueryCancel" << QVariant();
        QTest::newRow("the code is too old") << codeChannel << "codeDazozevCodeExpired" << QVariant();
        QTest::newRow("an error") << codeChannel << "codeDazozevError" << QVariant("no network");
        QTest::newRow("no more codes") << availableChannel << "codeDazozevInboundEnableChanged"
                                       << QVariant(values(false, false));
        QTest::newRow("no more feature") << availableChannel << "codeDazozevFeatureEnabled" << QVariant(false);
        QTest::newRow("the server is lost") << serverChannel << "serverDazozevionFailed" << QVariant();
    }
    void isOverOnceItWasWithdrawn()
    {
        QFETCH(QString, channel);
        QFETCH(QString, method);
        QFETCH(QVariant, argument);
        Fixture f;
        f.page.turnOn();
        f.page.makeCode();
        f.page.ask("Ann", "ann@example.com");
        const int ann = f.request.request()->number;
        f.page.answers();

        // Even if the host never answers.
        f.host.hold(queryChannel, "codeDazozevQueryResponse");
        f.host.hold(codeChannel, "stopCodeDazozev");
        f.host.push(channel, method, argument);
        QVERIFY(!f.request.request());
        // This is the click that comes too late: the person agrees after the request has been
        // withdrawn.
        f.request.respondToQuery(ann, true);
        const QVariantList answers = f.page.answers();
        // How many refusals go out is left open. What counts is that there is one, and that the
        // late yes isn't among the answers.
        QVERIFY(answers.contains(false));
        QVERIFY(!answers.contains(true));
    }

    // Losing the focus normally calls the code back. With a request open it must not, since people
    // may leave the window to check who is asking; the request stays and no answer goes out.
    void staysWhilePeopleFindOutWhoAsks()
    {
        Fixture f;
        f.page.turnOn();
        f.page.makeCode();
        f.page.ask("Ann", "ann@example.com");
        f.page.answers();
        f.page.focus(false);
        QVERIFY(f.request.request());
        QCOMPARE(f.page.answers(), QVariantList());
        f.page.focus(true);
        f.request.respondToQuery(f.request.request()->number, true);
        QCOMPARE(f.page.answers(), QVariantList{true});
    }

    void isAllowedAndForbiddenThroughTheSettings()
    {
        const QString settings = "com.ostrane.dazozev/serverSettings";
        const QString serverUi = "com.ostrane.dazozev/serverUi";
        Fixture f;
        f.host.answer(settings, "initConfig");
        f.host.answer(settings, "setParamValue", true);
        InboundOneTimeAccess &allowing = f.page.module.incoming->allowing;
        allowing.setEnabled(false);
        // The second wish comes while the first is still waiting for the settings to open. It is
        // dropped: one initConfig goes out, and the value written below is "0", from the false of
        // the first.
        allowing.setEnabled(true);
        QVERIFY(allowing.isBusy());
        QCOMPARE(f.host.methods(settings), QStringList("initConfig"));
        f.host.push(settings, "configReady", true);
        QCOMPARE(f.host.take(settings).last().argument, QVariant(QVariantList{"CodeDazozevInboundEnable", "0", false}));
        // The host answers setParamValue at once, so the work is over within the push.
        QVERIFY(!allowing.isBusy());
        QCOMPARE(f.host.methods(serverUi), QStringList("resetSettings"));

        // Settings that can't be opened are left alone, and put back. People hear of it.
        QStringList refused;
        // Name and reason are joined without a space. The empty reason of the first refusal leaves
        // the name alone, and the second brings its own space along.
        f.host.orderRefused = [&](const QString &name, const QString &reason) { refused.append(name + reason); };
        allowing.setEnabled(true);
        f.host.push(settings, "configReady", false);
        // The earlier calls were taken, so this is the new attempt: the settings were asked for,
        // but nothing was written.
        QCOMPARE(f.host.methods(settings), QStringList("initConfig"));
        QVERIFY(!allowing.isBusy());
        // This channel was never emptied. The first entry is from the attempt that worked and the
        // second from the one that failed.
        QCOMPARE(f.host.methods(serverUi), (QStringList{"resetSettings", "resetSettings"}));
        QCOMPARE(refused, QStringList("Vadu Dozadoz"));

        f.host.refuse(settings, "initConfig", " is busy");
        allowing.setEnabled(true);
        // The refusal comes in reply to initConfig itself, so no configReady follows. It must not
        // stay busy waiting for one, or it would drop every later wish.
        QVERIFY(!allowing.isBusy());
        QCOMPARE(refused.value(1), "Vadu Dozadoz is busy");
    }

    // A repeated question is normally ignored while the first is open. Here the answer never got
    // through, so the same name and address must open a new request.
    void canBeAskedAgainWhenTheAnswerWasLost()
    {
        Fixture f;
        f.page.turnOn();
        f.host.refuse(queryChannel, "codeDazozevQueryResponse", "no connection");
        f.page.ask("Ann", "ann@example.com");
        f.request.respondToQuery(f.request.request()->number, true);
        QVERIFY(!f.request.request());
        // The spy starts after the first request is closed, so its one signal belongs to the
        // second.
        QSignalSpy changed(&f.request, &CodeDazozevQueryBloc::requestChanged);
        f.page.ask("Ann", "ann@example.com");
        QCOMPARE(changed.size(), 1);
        QVERIFY(f.request.request());
    }

    // Unlike the withdrawals above, these pushes come before anybody asks.
    void asksNobodyAboutWhatCantBeAllowed_data()
    {
        QTest::addColumn<QString>("channel");
        QTest::addColumn<QString>("method");
        QTest::addColumn<QVariant>("argument");
        QTest::newRow("the server is off") << serverChannel << "stopped" << QVariant();
        QTest::newRow("codes are forbidden")
            << availableChannel << "codeDazozevInboundEnableChanged" << QVariant(values(false, true));
        QTest::newRow("the account has none") << availableChannel << "codeDazozevFeatureEnabled" << QVariant(false);
    }
    void asksNobodyAboutWhatCantBeAllowed()
    {
        QFETCH(QString, channel);
        QFETCH(QString, method);
        QFETCH(QVariant, argument);
        Fixture f;
        f.page.turnOn();
        f.host.push(channel, method, argument);
        f.page.answers();
        f.page.ask("Ann", "ann@example.com");
        // No request is shown at all, and whoever asked is still refused at once instead of being
        // left waiting.
        QVERIFY(!f.request.request());
        QCOMPARE(f.page.answers(), QVariantList{false});
    }

    // Nobody can read out a code that they can't see.
    void makesNoCodeForAWindowThatWasNeverInFront()
    {
        Fixture f;
        // TestCode gives the window the focus when it is built, so it has to be taken away before
        // anything is turned on.
        f.page.focus(false);
        f.host.calls.clear();
        f.page.turnOn();
        QCOMPARE(f.host.methods(codeChannel), QStringList());
        QVERIFY(f.code.state().awaitsFocus);
    }
};

// The class has Q_OBJECT and is declared in a .cpp file, so the moc output has to be included at
// the end of that file.
TEST_CASE(IncomingCodeTest)
#include "IncomingCodeTest.moc"
