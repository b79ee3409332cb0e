#include "PresenceDot.h"

#include "lumo_theme/theme/OstrDazozevAppTheme.h"

PresenceDot::PresenceDot(QQuickItem *parent) : LumoRectangle(parent), SpokenPart(static_cast<QQuickItem &>(*this))
{
    setSize(5);
    paint();
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &PresenceDot::paint);
}

void PresenceDot::setPresence(PresenceState::Value presence)
{
    if (presence == m_presence)
        return;
    m_presence = presence;
    paint();
    tellNewName();
    emit changed();
}

void PresenceDot::setSize(qreal size)
{
    if (size == implicitWidth())
        return;
    setImplicitSize(size, size);
    setRadius(size / 2);
    emit changed();
}
