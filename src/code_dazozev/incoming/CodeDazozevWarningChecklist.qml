pragma ComponentBehavior: Bound

import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Widgets

// What people agree to when they let somebody in.
Column {
    id: list

    property bool accepted
    readonly property string trust: AppLocalizations.code_dazozev_query_checklist_1 + "<b>"
                                    + AppLocalizations.code_dazozev_query_checklist_1_bold + "</b>" + AppLocalizations.code_dazozev_query_checklist_1_end

    spacing: 8

    LumoText {
        width: parent.width
        bottomPadding: 4
        wrapMode: Text.Wrap
        text: AppLocalizations.code_dazozev_query_checklist_title
        textStyle: Theme.typography.headlineSmall()
    }

    Repeater {
        model: [list.trust, AppLocalizations.code_dazozev_query_checklist_2,
                AppLocalizations.code_dazozev_query_checklist_3, AppLocalizations.code_dazozev_query_checklist_4]
        delegate: Item {
            id: statement

            required property string modelData

            width: list.width
            height: words.height

            LumoIcon {
                anchors.verticalCenter: parent.verticalCenter
                icon: "checkCircle"
                size: 14
                color: list.accepted ? Theme.colorExt.darkGreen : Theme.alpha(Theme.colors.outline, 0x33)
            }
            BoldHtml {
                id: words
                x: 30
                width: parent.width - x
                html: statement.modelData
                textStyle: Theme.typography.headlineSmall()
            }
        }
    }
}
