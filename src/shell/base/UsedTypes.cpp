/*
 * Replaces what Qt registers for three QML modules: QtQml keeps Qt's own types and gains one,
 * while QtQuick and QtQuick.Templates bring only the types listed here. registerUsedTypes() just
 * stores a function for each module, and Qt runs it when the module is first imported. The
 * functions share Module, a thin layer over Qt's templates for registering. A type that a view
 * uses must be in the list of its module, and so must the bases it takes properties from.
 */
#include "UsedTypes.h"

#include <QKeySequence>
#include <QQuickWindow>
#include <QRegularExpressionValidator>

#include <private/qqmlinstantiator_p.h>
#include <private/qqmlmetatype_p.h>
#include <private/qquickaccessibleattached_p.h>
#include <private/qquickanimation_p.h>
#include <private/qquickapplication_p.h>
#include <private/qquickapplicationwindow_p.h>
#include <private/qquickbehavior_p.h>
#include <private/qquickbutton_p.h>
#include <private/qquickdialog_p.h>
#include <private/qquickdrag_p.h>
#include <private/qquickdroparea_p.h>
#include <private/qquickevents_p_p.h>
#include <private/qquickflickable_p.h>
#include <private/qquickfocusscope_p.h>
#include <private/qquickgridview_p.h>
#include <private/qquickhoverhandler_p.h>
#include <private/qquickimage_p.h>
#include <private/qquickitem_p.h>
#include <private/qquickitemdelegate_p.h>
#include <private/qquicklistview_p.h>
#include <private/qquickloader_p.h>
#include <private/qquickmenu_p.h>
#include <private/qquickmenuitem_p.h>
#include <private/qquickmousearea_p.h>
#include <private/qquickoverlay_p.h>
#include <private/qquickpane_p.h>
#include <private/qquickpointhandler_p.h>
#include <private/qquickpositioners_p.h>
#include <private/qquickrectangle_p.h>
#include <private/qquickrepeater_p.h>
#include <private/qquickscreen_p.h>
#include <private/qquickscrollbar_p.h>
#include <private/qquicktaphandler_p.h>
#include <private/qquicktext_p.h>
#include <private/qquicktextarea_p.h>
#include <private/qquicktextedit_p.h>
#include <private/qquicktextfield_p.h>
#include <private/qquicktextinput_p.h>
#include <private/qquicktextmetrics_p.h>
#include <private/qquicktooltip_p.h>
#include <private/qquicktransition_p.h>
#include <private/qquickvaluetypes_p.h>
#include <private/qquickwheelhandler_p.h>
#include <private/qquickwindowmodule_p.h>

// Qt's library keeps to itself what a row attaches to its items, so `Positioner.index` can't be had.
template <typename T> struct QQmlPrivate::OverridableAttachedType<T, QQuickPositionerAttached>
{
    using Type = void;
};

// Qt's own registration.
void qml_register_types_QtQml();

namespace {

// The properties of every version.
constexpr int all = 254;

// Registers types under one module name, in the version of the Qt it is built with. The methods
// differ in what QML may do with a type: create it, only name it, or merely know it as a base or
// as the type of a property.
struct Module
{
    const char *name;

    template <typename T> void add(const char *type) const
    {
        qmlRegisterType<T, all>(name, QT_VERSION_MAJOR, QT_VERSION_MINOR, type);
    }

    // What is only named, for what it attaches or for its enumerations.
    template <typename T> void addName(const char *type) const
    {
        qmlRegisterUncreatableType<T, all>(name, QT_VERSION_MAJOR, QT_VERSION_MINOR, type, QString());
    }

    // What types inherit properties from that came with later versions, and what groups properties.
    template <typename... Types> void addUnnamed() const
    {
        (qmlRegisterAnonymousType<Types, all>(name, QT_VERSION_MAJOR), ...);
    }

    // Value types, singletons and the like, which hold how they are registered.
    template <typename... Types> void addAsDeclared() const
    {
        // The last argument could collect the ids of the types; none are needed.
        qmlRegisterTypesAndRevisions<Types...>(name, QT_VERSION_MAJOR, nullptr);
    }

