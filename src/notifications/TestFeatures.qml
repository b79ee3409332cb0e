import Ostrane.Widgets

PageContent {
    title: "Test Features"
}
