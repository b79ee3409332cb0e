import QtQml

// A page of a TabbedPages: what its tab says, and what it shows.
QtObject {
    // The automation key of the tab.
    property string key
    property string text
    property string icon
    property bool enabled: true
    // Made when the page is first opened. It stays as it was left, unless `kept` says otherwise.
    default property Component view
    property bool kept: true
}
