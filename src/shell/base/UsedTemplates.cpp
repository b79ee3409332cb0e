#include "UsedTemplates.h"

#include <private/qqmlmetatype_p.h>
#include <private/qquickapplicationwindow_p.h>
#include <private/qquickbutton_p.h>
#include <private/qquickdialog_p.h>
#include <private/qquickitemdelegate_p.h>
#include <private/qquickmenu_p.h>
#include <private/qquickmenuitem_p.h>
#include <private/qquickoverlay_p.h>
#include <private/qquickpane_p.h>
#include <private/qquickscrollbar_p.h>
#include <private/qquicktextarea_p.h>
#include <private/qquicktextfield_p.h>
#include <private/qquicktooltip_p.h>

namespace {

constexpr auto module = "QtQuick.Templates";
// The properties of every version.
constexpr int all = 254;

template <typename T> void add(const char *name)
{
    qmlRegisterType<T, all>(module, QT_VERSION_MAJOR, QT_VERSION_MINOR, name);
}

// What templates inherit properties from that came with later versions.
template <typename... Bases> void addBases()
{
    (qmlRegisterAnonymousType<Bases, all>(module, QT_VERSION_MAJOR), ...);
}

void registerTemplates()
{
    addBases<QQuickItem, QQuickImplicitSizeItem, QQuickTextInput, QQuickTextEdit, QQuickAbstractButton>();
    add<QQuickApplicationWindow>("ApplicationWindow");
    add<QQuickButton>("Button");
    add<QQuickControl>("Control");
    add<QQuickDialog>("Dialog");
    add<QQuickItemDelegate>("ItemDelegate");
    add<QQuickMenu>("Menu");
    add<QQuickMenuItem>("MenuItem");
    add<QQuickOverlay>("Overlay");
    add<QQuickPane>("Pane");
    add<QQuickPopup>("Popup");
    add<QQuickScrollBar>("ScrollBar");
    add<QQuickTextArea>("TextArea");
    add<QQuickTextField>("TextField");
    add<QQuickToolTip>("ToolTip");
    qmlRegisterModule(module, QT_VERSION_MAJOR, QT_VERSION_MINOR);
}

// Every view imports it by way of QtQuick, and none has a worker.
constexpr auto workers = "QtQml.WorkerScript";

void registerNoWorkers()
{
    qmlRegisterModule(workers, QT_VERSION_MAJOR, QT_VERSION_MINOR);
}

} // namespace

void registerUsedTemplates()
{
    const QString name = QString::fromLatin1(module);
    QQmlMetaType::qmlRemoveModuleRegistration(name);
    // Qt takes both out when the program ends, as it would its own.
    QQmlMetaType::qmlInsertModuleRegistration(name, &registerTemplates);
    // Qt would load two libraries for them.
    QQmlMetaType::qmlInsertModuleRegistration(QString::fromLatin1(workers), &registerNoWorkers);
}
