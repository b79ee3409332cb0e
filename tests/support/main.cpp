#include "shell/window/MeantInput.h"
#include "support/IdleTime.h"
#include "support/TestCase.h"

#include <QGuiApplication>
#include <QQuickWindow>

#include <cstring>
#include <memory>
#include <vector>

using namespace std::chrono_literals;

// Only g++ defines this.
#ifdef __SANITIZE_ADDRESS__
// What lives as long as its window is never deleted, here as little as in Qt.
extern "C" const char *__asan_default_options()
{
    return "detect_leaks=0";
}
#endif

namespace {

struct Registered
{
    const char *name;
    TestFactory factory;
};

std::vector<Registered> &testCases()
{
    static std::vector<Registered> all;
    return all;
}

} // namespace

bool registerTestCase(const char *name, TestFactory factory)
{
    testCases().push_back({name, factory});
    return true;
}

// Without arguments all classes run; with a class's name only that one, and what follows goes to Qt's test runner.
int main(int argc, char **argv)
{
    if (qEnvironmentVariableIsEmpty("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    skipIdleTime();
    QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    QGuiApplication application(argc, argv);
    // Tests know what they answer.
    MeantInput::readingTime = 0ms;

    const char *only = argc > 1 && argv[1][0] != '-' ? argv[1] : nullptr;
    std::vector<char *> arguments(argv, argv + argc);
    if (only)
        arguments.erase(arguments.begin() + 1);
    // A crash ends the program at once; Qt's own handler can hang in it until the time is up.
    char noHandler[] = "-nocrashhandler";
    arguments.push_back(noHandler);

    int failed = 0;
    int ran = 0;
    for (const Registered &test : testCases()) {
        if (only && std::strcmp(only, test.name) != 0)
            continue;
        const std::unique_ptr<QObject> object(test.factory());
        failed += QTest::qExec(object.get(), int(arguments.size()), arguments.data());
        ++ran;
    }
    if (ran == 0)
        qWarning("There is no test class called %s", only ? only : "anything");
    return failed || ran == 0 ? 1 : 0;
}
