/*
 * Builds the icon button from an icon as content and a surface as background, and keeps both in
 * step with its state. Hover, focus, press, enabling and theme changes all lead to paint(), which
 * works out every colour anew, so no state has to be undone. Hovering also calls the shared
 * tooltip, and a click is reported to the theme.
 */
#include "LumoIconButton.h"

#include "LumoButtonBackground.h"

#include "lumo_theme/icons/LumoIcon.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "lumo_theme/tooltips/LumoTooltips.h"

LumoIconButton::LumoIconButton(QQuickItem *parent)
    : ButtonTemplate(parent), m_icon(new LumoIcon(this)), m_ground(new LumoButtonBackground(this))
{
    setImplicitSize(32, 32);
    m_icon->setSize(16);
    setContentItem(m_icon);
    setBackground(m_ground);
    connect(this, &QQuickAbstractButton::iconChanged, this, [this] { m_icon->setIcon(icon().name()); });
    connect(this, &QQuickControl::hoveredChanged, this, &LumoIconButton::paint);
    connect(this, &QQuickControl::hoveredChanged, this, &LumoIconButton::toggleTooltip);
    connect(this, &QQuickControl::visualFocusChanged, this, &LumoIconButton::paint);
    connect(this, &QQuickAbstractButton::downChanged, this, &LumoIconButton::paint);
    connect(this, &QQuickItem::enabledChanged, this, &LumoIconButton::paint);
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    connect(&theme, &OstrDazozevAppTheme::changed, this, &LumoIconButton::paint);
    // The button is the sender and the theme the context, so the connection ends with whichever
    // goes first.
    connect(this, &QQuickAbstractButton::clicked, &theme, [this, &theme] { theme.trackPress({}, objectName()); });
}

void LumoIconButton::componentComplete()
{
    ButtonTemplate::componentComplete();
    paint();
}

void LumoIconButton::accessibilityActiveChanged(bool active)
{
    ButtonTemplate::accessibilityActiveChanged(active);
    if (active && text().isEmpty())
        maybeSetAccessibleName(m_tooltip);
}

void LumoIconButton::paint()
{
    // Setters also run while QML is still creating the button. componentComplete() then paints
    // once for all of them.
    if (!isComponentComplete())
        return;
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    m_icon->setColor(isEnabled() ? m_iconColor : theme.data().filledButton.disabledForeground);
    // Keyboard focus wins: a button both focused and hovered gets 0x1A, not 0x14.
    const int shade = hasVisualFocus() ? 0x1A : isHovered() || isDown() ? 0x14 : 0;
    m_ground->setColor(isEnabled() ? theme.blend(theme.alpha(m_iconColor, shade), m_backgroundColor)
                                   : disabledBackgroundColor());
    m_ground->setRadius(m_radius);
    // A border that is still drawn must be visited even when the colour has become transparent, or
    // the old line would stay.
    if (m_outlineColor.alpha() > 0 || m_ground->border()->isValid()) {
        m_ground->border()->setWidth(m_outlineColor.alpha() > 0 ? 1 : 0);
        m_ground->border()->setColor(m_outlineColor);
    }
}

void LumoIconButton::toggleTooltip()
{
    const int type = qmlTypeId("Ostrane.LumoTheme", 1, 0, "LumoTooltips");
    // The hover state goes along, so one call serves both entering and leaving.
    if (auto *tooltips = qmlEngine(this)->singletonInstance<LumoTooltips *>(type))
        tooltips->toggle(this, m_tooltip.isEmpty() ? text() : m_tooltip, isHovered());
}
