#pragma once

#include <QJSValue>
#include <QObject>
#include <QVariantMap>

#include <QtQml/qqmlregistration.h>

class QJSEngine;
class QQmlComponent;
class QQmlEngine;
class QQuickItem;

// Opens a dialog over its window for as long as it is needed. It belongs to the window, not to the row or the menu that
// wanted it; when it has closed it is gone, and the focus is where it was:
//
//     Dialogs.open(Qt.resolvedUrl("RenameTeamDialog.qml"), {team: team, onAccepted: () => page.showSaved()})
//     Dialogs.open(renameDialog)  // a Component of the same file
class Dialogs : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit Dialogs(QQmlEngine *engine) : QObject(engine), m_engine(engine) {}
    static Dialogs *create(QQmlEngine *engine, QJSEngine *) { return new Dialogs(engine); }

    // A component or the address of a file. Properties called like signal handlers are those. Gives null when there is no
    // such dialog, which the log then explains.
    Q_INVOKABLE QObject *open(const QJSValue &dialog, const QJSValue &properties = {});

    // The same over the window that `over` is the content of.
    static QObject *open(QQmlComponent &component, QQuickItem &over, const QVariantMap &properties);

private:
    QObject *make(QQmlComponent &component, const QJSValue &properties);

    QQmlEngine *m_engine;
};
