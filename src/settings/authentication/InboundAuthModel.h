#pragma once

#include "platform/window/Shared.h"

#include <QList>
#include <QVariantList>

#include <functional>

class MessageReader;
class ServerUiChannel;

// A way to prove who one is.
struct AuthMethod
{
    QString name;
    QString description;
    // That of the parameter "Authentication"; empty where nobody can connect without somebody here.
    QString value;

    static AuthMethod read(MessageReader &reader);
    friend bool operator==(const AuthMethod &, const AuthMethod &) = default;
};

// This computer's account with the Duo service.
struct DuoSettings
{
    QString integrationKey;
    QString secretKey;
    QString apiHost;

    friend bool operator==(const DuoSettings &, const DuoSettings &) = default;
};

// The ways to prove who one is that this computer's server knows, and what the host keeps for them.
class InboundAuthModel : public QObject, public Shared<InboundAuthModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // What a DropDownMenu offers, each with its `description` as well.
    Q_PROPERTY(QVariantList items READ items NOTIFY methodsChanged)
public:
    explicit InboundAuthModel(ServerUiChannel &serverUi);

    const QList<AuthMethod> &methods() const { return m_methods; }
    const QVariantList &items() const { return m_items; }
    bool offers(const QString &value) const;

    const DuoSettings &duoSettings() const { return m_duo; }
    // What the host refuses is told by the window.
    using Done = std::function<void(bool isDone)>;
    void setDuoParam(const DuoSettings &duo, QObject *context, const Done &done);

    // Nothing when the host had no answer.
    using Told = std::function<void(std::optional<bool> has)>;
    void askForPasswords(QObject *context, const Told &told);
    // Of the first user.
    void askForPassword(QObject *context, const Told &told);
    void removePasswords(QObject *context, const Done &done);

signals:
    void methodsChanged();
    void duoSettingsChanged();

private:
    void makeItems();

    ServerUiChannel &m_serverUi;
    QList<AuthMethod> m_methods;
    // Kept, since QML reads the property again for each entry that it looks at.
    QVariantList m_items;
    DuoSettings m_duo;
};
