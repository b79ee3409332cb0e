#pragma once

#include "Presence.h"

#include "lumo_theme/panels/LumoRectangle.h"
#include "widgets/text/SpokenPart.h"

// Whether a device can be reached, at a glance.
class PresenceDot : public LumoRectangle, public SpokenPart
{
    Q_OBJECT
    Q_PROPERTY(PresenceState::Value presence READ presence WRITE setPresence NOTIFY changed)
    Q_PROPERTY(qreal size READ size WRITE setSize NOTIFY changed)
public:
    explicit PresenceDot(QQuickItem *parent = nullptr);

    PresenceState::Value presence() const { return m_presence; }
    void setPresence(PresenceState::Value presence);
    qreal size() const { return implicitWidth(); }
    void setSize(qreal size);

    QAccessible::Role spokenRole() const override { return QAccessible::Indicator; }
    QString spokenName() const override { return Presence::text(m_presence); }

signals:
    void changed();

private:
    void paint() { setColor(Presence::color(m_presence)); }

    PresenceState::Value m_presence = PresenceState::Online;
};
