import QtQuick
import Ostrane.MainWindow

// An entry of the side bar, and below it the pages that it opens. It exists only while it is offered.
Loader {
    id: place

    required property SideBarEntry modelData

    active: modelData.isOffered
    visible: active
    sourceComponent: SideBarViewModel.collapsed ? collapsed : open

    Component {
        id: open

        Column {
            SideBarTab {
                entry: place.modelData
                trailingIcon: entry.isWebsite ? "openInNew" : !entry.hasPages ? "" : pages.isExpanded ? "chevronUp" : "chevronDown"
                onTrailingIconTapped: SideBarViewModel.toggle(entry.opens)
            }
            SectionPages {
                id: pages
                section: place.modelData
            }
        }
    }

    Component {
        id: collapsed
        CollapsedSection { entry: place.modelData }
    }
}
