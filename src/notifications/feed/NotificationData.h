#pragma once

#include <QList>
#include <QObject>
#include <QString>
#include <QtQml/qqmlregistration.h>

#include <optional>

class MessageReader;

namespace NotificationSeverity {
Q_NAMESPACE
QML_ELEMENT

// As the host numbers them; the last is the highest.
enum Value { Info, Warn, Error };
Q_ENUM_NS(Value)
} // namespace NotificationSeverity

namespace NotificationRecovery {
Q_NAMESPACE
QML_ELEMENT

// What can be done about a notification: nothing, a repair by the host, a look at a web page, or an update.
enum Value { None, Code, Online, Update };
Q_ENUM_NS(Value)
} // namespace NotificationRecovery

// Something about this computer that its user should know.
struct NotificationData
{
    Q_GADGET
    QML_VALUE_TYPE(notificationData)
    Q_PROPERTY(QString id MEMBER id)
    Q_PROPERTY(QString title MEMBER title)
    Q_PROPERTY(QString desc MEMBER desc)
    Q_PROPERTY(NotificationSeverity::Value severity MEMBER severity)
    Q_PROPERTY(NotificationRecovery::Value recovery MEMBER recovery)
    Q_PROPERTY(QString solution READ solutionText)
    // What the button for its recovery says, in the host's words or in those for its kind.
    Q_PROPERTY(QString resolveText READ resolveText)
    Q_PROPERTY(QString resolveCtaLabel READ resolveCtaLabel)
public:
    enum ResolveType { Native, Portal };

    QString category = QStringLiteral("server");
    QString id;
    QString title;
    QString desc;
    NotificationSeverity::Value severity = NotificationSeverity::Info;
    NotificationRecovery::Value recovery = NotificationRecovery::None;
    ResolveType resolveType = Native;
    std::optional<QString> solution;
    std::optional<QString> resolveBtnLabel;

    QString solutionText() const { return solution.value_or(QString()); }
    QString resolveText() const;
    QString resolveCtaLabel() const { return resolveBtnLabel ? *resolveBtnLabel : resolveText(); }

    bool operator==(const NotificationData &) const = default;

    // Nothing for an empty list.
    static std::optional<NotificationSeverity::Value> getHighestSeverity(const QList<NotificationData> &events);
};

// A notification as the host sends it, with where it wants to be seen.
struct SentNotification
{
    NotificationData event;
    QString destination;

    static SentNotification read(MessageReader &reader);
};
