#include "PresenceLabel.h"

#include "devices/device/Presence.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/icons/LumoIcon.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "widgets/layouts/Parts.h"
#include "widgets/text/OverflowText.h"

void PresenceLabel::setPresence(PresenceState::Value presence)
{
    if (presence == m_presence)
        return;
    m_presence = presence;
    showParts();
}

void PresenceLabel::componentComplete()
{
    QQuickItem::componentComplete();
    m_icon = new LumoIcon(this);
    m_icon->setSize(12);
    m_text = Parts::make<OverflowText>(*this);
    m_text->setObjectName(QStringLiteral("presence"));
    m_text->setVAlign(QQuickText::AlignVCenter);
    m_text->setTextStyle(OstrDazozevAppTheme::instance().typography()->bodySmall(10));
    showParts();
    Parts::complete(*m_text);
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &PresenceLabel::showParts);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &PresenceLabel::showParts);
}

void PresenceLabel::showParts()
{
    if (!m_text)
        return;
    const bool isOffline = m_presence == PresenceState::Offline;
    m_icon->setIcon(Presence::icon(m_presence));
    m_icon->setColor(Presence::color(m_presence));
    if (isOffline && !m_cross) {
        m_cross = new LumoIcon(m_icon);
        m_cross->setPosition({3, 4});
        m_cross->setSize(6);
        m_cross->setIcon(QStringLiteral("close"));
    }
    if (m_cross) {
        m_cross->setVisible(isOffline);
        m_cross->setColor(OstrDazozevAppTheme::instance().colors()->surface);
    }
    m_text->setText(Presence::text(m_presence));
    arrange();
}

void PresenceLabel::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size())
        arrange();
}

void PresenceLabel::arrange()
{
    constexpr qreal textStart = 28;
    if (!m_text)
        return;
    m_icon->setPosition({8, Parts::centred(m_icon->height(), height())});
    m_text->setX(textStart);
    m_text->setSize({width() - textStart, height()});
}
