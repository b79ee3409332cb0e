#include "platform/link/MethodChannel.h"
#include "shell/base/FeatureFlags.h"
#include "shell/reporting/Logger.h"
#include "support/TestCase.h"
#include "support/WindowHost.h"

#include <QQmlComponent>
#include <QQuickItem>

// What every window has from its first moment: its flags and its log.
class StartUpTest : public QObject
{
    Q_OBJECT

private slots:
    void cleanup() { FeatureFlags::init({}); }

    void flagsComeFromWholeArguments_data()
    {
        QTest::addColumn<QStringList>("arguments");
        QTest::addColumn<QString>("flags");
        QTest::newRow("none") << QStringList{"isAb", "hasInbound=1"} << "";
        QTest::newRow("server") << QStringList{"isAb", "hasInbound"} << "inbound";
        QTest::newRow("console") << QStringList{"hasInbound", "kelSignInEnabled"} << "console";
        QTest::newRow("tests") << QStringList{"testFeaturesEnabled", "hasInbound"} << "inbound tests";
    }

    void flagsComeFromWholeArguments()
    {
        QFETCH(QStringList, arguments);
        FeatureFlags::init(arguments);
        QStringList flags;
        if (FeatureFlags::kelSignInEnabled())
            flags.append(QStringLiteral("console"));
        if (FeatureFlags::hasInbound())
            flags.append(QStringLiteral("inbound"));
        if (FeatureFlags::testFeaturesEnabled())
            flags.append(QStringLiteral("tests"));
        QTEST(flags.join(QLatin1Char(' ')), "flags");
    }

    void serverPartsAreThereOnlyWithTheServer()
    {
        for (const bool inbound : {false, true}) {
            FeatureFlags::init(inbound ? QStringList{"hasInbound"} : QStringList());
            QQmlEngine engine;
            engine.addImportPath(QStringLiteral("qrc:/"));
            QQmlComponent component(&engine);
            component.setData("import QtQuick\nimport Ostrane.Shell\n"
                              "InboundWidget { Item { implicitWidth: 30; implicitHeight: 20 } }",
                              {});
            const std::unique_ptr<QObject> object(component.create());
            QVERIFY2(object, qPrintable(component.errorString()));
            const auto *widget = qobject_cast<QQuickItem *>(object.get());
            QCOMPARE(widget->size(), inbound ? QSizeF(30, 20) : QSizeF(0, 0));
            QCOMPARE(widget->isVisible(), inbound);
        }
    }

    void logLinesGoToTheHost()
    {
        FakeHost &host = windowHost();
        const QString channel = QStringLiteral("com.ostrane.dazozev/log");
        host.take(channel);
        const Logger logger = createLogger(QStringLiteral("T"));
        logger.info(QStringLiteral("x"));
        logger.error({});
        logger.debug(QStringLiteral("y"));
        const QList<FakeHost::Call> lines = host.take(channel);
        QCOMPARE(lines.size(), 3);
        QCOMPARE(lines[0].method, QStringLiteral("log"));
        QCOMPARE(lines[0].argument, values(30, QStringLiteral("T"), QStringLiteral("x")));
        QCOMPARE(lines[1].argument, values(0, QStringLiteral("T"), QString()));
        QCOMPARE(lines[2].argument, values(100, QStringLiteral("T"), QStringLiteral("y")));
    }
};

TEST_CASE(StartUpTest)
#include "StartUpTest.moc"
