#pragma once

#include <QObject>
#include <QString>
#include <QtQml/qqmlregistration.h>

class MessageReader;

// The signed-in account as the window shows it.
class User
{
    Q_GADGET
    QML_VALUE_TYPE(user)
    Q_PROPERTY(QString initials MEMBER initials CONSTANT)
    Q_PROPERTY(QString email MEMBER email CONSTANT)
    Q_PROPERTY(QString name MEMBER name CONSTANT)
    Q_PROPERTY(QString firstName MEMBER firstName CONSTANT)
public:
    QString initials;
    QString email;
    QString name;
    QString firstName;

    // The first four items of a list: its name, and what else is known of the first name, the last name and the address.
    static User readItems(MessageReader &reader);
    friend bool operator==(const User &, const User &) = default;
};
