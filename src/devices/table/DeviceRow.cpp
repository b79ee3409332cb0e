/*
 * Builds the cells of a table row from its columns and fills them from its device. makeCells
 * throws the cells away and makes them anew when columns come, go or move; showCells only
 * refreshes what they show, after a change of the device, the language or the row's state. Cells
 * exist only once the component is complete and has columns. Taps and finished edits leave as
 * signals, for the row itself changes nothing about the device.
 */
#include "DeviceRow.h"

#include "DeviceAccessListViewModel.h"
#include "PresenceLabel.h"

#include "devices/device/DeviceNameLabel.h"
#include "devices/device/TrailingButton.h"
#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "lumo_theme/theme/OstrDazozevAppTheme.h"
#include "shell/base/EnumName.h"
#include "widgets/layouts/Parts.h"
#include "widgets/table/TableCells.h"
#include "widgets/text/OverflowText.h"

#include <private/qquicktaphandler_p.h>

DeviceRow::DeviceRow(QQuickItem *parent) : TableRow(parent)
{
    // The index is part of the cells' object names, and the active state is passed on to the
    // buttons.
    connect(this, &TableRow::indexChanged, this, &DeviceRow::showCells);
    connect(this, &TableRow::isActiveChanged, this, &DeviceRow::showCells);
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &DeviceRow::showCells);
}

void DeviceRow::setDevice(const DeviceViewModel &device)
{
    if (device == m_device)
        return;
    // Compared before the device is replaced but told afterwards, since spokenName reads the new
    // device.
    const bool isRenamed = device.name() != m_device.name();
    m_device = device;
    showCells();
    if (isRenamed)
        tellNewName();
    emit deviceChanged();
}

void DeviceRow::setColumns(ListColumnsModel *columns)
{
    if (columns == m_columns)
        return;
    if (m_columns)
        disconnect(m_columns, nullptr, this, nullptr);
    m_columns = columns;
    if (columns) {
        for (const auto change : {&ListColumnsModel::rowsInserted, &ListColumnsModel::rowsRemoved})
            connect(columns, change, this, &DeviceRow::makeCells);
        connect(columns, &ListColumnsModel::rowsMoved, this, &DeviceRow::makeCells);
    }
    makeCells();
    emit changed();
}

void DeviceRow::componentComplete()
{
    TableRow::componentComplete();
    makeCells();
}

void DeviceRow::makeCells()
{
    // Columns set before completion wait here; componentComplete calls this again, so the order in
    // which the properties arrive does not matter.
    if (!isComponentComplete() || !m_columns)
        return;
    // The list is emptied before the cells are deleted, so a showCells in between finds nothing
    // and returns.
    qDeleteAll(std::exchange(m_cells, {}));
    m_texts.clear();
    m_name = nullptr;
    m_presence = nullptr;
    m_connect = nullptr;
    m_more = nullptr;
    for (const ListColumn &column : m_columns->items())
        m_cells.append(makeCell(column.option));
    showCells();
    // The texts are laid out once they have their places.
    cellItems().ensurePolished();
    // The two buttons were completed in makeButtons, as this list holds only the item around them.
    for (QQuickItem *cell : std::as_const(m_cells))
        Parts::complete(*cell);
}

QQuickItem *DeviceRow::makeCell(ListDisplayOptions::Value column)
{
    QQuickItem &cells = cellItems();
    switch (column) {
    case ListDisplayOptions::Name:
        m_name = Parts::make<DeviceNameLabel>(*this);
        m_name->setParentItem(&cells);
        m_name->setShowOsIcon(true);
        m_nameTaps = Parts::addHandler<QQuickTapHandler>(*m_name);
        connect(m_nameTaps, &QQuickTapHandler::doubleTapped, this, [this] { emit nameDoubleTapped(m_name); });
        connect(m_name, &DeviceNameLabel::editingFinished, this, &DeviceRow::editingFinished);
        return m_name;
    case ListDisplayOptions::OnlineStatus:
        m_presence = Parts::make<PresenceLabel>(*this);
        m_presence->setParentItem(&cells);
        return m_presence;
    case ListDisplayOptions::Actions:
        return makeButtons();
    default:
        auto *text = Parts::make<OverflowText>(*this);
        text->setParentItem(&cells);
        text->setLeftPadding(8);
        text->setVAlign(QQuickText::AlignVCenter);
        text->setTextStyle(OstrDazozevAppTheme::instance().typography()->bodySmall(10));
        // Plain texts are kept with their column, so that showCells can ask cellText for each
        // without looking into the model.
        m_texts.append({column, text});
        return text;
    }
}

