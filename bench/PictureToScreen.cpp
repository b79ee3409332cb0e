#include "Figure.h"

#include "platform/window/TextureItem.h"
#include "platform/window/TextureRegistry.h"

#include <QCoreApplication>
#include <QFile>
#include <QPainter>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickImageProvider>
#include <QQuickWindow>
#include <QTemporaryDir>

#include <cstring>
#include <vector>

#include <sys/socket.h>

namespace {

constexpr QSize size(1920, 1080);
constexpr qint64 bytes = qint64(size.width()) * size.height() * 4;

QImage desktop(int number)
{
    QImage picture(size, QImage::Format_RGB32);
    picture.fill(number ? Qt::darkCyan : Qt::darkBlue);
    QPainter painter(&picture);
    for (int i = 0; i < 200; ++i)
        painter.fillRect((i * 97) % 1800, (i * 53) % 1000, 120, 80, QColor::fromHsv((i * 31) % 360, 120, 200));
    return picture;
}

void show(QQuickWindow &window)
{
    window.resize(size);
    window.show();
    QCoreApplication::processEvents();
}

// At once: Qt waits a little before each frame, which would hide the difference.
void draw(QQuickWindow &window)
{
    QEvent request(QEvent::UpdateRequest);
    QCoreApplication::sendEvent(&window, &request);
}

// The host copies what it has drawn into the file that it shares with the window, which shows it in this width.
template <int width> void fromTheHost(benchmark::State &state)
{
    QTemporaryDir folder(QStringLiteral("/dev/shm/bench"));
    QFile file(folder.filePath("pictures"));
    if (!file.open(QIODevice::ReadWrite) || !file.resize(bytes * 2)
        || !file.setPermissions(QFile::ReadOwner | QFile::WriteOwner))
        return state.SkipWithError("no room for the pictures");
    uchar *shared = file.map(0, bytes * 2);

    int ends[2];
    socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends);
    HostLink link(ends[0]);
    HostLink host(ends[1]);
    link.start();
    host.start();
    TextureRegistry registry(link);
    QQuickWindow window;
    TextureItem item(window.contentItem());
    item.setSize(size.scaled(width, size.height(), Qt::KeepAspectRatio));
    item.setTextureId(1);
    show(window);

    bool arrived = false;
    QObject::connect(&registry, &TextureRegistry::pictureChanged, &registry, [&] { arrived = true; });
    std::vector<quint64> freePlaces{0, quint64(bytes)};
    QObject::connect(&host, &HostLink::pictureReleased, &host,
                     [&](qint64, quint64 offset) { freePlaces.push_back(offset); });
    const QImage pictures[] = {desktop(0), desktop(1)};
    int round = 0;
    for (auto _ : state) {
        while (freePlaces.empty())
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        const quint64 offset = freePlaces.back();
        freePlaces.pop_back();
        std::memcpy(shared + offset, pictures[++round % 2].constBits(), bytes);
        host.sendPicture(
            {1, quint32(size.width()), quint32(size.height()), quint32(size.width()) * 4, offset, file.fileName()});
        for (arrived = false; !arrived;)
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        draw(window);
    }
}

class Desktops : public QQuickImageProvider
{
public:
    Desktops() : QQuickImageProvider(Image) {}
    QImage requestImage(const QString &id, QSize *, const QSize &) override { return desktop(id.toInt()); }
};

// One copy of the bytes, and Qt Quick's own drawing of an image of that size.
void copyAndImage(benchmark::State &state)
{
    QQmlEngine engine;
    engine.addImageProvider("desktop", new Desktops);
    QQmlComponent component(&engine);
    // Two that nobody sees keep both pictures loaded.
    component.setData(R"(
        import QtQuick
        Image {
            source: "image://desktop/0"
            Image { visible: false; source: "image://desktop/0" }
            Image { visible: false; source: "image://desktop/1" }
        })",
                      {});
    const std::unique_ptr<QObject> image(component.create());
    QQuickWindow window;
    qobject_cast<QQuickItem *>(image.get())->setParentItem(window.contentItem());
    show(window);

    const QImage pictures[] = {desktop(0), desktop(1)};
    // Nobody writes where something is still being shown, so the copies take turns as well.
    std::vector<uchar> copies[] = {std::vector<uchar>(bytes), std::vector<uchar>(bytes)};
    int round = 0;
    for (auto _ : state) {
        ++round;
        std::memcpy(copies[round % 2].data(), pictures[round % 2].constBits(), bytes);
        // Nobody reads the copy, so the compiler would leave it out.
        benchmark::DoNotOptimize(copies[round % 2].data());
        benchmark::ClobberMemory();
        image->setProperty("source", QStringLiteral("image://desktop/%1").arg(round % 2));
        draw(window);
    }
}

const bool registered =
    registerFigure({"a picture of 1920 by 1080 from the host to the screen", 1.1, fromTheHost<1920>, copyAndImage})
    && registerFigure({"the same, drawn smaller", 1.5, fromTheHost<1280>, copyAndImage});

} // namespace
