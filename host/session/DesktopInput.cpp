/*
 * Wires three channels to the scene: pointer and wheel events are passed on with bounded
 * positions, and "sendCad" becomes a press of Ctrl+Alt+Delete. The handlers hold references, so
 * the scene and the annotation must outlive them.
 */
#include "DesktopInput.h"

#include "DesktopScene.h"

#include "host/session/controls/Annotation.h"

// The scene counts in whole pixels, and not every number fits.
static QPointF place(double x, double y)
{
    constexpr double farthest = 1e6;
    return {qBound(-farthest, x, farthest), qBound(-farthest, y, farthest)};
}

DesktopInput::DesktopInput(FeatureWindow &window, DesktopScene &scene, Annotation &annotation)
    : Feature(window), m_desktop(window.link, QStringLiteral("com.ostrane.viewer/CDesktopChannel")),
      m_keys(window.link, QStringLiteral("com.ostrane.viewer/keyHandler")),
      m_combination(window.link, QStringLiteral("com.ostrane.viewer/sendCad"))
{
    m_desktop.on("pointerEvent", [&scene, &annotation](int buttons, double x, double y) {
        const QPointF position = place(x, y);
        // The annotation gets the first chance at each event. If it takes one, the scene sees the
        // pointer move with no button down, which also ends a drag of a window.
        scene.movePointer(annotation.take(buttons, position) ? 0 : buttons, position);
    });
    m_desktop.on("onPointerZoomUpdateEvent",
                 [&scene](double dx, double dy, double x, double y) { scene.scroll(QPointF(dx, dy), place(x, y)); });
    m_desktop.on("closeSession", [this] { emit sessionClosed(); });
    // The keys themselves come over the link, and only between these two.
    m_keys.on("startHandlingKeys", [](int) {});
    m_keys.on("stopHandlingKeys", [](int) {});
    m_combination.on("sendCad",
                     [&scene] { scene.pressKey(Qt::Key_Delete, Qt::ControlModifier | Qt::AltModifier, {}); });
}
