/*
 * Grabs the whole screen on a repeating timer and compares each picture with the one before.
 * take() resets the counters and starts the timer; look() runs on each tick until the picture has
 * rested or time is up, then saves that last grab and reports.
 */
#include "Camera.h"

#include <QGuiApplication>
#include <QPixmap>
#include <QScreen>

namespace {

constexpr int interval = 100;
constexpr int stillEnough = 4;
// Of one colour only: a window that hasn't drawn its content yet, or one that has none.
constexpr int emptyEnough = 15;
// A clock or a busy sign never rests.
constexpr int movingLongEnough = 30;
constexpr int noWindowTooLong = 100;

bool isOneColour(const QImage &image)
{
    const QRgb first = image.pixel(0, 0);
    for (int y = 0; y < image.height(); y += 3) {
        for (int x = 0; x < image.width(); x += 3) {
            if (image.pixel(x, y) != first)
                return false;
        }
    }
    return true;
}

} // namespace

Camera::Camera()
{
    m_timer.setInterval(interval);
    connect(&m_timer, &QTimer::timeout, this, &Camera::look);
}

void Camera::take(const QString &file, Done done)
{
    if (QGuiApplication::platformName() != u"xcb")
        return done(QStringLiteral("pictures are taken only when the host was started with --picture"));
    m_file = file;
    m_done = std::move(done);
    m_last = {};
    m_looks = 0;
    m_still = 0;
    m_timer.start();
}

void Camera::look()
{
    const QImage now = QGuiApplication::primaryScreen()->grabWindow(0).toImage();
    ++m_looks;
    const bool empty = isOneColour(now);
    // As the display is without a window.
    const bool noWindow = empty && (now.pixel(0, 0) & 0xffffff) == 0;
    // The first look compares with the null image from take() and counts 0, so four unchanged
    // looks take five grabs, about half a second.
    m_still = now == m_last ? m_still + 1 : 0;
    m_last = now;
    // A black screen gets 100 looks, about 10 seconds. Otherwise the picture is saved after 30
    // looks at the latest, moving or not.
    if (noWindow ? m_looks < noWindowTooLong
                 : m_still < (empty ? emptyEnough : stillEnough) && m_looks < movingLongEnough)
        return;
    m_timer.stop();
    QString error;
    if (noWindow)
        error = QStringLiteral("no window showed itself");
    else if (!now.save(m_file))
        error = QStringLiteral("%1 can't be written").arg(m_file);
    m_done(error);
}
