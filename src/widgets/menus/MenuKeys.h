#pragma once

#include <QQuickItem>

#include <QtQml/qqmlregistration.h>

// Moves the focus among the entries of a menu, and closes the menus around an entry that was chosen.
class MenuKeys : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    // From the entry that has the focus to the next or the one before, round and round.
    Q_INVOKABLE void move(QQuickItem *menu, bool forward) const;
    // A pointer that moves leads the focus along. An entry that comes under it by itself doesn't get it.
    Q_INVOKABLE void follow(QQuickItem *entry) const;
    // With the menus that led to it. Nothing happens outside a menu.
    Q_INVOKABLE void closeAround(QQuickItem *entry) const;
};
