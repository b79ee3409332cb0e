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
    m_channel.on("setSize", [this](int size) { follow(m_size, size); });
    m_channel.on("setDuration", [this](int duration) { follow(m_duration, duration); });
}

bool AnnotationModel::clearsItself() const
{
    return m_duration.shown <= soon;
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

void AnnotationModel::setClearsItself(bool clears)
{
    choose("setDuration", m_duration, clears ? soon : never);
}

void AnnotationModel::clear()
{
    m_channel.call(QLatin1StringView("clear"), clearingTime);
}

void AnnotationModel::follow(Setting &setting, int value)
{
    setting = {value, value};
    emit changed();
}

void AnnotationModel::choose(const char *method, Setting &setting, int value)
{
    setting.shown = value;
    emit changed();
    m_channel.call(QLatin1StringView(method), value, this, [this, &setting, value](const MethodReply &reply) {
        if (reply.kind() != MethodReply::Kind::Error)
            setting.inForce = value;
        else if (setting.shown == value)
            follow(setting, setting.inForce);
    });
}
