#include "support/HostProgram.h"
#include "support/TestCase.h"

// Windows with all their contents, and someone in them who does what nobody would.
class IntrudersTest : public QObject
{
    Q_OBJECT

private slots:
    void windowsBearThem_data()
    {
        QTest::addColumn<QString>("intruders");
        QTest::addColumn<QStringList>("done");
        const QString user = QStringLiteral("The restless user is done with isAb");
        const QString meddler = QStringLiteral("The meddler is done with isAb");
        QTest::newRow("a restless user") << "restless:1:1000" << QStringList{user};
        QTest::newRow("a meddler on the link") << "meddler:1:1000" << QStringList{meddler};
        QTest::newRow("both") << "restless:2:1000,meddler:2:1000" << QStringList{user, meddler};
    }
    void windowsBearThem()
    {
        QFETCH(const QString, intruders);
        QFETCH(const QStringList, done);
        // The main window and a session with two screens, each with intruders of its own.
        HostProgram host({"--do", "desktop edit-a"});
        host.environment.insert("QT_PLUGIN_PATH", QStringLiteral(TEST_PLUGINS));
        host.environment.insert("QT_QPA_GENERIC_PLUGINS", intruders);
        host.start();
        for (const QString &line : done)
            QVERIFY(host.waitForConsole(line));
        host.write("quit\n");
        QCOMPARE(host.waitForEnd(), 0);
    }
};

TEST_CASE(IntrudersTest)
#include "IntrudersTest.moc"
