#pragma once

#include "CodeDazozevState.h"

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"
#include "shell/base/OneSecondTicker.h"

#include <QQmlEngine>

class CodeDazozevAvailability;
class ServerStartStopService;
class WindowFocusService;

// The code by which others can connect to this computer. There is one while the server runs, codes are allowed, and the
// window that shows it has the focus: somebody who can't see it can't have read it out.
class CodeDazozevBloc : public QObject, public Shared<CodeDazozevBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(CodeDazozevState state READ state NOTIFY stateChanged)
public:
    CodeDazozevBloc(BinaryMessenger &host, CodeDazozevAvailability &availability, WindowFocusService &focus,
                    ServerStartStopService &server);

    const CodeDazozevState &state() const { return m_state; }
    // The last code that the host has made and not yet called back, shown or not. Empty without one.
    const QString &ownCode() const { return m_ownCode; }

    Q_INVOKABLE void toggleOnOff();

signals:
    void stateChanged();
    // Whoever used the code so far may no longer come in by it.
    void withdrawn();

private:
    void turnOn();
    void turnOff();
    void showCode(const QString &code, int secondsRemaining);
    void expire();
    void showError();
    void setFocused(bool focused);
    void tick();

    void start();
    void makeNoMore();
    void stop();
    void send(
        QLatin1StringView method, QObject *context, const std::function<void(bool isDone)> &answered = [](bool) {});
    void setState(const CodeDazozevState &state);
    CodeDazozevState withoutCode() const;

    CodeDazozevAvailability &m_availability;
    ServerStartStopService &m_server;
    NativeChannel m_channel;
    OneSecondTicker m_ticker;
    CodeDazozevState m_state;
    QString m_ownCode;
    int m_lifetime = 0;
    QElapsedTimer m_shownSince;
    // A window that was started hidden has never had it.
    bool m_isFocused = false;
    // A person's press is being carried out, not what follows from the focus or the server.
    bool m_isAskedFor = false;
    // Only the last one's answer counts.
    std::unique_ptr<QObject> m_starting;
};
