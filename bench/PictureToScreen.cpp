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

// Room for two pictures that two programs share. It has other places in the computer's memory each time, and some are faster.
class TwoPictures
{
public:
    TwoPictures()
    {
        if (m_file.open(QIODevice::ReadWrite) && m_file.resize(bytes * 2)
            && m_file.setPermissions(QFile::ReadOwner | QFile::WriteOwner))
            m_data = m_file.map(0, bytes * 2);
        if (!m_data)
            qFatal("There is no room for pictures in /dev/shm");
    }
    uchar *at(int place) const { return m_data + bytes * place; }
    QString fileName() const { return m_file.fileName(); }

private:
    QTemporaryDir m_folder{QStringLiteral("/dev/shm/bench")};
    QFile m_file{m_folder.filePath("pictures")};
    uchar *m_data = nullptr;
};

// What the remote desktop shows in turn.
class Desktops : public TwoPictures
{
public:
    Desktops()
    {
        for (int number : {0, 1}) {
            QImage picture(at(number), size.width(), size.height(), QImage::Format_RGB32);
            picture.fill(number ? Qt::darkCyan : Qt::darkBlue);
            QPainter painter(&picture);
            for (int i = 0; i < 200; ++i)
                painter.fillRect((i * 97) % 1800, (i * 53) % 1000, 120, 80, QColor::fromHsv((i * 31) % 360, 120, 200));
        }
    }
};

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

// Memory that is touched for the first time takes longer than the picture: a session has one file for thousands of them.
template <typename Round> void measureWarm(benchmark::State &state, Round round)
{
    for (int i = 0; i < 4; ++i)
        round();
    for (auto _ : state)
        round();
}

// The host copies what it has drawn into the file that it shares with the window, which shows it in this width.
template <int width, int changedRows = size.height()> void fromTheHost(benchmark::State &state)
{
    const TwoPictures shared;
    const Desktops desktops;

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
    std::vector<int> freePlaces{0, 1};
    QObject::connect(&host, &HostLink::pictureReleased, &host,
                     [&](qint64, quint64 offset) { freePlaces.push_back(int(offset / bytes)); });
    for (const int place : freePlaces)
        std::memcpy(shared.at(place), desktops.at(0), bytes);
    int round = 0;
    measureWarm(state, [&] {
        while (freePlaces.empty())
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        const int place = freePlaces.back();
        freePlaces.pop_back();
        std::memcpy(shared.at(place), desktops.at(++round % 2), bytes / size.height() * changedRows);
        host.sendPicture({1, quint32(size.width()), quint32(size.height()), quint32(size.width()) * 4,
                          quint64(place * bytes), shared.fileName(), 0, changedRows});
        arrived = false;
        while (!arrived)
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
        draw(window);
    });
}

// Shows the bytes where they are.
class Copies : public QQuickImageProvider
{
public:
    Copies() : QQuickImageProvider(Image) {}
    QImage requestImage(const QString &id, QSize *, const QSize &) override
    {
        return {places.at(id.toInt()), size.width(), size.height(), QImage::Format_RGB32};
    }

    // Nobody writes where something is still being shown, so they take turns.
    const TwoPictures places;
};

// One copy of the bytes, and Qt Quick's own drawing of it as an image.
void copyAndDraw(benchmark::State &state)
{
    QQmlEngine engine;
    engine.addImportPath("qrc:/");
    auto *copies = new Copies;
    engine.addImageProvider("copy", copies);
    QQmlComponent component(&engine);
    // Two that nobody sees keep both pictures loaded.
    component.setData(R"(
        import QtQuick
        Image {
            source: "image://copy/0"
            Image { visible: false; source: "image://copy/0" }
            Image { visible: false; source: "image://copy/1" }
        })",
                      {});
    const std::unique_ptr<QObject> image(component.create());
    QQuickWindow window;
    qobject_cast<QQuickItem *>(image.get())->setParentItem(window.contentItem());
    show(window);

    const Desktops desktops;
    int round = 0;
    measureWarm(state, [&] {
        const int next = ++round % 2;
        std::memcpy(copies->places.at(next), desktops.at(next), bytes);
        image->setProperty("source", QStringLiteral("image://copy/%1").arg(next));
        draw(window);
    });
}

const Figure::Floor copyAndImage{"one copy of its bytes, and Qt Quick drawing an image of that size", copyAndDraw};

const bool registered =
    registerFigure({"a picture of 1920 by 1080 from the host to the screen", 1.2, fromTheHost<1920>, copyAndImage})
    && registerFigure({"the same, drawn smaller", 5, fromTheHost<1280>, copyAndImage})
    && registerFigure({"ten rows of it that changed, drawn smaller", 0.2, fromTheHost<1280, 10>, copyAndImage});

} // namespace
