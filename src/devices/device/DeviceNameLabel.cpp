#include "DeviceNameLabel.h"

#include "lumo_theme/icons/LumoIcon.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "widgets/layouts/Parts.h"
#include "widgets/text/OverflowText.h"

DeviceNameLabel::DeviceNameLabel(QQuickItem *parent) : QQuickItem(parent), SpokenPart(static_cast<QQuickItem &>(*this))
{
    setImplicitHeight(30);
}

void DeviceNameLabel::setDevice(const DeviceViewModel &device)
{
    if (device == m_device)
        return;
    const bool isRenamed = device.name() != m_device.name();
    m_device = device;
    showParts();
    if (isRenamed)
        tellNewName();
    emit changed();
}

void DeviceNameLabel::setFontSize(int size)
{
    if (size == m_fontSize)
        return;
    m_fontSize = size;
    showParts();
    if (m_field)
        m_field->setProperty("fontSize", size);
    emit changed();
}

void DeviceNameLabel::setShowOsIcon(bool show)
{
    if (show == m_showsOsIcon)
        return;
    m_showsOsIcon = show;
    showParts();
    emit changed();
}

void DeviceNameLabel::setEditing(bool isEditing)
{
    if (isEditing == m_isEditing)
        return;
    m_isEditing = isEditing;
    // The owner may have another place for the field.
    emit changed();
    showField();
}

void DeviceNameLabel::componentComplete()
{
    QQuickItem::componentComplete();
    m_name = Parts::make<OverflowText>(*this);
    m_name->setObjectName(QStringLiteral("name"));
    m_name->setVAlign(QQuickText::AlignVCenter);
    showParts();
    Parts::complete(*m_name);
    setImplicitWidth(textStart() + m_name->implicitWidth());
    connect(m_name, &QQuickItem::implicitWidthChanged, this,
            [this] { setImplicitWidth(textStart() + m_name->implicitWidth()); });
    connect(&OstrDazozevAppTheme::instance(), &OstrDazozevAppTheme::changed, this, &DeviceNameLabel::showParts);
    showField();
}

void DeviceNameLabel::showParts()
{
    if (!m_name)
        return;
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    if (m_showsOsIcon) {
        if (!m_icon)
            m_icon = new LumoIcon(this);
        m_icon->setIcon(m_device.osIcon());
        m_icon->setSize(14);
        m_icon->setColor(theme.alpha(theme.colors()->outline, 0xB3));
    }
    m_name->setText(m_device.name());
    m_name->setTextStyle(theme.typography()->bodySmall(m_fontSize));
    arrange();
}

void DeviceNameLabel::showField()
{
    if (m_isEditing == bool(m_field) || !m_name)
        return;
    if (!m_isEditing)
        return Parts::unload(m_field);
    m_field = Parts::load(*this, "Devices/ServerNameTextField.qml", {{"fontSize", m_fontSize}});
    connect(m_field, SIGNAL(finished()), this, SIGNAL(editingFinished()));
    arrange();
    QMetaObject::invokeMethod(m_field, "edit", Q_ARG(DeviceViewModel, m_device));
}

void DeviceNameLabel::geometryChange(const QRectF &now, const QRectF &before)
{
    QQuickItem::geometryChange(now, before);
    if (now.size() != before.size())
        arrange();
}

void DeviceNameLabel::arrange()
{
    if (!m_name)
        return;
    if (m_icon)
        m_icon->setPosition({8, Parts::centred(m_icon->height(), height())});
    for (QQuickItem *item : {static_cast<QQuickItem *>(m_name), m_field.data()}) {
        if (!item)
            continue;
        item->setX(textStart());
        item->setSize({width() - textStart(), height()});
    }
}
