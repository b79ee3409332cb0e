/*
 * Decides whether the cards scroll or come in pages, how large they are and how many a page holds.
 * Stored choices are read in initDeviceList(); later changes come from the view's size, the
 * buttons and the device list. A change of layout hands m_pages its new page size before it
 * signals, so bindings read settled values.
 */
#include "DeviceAccessGridViewModel.h"

#include "devices/list/DeviceAccessModel.h"
#include "platform/storage/StorageManager.h"

#include <cmath>

namespace {

const QString zoomKey = QStringLiteral("serverUiGridZoomLevel");
const QString scrollableKey = QStringLiteral("serverUiScrollableGridView");

} // namespace

DeviceAccessGridViewModel::DeviceAccessGridViewModel(DeviceAccessModel &devices, StorageManager &preferences)
    : m_devices(devices), m_preferences(preferences)
{
    devices.addDeviceAccessListener(this);
}

void DeviceAccessGridViewModel::initDeviceList()
{
    const double zoom = m_preferences.getDouble(zoomKey).value_or(1);
    // No button leads further.
    m_zoomLevel = zoom > 0 && zoom < 3 ? zoom : 1;
    decideScrollable();
}

void DeviceAccessGridViewModel::decideScrollable()
{
    constexpr int mostToScroll = 100;
    const std::optional<bool> stored = m_preferences.getBool(scrollableKey);
    m_isScrollable = stored.value_or(m_devices.unfilteredCount() <= mostToScroll);
    // With nothing stored and no devices counted yet, the grid scrolls for now and the question
    // stays open for deviceAccessModelChanged().
    m_scrollableIsOpen = !stored && m_devices.unfilteredCount() == 0;
    m_pages.setPageSize(devicesPerGridPage());
    emit changed();
}

void DeviceAccessGridViewModel::deviceAccessModelChanged(const DeviceAccessModel &model, Change change)
{
    // The page size is settled before the pages get the devices.
    if (m_scrollableIsOpen && model.deviceCount() > 0)
        decideScrollable();
    m_pages.setDevices(model.getServers(), change);
}

void DeviceAccessGridViewModel::setViewSize(double width, double height)
{
    m_viewSize = {width, height};
    m_pages.setPageSize(devicesPerGridPage());
    emit changed();
}

void DeviceAccessGridViewModel::setGridScrollable(bool isScrollable)
{
    m_isScrollable = isScrollable;
    m_scrollableIsOpen = false;
    m_preferences.setBool(scrollableKey, isScrollable);
    m_pages.setPageSize(devicesPerGridPage());
    emit changed();
}

void DeviceAccessGridViewModel::increaseZoom()
{
    if (canIncreaseZoom())
        setZoom(m_zoomLevel + 0.25);
}

void DeviceAccessGridViewModel::decreaseZoom()
{
    if (canDecreaseZoom())
        setZoom(m_zoomLevel - 0.25);
}

void DeviceAccessGridViewModel::setZoom(double zoomLevel)
{
    m_zoomLevel = zoomLevel;
    m_preferences.setDouble(zoomKey, zoomLevel);
    m_pages.setPageSize(devicesPerGridPage());
    emit changed();
}

double DeviceAccessGridViewModel::cardZoom() const
{
    // A card, and the space above the first row, with what rounding adds.
    const double most = (m_viewSize.height() - 27) / 106;
    // In a view 200 high, most is about 1.63: a zoom of 2 gives cards at 1.63 on a page, but stays
    // 2 when scrolling.
    return m_isScrollable ? m_zoomLevel : std::min(m_zoomLevel, std::max(1.0, most));
}

int DeviceAccessGridViewModel::devicesPerGridPage() const
{
    if (m_isScrollable)
        return 0;
    // A card with the gaps around it.
    const double tile = 131 * cardZoom();
    const double columns = std::floor(m_viewSize.width() / tile);
    // At 800 by 500 and zoom 1 a tile is 131, so 6 columns by 3 rows hold 18 devices. A card that
    // just fits can have a tile higher than the view, hence at least one row.
    const double rows = std::max(1.0, std::floor(m_viewSize.height() / tile));
    return int(std::clamp(columns * rows, 1.0, 10000.0));
}
