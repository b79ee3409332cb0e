/*
 * Colours a navigation button's background after the button's state. Becoming a button's child
 * item makes follow() connect to its signals, and each of these, like a change of theme or
 * selection, leads to paintState(), which works out the colour afresh.
 */
#include "LumoNavButtonBackground.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

#include <private/qquickabstractbutton_p.h>

LumoNavButtonBackground::LumoNavButtonBackground(QQuickItem *parent) : LumoButtonBackground(parent)
{
    setRadius(4);
    setColor(Qt::transparent);
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this,
            &LumoNavButtonBackground::paintState);
}

void LumoNavButtonBackground::setSelected(bool selected)
{
    if (selected == m_selected)
        return;
    m_selected = selected;
    paintState();
    emit selectedChanged();
}

void LumoNavButtonBackground::itemChange(ItemChange change, const ItemChangeData &data)
{
    // The item is the new parent, or null when it was taken away. Null, or a parent that is no
    // button, makes follow() only let go of the old one.
    if (change == ItemParentHasChanged)
        follow(qobject_cast<QQuickAbstractButton *>(data.item));
    LumoButtonBackground::itemChange(change, data);
}

void LumoNavButtonBackground::follow(QQuickAbstractButton *button)
{
    if (m_button)
        m_button->disconnect(this);
    m_button = button;
    if (!button)
        return;
    connect(button, &QQuickControl::hoveredChanged, this, &LumoNavButtonBackground::paintState);
    connect(button, &QQuickControl::visualFocusChanged, this, &LumoNavButtonBackground::paintState);
    connect(button, &QQuickAbstractButton::downChanged, this, &LumoNavButtonBackground::paintState);
    connect(button, &QQuickItem::enabledChanged, this, &LumoNavButtonBackground::paintState);
    paintState();
}

void LumoNavButtonBackground::paintState()
{
    // A selection set before there is a button isn't lost, as follow() paints once it has
    // connected.
    if (!m_button)
        return;
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    // The first match wins: a disabled button gets no shade even under the pointer, and one both
    // hovered and pressed gets 0x14, not 0x1A.
    const int shade = !m_button->isEnabled()               ? 0
        : m_button->isHovered()                            ? 0x14
        : m_button->hasVisualFocus() || m_button->isDown() ? 0x1A
                                                           : 0;
    setColor(theme.blend(theme.alpha(theme.colors()->outline, shade),
                         m_selected ? theme.colors()->surfaceContainerLow : Qt::transparent));
}
