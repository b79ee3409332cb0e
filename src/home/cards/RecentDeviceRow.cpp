#include "RecentDeviceRow.h"

#include "devices/device/PresenceDot.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/icons/LumoIcon.h"
#include "lumo_theme/text/LumoText.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "shell/base/Formats.h"
#include "shell/base/Texts.h"
#include "widgets/layouts/Parts.h"

namespace {

constexpr qreal lineWidth = 1;
constexpr qreal gap = 16;

} // namespace

RecentDeviceRow::RecentDeviceRow(QQuickItem *parent) : LumoPressable(parent)
{
    setImplicitHeight(41);
    setFocusPolicy(Qt::NoFocus);
}

void RecentDeviceRow::componentComplete()
{
    LumoPressable::componentComplete();
    m_line = new LumoRectangle(this);
    m_line->setHeight(lineWidth);
    m_nameCell = new QQuickItem(this);
    m_icon = new LumoIcon(m_nameCell);
    m_icon->setSize(16);
    m_presence = new PresenceDot(this);
    m_presence->setSize(8);

    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    for (int column = 0; column < ColumnCount; ++column) {
        LumoText *text = m_texts.at(column) = Parts::make<LumoText>(*this);
        text->setElideMode(QQuickText::ElideRight);
        text->setTextStyle(column == Name         ? theme.typography()->titleSmall(14)
                               : column == System ? theme.typography()->labelMedium(12)
                                                  : theme.emphasizedTypography()->bodySmall(12));
    }
    m_texts[Name]->setParentItem(m_nameCell);
    showKeys();
    showDevice();
    paint();
    arrange();
    // They are laid out once, when they know their width.
    for (LumoText *text : m_texts)
        text->componentComplete();
    arrange();
    connect(&theme, &OstrDazozevAppTheme::changed, this, &RecentDeviceRow::paint);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &RecentDeviceRow::showDevice);
}

void RecentDeviceRow::showKeys()
{
    const QString row = QStringLiteral("recentDevicesTableItem_%1").arg(m_index);
    m_nameCell->setObjectName(row + QStringLiteral("DeviceCell"));
    m_icon->setObjectName(row + QStringLiteral("TableOSIcon"));
    m_presence->setObjectName(row + QStringLiteral("StatusIcon"));
    static const char *const parts[] = {"NameText", "OsText", "StatusText", "LastUsedText", "FolderNameText"};
    for (int column = 0; column < ColumnCount; ++column)
        m_texts.at(column)->setObjectName(row + QLatin1StringView(parts[column]));
}

void RecentDeviceRow::showDevice()
{
    setText(m_device.name());
    m_icon->setIcon(m_device.osIcon());
    m_presence->setPresence(m_device.presence());
    m_texts[Name]->setText(m_device.name());
    m_texts[System]->setText(m_device.os());
    m_texts[Status]->setText(toTitleCase(Presence::text(m_device.presence())));
    const QDateTime lastUse = m_device.lastConnTime();
    m_texts[LastUse]->setText(lastUse.isValid() ? toElapsedText(lastUse, AppLocalizations::current()) : QString());
    m_texts[Folder]->setText(m_device.folderName());
}

void RecentDeviceRow::paint()
{
    OstrDazozevAppTheme &theme = OstrDazozevAppTheme::instance();
    m_line->setColor(theme.dividerColor());
    m_icon->setColor(theme.colors()->onSurfaceVariant);
    for (LumoText *text : m_texts)
        text->setColor(theme.colors()->onSurfaceVariant);
    m_texts[System]->setColor(theme.colors()->outline);
}

void RecentDeviceRow::geometryChange(const QRectF &now, const QRectF &before)
{
    LumoPressable::geometryChange(now, before);
    if (m_icon && now.size() != before.size())
        arrange();
}

void RecentDeviceRow::arrange()
{
    m_line->setWidth(width());
    if (m_columns.size() != ColumnCount)
        return;
    const qreal room = height() - lineWidth;
    const auto place = [room](QQuickItem &item, qreal x, qreal top) {
        item.setPosition({x, top + Parts::centred(item.height(), room)});
    };
    m_nameCell->setPosition({gap, lineWidth});
    m_nameCell->setSize({m_columns.at(Name) + m_nameMargin, room});
    place(*m_icon, 0, 0);
    m_texts[Name]->setWidth(m_columns.at(Name) - m_icon->width() - gap);
    place(*m_texts[Name], m_icon->width() + gap, 0);

    qreal x = gap + m_nameCell->width() + gap;
    for (int column = System; column < ColumnCount; ++column) {
        const qreal width = m_columns.at(column);
        const qreal indent = column == Status ? m_presence->width() + 6 : 0;
        m_texts.at(column)->setVisible(width > 0);
        m_texts.at(column)->setWidth(width - indent);
        place(*m_texts.at(column), x + indent, lineWidth);
        if (column == Status) {
            m_presence->setVisible(width > 0);
            place(*m_presence, x, lineWidth);
        }
        if (width > 0)
            x += width + gap;
    }
}
