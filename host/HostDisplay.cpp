#include "HostDisplay.h"

#include <QByteArray>

#include <cerrno>
#include <csignal>
#include <cstdlib>

#include <fcntl.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {

// The server that shows our own display.
pid_t server = 0;

void endServer()
{
    kill(server, SIGTERM);
    waitpid(server, nullptr, 0);
}

} // namespace

bool HostDisplay::isReal()
{
    return server <= 0 && (!qEnvironmentVariableIsEmpty("DISPLAY") || !qEnvironmentVariableIsEmpty("WAYLAND_DISPLAY"));
}

bool HostDisplay::startVirtual(QSize size)
{
    const QByteArray screen = QByteArray::number(size.width()) + 'x' + QByteArray::number(size.height()) + "x24";
    int ends[2];
    if (pipe2(ends, O_CLOEXEC) != 0)
        return false;
    const QByteArray numberTo = QByteArray::number(ends[1]);
    const pid_t parent = getpid();
    server = fork();
    if (server == 0) {
        fcntl(ends[1], F_SETFD, 0);
        // Ends with the host, however that ends.
        prctl(PR_SET_PDEATHSIG, SIGTERM);
        if (getppid() != parent)
            _exit(0);
        // Its complaints about the keyboard mean nothing to anybody.
        dup2(open("/dev/null", O_WRONLY), STDERR_FILENO);
        // The server looks for a free number itself, so several can start at once.
        execlp("Xvfb", "Xvfb", "-displayfd", numberTo.constData(), "-screen", "0", screen.constData(), "-nocursor",
               "-nolisten", "tcp", "-noreset", nullptr);
        _exit(127);
    }
    ::close(ends[1]);
    QByteArray number;
    char character = 0;
    for (;;) {
        const ssize_t got = read(ends[0], &character, 1);
        if (got < 0 && errno == EINTR)
            continue;
        if (got <= 0 || character == '\n')
            break;
        number += character;
    }
    ::close(ends[0]);
    if (server < 0 || number.isEmpty())
        return false;
    std::atexit(endServer);
    qputenv("DISPLAY", ':' + number);
    qunsetenv("WAYLAND_DISPLAY");
    qputenv("QT_QPA_PLATFORM", "xcb");
    return true;
}
