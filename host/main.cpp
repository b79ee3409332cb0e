#include "Host.h"
#include "HostDisplay.h"
#include "Interruption.h"
#include "Options.h"
#include "console/Script.h"

#include "platform/messages/NativeTypes.h"

#include <QCursor>
#include <QGuiApplication>
#include <QTemporaryDir>

#include <cstdio>
#include <vector>

int main(int argc, char **argv)
{
    QStringList arguments;
    for (int i = 0; i < argc; ++i)
        arguments.append(QString::fromLocal8Bit(argv[i]));
    const Options early = Options::readEarly(arguments);
    const bool forPicture = !early.picture.isEmpty();

    // The host shows nothing itself and only draws into memory. Its windows keep the display that they find.
    std::vector<char *> qtArguments(argv, argv + argc);
    char platformOption[] = "-platform";
    char offscreen[] = "offscreen";
    QTemporaryDir fresh;
    if (forPicture) {
        if (!HostDisplay::startVirtual(early.size)) {
            std::fprintf(stderr, "No display for the picture: Xvfb doesn't start\n");
            return 1;
        }
        // The same picture on every machine, whatever was chosen in an earlier run.
        qputenv("XDG_CONFIG_HOME", fresh.path().toLocal8Bit());
        qputenv("XDG_DATA_HOME", fresh.path().toLocal8Bit());
        if (qEnvironmentVariableIsEmpty("XDG_RUNTIME_DIR"))
            qputenv("XDG_RUNTIME_DIR", fresh.path().toLocal8Bit());
        // Or a session bus starts for this display, and is still writing into that folder when it's removed.
        if (qEnvironmentVariableIsEmpty("DBUS_SESSION_BUS_ADDRESS"))
            qputenv("DBUS_SESSION_BUS_ADDRESS", "disabled:");
    } else {
        qtArguments.insert(qtArguments.begin() + 1, {platformOption, offscreen});
    }
    qtArguments.push_back(nullptr);
    int qtCount = int(qtArguments.size()) - 1;
    QGuiApplication application(qtCount, qtArguments.data());
    QGuiApplication::setApplicationName(QStringLiteral("ostrane-host"));
    QGuiApplication::setQuitOnLastWindowClosed(false);

    const Options options = Options::read(arguments);
    if (!forPicture && !HostDisplay::isReal() && qEnvironmentVariableIsEmpty("QT_QPA_PLATFORM")) {
        std::fprintf(stderr, "There is no display here. For a picture of the window: ./run --picture FILE.png\n");
        return 1;
    }

    // Where it hovers over nothing.
    if (forPicture)
        QCursor::setPos(options.size.width() - 1, options.size.height() - 1);

    NativeMessageCodec::initialise(nativeTypeReaders(), nativeTypeWriters());
    Host host(options);
    const Interruption interruption;
    QObject::connect(&interruption, &Interruption::asked, &host, [&] { host.quit(1); });
    Script script(host);
    QObject::connect(&host, &Host::started, &script, [&] {
        for (const QString &command : options.commands)
            script.add(command);
        if (forPicture) {
            script.add(QStringLiteral("picture ") + options.picture);
            script.add(QStringLiteral("quit"));
        } else {
            script.readInput();
        }
    });
    return QGuiApplication::exec();
}
