/*
 * Keeps a scaled copy of one part of the desktop in two shared pictures and sends the window
 * whichever is free. A change in the scene is noted in m_stale for both pictures and starts a
 * timer; draw() then repairs one picture, marks it in use and sends it. It stays untouched until
 * release() hears that the window has let go of it. Nothing is drawn before setSize() has made a
 * file.
 */
#include "RemoteScreen.h"

#include "DesktopScene.h"

#include <QPainter>

#include <algorithm>

namespace {
// One picture at a refresh of the screen is enough.
constexpr int drawEvery = 16;
// Beyond that it's quicker to draw all between them too.
constexpr int mostAreas = 6;
} // namespace

RemoteScreen::RemoteScreen(HostLink &window, const DesktopScene &scene, QRect part, int texture)
    : m_window(window), m_scene(scene), m_part(part), m_texture(texture)
{
    m_drawing.setSingleShot(true);
    m_drawing.setInterval(drawEvery);
    connect(&m_drawing, &QTimer::timeout, this, &RemoteScreen::draw);
    connect(&scene, &DesktopScene::changed, this, &RemoteScreen::addChange);
    connect(&window, &HostLink::pictureReleased, this, &RemoteScreen::release);
}

RemoteScreen::~RemoteScreen()
{
    m_window.sendPictureGone(m_texture);
}

void RemoteScreen::setSize(QSize wanted)
{
    // More pixels than the desktop has would show nothing more, and the window's word may be wrong.
    const QSize pixels = wanted.boundedTo(m_part.size()).expandedTo({1, 1});
    // The same size keeps the file and what has been drawn in it, so callers may repeat a size
    // freely.
    if (m_file && m_file->picture(0).size() == pixels)
        return;
    if (m_file)
        m_previous.push_back(std::move(m_file));
    m_file = std::make_unique<PictureFile>(pixels, ++m_files);
    for (int i = 0; i < PictureFile::count; ++i) {
        // All of a new picture is stale, so the first drawing covers it in whole and is reported
        // in whole.
        m_stale[i] = QRect({}, pixels);
        m_inUse[i] = false;
    }
    draw();
}

void RemoteScreen::addChange(const QRect &area)
{
    const QRect seen = area & m_part;
    if (seen.isEmpty() || !m_file)
        return;
    const qreal scale = qreal(m_file->picture(0).width()) / m_part.width();
    const QRectF drawn(QPointF(seen.topLeft() - m_part.topLeft()) * scale, QSizeF(seen.size()) * scale);
    // At a scale of 0.5 a change 3 wide at 101 covers 50.5 to 52, thus pixels 50 and 51, and with
    // the margin 49 to 52.
    const QRect pixels = drawn.toAlignedRect().adjusted(-1, -1, 1, 1) & m_file->picture(0).rect();
    for (QRegion &stale : m_stale)
        stale += pixels;
    // A running timer isn't started again, or steady changes would put off the drawing for ever.
    if (!m_drawing.isActive())
        m_drawing.start();
}

void RemoteScreen::draw()
{
    const int index = m_inUse[0] ? 1 : 0;
    // What the picture sent last lacks is what is new to the window. Read it before the exchange
    // below, which may empty this very region. The picture to draw may lack more: if it missed A
    // and then B, and the other only B, both are drawn but only B's rows are reported.
    const QRect news = m_stale[m_last].boundingRect();
    // Without a free picture the next release draws.
    if (m_inUse[index] || news.isEmpty())
        return;
    QImage &image = m_file->picture(index);
    QRegion changed = std::exchange(m_stale[index], {});
    if (changed.rectCount() > mostAreas)
        changed = changed.boundingRect();
    QPainter painter(&image);
    const qreal scaleX = qreal(image.width()) / m_part.width();
    const qreal scaleY = qreal(image.height()) / m_part.height();
    for (const QRect &area : changed) {
        painter.save();
        painter.setClipRect(area);
        painter.scale(scaleX, scaleY);
        painter.translate(-m_part.topLeft());
        // The painter now maps desktop coordinates to pixels, so the inverse tells the scene which
        // part of the desktop this area needs.
        m_scene.paint(painter, painter.transform().inverted().mapRect(QRectF(area)).toAlignedRect());
        painter.restore();
    }
    painter.end();
    m_inUse[index] = true;
    m_last = index;
    m_window.sendPicture({m_texture, quint32(image.width()), quint32(image.height()), quint32(image.bytesPerLine()),
                          m_file->offset(index), m_file->path(), quint32(news.top()), quint32(news.height())});
}

void RemoteScreen::release(qint64 texture, quint64 offset)
{
    if (texture != m_texture || !m_file)
        return;
    const int index = m_file->at(offset);
    if (index < 0) {
        // The files stand oldest first, so the one with this offset goes together with all before
        // it. An offset that none has is ignored.
        const auto opened = std::find_if(m_previous.begin(), m_previous.end(),
                                         [offset](const auto &file) { return file->at(offset) >= 0; });
        if (opened != m_previous.end())
            m_previous.erase(m_previous.begin(), opened + 1);
        return;
    }
    m_inUse[index] = false;
    // Makes up for a drawing that found both pictures in use.
    if (!m_stale[m_last].isEmpty() && !m_drawing.isActive())
        m_drawing.start();
}
