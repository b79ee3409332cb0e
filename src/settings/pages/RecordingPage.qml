import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// Whether sessions are recorded, and where to.
SettingsPageLayout {
    id: page

    required property SettingsCubit settings

    Component.onCompleted: RecordingService.requestRecordingLocation()

    ParameterSection {
        settings: page.settings
        section: ParameterSections.RecordedSessions
    }

    BoundParameter {
        id: folder
        settings: page.settings
        name: "SessionRecordStorageFolder"
    }

    LumoDecoratedBox {
        width: parent.width
        padding: 12

        contentItem: Column {
            spacing: 24

            LumoText {
                objectName: "recordingFileFormat"
                width: parent.width
                visible: RecordingService.fileNameFormat !== ""
                wrapMode: Text.Wrap
                text: AppLocalizations.settings_recording_save_file_format + "\n" + RecordingService.fileNameFormat
                textStyle: Theme.typography.bodySmall()
            }
            Flow {
                width: parent.width
                spacing: 12

                PrimaryButton {
                    objectName: "showInFolder"
                    fontSize: 12
                    text: AppLocalizations.show_in_folder
                    onTapped: RecordingService.openRecordingLocation()
                }
                AlternativeButton {
                    objectName: "chooseFolder"
                    minimumWidth: 130
                    fontSize: 12
                    enabled: !folder.isLocked
                    text: AppLocalizations.settings_recording_choose_folder
                    onTapped: RecordingService.chooseFolder(page.settings)
                }
                AlternativeButton {
                    objectName: "resetToDefault"
                    minimumWidth: 130
                    fontSize: 12
                    enabled: !folder.isLocked
                    text: AppLocalizations.btn_reset_to_default
                    onTapped: RecordingService.resetFolder(page.settings)
                }
            }
        }
    }
}
