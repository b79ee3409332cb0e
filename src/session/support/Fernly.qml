import QtQuick
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Session
import Ostrane.Shell
import Ostrane.Widgets

// From here people support somebody through the companion app.
PageContent {
    id: page

    title: AppLocalizations.fern_title
    scrollable: true

    Item {
        id: body
        width: parent.width
        height: Math.max(steps.y + steps.height, information.height)

        LumoOutlinedCard {
            id: teamCard
            width: steps.width
            height: 50
            padding: 0

            contentItem: Item {
                TeamSelector {
                    objectName: "fernTeamSelector"
                    anchors.verticalCenter: parent.verticalCenter
                    width: Math.min(implicitWidth, parent.width)
                    visible: AbFyModel.teams.length > 0
                    teams: AbFyModel.teams
                    selectedTeam: AbFyModel.selectedTeam
                    label: AppLocalizations.fern_which_team
                    onTeamSelected: id => AbFyModel.setSelectedTeamFromId(id)
                }
            }
        }
        QuickStepsContainer {
            id: steps
            y: teamCard.height + 24
            width: 0.6 * body.width - 24
        }
        InformationContainer {
            id: information
            x: body.width - width
            width: 0.4 * body.width
            image: "fern_info"
            title: AppLocalizations.fern_info
            description: AppLocalizations.fern_info_description
            linkText: AppLocalizations.fern_info_link
            onLinkTapped: PortalModel.openPortal()
        }
    }
}
