#include "ParameterList.h"

#include <algorithm>

namespace {

using namespace ParameterControls;
using namespace SettingsCategories;
using In = ParameterSections::Section;
using Texts = AppLocalizations;

// Every parameter that the program knows. Pages load them in this order. To add one:
//   1. give it a row here, among those of its page, with the name that the host gives it;
//   2. say in which section of the page it stands, or none if the page only reads it;
//   3. choose its control: a check box, a drop-down, an input, or a file of its own in this module (`view`);
//   4. name its text, which all languages of src/l10n have, and what its presses are recorded as;
//   5. mark it as a secret if nobody may see its value;
//   6. add it to host/data/parameters.json: what the store lacks isn't shown.
const ParameterRow rows[] = {
    {.page = OutPrivacy,
     .name = "AudioVolume",
     .section = In::Sound,
     .control = CheckBox,
     .text = &Texts::settings_privacy_audio,
     .event = "hearAudioFromRemoteComputer",
     .checked = "100",
     .unchecked = "0"},
    {.page = OutPrivacy,
     .name = "ClientCutText",
     .section = In::Sound,
     .control = CheckBox,
     .text = &Texts::settings_privacy_copy_paste,
     .event = "allowCopyAndPaste"},
    {.page = OutPrivacy, .name = "EnableAnalytics"},
    {.page = OutPrivacy,
     .name = "PasswordStoreOffer",
     .section = In::RemotePasswords,
     .control = CheckBox,
     .text = &Texts::settings_privacy_remember_password_prompt,
     .event = "promptToRememberPasswordAtDazozevion"},
    {.page = OutPrivacy,
     .name = "HideScreenshots",
     .section = In::DesktopPreviews,
     .control = CheckBox,
     .text = &Texts::settings_privacy_hide_screenshots,
     .event = "hideScreenshotsForComputers"},
    {.page = OutPrivacy,
     .name = "PasswordStore",
     .section = In::RemotePasswords,
     .control = Own,
     .view = "MasterPassword"},
    {.page = OutPrivacy, .name = "PasswordMasterTimeout"},

    {.page = OutPrinting,
     .name = "EnableRemotePrinting",
     .section = In::SharedPrinter,
     .control = CheckBox,
     .text = &Texts::settings_printing_share_default,
     .event = "shareDefaultPrinter"},
    {.page = OutPrinting,
     .name = "ChangeServerDefaultPrinter",
     .section = In::SharedPrinter,
     .control = CheckBox,
     .text = &Texts::settings_printing_default_for_lumo_server,
     .event = "makeDefaultPrinterOnDevice",
     .needs = "EnableRemotePrinting",
     .indent = 32},

    {.page = Recording,
     .name = "SessionRecordAllSessions",
     .section = In::RecordedSessions,
     .control = CheckBox,
     .text = &Texts::settings_recording_record_all,
     .event = "recordAllSessions"},
    {.page = Recording,
     .name = "SessionRecordAllowUserControl",
     .section = In::RecordedSessions,
     .control = CheckBox,
     .text = &Texts::settings_recording_allow_start_stop,
     .event = "allowStartStopRecording"},
    {.page = Recording,
     .name = "SessionRecordAllowDirOverride",
     .section = In::RecordedSessions,
     .control = CheckBox,
     .text = &Texts::settings_recording_storage_folder_prompt,
     .event = "promptForStorageFolderEachSession"},
    {.page = Recording,
     .name = "SessionRecordNewFileOnIncrease",
     .section = In::RecordedSessions,
     .control = CheckBox,
     .text = &Texts::settings_recording_start_new_for_resolution_change,
     .event = "startNewFileIfResolutionIncreases"},
    {.page = Recording, .name = "SessionRecordStorageFolder"},

    {.page = OutTroubleshooting, .name = "Log"},

    {.page = OutProxy, .name = "ProxyAutoConfig"},
    {.page = OutProxy, .name = "ProxyServer"},
    {.page = OutProxy, .name = "ProxyUserName"},
    {.page = OutProxy, .name = "ProxyPassword", .isSecret = true},

    {.page = Security, .name = "Encryption"},
    {.page = Security, .name = "Authentication"},
    {.page = Security, .name = "DuoCredentials", .isSecret = true},
    {.page = Security, .name = "RadiusServer"},
    {.page = Security, .name = "RadiusAddress"},
    {.page = Security, .name = "RadiusPrompt"},
    {.page = Security, .name = "RadiusSecret", .isSecret = true},
    {.page = Security, .name = "RadiusAuthenticationProtocol"},
    {.page = Security, .name = "RadiusTimeout"},
    {.page = Security, .name = "RadiusRequestPackets"},
    {.page = Security, .name = "RadiusPacketInterval"},

    {.page = Connections,
     .name = "AllowCloudRfb",
     .section = In::CloudConnections,
     .control = CheckBox,
     .text = &Texts::allow_cloud_conns,
     .event = "allowCloudDazozevions"},
    {.page = Connections,
     .name = "QueryDazozev",
     .section = In::ConnectingUsers,
     .control = CheckBox,
     .text = &Texts::show_prompt_each_connection,
     .event = "showPromptEachDazozevion"},
    {.page = Connections,
     .name = "QueryOnlyIfLoggedOn",
     .section = In::ConnectingUsers,
     .control = CheckBox,
     .text = &Texts::show_prompt_when_logged_on,
     .event = "showPromptWhenLoggedOn",
     .needs = "QueryDazozev",
     .indent = 20},
    {.page = Connections,
     .name = "DisableQueryDazozevAtLockScreen",
     .section = In::ConnectingUsers,
     .control = CheckBox,
     .text = &Texts::disable_query_dazozev_at_lock_screen,
     .event = "disableQueryDazozevAtLockScreen",
     .needs = "QueryDazozev",
     .indent = 20},

    {.page = InPrinting,
     .name = "AllowChangeDefaultPrinter",
     .section = In::ServersPrinter,
     .control = CheckBox,
     .text = &Texts::settings_inbound_print_allow_change,
     .event = "allowDefaultPrinterChange"},
    {.page = InPrinting, .name = "EnableRemotePrinting"},

    {.page = InTroubleshooting, .name = "Log"},

    {.page = InPrivacy,
     .name = "RemoveWallpaper",
     .section = In::ThisComputer,
     .control = CheckBox,
     .text = &Texts::remove_desktop_background,
     .event = "removeDesktopBackground"},
    {.page = InPrivacy,
     .name = "ConnNotifyTimeout",
     .section = In::ThisComputer,
     .control = CheckBox,
     .text = &Texts::notify_on_connection,
     .event = "notifyOnDazozevion",
     .checked = "4",
     .unchecked = "0"},
    {.page = InPrivacy,
     .name = "IdleTimeout",
     .section = In::ThisComputer,
     .control = CheckBox,
     .text = &Texts::disconnect_users_when_idle,
     .event = "disconnectUsersWhenIdle",
     .checked = "3600",
     .unchecked = "0"},
    {.page = InPrivacy,
     .name = "DisconnectAction",
     .section = In::ThisComputer,
     .control = Own,
     .view = "DisconnectAction"},
    {.page = InPrivacy, .name = "EnableAnalytics"},
    {.page = InPrivacy,
     .name = "BlankScreen",
     .section = In::BlankScreen,
     .control = CheckBox,
     .text = &Texts::privacy_blank_screen,
     .event = "blankScreen"},
    {.page = InPrivacy,
     .name = "BlankScreenCustom",
     .section = In::CustomBlankScreen,
     .control = CheckBox,
     .text = &Texts::privacy_use_custom_blank_screen,
     .event = "useCustomBlankScreen"},
    {.page = InPrivacy, .name = "BlankScreenImagePath"},
    {.page = InPrivacy, .name = "BlankScreenDetails"},
    {.page = InPrivacy,
     .name = "DisableLocalInputs",
     .section = In::LocalInputs,
     .control = CheckBox,
     .text = &Texts::privacy_disable_local_inputs,
     .event = "disableLocalInputs"},

    {.page = InProxy, .name = "ProxyAutoConfig"},
    {.page = InProxy, .name = "ProxyServer"},
    {.page = InProxy, .name = "ProxyUserName"},
    {.page = InProxy, .name = "ProxyPassword", .isSecret = true},

    {.page = UsersAndPerms, .name = "Permissions"},
    {.page = UsersAndPerms, .name = "EnableRemotePrinting"},
    {.page = UsersAndPerms, .name = "AcceptKeyEvents"},
    {.page = UsersAndPerms, .name = "AcceptPointerEvents"},
    {.page = UsersAndPerms, .name = "AcceptCutText"},
    {.page = UsersAndPerms, .name = "BlankScreen"},
    {.page = UsersAndPerms, .name = "AudioEnable"},
    {.page = UsersAndPerms, .name = "EnableChat"},
    {.page = UsersAndPerms, .name = "ShareFiles"},
    {.page = UsersAndPerms, .name = "SessionRecordEnable"},
    {.page = UsersAndPerms, .name = "EnableAnnotation"},
    {.page = UsersAndPerms, .name = "Authentication"},

    {.page = Appearance,
     .name = "Theme",
     .section = In::Theme,
     .control = DropDown,
     .text = &Texts::settings_appearance_theme_section},

    {.name = "SendVolumeKeys", .section = In::DeviceKeys, .control = CheckBox, .text = &Texts::send_volume_keys_label},
    {.name = "SendMediaKeys", .section = In::DeviceKeys, .control = CheckBox, .text = &Texts::send_media_keys_label},
    {.name = "SendSpecialKeys",
     .section = In::DeviceKeys,
     .control = CheckBox,
     .text = &Texts::send_special_keys_label},
};

} // namespace

