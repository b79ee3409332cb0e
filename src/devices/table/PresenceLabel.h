#pragma once

#include "devices/list/PresenceState.h"

#include <QQuickItem>

class LumoIcon;
class OverflowText;

// Whether a device can be reached, as an icon and in words.
class PresenceLabel : public QQuickItem
{
    Q_OBJECT
public:
    explicit PresenceLabel(QQuickItem *parent) : QQuickItem(parent) {}

    void setPresence(PresenceState::Value presence);

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    void showParts();
    void arrange();

    PresenceState::Value m_presence = PresenceState::Unknown;
    LumoIcon *m_icon = nullptr;
    LumoIcon *m_cross = nullptr;
    OverflowText *m_text = nullptr;
};
