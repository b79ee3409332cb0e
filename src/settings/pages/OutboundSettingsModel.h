#pragma once

#include "SettingsRequest.h"

#include "platform/window/Shared.h"
#include "shell/navigation/AppNavigationListener.h"

#include <QHash>

class AppNavigationViewModel;

// What is to be opened on the settings pages for connecting outwards and for the program. Show the page first, then ask:
// the category is offered again whenever people come back to that page.
class OutboundSettingsModel : public SettingsRequest, public Shared<OutboundSettingsModel>, public AppNavigationListener
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit OutboundSettingsModel(AppNavigationViewModel &navigation);

    void currentPageChanged(AppPages::Page page) override;

private:
    std::optional<AppPages::Page> m_currentPage;
    QHash<AppPages::Page, Category> m_remembered;
};
