import Ostrane.L10n
import Ostrane.Session

SessionButton {
    key: "toolbarAnnotate"
    eventName: "annotation"
    label: AppLocalizations.session_toolbar_annotate
    glyph: "draw"
    toggleable: true
    selected: AnnotationModel.enabled
    isThere: AnnotationModel.allowed
    layer: "AnnotationDialog.qml"
    isLayerShown: AnnotationModel.enabled
    onTapped: AnnotationModel.toggle()
}
