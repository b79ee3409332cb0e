#include "AnnotationModel.h"

#include <limits>

namespace {

const QList<QRgb> palette{0xFFDF8577, 0xFF5CDB8E, 0xFF288CF4, 0xFFFFD02E, 0xFF813CF1};
constexpr int soon = 3000;
constexpr int never = std::numeric_limits<int>::max();
constexpr int clearingTime = 1000;

// Hosts send them signed or unsigned.
QColor colorFrom(qint64 argb)
{
    return QColor::fromRgba(QRgb(argb));
}

} // namespace

AnnotationModel::AnnotationModel(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/annotationChannel")), m_color(colorFrom(palette.first()))
{
    m_channel.on("setAllowed", [this](bool allowed) {
        m_allowed = allowed;
        emit changed();
    });
    m_channel.on("setEnabled", [this](bool enabled) {
        m_enabled = enabled;
        emit changed();
        // It is to draw in the colour that is marked.
        if (enabled)
            setPenColor(m_color);
    });
    m_channel.on("setDefaultPenColor", [this](qint64 argb) {
        m_defaultPenColor = colorFrom(argb);
        emit colorsChanged();
    });
    m_channel.on("setColor", [this](qint64 argb) {
        m_color = colorFrom(argb);
        emit changed();
    });
    m_channel.on("setSize", [this](int size) { m_size.follow(size); });
    m_channel.on("setDuration", [this](int duration) { m_duration.follow(duration); });
}

bool AnnotationModel::clearsItself() const
{
    return m_duration.shown() <= soon;
}

QList<QColor> AnnotationModel::colors() const
{
    QList<QColor> colors;
    for (const QRgb argb : palette)
        colors.append(colorFrom(argb));
    if (m_defaultPenColor.isValid())
        colors.append(m_defaultPenColor);
    return colors;
}

void AnnotationModel::setPenColor(const QColor &color)
{
    m_channel.call(QLatin1StringView("setPenColor"), qint64(color.rgba()));
}

void AnnotationModel::setSize(int size)
{
    m_channel.call(QLatin1StringView("setSize"), size, this, m_size.choose(size));
}

void AnnotationModel::setClearsItself(bool clears)
{
    const int duration = clears ? soon : never;
    m_channel.call(QLatin1StringView("setDuration"), duration, this, m_duration.choose(duration));
}

void AnnotationModel::clear()
{
    m_channel.call(QLatin1StringView("clear"), clearingTime);
}
