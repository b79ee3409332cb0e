#include "ServerConfigEventResolver.h"

#include "InboundSettingsModel.h"

#include "my_device/server/ServerUiChannel.h"
#include "shell/navigation/AppNavigationViewModel.h"

ServerConfigEventResolver::ServerConfigEventResolver(ServerUiChannel &serverUi, AppNavigationViewModel &navigation,
                                                     InboundSettingsModel &settings)
    : m_navigation(navigation), m_settings(settings)
{
    serverUi.on("configEventResolve", [this](const QString &event) { resolve(event); });
}

void ServerConfigEventResolver::resolve(const QString &event)
{
    const QHash<QString, SettingsCategories::Category> subjects{
        {QStringLiteral("security"), SettingsCategories::Security},
        {QStringLiteral("connections"), SettingsCategories::InProxy},
        {QStringLiteral("permissions"), SettingsCategories::UsersAndPerms},
    };
    const auto subject = subjects.constFind(event);
    m_navigation.setCurrentPage(AppPages::InboundSettings);
    if (subject != subjects.constEnd()) {
        m_settings.setCurrentCategory(*subject, QString());
        return;
    }
    // A single parameter.
    const QString marker = QStringLiteral("expert/");
    const qsizetype place = event.lastIndexOf(marker);
    m_settings.setCurrentCategory(SettingsCategories::InAdvanced, place < 0 ? event : event.mid(place + marker.size()));
}
