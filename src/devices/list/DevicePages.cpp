#include "DevicePages.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

#include <QGuiApplication>
#include <QStyleHints>

DevicePages::DevicePages(int pageSize, QObject *parent) : QObject(parent), m_pageSize(pageSize)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &DevicePages::changed);
    m_afterPress.setSingleShot(true);
    connect(&m_afterPress, &QTimer::timeout, this, [this] {
        if (m_waiting && !waitsForMenu())
            updateRows(*m_waiting);
    });
}

int DevicePages::totalPages() const
{
    if (m_pageSize == 0 || m_devices.isEmpty())
        return 1;
    return int((m_devices.size() + m_pageSize - 1) / m_pageSize);
}

bool DevicePages::showPageCounter() const
{
    return !m_devices.isEmpty() && (m_alwaysCounted || totalPages() > 1);
}

QString DevicePages::getPageLabel() const
{
    if (!showPageCounter())
        return QString::number(deviceCount());
    const int first = m_currentPageIndex * m_pageSize + 1;
    const int last = std::min(currentPage() * m_pageSize, deviceCount());
    return first == last ? QString::number(first) : QStringLiteral("%1-%2").arg(first).arg(last);
}

QString DevicePages::footerText() const
{
    return AppLocalizations::current().da_list_footer_devices(getPageLabel(), deviceCount());
}

QList<DeviceViewModel> DevicePages::currentDevices() const
{
    return m_pageSize == 0 ? m_devices : m_devices.mid(qsizetype(m_currentPageIndex) * m_pageSize, m_pageSize);
}

void DevicePages::keepIndexInRange()
{
    // Without pages, the last one is kept for when they come back.
    if (m_pageSize > 0)
        m_currentPageIndex = std::min(m_currentPageIndex, totalPages() - 1);
}

void DevicePages::setDevices(const QList<DeviceViewModel> &devices, Change change)
{
    m_devices = devices;
    if (change == Change::Filtered)
        m_currentPageIndex = 0;
    keepIndexInRange();
    if (change == Change::Sorted)
        updateRows(change);
    else
        updateRowsLater(change);
    emit changed();
}

void DevicePages::updateRowsLater(Change change)
{
    if (m_isPressed || m_afterPress.isActive() || waitsForMenu())
        m_waiting = std::max(change, m_waiting.value_or(change));
    else
        updateRows(change);
}

// The keyboard is at the menu's device. Once that has gone, the menu has to hear of it.
bool DevicePages::waitsForMenu() const
{
    return m_waiting && m_isMenuOpen && placeOf(m_focusedUuid, m_devices) >= 0;
}

void DevicePages::updateRows(Change change)
{
    const Change wanted = std::max(change, m_waiting.value_or(change));
    m_waiting.reset();
    if (wanted == Change::Pushed)
        m_rows.push(currentDevices());
    else
        m_rows.show(currentDevices());
    followFocusedDevice();
    emit rowsChanged();
    if (wanted == Change::Filtered)
        emit opened();
}

void DevicePages::setPressed(bool isPressed)
{
    m_isPressed = isPressed;
    if (isPressed)
        m_afterPress.stop();
    else
        m_afterPress.start(QGuiApplication::styleHints()->mouseDoubleClickInterval());
}

void DevicePages::setMenuOpen(bool isOpen)
{
    m_isMenuOpen = isOpen;
    if (!isOpen && m_waiting && !m_isPressed)
        m_afterPress.start(0);
}

void DevicePages::forgetPress()
{
    m_isPressed = false;
    m_isMenuOpen = false;
    m_afterPress.start(0);
}

void DevicePages::followFocusedDevice()
{
    const QList<DeviceViewModel> &rows = m_rows.items();
    // Mostly it's where it was. That also tells apart two rows of one device.
    if (!m_focusedUuid.isEmpty() && rows.value(m_focusedRow).uuid() == m_focusedUuid)
        return;
    m_focusedRow = m_focusedUuid.isEmpty() ? -1 : int(placeOf(m_focusedUuid, rows));
    if (m_focusedRow < 0)
        m_focusedUuid.clear();
}

void DevicePages::focusDevice(const QString &uuid)
{
    m_focusedUuid = uuid;
    m_focusedRow = -1;
    followFocusedDevice();
    emit rowsChanged();
}

void DevicePages::focusRow(int row)
{
    if (m_rows.count() == 0)
        return;
    m_focusedRow = std::clamp(row, 0, m_rows.count() - 1);
    m_focusedUuid = focusedDevice().uuid();
    emit rowsChanged();
}

bool DevicePages::isShown(const QString &uuid) const
{
    return placeOf(uuid, m_rows.items()) >= 0;
}

void DevicePages::setPageSize(int pageSize)
{
    if (m_pageSize == pageSize)
        return;
    m_pageSize = pageSize;
    keepIndexInRange();
    updateRows(Change::Sorted);
    emit changed();
}

void DevicePages::setAlwaysCounted(bool alwaysCounted)
{
    if (m_alwaysCounted == alwaysCounted)
        return;
    m_alwaysCounted = alwaysCounted;
    emit changed();
}

void DevicePages::updateCurrentPageIndex(int index)
{
    const int inRange = std::clamp(index, 0, totalPages() - 1);
    if (inRange == m_currentPageIndex)
        return;
    m_currentPageIndex = inRange;
    updateRows(Change::Filtered);
    emit changed();
}
