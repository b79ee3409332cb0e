#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QStringList>

// What there is to know of the session, as the host tells it: rows of a label and a value.
class SessionInfoModel : public QObject, public Shared<SessionInfoModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isShown READ isShown NOTIFY isShownChanged)
    Q_PROPERTY(QStringList labels READ labels NOTIFY changed)
    // As many as there are labels.
    Q_PROPERTY(QStringList values READ values NOTIFY changed)
public:
    explicit SessionInfoModel(BinaryMessenger &host);

    bool isShown() const { return m_isShown; }
    const QStringList &labels() const { return m_labels; }
    const QStringList &values() const { return m_values; }

    // With what was known the last time, until the host has answered.
    Q_INVOKABLE void show();
    Q_INVOKABLE void hide() { m_isShown = false; }
    // One line a row.
    Q_INVOKABLE QString asText() const;

signals:
    void isShownChanged();
    void changed();

private:
    MethodChannel m_channel;
    // The host sends the labels first. They are shown together with their values.
    QStringList m_nextLabels;
    QStringList m_labels;
    QStringList m_values;
    Q_OBJECT_BINDABLE_PROPERTY(SessionInfoModel, bool, m_isShown, &SessionInfoModel::isShownChanged)
};
