import QtQuick

// A gap of a fixed height in a list.
Item {}
