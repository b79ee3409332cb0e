/*
 * Checks a stack of pages, first as a plain list model and then in a real window. Pages are opened
 * by route with navigateTo() and closed by route with removeRoute(), wherever they lie in the
 * stack. The first tests read the model's rows, covered() and the callbacks run on closing. The
 * last one writes two small pages to a temporary folder and checks what they do to the visibility
 * and focus of the content beneath.
 */
#include "shell/navigation/DazozevAppNavigationService.h"
#include "support/TestCase.h"

#include <QMetaEnum>
#include <QQmlComponent>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTemporaryDir>

namespace {

QList<DazozevAppRoute> routes(const QString &folder)
{
    // The last value decides whether a page hides what lies beneath it. ServerStatus has it set,
    // so covered() is true while that page is open and false when only SignIn pages are left.
    return {{AppRoutes::SignIn, QUrl::fromLocalFile(folder + "/SignIn.qml"), false},
            {AppRoutes::ServerStatus, QUrl::fromLocalFile(folder + "/Status.qml"), true}};
}

QStringList openPages(const DazozevAppNavigationService &navigation)
{
    QStringList pages;
    for (int row = 0; row < navigation.rowCount(); ++row)
        pages.append(navigation.data(navigation.index(row), 0).toUrl().fileName());
    return pages;
}

void write(const QString &path, const char *text)
{
    QFile file(path);
    // QVERIFY returns from the function it stands in, which is why this helper has to return void.
    QVERIFY(file.open(QFile::WriteOnly));
    file.write(text);
}

} // namespace

class NamedPagesTest : public QObject
{
    Q_OBJECT

private slots:
    void pagesCloseByNameWhereverTheyLie()
    {
        DazozevAppNavigationService navigation(routes({}));
        QStringList closed;
        const auto note = [&](const char *name) { return [&closed, name] { closed.append(QLatin1String(name)); }; };
        auto gone = std::make_unique<QObject>();
        navigation.navigateTo(AppRoutes::ServerStatus, this, note("status"));
        navigation.navigateTo(AppRoutes::SignIn, this, note("first"));
        navigation.navigateTo(AppRoutes::SignIn, this, note("second"));
        navigation.navigateTo(AppRoutes::SignIn, gone.get(), note("gone"));
        QVERIFY(navigation.covered());

        navigation.removeRoute(AppRoutes::ServerStatus);
        QCOMPARE(openPages(navigation), (QStringList{"SignIn.qml", "SignIn.qml", "SignIn.qml"}));
        QVERIFY(!navigation.covered());
        // One call closes one page, the oldest of that route: of the three SignIn pages only
        // "first" goes.
        navigation.removeRoute(AppRoutes::SignIn);
        QCOMPARE(closed, (QStringList{"status", "first"}));
        // No such page is open any more, so this changes nothing and runs no callback.
        navigation.removeRoute(AppRoutes::ServerStatus);
        // The context object dies before its page is closed. The page still goes, as the row count
        // of 0 shows, but its callback doesn't run.
        gone.reset();
        navigation.removeRoute(AppRoutes::SignIn);
        navigation.removeRoute(AppRoutes::SignIn);
        QCOMPARE(closed, (QStringList{"status", "first", "second"}));

        QCOMPARE(navigation.rowCount(), 0);
    }

    void everyNameHasItsPage()
    {
        DazozevAppNavigationService navigation(AppRoutes::pages());
        const auto names = QMetaEnum::fromType<AppRoutes::Route>();
        for (int i = 0; i < names.keyCount(); ++i)
            navigation.navigateTo(AppRoutes::Route(names.value(i)));
        const QStringList pages = openPages(navigation);
        // The set drops duplicates, so two routes that lead to the same file name would make it
        // smaller than the number of names.
        QCOMPARE(QSet<QString>(pages.begin(), pages.end()).size(), names.keyCount());
    }

    void theWindowShowsThemAndGivesTheFocusBack()
    {
        QTemporaryDir folder;
        write(folder.filePath(QStringLiteral("SignIn.qml")),
              "import QtQuick\nTextInput { objectName: 'signIn'; focus: true }");
        write(folder.filePath(QStringLiteral("Status.qml")), "import QtQuick\nItem { objectName: 'status' }");
        // Being static, it outlives the engine and the window, which are destroyed when the test
        // returns.
        static DazozevAppNavigationService navigation(routes(folder.path()));

        QQmlEngine engine;
        engine.addImportPath(QStringLiteral("qrc:/"));
        QQmlComponent component(&engine);
        component.setData(R"(
            import QtQuick
            import QtQuick.Templates
            import Ostrane.Shell
            ApplicationWindow {
                width: 300; height: 200; visible: true
                DazozevAppNavigator {
                    anchors.fill: parent
                    TextInput { objectName: 'home'; focus: true; anchors.fill: parent }
                }
            })",
                          {});
        // create() hands the object to the caller. Declared after the engine, it is also destroyed
        // before it.
        const std::unique_ptr<QObject> object(component.create());
        auto *window = qobject_cast<QQuickWindow *>(object.get());
        QVERIFY2(window, qPrintable(component.errorString()));
        QVERIFY(QTest::qWaitForWindowActive(window));
        auto *home = window->findChild<QQuickItem *>(QStringLiteral("home"));
        home->forceActiveFocus();
        const auto focused = [&] { return window->activeFocusItem() ? window->activeFocusItem()->objectName() : ""; };

        navigation.navigateTo(AppRoutes::SignIn);
        QTRY_COMPARE(focused(), QStringLiteral("signIn"));
        QCOMPARE(window->activeFocusItem()->size(), QSizeF(300, 200));
        QVERIFY(home->isVisible());
        // The page fills the window without hiding `home`, so a click in the middle and a key must
        // stay with the page and leave the text beneath empty.
        QTest::mouseClick(window, Qt::LeftButton, {}, {150, 100});
        QTest::keyClick(window, Qt::Key_A);
        QCOMPARE(home->property("text"), QString());

        navigation.navigateTo(AppRoutes::ServerStatus);
        QVERIFY(!home->isVisible());
        // SignIn lies under the status page. Closing it must not bring `home` back while the
        // covering page is still open.
        navigation.removeRoute(AppRoutes::SignIn);
        QVERIFY(!home->isVisible());
        navigation.removeRoute(AppRoutes::ServerStatus);
        QVERIFY(home->isVisible());
        QTRY_COMPARE(focused(), QStringLiteral("home"));
        QTest::keyClick(window, Qt::Key_A);
        QCOMPARE(home->property("text"), QStringLiteral("a"));
    }
};

TEST_CASE(NamedPagesTest)
#include "NamedPagesTest.moc"
