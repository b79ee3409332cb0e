#include "platform/window/WindowAdaptor.h"
#include "shell/host_services/DazozevToDeviceService.h"
#include "shell/host_services/LoomAppComms.h"
#include "shell/host_services/PortalModel.h"
#include "shell/host_services/ScrollbarVisibilityService.h"
#include "shell/host_services/UriDazozevService.h"
#include "shell/reporting/LogServiceImpl.h"
#include "shell/reporting/QtMessages.h"
#include "shell/window/LoomWindowManager.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QSignalSpy>

// The small services between the host and the window: what each sends, and what it makes of the host's calls.
class HostServicesTest : public QObject
{
    Q_OBJECT

private slots:
    void webPagesAreOpenedByTheHost()
    {
        const QString channel = QStringLiteral("com.ostrane.viewer/portalUri");
        FakeHost host;
        PortalModel portal(host);
        portal.openPortal();
        portal.openProfile();
        portal.openTechSupport();
        portal.openStatus();
        portal.openHelpDazozeving();
        portal.openMandatory2faHelp();
        portal.openHelpHowToResetPassword();
        for (const char *page : {"Portal", "Profile", "TechSupport", "Status", "HelpDazozeving", "Mandatory2faHelp",
                                 "HelpHowToResetPassword"}) {
            QCOMPARE(host.calls.takeFirst(),
                     (FakeHost::Call{channel, QStringLiteral("openNamedUrl"),
                                     values(QString(page), QString(), QVariantMap(), false)}));
        }
        portal.openServerStatusHelp(17);
        QCOMPARE(
            host.calls.takeFirst().argument,
            QVariant(values(QStringLiteral("Portal"), QStringLiteral("error_help"), QVariantMap{{"code", 17}}, false)));
        portal.openUrl({});
        QCOMPARE(host.calls.takeFirst(),
                 (FakeHost::Call{channel, QStringLiteral("openUrl"), values(QString(), false)}));

        QCOMPARE(host.push(channel, QStringLiteral("openInAppWebView"), QStringLiteral("x")).error, QString());
        QCOMPARE(
            host.push(channel, QStringLiteral("close")).error,
            QStringLiteral("UnimplementedError: Unhandled function close on channel: com.ostrane.viewer/portalUri"));
    }

    // A window has something to say to its very end, when its log has gone.
    void whatQtSaysStandsInTheLogWhileThereIsOne()
    {
        FakeHost host;
        for (const char *message : {"early", "while it lives", "late"})
            QTest::ignoreMessage(QtWarningMsg, message);
        qWarning("early");
        {
            LogServiceImpl log(host);
            const QtMessages messages(log);
            qWarning("while it lives");
        }
        qWarning("late");
        QCOMPARE(host.calls,
                 (QList<FakeHost::Call>{{QStringLiteral("com.ostrane.dazozev/log"), QStringLiteral("log"),
                                         values(30, QStringLiteral("Qt"), QStringLiteral("while it lives"))}}));
    }

    void theHostAsksForTheMasterPassword()
    {
        const QString channel = QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGet");
        FakeHost host;
        GetMasterPassword service(host);
        QSignalSpy requested(&service, &GetMasterPassword::requested);
        QCOMPARE(host.push(channel, QStringLiteral("getMasterPassword"), QStringLiteral("Please")).error, QString());
        QCOMPARE(requested.takeFirst(), QVariantList{QStringLiteral("Please")});

        // Neither shows anything, and no answer repeats what was sent.
        QCOMPARE(host.push(channel, QStringLiteral("getMasterPassword"), 4711).error,
                 QStringLiteral("Expected a text, found an integer"));
        QCOMPARE(host.push(channel, QStringLiteral("get")).error,
                 QStringLiteral("Exception: Unhandled message on channel com.ostrane.dazozev/loomMasterPasswordGet"));
        QCOMPARE(requested.size(), 0);

        const QString results = QStringLiteral("com.ostrane.dazozev/loomMasterPasswordGetCb");
        host.answer(results, QStringLiteral("masterPasswordRes"), [](const QVariant &password) {
            return QVariantMap{{"success", password == "right"}};
        });
        QVariantList answers;
        const auto answer = [&](const MethodReply &reply) { answers.append(reply.result().toMap()["success"]); };
        service.result(QStringLiteral("wrong"), this, answer);
        service.result(QStringLiteral("right"), this, answer);
        service.result(std::nullopt, this, answer);
        QCOMPARE(answers, (QVariantList{false, true, false}));
        QCOMPARE(host.calls.last().argument, QVariant());
    }

