#pragma once

#include "NativeMessageCodec.h"
#include "NativeSerializable.h"

#include <QString>
#include <QStringList>

struct Point : NativeSerializable
{
    static constexpr quint8 id = 129;
    Point(qint32 x, qint32 y) : NativeSerializable(id), x(x), y(y) {}
    const char *typeName() const override { return "Point"; }

    const qint32 x;
    const qint32 y;
};

// One parameter of the host's settings store. Its values are texts, whatever their type.
struct SettingsParameter : NativeSerializable
{
    static constexpr quint8 id = 130;
    SettingsParameter(QString name, QString value, QString type, QString defaultValue, bool isModified,
                      bool isPolicyLocked, QString description, QStringList allowedValues)
        : NativeSerializable(id), name(std::move(name)), value(std::move(value)), type(std::move(type)),
          defaultValue(std::move(defaultValue)), isModified(isModified), isPolicyLocked(isPolicyLocked),
          description(std::move(description)), allowedValues(std::move(allowedValues))
    {
    }
    const char *typeName() const override { return "SettingsParameter"; }

    const QString name;
    const QString value;
    const QString type;
    const QString defaultValue;
    const bool isModified;
    const bool isPolicyLocked;
    const QString description;
    const QStringList allowedValues;
};

struct ProxyParameters : NativeSerializable
{
    static constexpr quint8 id = 131;
    ProxyParameters(QString server, QString userName, QString password)
        : NativeSerializable(id), server(std::move(server)), userName(std::move(userName)),
          password(std::move(password))
    {
    }
    const char *typeName() const override { return "ProxyParameters"; }

    const QString server;
    const QString userName;
    const QString password;
};

// What the program registers with the codec.
NativeTypeReaders nativeTypeReaders();
NativeTypeWriters nativeTypeWriters();
