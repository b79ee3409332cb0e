import QtQuick
import Ostrane.MainWindow

// An entry of the side bar, and below it the pages that it opens. It exists only while it is offered.
Loader {
    id: section

    required property SideBarEntry modelData

    active: modelData.isOffered
    visible: active
    sourceComponent: SideBarViewModel.collapsed ? collapsed : open

    Component {
        id: open

        Column {
            id: column

            readonly property bool isExpanded: section.modelData.hasPages && SideBarViewModel.expandedPage === section.modelData.opens
            property Item pages

            SideBarTab {
                entry: section.modelData
                trailingIcon: entry.isWebsite ? "openInNew" : !entry.hasPages ? "" : column.isExpanded ? "chevronUp" : "chevronDown"
                onTrailingIconTapped: SideBarViewModel.toggle(entry.opens)
            }

            onIsExpandedChanged: {
                if (isExpanded && !pages)
                    pages = Qt.createComponent("SectionPages.qml").createObject(column, {section: section.modelData})
            }
        }
    }

    Component {
        id: collapsed
        Loader { Component.onCompleted: setSource("CollapsedSection.qml", {entry: section.modelData}) }
    }
}
