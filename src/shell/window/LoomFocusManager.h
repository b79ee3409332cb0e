#pragma once

#include "LoomWindowListener.h"

#include <QObject>
#include <QPointer>
#include <QQuickItem>

class LoomWindowManager;
class QQuickWindow;

// Sees to it that the keyboard is where people look: with the popup in front, if that takes keys; otherwise with whoever had
// it last, also when the window comes back; and never nowhere.
class LoomFocusManager : public QObject, public LoomWindowListener
{
    Q_OBJECT

public:
    LoomFocusManager(LoomWindowManager &windowManager, QQuickWindow &window);

    void restoreLastFocused();

    void onWindowFocus() override { restoreLastFocused(); }
    void onWindowRestored() override { restoreLastFocused(); }

private:
    void followKeyboard();
    // Something may take the keyboard that lies under the popup, or open there.
    void keepInFront();
    QQuickItem *focused() const;
    QQuickItem *popupInFront() const;

    QQuickWindow &m_window;
    QPointer<QQuickItem> m_last;
};
