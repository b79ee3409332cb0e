/*
 * Keeps the chosen way of scaling and works out from it how large a part of a desktop appears. A
 * new mode from the window is checked, stored and announced by changed(), and shown() then gives
 * other sizes.
 */
#include "Scaling.h"

namespace {

const QString automatic = QStringLiteral("FitAutoAspect");
const QString actualSize = QStringLiteral("100%");
const QString fillWidth = QStringLiteral("FitWidth");
const QString fit = QStringLiteral("Fit");

} // namespace

Scaling::Scaling(FeatureWindow &window, Refusing &refusing)
    : Feature(window), m_reports(window.link, QStringLiteral("com.ostrane.viewer/scalingCh")),
      m_commands(window.link, QStringLiteral("com.ostrane.viewer/setScalingCh")), m_mode(automatic)
{
    m_commands.on("setScaling", [this, &refusing](const QString &mode) {
        refusing.check();
        if (!QStringList{automatic, actualSize, fillWidth, fit}.contains(mode))
            throw MessageError(QStringLiteral("There is no scaling \"%1\"").arg(mode));
        m_mode = mode;
        emit changed();
    });
}

QSize Scaling::shown(QSize part, QSize surface, int inReach) const
{
    // A desktop as large as the screen stays sharp.
    const bool fits = part.width() <= surface.width() && part.height() <= surface.height() + inReach;
    // With 40 in reach, a part of 1920 by 1080 counts as fitting a surface of 1920 by 1040 and is
    // shown unscaled.
    if (m_mode == actualSize || (m_mode == automatic && fits))
        return part;
    // Multiplies before dividing, since these are integers: 2560 by 1440 on a surface 1280 wide
    // gives 1280 by 720. The height may exceed the surface. The part's width must not be zero.
    if (m_mode == fillWidth)
        return {surface.width(), part.height() * surface.width() / part.width()};
    // By itself it makes nothing larger than it is.
    return part.scaled(m_mode == fit ? surface : surface.boundedTo(part), Qt::KeepAspectRatio);
}
