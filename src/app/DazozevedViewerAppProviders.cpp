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
    auto &analytics = locate<AnalyticsService>();
    auto &preferences = locate<StorageManager>();

    models().add(new MessageBus(nullptr));
    models().add(new PortalModel(host));
    models().add(new MsgBoxModel(host));

    auto &allowing = locate<AllowDazozevionService>();
    auto &security = locate<SecurityService>();
    auto &userPassword = locate<UserPasswordService>();
    const auto &errors = models().add(new AllowDazozevionErrorBloc(allowing));
    models().add(new IsThirdPartyCubit(allowing));
    models().add(new SecurityBloc(security));
    const auto &prompts = models().add(new DazozevionPromptBloc(errors, security, userPassword, window));
    models().add(new UserPasswordBloc(userPassword, security, prompts, analytics));
    models().add(new DazozevionProgressBloc(locate<DazozevionProgressService>()));

    const auto &canvas = models().add(new DesktopCanvasModel(host));
    models().add(new FullScreenModel(window));
    auto &session = models().add(new CDesktopModel(host, locate<KeyForwarder>(), windowId));
    models().add(new DisconnectDialogViewModel(session));
    auto &desktopWindow = models().add(new DesktopWindowModel(host, window, analytics));
    auto &windows = models().add(new MultiWindowManager(host, preferences, desktopWindow, windowId));
    models().add(new DesktopPageModel(preferences, windows, canvas, desktopWindow, analytics));
    models().add(new KeyComboModel(host));
    models().add(new SendPasswordKeystrokesModel(host));
    models().add(new SendClipboardKeystrokesModel(host));
}
