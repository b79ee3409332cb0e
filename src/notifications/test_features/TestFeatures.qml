import QtQuick
import Ostrane.LumoTheme
import Ostrane.Notifications
import Ostrane.Shell
import Ostrane.Widgets

// For testers. Its texts are in no catalogue.
PageContent {
    id: page

    objectName: "testFeaturesPage"
    scrollable: true
    horizontalPadding: 24
    verticalPadding: 24

    Column {
        width: parent.width
        spacing: 16

        LumoText { text: "Test Features"; textStyle: Theme.typography.titleMedium(16) }
        LumoText { text: "Developer-only debugging tools."; textStyle: Theme.typography.bodyMedium(14); color: Theme.colors.onSurfaceVariant }

        Loader {
            width: parent.width
            active: FeatureFlags.testFeaturesEnabled
            sourceComponent: TestFeaturesItemNotificationService {}
        }
    }
}
