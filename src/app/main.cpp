#include "Window.h"

#include "platform/link/HostLink.h"
#include "platform/window/KeyForwarder.h"
#include "platform/window/TextureRegistry.h"

#include <QDir>
#include <QGuiApplication>
#include <QIcon>
#include <QQuickWindow>

#include <cstdio>

#include <fcntl.h>

namespace {

constexpr int notStartedByAHost = 2;
constexpr int brokenLink = 3;

// On a machine without a GPU, drawing in software starts a window more than twice as fast as OpenGL on the CPU does,
// and takes a third of the memory.
void chooseRenderer()
{
    const bool chosenByTheUser =
        qEnvironmentVariableIsSet("QT_QUICK_BACKEND") || qEnvironmentVariableIsSet("QSG_RHI_BACKEND");
    const bool hasGpu =
        !QDir(QStringLiteral("/dev/dri")).entryList({QStringLiteral("renderD*")}, QDir::System).isEmpty();
    if (!chosenByTheUser && !hasGpu)
        QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
}

} // namespace

int main(int argc, char **argv)
{
    bool isNumber = false;
    const int socket = qEnvironmentVariableIntValue("OSTRANE_HOST_FD", &isNumber);
    // One that isn't open would never tell that the host has gone.
    if (!isNumber || fcntl(socket, F_GETFD) < 0) {
        std::fprintf(stderr, "A host has to start this program. ./run starts the bundled one.\n");
        return notStartedByAHost;
    }
    // Whatever the window starts has no business with the link.
    qunsetenv("OSTRANE_HOST_FD");

    chooseRenderer();
    QGuiApplication application(argc, argv);
    application.setApplicationName(QStringLiteral("ostrane-rarirev"));
    application.setApplicationDisplayName(QStringLiteral("Ostrane Rarirev"));
    application.setWindowIcon(QIcon(QStringLiteral(":/assets/icn_ostr_logo.svg")));
    // The host decides when the window ends.
    application.setQuitOnLastWindowClosed(false);

    HostLink link(socket);
    QObject::connect(&link, &HostLink::closed, &application, [] { QCoreApplication::exit(0); });
    QObject::connect(&link, &HostLink::broken, &application, [](const QString &reason) {
        std::fprintf(stderr, "The link to the host is broken: %s\n", qPrintable(reason));
        QCoreApplication::exit(brokenLink);
    });

    const TextureRegistry textures(link);
    KeyForwarder keys(link);
    Window window(link, keys, application.arguments().mid(1));
    link.start();
    return application.exec();
}
