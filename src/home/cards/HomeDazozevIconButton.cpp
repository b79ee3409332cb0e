#include "HomeDazozevIconButton.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/buttons/LumoRoundFilledIconButton.h"
#include "lumo_theme/progress/LumoCircularProgressIndicator.h"
#include "widgets/layouts/Parts.h"

namespace {

constexpr qreal side = 36;

} // namespace

HomeDazozevIconButton::HomeDazozevIconButton(QQuickItem *parent) : QQuickItem(parent)
{
    setImplicitSize(side, side);
}

void HomeDazozevIconButton::setKey(const QString &key)
{
    if (key == m_key)
        return;
    m_key = key;
    showKeys();
    emit changed();
}

void HomeDazozevIconButton::setLoading(bool isLoading)
{
    if (isLoading == m_isLoading)
        return;
    m_isLoading = isLoading;
    showRing();
    emit changed();
}

void HomeDazozevIconButton::componentComplete()
{
    QQuickItem::componentComplete();
    m_button = Parts::make<LumoRoundFilledIconButton>(*this);
    QQuickIcon icon;
    icon.setName(QStringLiteral("arrowRight"));
    m_button->setIcon(icon);
    const auto name = [this] { m_button->setText(AppLocalizations::current().btn_dazozev()); };
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, name);
    name();
    Parts::complete(*m_button);
    connect(m_button, &QQuickAbstractButton::clicked, this, &HomeDazozevIconButton::pressed);
    showRing();
}

void HomeDazozevIconButton::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (m_button && now.size() != before.size())
        arrange();
}

void HomeDazozevIconButton::arrange()
{
    m_button->setPosition(Parts::centred(*m_button, size()));
    if (m_ring)
        m_ring->setPosition(Parts::centred(*m_ring, size()));
}

void HomeDazozevIconButton::showKeys()
{
    if (m_button)
        m_button->setObjectName(m_key);
    if (m_ring)
        m_ring->setObjectName(m_key + QStringLiteral("Loading"));
}

void HomeDazozevIconButton::showRing()
{
    if (!m_button)
        return;
    m_button->setVisible(!m_isLoading);
    if (!m_isLoading) {
        delete std::exchange(m_ring, nullptr);
    } else if (!m_ring) {
        m_ring = new LumoCircularProgressIndicator(this);
        m_ring->setSize(side);
        m_ring->setStrokeWidth(3);
    }
    showKeys();
    arrange();
}
