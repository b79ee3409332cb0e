#pragma once

class AppNavigationViewModel;
class InboundSettingsModel;
class ServerUiChannel;
class QString;

// Opens the server's settings where the host wants people to look.
class ServerConfigEventResolver
{
public:
    ServerConfigEventResolver(ServerUiChannel &serverUi, AppNavigationViewModel &navigation,
                              InboundSettingsModel &settings);

private:
    void resolve(const QString &event);

    AppNavigationViewModel &m_navigation;
    InboundSettingsModel &m_settings;
};
