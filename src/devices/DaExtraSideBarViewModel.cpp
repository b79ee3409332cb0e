#include "DaExtraSideBarViewModel.h"

#include "platform/StorageManager.h"
#include "shell/Registry.h"

namespace {

const QString widthKey = QStringLiteral("DaExtraSideBarWidth");

} // namespace

DaExtraSideBarViewModel::DaExtraSideBarViewModel(StorageManager &preferences)
    : m_preferences(preferences), m_width(preferences.getDouble(widthKey).value_or(200))
{
}

DaExtraSideBarViewModel *DaExtraSideBarViewModel::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<DaExtraSideBarViewModel>();
}

void DaExtraSideBarViewModel::setWidth()
{
    m_preferences.setDouble(widthKey, m_width);
}
