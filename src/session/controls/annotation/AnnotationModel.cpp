/*
 * Keeps what the pen is like as the host tells it, and passes on what the person wants. Colour and
 * enabled state change only on the host's message. Size and duration go through Choice: they show
 * at once, and fall back to the value in force if the host refuses.
 */
#include "AnnotationModel.h"

#include "l10n/AppLocalizations.h"

#include <limits>

namespace {

const QList<QRgb> palette{0xFFDF8577, 0xFF5CDB8E, 0xFF288CF4, 0xFFFFD02E, 0xFF813CF1};
constexpr int soon = 3000;
constexpr int never = std::numeric_limits<int>::max();
constexpr int clearingTime = 1000;

// Hosts send them signed or unsigned.
QColor colorFrom(qint64 argb)
{
    // The cast keeps the low 32 bits, so -2128521 and 4292838775 both give 0xFFDF8577.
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
            m_channel.call(QLatin1StringView("setPenColor"), qint64(m_color.rgba()));
    });
    m_channel.on("setDefaultPenColor", [this](qint64 argb) {
        m_defaultPenColor = colorFrom(argb);
        emit colorsChanged();
    });
    m_channel.on("setColor", [this](qint64 argb) {
        m_color = colorFrom(argb);
        emit changed();
    });
    // follow() also makes answers to earlier orders count for nothing, so a late refusal can't
    // undo the host's newer value.
    m_channel.on("setSize", [this](int size) { m_size.follow(size); });
    m_channel.on("setDuration", [this](int duration) { m_duration.follow(duration); });
}

bool AnnotationModel::clearsItself() const
{
    // True as well before the host has sent a duration, since the first value is 0.
    return m_duration.shown() <= soon;
}

QList<QColor> AnnotationModel::colors() const
{
    QList<QColor> colors;
    for (const QRgb argb : palette)
        colors.append(colorFrom(argb));
    // Invalid until the host has sent one.
    if (m_defaultPenColor.isValid())
        colors.append(m_defaultPenColor);
    return colors;
}

void AnnotationModel::setSize(int size)
{
    // choose() shows the size before the order goes out.
    order("setSize", size, m_size.choose(size));
}

void AnnotationModel::setClearsItself(bool clears)
{
    const int duration = clears ? soon : never;
    order("setDuration", duration, m_duration.choose(duration));
}

void AnnotationModel::clear()
{
    order("clear", clearingTime);
}

void AnnotationModel::order(const char *method, const QVariant &argument, const MethodChannel::Waiting &answer)
{
    m_channel.order(QLatin1StringView(method), argument, AppLocalizations::current().session_toolbar_annotate(),
                    answer ? this : nullptr, answer);
}
