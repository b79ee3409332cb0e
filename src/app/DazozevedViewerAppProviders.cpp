#include "DazozevedViewerAppProviders.h"

#include "connection/AllowDazozevionErrorBloc.h"
#include "connection/AllowDazozevionService.h"
#include "connection/DazozevionProgressBloc.h"
#include "connection/DazozevionProgressService.h"
#include "connection/DazozevionPromptBloc.h"
#include "connection/IsThirdPartyCubit.h"
#include "connection/SecurityBloc.h"
#include "connection/SecurityService.h"
#include "connection/UserPasswordBloc.h"
#include "connection/UserPasswordService.h"
#include "platform/KeyForwarder.h"
#include "platform/StorageManager.h"
#include "session/CDesktopModel.h"
#include "session/DesktopCanvasModel.h"
#include "session/DesktopPageModel.h"
#include "session/DesktopWindowModel.h"
#include "session/DisconnectDialogViewModel.h"
#include "session/FullScreenModel.h"
#include "session/KeyComboModel.h"
#include "session/MultiWindowManager.h"
#include "session/SendClipboardKeystrokesModel.h"
#include "session/SendPasswordKeystrokesModel.h"
#include "shell/AnalyticsService.h"
#include "shell/MessageBus.h"
#include "shell/PortalModel.h"
#include "shell/Registry.h"
#include "widgets/dialogs/MsgBoxModel.h"

void DazozevedViewerAppProviders::ensureInitialized(BinaryMessenger &host, LoomWindowManager &window, int windowId)
{
    auto &preferences = locate<StorageManager>();

    models().add(new MessageBus(nullptr));
    models().add(new PortalModel(host));
    const auto &canvas = models().add(new DesktopCanvasModel(host));
    models().add(new FullScreenModel(window));
    models().add(new KeyComboModel(host));
    auto &session = models().add(new CDesktopModel(host, locate<KeyForwarder>(), windowId));
    models().add(new DisconnectDialogViewModel(session));
    models().add(new MsgBoxModel(host));
    auto &desktopWindow = models().add(new DesktopWindowModel(host, window));
    models().add(new SendPasswordKeystrokesModel(host));
    models().add(new SendClipboardKeystrokesModel(host));
    auto &windows = models().add(new MultiWindowManager(host, preferences, desktopWindow, windowId));
    models().add(new DesktopPageModel(preferences, windows, canvas, desktopWindow));
}

void DazozevedViewerAppProviders::createBlocs(LoomWindowManager &window)
{
    auto &analytics = locate<AnalyticsService>();
    auto &allowing = locate<AllowDazozevionService>();
    auto &security = locate<SecurityService>();
    auto &userPassword = locate<UserPasswordService>();

    const auto &errors = models().add(new AllowDazozevionErrorBloc(allowing));
    models().add(new IsThirdPartyCubit(allowing));
    models().add(new SecurityBloc(security));
    const auto &prompts = models().add(new DazozevionPromptBloc(errors, security, userPassword, window));
    models().add(new UserPasswordBloc(userPassword, security, prompts, analytics));
    models().add(new DazozevionProgressBloc(locate<DazozevionProgressService>()));

    const auto *page = models().find<DesktopPageModel>();
    QObject::connect(page, &DesktopPageModel::viewOpened, page,
                     [&analytics] { analytics.openView(QStringLiteral("connectedSession")); });
}
