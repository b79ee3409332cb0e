#pragma once

#include <QObject>
#include <QString>
#include <QtQml/qqmlregistration.h>

// What a column beside the devices shows in one of its rows.
class SideRow
{
    Q_GADGET
    QML_VALUE_TYPE(sideRow)
    Q_PROPERTY(QString id MEMBER id CONSTANT)
    Q_PROPERTY(QString name MEMBER name CONSTANT)
    Q_PROPERTY(QString letter READ letter CONSTANT)
    Q_PROPERTY(QString limitedPath MEMBER limitedPath CONSTANT)
    Q_PROPERTY(qint64 deviceCount MEMBER deviceCount CONSTANT)
    Q_PROPERTY(bool hasWarning MEMBER hasWarning CONSTANT)
    Q_PROPERTY(bool isInside MEMBER isInside CONSTANT)
    Q_PROPERTY(bool isTicked MEMBER isTicked CONSTANT)
public:
    bool operator==(const SideRow &other) const = default;

    // The first one of the name, for a small picture.
    QString letter() const;

    // Empty for all devices.
    QString id;
    QString name;
    QString limitedPath;
    qint64 deviceCount = 0;
    bool hasWarning = false;
    // A group, or a folder within another one.
    bool isInside = false;
    bool isTicked = false;
};

// Of the row for all devices, in the trees that have one.
inline const QString allDevicesKey = QStringLiteral("\nall");
