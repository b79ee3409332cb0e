#include "DevicePages.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"

namespace {

qsizetype placeOf(const QString &uuid, const QList<DeviceViewModel> &devices)
{
    const auto found = std::find_if(devices.begin(), devices.end(),
                                    [&](const DeviceViewModel &device) { return device.uuid() == uuid; });
    return found == devices.end() ? -1 : found - devices.begin();
}

} // namespace

DevicePages::DevicePages(int pageSize, QObject *parent) : QObject(parent), m_pageSize(pageSize)
{
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &DevicePages::changed);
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

void DevicePages::setDevices(const QList<DeviceViewModel> &devices, DeviceAccessListener::Change change)
{
    using Change = DeviceAccessListener::Change;
    if (change != Change::Pushed)
        updateEditingDeviceUuid({});
    m_listed = devices;
    m_devices = withEditedInPlace(devices);
    if (change == Change::Filtered)
        m_currentPageIndex = 0;
    keepIndexInRange();
    if (change == Change::Pushed)
        m_rows.push(currentDevices());
    else
        m_rows.show(currentDevices());
    emit changed();
}

void DevicePages::updateEditingDeviceUuid(const QString &uuid)
{
    if (uuid == m_editingDeviceUuid)
        return;
    // It may have gone while its menu was open.
    m_editingDeviceUuid = placeOf(uuid, m_devices) < 0 ? QString() : uuid;
    emit editingDeviceUuidChanged();
    setDevices(m_listed, DeviceAccessListener::Change::Pushed);
}

QList<DeviceViewModel> DevicePages::withEditedInPlace(QList<DeviceViewModel> devices) const
{
    if (m_editingDeviceUuid.isEmpty())
        return devices;
    const qsizetype place = placeOf(m_editingDeviceUuid, m_devices);
    const qsizetype newPlace = placeOf(m_editingDeviceUuid, devices);
    if (newPlace != place) {
        const DeviceViewModel device = newPlace < 0 ? m_devices.at(place) : devices.takeAt(newPlace);
        devices.insert(std::min(place, devices.size()), device);
    }
    return devices;
}

void DevicePages::setPageSize(int pageSize)
{
    if (m_pageSize == pageSize)
        return;
    updateEditingDeviceUuid({});
    m_pageSize = pageSize;
    keepIndexInRange();
    m_rows.show(currentDevices());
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
    updateEditingDeviceUuid({});
    m_currentPageIndex = inRange;
    m_rows.show(currentDevices());
    emit changed();
}
