#pragma once

#include "shell/window/LoomFocusManager.h"
#include "shell/window/LoomWindowManager.h"
#include "support/FakeHost.h"

#include <QImage>
#include <QPoint>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QStringList>

#include <memory>
#include <optional>

// A piece of QML in a window of its own, with a user's hands: finds items by their automation key, presses, types, looks.
//
//     QmlScene scene("import Ostrane.LumoTheme\n LumoFilledButton { objectName: 'go'; text: 'Go' }");
//     scene.click("go");
//
// QtQuick is imported already. The piece can be an item, which stands at the window's top left, or a whole window.
class QmlScene
{
public:
    explicit QmlScene(const QByteArray &qml, QSize size = QSize(400, 300), const QVariantMap &initialProperties = {});
    ~QmlScene();

    QObject *root() const { return m_root.get(); }
    QQuickWindow &window() const { return *m_window; }
    QQmlEngine &engine() { return m_engine; }

    // The visible item or popup's item of that name, or null. Names may lead from the outside in: "dialog.okButton".
    QQuickItem *find(const QString &name) const;
    // The same, which must be there: the test ends with a message if it isn't.
    QQuickItem &item(const QString &name) const;
    QVariant property(const QString &name, const char *property) const { return item(name).property(property); }
    // The item's colour, text and so on as QML sees them, for example "contentItem.color".
    QVariant evaluate(const QString &name, const QString &expression) const;

    void click(const QString &name, Qt::MouseButton button = Qt::LeftButton);
    void clickAt(QPoint point, Qt::MouseButton button = Qt::LeftButton);
    void doubleClick(const QString &name);
    void touch(const QString &name);
    void press(QPoint point, Qt::MouseButton button = Qt::LeftButton);
    void release(QPoint point, Qt::MouseButton button = Qt::LeftButton);
    // The pointer stands over the item, or with null over nothing.
    void hover(const QString &name);
    void moveTo(QPoint point);
    void key(Qt::Key key, Qt::KeyboardModifiers modifiers = Qt::NoModifier);
    // To whatever has the focus.
    void type(const QString &text);
    // Replaces the text as a user would.
    void enter(const QString &name, const QString &text);

    QPoint centre(const QString &name) const;
    QString focused() const;

    // What the window shows once it has come to rest.
    QImage picture();
    void settle();

    // What QML warned of since the start or the last call. A sound piece warns of nothing.
    QStringList warnings();

private:
    QQmlEngine m_engine;
    QStringList m_warnings;
    std::unique_ptr<QObject> m_root;
    std::unique_ptr<QQuickWindow> m_ownWindow;
    QQuickWindow *m_window = nullptr;
    // As in every window of the program.
    FakeHost m_host;
    LoomWindowManager m_windowManager{m_host, [] { return 1.0; }};
    std::optional<LoomFocusManager> m_focusManager;
};
