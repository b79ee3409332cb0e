import QtQuick
import Ostrane.LumoTheme
import Ostrane.Settings
import Ostrane.Widgets

// A page of settings: the cards of its categories, or the one that was opened. People who use the keyboard go on from there.
FocusScope {
    id: view

    required property string title
    property alias type: pageState.type
    property alias requests: pageState.requests
    property alias hasAccount: pageState.hasAccount
    property alias repository: settings.repository
    // In the place of the cards, while there is nothing to set.
    property Component cover
    // While the store has yet to say whether it can be used.
    property Component loading
    // A click leaves the keyboard with the view itself, so that the Tab key begins in what it has opened.
    readonly property bool isUsedByKey: activeFocus && Window.activeFocusItem !== view
    readonly property bool isOpen: pageState.category !== SettingsCategories.None

    Keys.onTabPressed: nextItemInFocusChain().forceActiveFocus(Qt.TabFocusReason)

    SettingsCubit { id: settings }

    SettingsPageState {
        id: pageState
        settings: settings
    }

    SettingCategory {
        id: category
        category: pageState.category
    }

    PageContent {
        width: parent.width
        height: parent.height - banner.height
        header: SettingsHeader {
            width: parent ? parent.width : 0
            title: view.title
            category: category
            settings: settings
            takesFocus: view.isUsedByKey
            onClosed: pageState.back()
        }

        Loader {
            width: parent.width
            height: parent.height
            sourceComponent: pageState.isWaiting ? view.loading : view.isOpen ? null : view.cover ?? cards

            Component {
                id: cards
                SettingsCardsGrid {
                    categories: pageState.categories
                    focusedCategory: view.isUsedByKey ? pageState.lastCategory : SettingsCategories.None
                    onSelected: category => {
                        if (!view.isUsedByKey)
                            view.forceActiveFocus(Qt.MouseFocusReason)
                        pageState.select(category)
                    }
                }
            }
        }

        SettingsPageLoader {
            width: parent.width
            height: parent.height
            page: pageState.isWaiting ? "" : category.page
            settings: settings
        }
    }

    PolicyLockedBanner {
        id: banner
        anchors.bottom: parent.bottom
        width: parent.width
        shown: pageState.hasLocked
    }
}
