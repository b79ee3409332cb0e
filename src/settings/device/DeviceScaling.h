#pragma once

#include "ConnDeviceService.h"

#include "settings/parameters/SettingsCubit.h"

#include <QQmlParserStatus>

// How the picture of the remote computer fills its window. The host keeps one value; people choose the size, and for some
// sizes whether the proportions stay.
class DeviceScaling : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SettingsCubit *settings MEMBER m_settings NOTIFY changed REQUIRED)
    Q_PROPERTY(ConnDeviceService *device MEMBER m_device NOTIFY changed REQUIRED)
    Q_PROPERTY(QStringList names READ names NOTIFY changed)
    // That of the host's value.
    Q_PROPERTY(QString name READ name NOTIFY changed)
    Q_PROPERTY(bool keepsAspect READ keepsAspect NOTIFY changed)
    Q_PROPERTY(bool canKeepAspect READ canKeepAspect NOTIFY changed)
    Q_PROPERTY(bool isLocked READ isLocked NOTIFY changed)
public:
    explicit DeviceScaling(QObject *parent = nullptr);

    QStringList names() const;
    QString name() const;
    bool keepsAspect() const { return m_keepsAspect; }
    bool canKeepAspect() const;
    bool isLocked() const;

    Q_INVOKABLE void choose(int size);
    Q_INVOKABLE void setKeepsAspect(bool keepsAspect);

    void classBegin() override {}
    void componentComplete() override;

signals:
    void changed();

private:
    void follow();
    void goBack();
    QString value() const;

    SettingsCubit *m_settings = nullptr;
    ConnDeviceService *m_device = nullptr;
    bool m_isLoaded = false;
    // Its place among the sizes; -1 for a value that none of them has.
    int m_size = -1;
    bool m_keepsAspect = false;
};
