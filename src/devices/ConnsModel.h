#pragma once

#include "platform/link/MethodChannel.h"

#include <QObject>
#include <QtQml/qqmlregistration.h>

// Whether connections in one direction are allowed, as the host says; everything that offers them follows.
class ConnsModel : public QObject
{
    Q_OBJECT
    QML_ANONYMOUS
    Q_PROPERTY(bool enabled READ enabled NOTIFY enabledChanged)
public:
    bool enabled() const { return m_enabled; }

signals:
    void enabledChanged();

protected:
    ConnsModel(BinaryMessenger &host, const QString &channel);

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(ConnsModel, bool, m_enabled, &ConnsModel::enabledChanged)
};
