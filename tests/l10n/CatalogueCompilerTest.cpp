#include "support/TestCase.h"

#include <QFile>
#include <QProcess>
#include <QTemporaryDir>

// What a translator can break fails the build with a line that names the key.
class CatalogueCompilerTest : public QObject
{
    Q_OBJECT
private slots:
    void namesTheKeyThatIsWrong_data()
    {
        QTest::addColumn<QByteArray>("german");
        QTest::addColumn<QByteArray>("complaint");

        const QByteArray bye = R"("bye": "Tschüss|Ade")";
        const QByteArray hello = R"("hello": "Hallo, {name}")";
        QTest::newRow("complete") << bye + ",\n" + hello << QByteArray();
        QTest::newRow("missing") << hello << QByteArray("app_de.arb: error: bye is missing");
        QTest::newRow("empty") << "\"bye\": \"\",\n" + hello
                               << QByteArray("app_de.arb:3: error: bye is missing or empty");
        QTest::newRow("another argument") << bye + ",\n\"hello\": \"Hallo, {nmae}\""
                                          << QByteArray("app_de.arb:4: error: hello doesn't have the arguments");
        QTest::newRow("an open brace") << bye + ",\n\"hello\": \"Hallo, {name\""
                                       << QByteArray("app_de.arb:4: error: hello isn't a message");
        QTest::newRow("another shape") << "\"bye\": \"Tschüss\",\n" + hello
                                       << QByteArray("app_de.arb:3: error: bye has other");
        QTest::newRow("unknown") << bye + ",\n" + hello + ",\n\"helo\": \"Hallo\""
                                 << QByteArray("app_de.arb:5: error: helo isn't in");
        QTest::newRow("twice") << bye + ",\n" + bye + ",\n" + hello
                               << QByteArray("app_de.arb:4: error: bye stands twice");
        QTest::newRow("no JSON") << bye + "\n" + hello << QByteArray("app_de.arb:4: error:");
    }

    void namesTheKeyThatIsWrong()
    {
        QFETCH(QByteArray, german);
        QFETCH(QByteArray, complaint);

        const QTemporaryDir folder;
        const auto write = [&](const QString &name, const QByteArray &language, const QByteArray &texts) {
            QFile file(folder.filePath(name));
            QVERIFY(file.open(QIODevice::WriteOnly));
            file.write("{\n\"@@locale\": \"" + language + "\",\n" + texts + "\n}\n");
        };
        write("app_en.arb", "en", R"("bye": "Bye|Ciao",
"hello": "Hello, {name}",
"@hello": {"placeholders": {"name": {"type": "String"}}})");
        write("app_de.arb", "de", german);

        QProcess compiler;
        compiler.setWorkingDirectory(folder.path());
        compiler.start(QCoreApplication::applicationDirPath() + "/catalogue_compiler",
                       {folder.path(), "app_en.arb", "app_de.arb"});
        QVERIFY(compiler.waitForFinished());

        const QByteArray said = compiler.readAllStandardError();
        QCOMPARE(compiler.exitCode(), complaint.isEmpty() ? 0 : 1);
        QVERIFY2(complaint.isEmpty() ? said.isEmpty() : said.contains(complaint), said);
        QCOMPARE(QFile::exists(folder.filePath("AppLocalizations.h")), complaint.isEmpty());
    }
};

TEST_CASE(CatalogueCompilerTest)
#include "CatalogueCompilerTest.moc"
