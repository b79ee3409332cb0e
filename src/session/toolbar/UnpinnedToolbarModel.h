#pragma once

#include "platform/window/Shared.h"
#include "shell/window/LoomWindowListener.h"

#include <QPointF>
#include <QSizeF>

class LoomWindowManager;
class StorageManager;

// The floating toolbar: where its button stands, as the user has left it last, and whether it is unfolded. When the
// window gets another size, the button keeps its place in proportion, or stays at the edge where it was put.
class UnpinnedToolbarModel : public QObject, public LoomWindowListener, public Shared<UnpinnedToolbarModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // The button's upper left corner.
    Q_PROPERTY(QPointF position READ position NOTIFY positionChanged)
    Q_PROPERTY(bool isUnfolded READ isUnfolded NOTIFY unfolded)
    // To where there is more room.
    Q_PROPERTY(bool unfoldsDown READ unfoldsDown NOTIFY unfolded)
public:
    UnpinnedToolbarModel(StorageManager &storage, LoomWindowManager &window);
    ~UnpinnedToolbarModel() override;

    QPointF position() const { return m_position; }
    bool isUnfolded() const { return m_isUnfolded; }
    bool unfoldsDown() const { return m_unfoldsDown; }

    Q_INVOKABLE void fitInto(QSizeF window);

    // A movement too small to be meant moves nothing, and the press stays a click.
    Q_INVOKABLE void drag(QPointF to);
    Q_INVOKABLE void drop();

    // Nothing at the end of a drag.
    Q_INVOKABLE void toggle();
    Q_INVOKABLE void fold() { setUnfolded(false); }

    void onWindowClose() override { save(); }

signals:
    void positionChanged();
    void unfolded();

private:
    void setPosition(QPointF position);
    void setUnfolded(bool unfolded);
    void save();

    StorageManager &m_storage;
    LoomWindowManager &m_window;
    // That the position was found for.
    QSizeF m_windowSize;
    QPointF m_position;
    // The same as parts of the window's size, after the last drag.
    QPointF m_proportion;
    bool m_isDragged = false;
    bool m_wasDragged = false;
    bool m_isUnfolded = false;
    bool m_unfoldsDown = true;
};