QQuickItem *DeviceRow::makeButtons()
{
    auto *buttons = Parts::make<QQuickItem>(*this);
    buttons->setParentItem(&cellItems());
    const auto make = [&](const char *name, const char *icon) {
        auto *button = Parts::make<TrailingButton>(*this);
        button->setParentItem(buttons);
        button->setObjectName(QLatin1StringView(name));
        button->setIcon(QLatin1StringView(icon));
        button->setIconSize(15);
        button->setSize({23, 23});
        button->setHighlighted(true);
        Parts::complete(*button);
        return button;
    };
    m_connect = make("dazozev", "lanConnect");
    m_connect->setEventName(m_connect->objectName());
    connect(m_connect, &TrailingButton::tapped, this, &DeviceRow::dazozev);
    m_more = make("menuButton", "dotsHorizontal");
    connect(m_more, &TrailingButton::tapped, this, [this] { emit menuWanted(m_more); });
    // Connected once both buttons exist, since arrangeButtons uses them without asking.
    connect(buttons, &QQuickItem::widthChanged, this, &DeviceRow::arrangeButtons);
    connect(buttons, &QQuickItem::heightChanged, this, &DeviceRow::arrangeButtons);
    return buttons;
}

void DeviceRow::arrangeButtons()
{
    constexpr qreal gap = 8;
    constexpr qreal margin = 20;
    const QQuickItem &cell = *m_more->parentItem();
    const qreal y = Parts::centred(m_more->height(), cell.height());
    // Laid out from the right: in a cell 130 wide, with both buttons 23 wide, the menu button
    // stands at 87 and the other at 56.
    m_more->setPosition({cell.width() - margin - m_more->width(), y});
    m_connect->setPosition({m_more->x() - gap - m_connect->width(), y});
}

void DeviceRow::showCells()
{
    if (m_cells.isEmpty())
        return;
    // Cells and columns run in parallel, so the same i finds a cell's column.
    for (qsizetype i = 0; i < m_cells.size(); ++i) {
        m_cells.at(i)->setObjectName(
            QStringLiteral("listDeviceItem_%1_%2").arg(index()).arg(enumName(m_columns->items().at(i).option)));
    }
    for (const TextCell &cell : std::as_const(m_texts))
        cell.text->setText(DeviceAccessListViewModel::cellText(m_device, cell.column));
    if (m_presence)
        m_presence->setPresence(m_device.presence());
    if (m_more) {
        const AppLocalizations &texts = AppLocalizations::current();
        m_connect->setText(texts.da_device_options_dazozev());
        m_more->setText(texts.da_list_option_actions());
        // An open menu keeps both buttons active even when the row is not.
        m_connect->setActive(isActive() || m_isMenuOpen);
        m_more->setActive(isActive() || m_isMenuOpen);
    }
    if (m_name) {
        m_name->setDevice(m_device);
        // A double tap must not ask for editing again while the name is being edited.
        m_nameTaps->setEnabled(!m_isEditing);
        m_name->setEditing(m_isEditing);
    }
    showProgress();
}

void DeviceRow::showProgress()
{
    // Every showCells that has cells ends here, so there is work only when the wanted state and
    // the indicator differ.
    if (m_isDazozeving == bool(m_progress))
        return;
    if (!m_isDazozeving)
        return Parts::unload(m_progress);
    m_progress = Parts::load(*this, "Devices/DazozevingIndicator.qml");
    // The indicator comes from QML and is known only as an item, so its signal is found by name at
    // run time. A press on it emits the same signal as the connect button.
    connect(m_progress, SIGNAL(pressed()), this, SIGNAL(dazozev()));
}

void DeviceRow::geometryChange(const QRectF &now, const QRectF &before)
{
    TableRow::geometryChange(now, before);
    if (m_progress)
        m_progress->setSize(now.size());
}
