#include "support/TestCase.h"
#include "support/TestProgram.h"

class RestlessUserTest : public QObject
{
    Q_OBJECT

private slots:
    void nobodyPressesAWindowToPieces_data()
    {
        QTest::addColumn<int>("seed");
        for (const int seed : {1, 2, 3})
            QTest::addRow("%d", seed) << seed;
    }
    void nobodyPressesAWindowToPieces()
    {
        QFETCH(const int, seed);
        TestProgram host(QStringLiteral("ostrane-host"), {});
        host.environment.insert("QT_PLUGIN_PATH", QStringLiteral(TEST_PLUGINS));
        host.environment.insert("QT_QPA_GENERIC_PLUGINS", QStringLiteral("restless:%1:3000").arg(seed));
        host.start();
        QVERIFY(host.waitForConsole(QStringLiteral("The restless user is done"), 60'000));
        host.write("quit\n");
        QCOMPARE(host.waitForEnd(), 0);
    }
};

TEST_CASE(RestlessUserTest)
#include "RestlessUserTest.moc"
