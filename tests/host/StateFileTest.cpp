#include "host/StateFile.h"
#include "support/FullDisk.h"
#include "support/TestCase.h"

#include <QDir>
#include <QFile>
#include <QTemporaryDir>

class StateFileTest : public QObject
{
    Q_OBJECT

private slots:
    void twoHostsDontUndoEachOther()
    {
        QTemporaryDir folder;
        StateFile one(folder.filePath("state")), other(folder.filePath("state"));
        other.setValue("serverIsRunning", true);
        other.change("parameters", [](QVariantMap &value) { value["Log"] = "debug"; });
        one.setValue("page", "home");
        one.change("parameters", [](QVariantMap &value) { value["Theme"] = "2"; });
        const StateFile next(folder.filePath("state"));
        QCOMPARE(next.value("serverIsRunning"), QVariant(true));
        QCOMPARE(next.value("page"), QVariant("home"));
        QCOMPARE(next.value("parameters").toMap(), (QVariantMap{{"Log", "debug"}, {"Theme", "2"}}));
    }

    void aFullDiskEmptiesNothing()
    {
        QTemporaryDir folder;
        const QString path = folder.filePath("state");
        StateFile state(path);
        state.setValue("page", "home");
        QCOMPARE(QFile::permissions(path) & ~(QFile::ReadUser | QFile::WriteUser),
                 QFile::ReadOwner | QFile::WriteOwner);
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("The host's state can't be kept: .+"));
        {
            const FullDisk full;
            state.setValue("page", "settings");
        }
        QCOMPARE(state.value("page"), QVariant("settings"));
        QCOMPARE(StateFile(path).value("page"), QVariant("home"));
    }

    void aDamagedFileIsSetAside()
    {
        QTemporaryDir folder;
        QFile file(folder.filePath("state"));
        QVERIFY(file.open(QIODevice::WriteOnly) && file.write("{\"page\": \"ho") > 0);
        file.close();
        QTest::ignoreMessage(QtWarningMsg, QRegularExpression("The host's state can't be read: .*now called.*"));
        StateFile state(file.fileName());
        state.setValue("page", "home");
        QCOMPARE(QDir(folder.path()).entryList({"state.unreadable-*"}).size(), 1);
    }
};

TEST_CASE(StateFileTest)
#include "StateFileTest.moc"