    // Makes the module itself known in this version, after its types.
    void complete() const { qmlRegisterModule(name, QT_VERSION_MAJOR, QT_VERSION_MINOR); }
};

// With the one type that is used of QtQml.Models, which Qt imports with it.
void registerQml()
{
    // Has to be called here, since replaceRegistration() has taken Qt's function for this module
    // out.
    qml_register_types_QtQml();
    Module{"QtQml"}.add<QQmlInstantiator>("Instantiator");
}

// What it attaches is kept to Qt's library too, but the view needs it. All of its properties come from this base.
class GridView : public QQuickGridView
{
    // Names the base as the attached type, so that the class kept to Qt's library isn't referred
    // to.
    QML_ATTACHED(QQuickItemViewAttached)

public:
    // Hides the function of the same name in Qt's class, which still makes the object; only the
    // type it is returned as changes.
    static QQuickItemViewAttached *qmlAttachedProperties(QObject *object)
    {
        return QQuickGridView::qmlAttachedProperties(object);
    }
};

void registerQuick()
{
    const Module quick{"QtQuick"};
    // Window takes its title and size from QWindow, and the validator of a TextInput is typed as
    // QValidator.
    quick.addUnnamed<QWindow, QQuickWindow, QValidator>();
    // The source of an Image and the spacing of a Row, for example, are declared in these bases.
    quick.addUnnamed<QQuickImplicitSizeItem, QQuickImageBase, QQuickBasePositioner, QQuickPointerHandler>();
    // The first three are groups such as anchors, border and layer; the events are what handlers
    // for keys and the mouse receive.
    quick.addUnnamed<QQuickAnchors, QQuickPen, QQuickItemLayer, QQuickKeyEvent, QQuickMouseEvent>();
    quick.addAsDeclared<QQuickColorValueType, QQuickFontValueType>();
    quick.addAsDeclared<QQuickAccessibleAttached, QQuickApplication>();
    // QKeySequence is no QObject, so its meta-object is registered instead, which is enough for
    // enumerators such as StandardKey.Copy.
    qmlRegisterUncreatableMetaObject(QKeySequence::staticMetaObject, quick.name, QT_VERSION_MAJOR, QT_VERSION_MINOR,
                                     "StandardKey", QString());
    // Abstract, but needed for names such as Animation.Infinite.
    quick.addName<QQuickAbstractAnimation>("Animation");
    quick.addName<QQuickDrag>("Drag");
    quick.addName<QQuickItemView>("ItemView");
    quick.addName<QQuickKeysAttached>("Keys");
    quick.addName<QQuickScreen>("Screen");
    quick.add<QQuickBehavior>("Behavior");
    quick.add<QQuickColorAnimation>("ColorAnimation");
    quick.add<QQuickColumn>("Column");
    quick.add<QQuickDropArea>("DropArea");
    quick.add<QQuickFlickable>("Flickable");
    quick.add<QQuickFlow>("Flow");
    quick.add<QQuickFocusScope>("FocusScope");
    quick.add<QQuickGrid>("Grid");
    // The class above, not Qt's, so that GridView.view and the like can be had.
    quick.add<GridView>("GridView");
    quick.add<QQuickHoverHandler>("HoverHandler");
    quick.add<QQuickImage>("Image");
    quick.add<QQuickItem>("Item");
    quick.add<QQuickListView>("ListView");
    quick.add<QQuickLoader>("Loader");
    quick.add<QQuickMouseArea>("MouseArea");
    quick.add<QQuickNumberAnimation>("NumberAnimation");
    quick.add<QQuickPauseAnimation>("PauseAnimation");
    quick.add<QQuickPointHandler>("PointHandler");
    quick.add<QQuickRectangle>("Rectangle");
    quick.add<QQuickRepeater>("Repeater");
    quick.add<QQuickRow>("Row");
    quick.add<QQuickScriptAction>("ScriptAction");
    quick.add<QQuickSequentialAnimation>("SequentialAnimation");
    quick.add<QQuickTapHandler>("TapHandler");
    quick.add<QQuickText>("Text");
    quick.add<QQuickTextEdit>("TextEdit");
    quick.add<QQuickTextInput>("TextInput");
    quick.add<QQuickTextMetrics>("TextMetrics");
    quick.add<QQuickTransition>("Transition");
    quick.add<QQuickWheelHandler>("WheelHandler");
    // Qt's class for windows made in QML; QQuickWindow above is only a base.
    quick.add<QQuickWindowQmlImpl>("Window");
    quick.add<QRegularExpressionValidator>("RegularExpressionValidator");
    quick.complete();
}

void registerTemplates()
{
    const Module templates{"QtQuick.Templates"};
    // Registered under this module's name too, as the controls inherit from them: the text of a
    // TextField, for example, comes from QQuickTextInput.
    templates.addUnnamed<QQuickItem, QQuickImplicitSizeItem, QQuickTextInput, QQuickTextEdit, QQuickAbstractButton>();
    templates.add<QQuickApplicationWindow>("ApplicationWindow");
    templates.add<QQuickButton>("Button");
    templates.add<QQuickControl>("Control");
    templates.add<QQuickDialog>("Dialog");
    templates.add<QQuickItemDelegate>("ItemDelegate");
    templates.add<QQuickMenu>("Menu");
    templates.add<QQuickMenuItem>("MenuItem");
    templates.add<QQuickOverlay>("Overlay");
    templates.add<QQuickPane>("Pane");
    templates.add<QQuickPopup>("Popup");
    templates.add<QQuickScrollBar>("ScrollBar");
    templates.add<QQuickTextArea>("TextArea");
    templates.add<QQuickTextField>("TextField");
    templates.add<QQuickToolTip>("ToolTip");
    templates.complete();
}

// Qt takes it out when the program ends, as it would its own.
void replaceRegistration(const QString &module, void (*registration)())
{
    // The old function goes first, as a module can have only one.
    QQmlMetaType::qmlRemoveModuleRegistration(module);
    QQmlMetaType::qmlInsertModuleRegistration(module, registration);
}

} // namespace

// Must be called before these modules are first imported: once Qt has run a module's function,
// putting in another comes too late. The order of the three doesn't matter, as no type is
// registered yet.
void registerUsedTypes()
{
    replaceRegistration(QStringLiteral("QtQml"), &registerQml);
    replaceRegistration(QStringLiteral("QtQuick"), &registerQuick);
    replaceRegistration(QStringLiteral("QtQuick.Templates"), &registerTemplates);
}
