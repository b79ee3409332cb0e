#pragma once

#include "platform/link/MethodChannel.h"

#include <QQmlEngine>

// Something that the host can type on the remote computer, when it says so. The text itself never comes here.
class SendKeystrokesModel : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(bool enabled READ enabled NOTIFY enabledChanged)
public:
    bool enabled() const { return m_enabled; }

signals:
    void enabledChanged();

protected:
    SendKeystrokesModel(BinaryMessenger &host, const QString &channel);
    // `name` is what people call it.
    void send(const QString &name) { m_channel.order(QLatin1StringView("send"), {}, name); }

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(SendKeystrokesModel, bool, m_enabled, &SendKeystrokesModel::enabledChanged)
};
