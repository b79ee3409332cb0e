/*
 * Holds one window's pen and decides whether the pointer draws or works on the desktop. Requests
 * from the window change the pen's settings, and take() applies them to the shared drawing while
 * the pen is on.
 */
#include "Annotation.h"

Annotation::Annotation(FeatureWindow &window, Drawing &drawing, Refusing &refusing)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/annotationChannel")),
      m_drawing(drawing)
{
    // Lifting the pen on every switch ends a line in progress, so the next one doesn't start from
    // its last point.
    m_channel.on("setEnabled", [this, &refusing](bool on) {
        refusing.check();
        m_isOn = on;
        m_drawing.lift();
        m_channel.call(QLatin1StringView("setEnabled"), on);
    });
    m_channel.on("setPenColor", [this, &refusing](qint64 argb) {
        refusing.check();
        // Only the low 32 bits count, and alpha is kept: 0x80FF0000 is a half-transparent red.
        m_pen.color = QColor::fromRgba(QRgb(argb));
        m_channel.call(QLatin1StringView("setColor"), argb);
    });
    m_channel.on("setSize", [this, &refusing](int size) {
        refusing.check();
        m_pen.size = size;
    });
    m_channel.on("setDuration", [this, &refusing](int duration) {
        refusing.check();
        m_pen.duration = duration;
    });
    m_channel.on("clear", [this](int) { m_drawing.clear(); });
}

void Annotation::showDesktop()
{
    m_channel.call(QLatin1StringView("setSize"), m_pen.size);
    m_channel.call(QLatin1StringView("setDuration"), m_pen.duration);
    m_channel.call(QLatin1StringView("setAllowed"), true);
}

void Annotation::loseDesktop()
{
    m_isOn = false;
    m_channel.call(QLatin1StringView("setEnabled"), false);
}

bool Annotation::take(int buttons, QPointF position)
{
    if (!m_isOn)
        return false;
    // Bit 0 draws: 1 and 3 do, 0 and 2 lift the pen. The movement counts as taken in either case.
    if (buttons & 1)
        m_drawing.move(m_pen, position);
    else
        m_drawing.lift();
    return true;
}
