#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

#include <memory>
#include <optional>

class InboundAuthModel;
class SettingsRepository;

// Changes how people prove who they are to this computer. Passwords of the old way that are of no more use go once the host
// has taken the new one, never before: until then they are the only way in. A new choice takes the place of an earlier one.
class AuthMethodChoice : public QObject, public Shared<AuthMethodChoice>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    // Why the way is still the earlier one; empty otherwise.
    Q_PROPERTY(QString refusal READ refusal NOTIFY changed)
    // Nobody may connect any more, and the host hasn't agreed yet.
    Q_PROPERTY(bool isDisabling READ isDisabling NOTIFY changed)
public:
    AuthMethodChoice(InboundAuthModel &methods, SettingsRepository &settings);

    const QString &refusal() const { return m_refusal; }
    bool isDisabling() const { return m_isDisabling; }

    // `current` and `chosen` are values of the parameter; empty where there is no way.
    Q_INVOKABLE void choose(const QString &current, const QString &chosen);
    // The page was left. What people have decided goes on; what they were still to be asked is dropped.
    Q_INVOKABLE void leave();

    // What people said to the questions below.
    Q_INVOKABLE void answerRemoval(bool remove);
    Q_INVOKABLE void passwordSet();
    Q_INVOKABLE void disable();

signals:
    void changed();
    // Whether to lock out everybody who comes from elsewhere.
    void disableAsked();
    void disabled(bool done);
    // Whether to remove the passwords that are of no more use.
    void removalAsked();
    void passwordAsked();
    // There was no way yet: the first one is set up elsewhere.
    void setUpAsked();

private:
    void begin();
    void write(bool removesPasswords);
    void finish();
    void refuse(const QString &reason);

    InboundAuthModel &m_methods;
    SettingsRepository &m_settings;
    // The last choice. What the host says to an earlier one is of no more interest.
    std::unique_ptr<QObject> m_attempt;
    QString m_current;
    // Until it is written.
    std::optional<QString> m_chosen;
    QString m_refusal;
    bool m_isDisabling = false;
};
