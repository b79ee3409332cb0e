/*
 * Checks what AppNavigationViewModel tells the host, its listener and its signals when the page
 * changes, and in what order. The fixture AppNavigation gathers all three into one list of notes,
 * which the tests take and compare after each step. One test lets the host push the first page, as
 * it does at the start, and watches when the callback given to init() runs. The other sets pages
 * directly and covers repeats, forced changes and leaving the settings.
 */
#include "shell/navigation/AppNavigationListener.h"
#include "shell/navigation/AppNavigationViewModel.h"
#include "shell/reporting/AnalyticsServiceImpl.h"
#include "support/FakeHost.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString channel = QStringLiteral("com.ostrane.dazozev/appNavigationCh");

// Everything that the model tells anybody, in order.
class AppNavigation : public AppNavigationListener
{
public:
    AppNavigation()
    {
        model.addListener(this);
        // Both signals leave the same note, so a test tells them apart by which page it has just
        // set.
        QObject::connect(&model, &AppNavigationViewModel::currentPageChanged, &model, [this] { note("changed"); });
        QObject::connect(&model, &AppNavigationViewModel::daExtraPageChanged, &model, [this] { note("changed"); });
    }

    void currentPageChanged(AppPages::Page page) override
    {
        // The model must already hold the new page when it calls its listeners. On a mismatch
        // QCOMPARE returns, so the note is missing as well.
        QCOMPARE(page, model.currentPage());
        note("listener");
    }

    QStringList take()
    {
        // Collects host calls made after the last notification, such as a resetSettings that
        // follows "changed"; without this they would be lost from the list.
        note({});
        return std::exchange(m_notes, {});
    }

    // The order matters: the model is built from the host and the analytics, so it comes after
    // them and is destroyed before them.
    FakeHost host;
    AnalyticsServiceImpl analytics{host};
    AppNavigationViewModel model{host, analytics};

private:
    // Moves the host's waiting calls into the notes before adding its own, which puts calls and
    // notifications in the order they happened. Trimming removes the space left by a call without
    // an argument.
    void note(const QString &what)
    {
        for (const FakeHost::Call &call : std::exchange(host.calls, {}))
            m_notes.append((call.method + QLatin1Char(' ') + call.argument.toString()).trimmed());
        if (!what.isEmpty())
            m_notes.append(what);
    }

    QStringList m_notes;
};

} // namespace

class AppNavigationTest : public QObject
{
    Q_OBJECT

private slots:
    void theHostChoosesTheFirstPage_data()
    {
        QTest::addColumn<QVariant>("argument");
        QTest::addColumn<AppPages::Page>("page");
        QTest::addColumn<QStringList>("told");
        QTest::newRow("another page") << QVariant("myDevice") << AppPages::MyDevice
                                      << QStringList{"saveCurrentPage myDevice", "listener", "changed"};
        // The model starts on Home, yet being given home is still saved and told. Page names are
        // matched by case, so "Home" below is unknown; an unusable argument leaves the page alone
        // and tells nobody.
        QTest::newRow("the same page") << QVariant("home") << AppPages::Home
                                       << QStringList{"saveCurrentPage home", "listener", "changed"};
        QTest::newRow("unknown") << QVariant("Home") << AppPages::Home << QStringList();
        QTest::newRow("empty") << QVariant("") << AppPages::Home << QStringList();
        QTest::newRow("a number") << QVariant(4) << AppPages::Home << QStringList();
    }

    void theHostChoosesTheFirstPage()
    {
        QFETCH(QVariant, argument);
        AppNavigation navigation;
        int ready = 0;
        // The callback is held until the host has pushed a page. Even a push with an unusable
        // argument is answered without error and releases it.
        navigation.model.init(this, [&] { ++ready; });
        QCOMPARE(ready, 0);
        const FakeHost::Reply reply = navigation.host.push(channel, QStringLiteral("setInitialPage"), argument);
        QVERIFY(reply.answered && reply.error.isEmpty());
        // Not before the host has its answer.
        QCOMPARE(ready, 0);
        QTRY_COMPARE(ready, 1);
        QTEST(navigation.model.currentPage(), "page");
        QTEST(navigation.take(), "told");

        // A later one only changes the page; whoever asks now needn't wait.
        navigation.host.push(channel, QStringLiteral("setInitialPage"), QStringLiteral("fern"));
        QCOMPARE(navigation.model.currentPage(), AppPages::Fern);
        // The waiting callback was used up by the first push, so another doesn't run it again. A
        // callback given to init() from now on runs before init() returns.
        QCOMPARE(ready, 1);
        navigation.model.init(this, [&] { ++ready; });
        QCOMPARE(ready, 2);
    }

    void aChangeOfPageIsTold()
    {
        AppNavigation navigation;
        AppNavigationViewModel &model = navigation.model;
        const QStringList toCode{"saveCurrentPage codeDazozev", "view codeDazozev", "listener", "changed"};
        model.setCurrentPage(AppPages::CodeDazozev);
        QCOMPARE(navigation.take(), toCode);
        model.setCurrentPage(AppPages::CodeDazozev);
        QCOMPARE(navigation.take(), QStringList());
        // Setting the current page again does nothing unless the second argument is true; then the
        // whole sequence is repeated.
        model.setCurrentPage(AppPages::CodeDazozev, true);
        QCOMPARE(navigation.take(), toCode);
        QVERIFY(!model.isSettingsPages());

        // What was changed in the server's settings and not saved is dropped on leaving them, not on entering.
        model.setCurrentPage(AppPages::InboundSettings);
        QCOMPARE(navigation.take(),
                 (QStringList{"saveCurrentPage inboundSettings", "view inboundSettings", "listener", "changed"}));
        QVERIFY(model.isSettingsPages());
        // With the third argument false there is no view call, but the page is still saved and
        // told.
        model.setCurrentPage(AppPages::Home, false, false);
        QCOMPARE(navigation.take(), (QStringList{"saveCurrentPage home", "listener", "changed", "resetSettings"}));

        // Setting the same extra page twice records two views but signals only one change. Unlike
        // a main page, it isn't saved with the host and the listener isn't called.
        model.setDaExtraPage(DAExtraPages::Groups);
        model.setDaExtraPage(DAExtraPages::Groups);
        QCOMPARE(navigation.take(), (QStringList{"view groups", "changed", "view groups"}));
    }
};

TEST_CASE(AppNavigationTest)
#include "AppNavigationTest.moc"
