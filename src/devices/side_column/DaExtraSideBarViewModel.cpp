#include "DaExtraSideBarViewModel.h"

#include "platform/storage/StorageManager.h"

namespace {

const QString widthKey = QStringLiteral("DaExtraSideBarWidth");

} // namespace

DaExtraSideBarViewModel::DaExtraSideBarViewModel(StorageManager &preferences)
    : m_preferences(preferences), m_width(preferences.getDouble(widthKey).value_or(200))
{
}

void DaExtraSideBarViewModel::setWidth()
{
    m_preferences.setDouble(widthKey, m_width);
}