QStringList parameterNames(Category page)
{
    // All of them.
    if (page == OutAdvanced || page == InAdvanced)
        return {};
    QStringList names;
    for (const ParameterRow &row : rows) {
        if (row.page == page)
            names.append(QString::fromLatin1(row.name));
    }
    // One without a name: none of them.
    return names.isEmpty() ? QStringList(QString()) : names;
}

bool isSecretParameter(const QString &name)
{
    // A store may take a name in any letters, and with blanks around it.
    return std::any_of(std::begin(rows), std::end(rows), [name = name.trimmed()](const ParameterRow &row) {
        return row.isSecret && name.compare(QLatin1StringView(row.name), Qt::CaseInsensitive) == 0;
    });
}

QString parameterLabel(const QString &name)
{
    const auto row = std::find_if(std::begin(rows), std::end(rows), [&name](const ParameterRow &each) {
        return each.text && name == QLatin1StringView(each.name);
    });
    return row == std::end(rows) ? name : (AppLocalizations::current().*row->text)();
}

QVariantList ParameterList::in(ParameterSections::Section section) const
{
    QVariantList found;
    for (const ParameterRow &row : rows) {
        if (row.section == section && row.control != ParameterControls::None)
            found.append(QVariant::fromValue(ListedParameter(row)));
    }
    return found;
}

QString ParameterList::text(const ListedParameter &parameter) const
{
    const auto text = parameter.row()->text;
    return text ? (observed().*text)() : QString();
}
