#pragma once

#include "KeyboardGrab.h"
#include "Shared.h"

#include <QHash>
#include <QObject>
#include <QPointer>
#include <QQuickItem>

class HostLink;
class QKeyEvent;

// Gives a window's keys to the host, for the remote computer, instead of to the window's items.
class KeyForwarder : public QObject
{
    Q_OBJECT

public:
    explicit KeyForwarder(HostLink &link) : m_link(link) {}

    // From now on, as long as the keyboard focus is in `desktop`. That holds even when stop() comes late: what somebody
    // types into a prompt or a text field is none of the remote computer's business.
    void start(QQuickItem &desktop);
    // What several keys have made together, such as a letter with its accent.
    void sendText(const QString &text);
    // Nothing stays pressed on the remote computer.
    void stop();

protected:
    bool eventFilter(QObject *window, QEvent *event) override;

private:
    bool repeats(const QKeyEvent &event) const;
    bool press(const QKeyEvent &event);
    bool release(const QKeyEvent &event);

    HostLink &m_link;
    KeyboardGrab m_grab;
    QPointer<QQuickItem> m_desktop;
    // The keys that the host believes pressed, by their place on the keyboard: with Shift released first, a key goes up as
    // another one than it went down.
    QHash<quint32, quint32> m_pressed;
    // The place and time of the last key that went up here without having gone down here.
    std::pair<quint32, quint64> m_strangersRelease;
};
