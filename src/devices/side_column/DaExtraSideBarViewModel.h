#pragma once

#include "platform/window/Shared.h"

#include <QObject>
#include <QQmlEngine>

class StorageManager;

// How wide the column beside the devices is; one width serves all its pages.
class DaExtraSideBarViewModel : public QObject, public Shared<DaExtraSideBarViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Written while the user drags, and stored at the end by setWidth().
    Q_PROPERTY(double width MEMBER m_width NOTIFY widthChanged)
public:
    explicit DaExtraSideBarViewModel(StorageManager &preferences);

    Q_INVOKABLE void setWidth();

signals:
    void widthChanged();

private:
    StorageManager &m_preferences;
    double m_width;
};