    void theHostBringsTheWindowToTheFront()
    {
        const QString channel = QStringLiteral("com.ostrane.dazozev/abAppCh");
        FakeHost host;
        LoomWindowManager window(host, [] { return 1.0; });
        LoomAppComms comms(host, window);
        QSignalSpy reload(&comms, &LoomAppComms::deviceListReloadRequested);
        for (const char *command : {"show", "restore", "focus"})
            host.answer(WindowAdaptor::channel, QLatin1String(command));
        host.hold(WindowAdaptor::channel, QStringLiteral("restore"));

        QVERIFY(host.push(channel, QStringLiteral("fg")).answered);
        QCOMPARE(host.methods(WindowAdaptor::channel), (QStringList{"show", "restore"}));
        host.release();
        QCOMPARE(host.methods(WindowAdaptor::channel), (QStringList{"show", "restore", "focus"}));

        QVERIFY(host.push(channel, QStringLiteral("reloadDeviceList"), 1).answered);
        QCOMPARE(reload.size(), 1);
        QCOMPARE(host.push(channel, QStringLiteral("other")).error, QString());
    }

    void connectingIsTheHostsWork()
    {
        const QString channel = QStringLiteral("com.ostrane.dazozev/abDazozevToDeviceD2C");
        FakeHost host;
        DazozevToDeviceService service(host);
        service.dazozevWithUuid(QStringLiteral("id"));
        service.dazozevWithHost(QStringLiteral("a"));
        service.dazozevWithHost(QStringLiteral("a"), QString());
        QCOMPARE(host.take(channel),
                 (QList<FakeHost::Call>{{channel, "deviceDazozev", "id"},
                                        {channel, "hostStringDazozev", values(QStringLiteral("a"))},
                                        {channel, "hostStringDazozev", values(QStringLiteral("a"), QString())}}));

        host.answer(channel, QStringLiteral("validateHostString"), [](const QVariant &address) {
            return address == "bad" ? QVariant("No such address") : QVariant();
        });
        QString error;
        const auto answer = [&](const QString &found) { error = found; };
        service.validateHostString(QStringLiteral("bad"), this, answer);
        QCOMPARE(error, QStringLiteral("No such address"));
        service.validateHostString(QStringLiteral("good"), this, answer);
        QCOMPARE(error, QString());
    }

    void refusedConnectionsAreTold()
    {
        FakeHost host;
        DazozevToDeviceService device(host);
        UriDazozevService link(host);
        QSignalSpy self(&device, &DazozevToDeviceService::showSelfDazozevionError);
        QSignalSpy denied(&link, &UriDazozevService::showAccessDeniedError);
        for (const char *method : {"showSelfDazozevionError", "showAccessDeniedError", "other"}) {
            for (const char *channel : {"com.ostrane.dazozev/abDazozevToDeviceC2D", "com.ostrane.dazozev/uriDazozev"})
                QCOMPARE(host.push(QLatin1String(channel), QLatin1String(method)).error, QString());
        }
        QCOMPARE(self.size(), 1);
        QCOMPARE(denied.size(), 1);
    }

    void aNoticeWaitsForTheViewThatShowsIt()
    {
        FakeHost host;
        UriDazozevService link(host);
        host.push(QStringLiteral("com.ostrane.dazozev/uriDazozev"), QStringLiteral("showAccessDeniedError"));
        QSignalSpy denied(&link, &UriDazozevService::showAccessDeniedError);
        QTRY_COMPARE(denied.size(), 1);
        QSignalSpy later(&link, &UriDazozevService::showAccessDeniedError);
        QTest::qWait(20);
        QCOMPARE(later.size(), 0);
    }

    void theScrollBarsFollowTheHost()
    {
        FakeHost host;
        ScrollbarVisibilityService scrollbars(host);
        QSignalSpy changed(&scrollbars, &ScrollbarVisibilityService::alwaysShowScrollbarsChanged);
        QVERIFY(!scrollbars.alwaysShowScrollbars());
        const auto push = [&](const QVariant &always) {
            return host.push("com.ostrane.dazozev/scrollbar", "updateAlwaysShowScrollbars", always).error;
        };
        QCOMPARE(push(true), QString());
        QCOMPARE(push(true), QString());
        QCOMPARE(push(0), QString("Expected a boolean, found an integer"));
        QVERIFY(scrollbars.alwaysShowScrollbars());
        QCOMPARE(changed.size(), 1);
    }
};

TEST_CASE(HostServicesTest)
#include "HostServicesTest.moc"
