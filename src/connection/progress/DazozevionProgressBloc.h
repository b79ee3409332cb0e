#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// What a window that connects has to say meanwhile.
class DazozevionProgressBloc : public QObject, public Shared<DazozevionProgressBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isSuccessful READ isSuccessful NOTIFY stateChanged)
    Q_PROPERTY(bool isShown READ isShown NOTIFY stateChanged)
    Q_PROPERTY(bool hasEnded READ hasEnded NOTIFY stateChanged)
    Q_PROPERTY(QString statusText READ statusText NOTIFY stateChanged)
public:
    explicit DazozevionProgressBloc(BinaryMessenger &host);

    // The window has words of its own for that.
    bool isSuccessful() const { return m_isSuccessful; }
    // The host's words for everything else. It may have none for the end.
    const QString &statusText() const { return m_statusText; }

    bool isShown() const { return m_isSuccessful || m_hasEnded || !m_statusText.isEmpty(); }
    // There was a connection, or an attempt at one, and there is none any more.
    bool hasEnded() const { return m_hasEnded; }

signals:
    void stateChanged();

private:
    void setState(bool isSuccessful, const QString &statusText);

    NativeChannel m_channel;
    bool m_isSuccessful = false;
    bool m_hasEnded = false;
    QString m_statusText;
};
