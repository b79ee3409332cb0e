#include "TrailingButton.h"

#include "lumo_theme/icons/LumoIcon.h"
#include "lumo_theme/panels/LumoRectangle.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "widgets/layouts/Parts.h"

#include <private/qquickabstractbutton_p.h>
#include <private/qquicktaphandler_p.h>

TrailingButton::TrailingButton(QQuickItem *parent)
    : QQuickItem(parent), SpokenPart(static_cast<QQuickItem &>(*this)), m_icon(new LumoIcon(this)),
      m_finger(Parts::addHandler<QQuickTapHandler>(*this))
{
    m_finger->setAcceptedDevices(QInputDevice::DeviceType::TouchScreen);
    connect(m_finger, &QQuickTapHandler::pressedChanged, this, &TrailingButton::followFinger);
    connect(m_finger, &QQuickTapHandler::tapped, this, [this] {
        makeButton();
        emit m_button->clicked();
        if (!m_isActive)
            Parts::unload(m_button);
    });
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &TrailingButton::paint);
    paint();
}

void TrailingButton::setIcon(const QString &name)
{
    m_icon->setIcon(name);
}

void TrailingButton::setIconSize(qreal size)
{
    m_icon->setSize(size);
    arrange();
}

void TrailingButton::setText(const QString &text)
{
    if (text == m_text)
        return;
    m_text = text;
    if (m_button)
        m_button->setProperty("tooltip", text);
    tellNewName();
}

void TrailingButton::setHighlighted(bool highlighted)
{
    m_isHighlighted = highlighted;
    paint();
}

void TrailingButton::setActive(bool active)
{
    if (active == m_isActive)
        return;
    m_isActive = active;
    if (active)
        makeButton();
    else
        Parts::unload(m_button);
    followFinger();
    paint();
}

// The finger itself can bring the pointer near, and still means this button.
void TrailingButton::followFinger()
{
    m_finger->setEnabled(m_finger->isPressed() || !m_isActive);
}

void TrailingButton::makeButton()
{
    if (m_button)
        return;
    m_button = static_cast<QQuickAbstractButton *>(
        Parts::load(*this, "Devices/TrailingButtonPress.qml", {{"eventName", m_eventName}, {"tooltip", m_text}}));
    connect(m_button, SIGNAL(tapped()), this, SIGNAL(tapped()));
    connect(m_button, &QQuickAbstractButton::hoveredChanged, this, &TrailingButton::paint);
}

void TrailingButton::paint()
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    const QColor color = theme.colors()->primaryContainer;
    m_icon->setColor(color);
    const bool isHovered = m_button && m_button->isHovered();
    if ((m_isHighlighted || isHovered) && !m_ground) {
        m_ground = new LumoRectangle(this);
        m_ground->stackBefore(m_icon);
        m_ground->setRadius(4);
        m_ground->setSize(size());
    }
    if (m_ground) {
        m_ground->setVisible(m_isHighlighted || m_isActive);
        m_ground->setColor(theme.alpha(color, isHovered ? 0x40 : m_isHighlighted ? 0x1A : 0));
    }
}

void TrailingButton::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size())
        arrange();
}

void TrailingButton::arrange()
{
    m_icon->setPosition(Parts::centred(*m_icon, size()));
    if (m_ground)
        m_ground->setSize(size());
}
