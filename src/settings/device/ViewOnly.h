#pragma once

#include "settings/parameters/SettingsCubit.h"

#include <QQmlParserStatus>

// Whether people only look at the remote computer. That is all of several parameters together.
class ViewOnly : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SettingsCubit *settings MEMBER m_settings NOTIFY changed REQUIRED)
    // Undefined while some let something through and others don't.
    Q_PROPERTY(QVariant isOn READ isOn NOTIFY changed)
    Q_PROPERTY(bool isLocked READ isLocked NOTIFY changed)
public:
    explicit ViewOnly(QObject *parent = nullptr) : QObject(parent) {}

    QVariant isOn() const;
    bool isLocked() const;
    Q_INVOKABLE void set(bool isOn);

    void classBegin() override {}
    void componentComplete() override { connect(m_settings, &SettingsCubit::stateChanged, this, &ViewOnly::changed); }

signals:
    void changed();

private:
    SettingsCubit *m_settings = nullptr;
};
