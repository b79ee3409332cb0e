#pragma once

#include "LoomWindowListener.h"

#include <QObject>
#include <QPointer>
#include <QQuickItem>

class LoomWindowManager;
class QQuickWindow;

// Gives the keyboard focus back to the item that had it when the window comes back.
class LoomFocusManager : public QObject, public LoomWindowListener
{
    Q_OBJECT

public:
    LoomFocusManager(LoomWindowManager &windowManager, QQuickWindow &window);

    void restoreLastFocused();

    void onWindowFocus() override { restoreLastFocused(); }
    void onWindowRestored() override { restoreLastFocused(); }

private:
    QQuickItem *focused() const;

    QQuickWindow &m_window;
    QPointer<QQuickItem> m_last;
};
