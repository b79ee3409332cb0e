#pragma once

#include "platform/window/Shared.h"

#include <QQmlEngine>

#include <optional>

class InboundAuthModel;
class SettingsRepository;

// Changes how people prove who they are to this computer. Before the new way is written, passwords of the old one may
// have to go or one for the new way has to be there, which people are asked about. What the page asks belongs to the
// last choice; an answer that the host gives to an earlier one changes nothing.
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
    AuthMethodChoice(InboundAuthModel &methods, SettingsRepository &settings) : m_methods(methods), m_settings(settings)
    {
    }

    const QString &refusal() const { return m_refusal; }
    bool isDisabling() const { return m_isDisabling; }

    // `current` and `chosen` are values of the parameter; empty where there is no way.
    Q_INVOKABLE void choose(const QString &current, const QString &chosen);
    // Ends whatever is under way.
    Q_INVOKABLE void reset();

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
    // What the host says to an earlier choice is of no more interest.
    template <typename Next> auto unlessReplaced(Next next)
    {
        return [this, choice = m_choice, next](const auto &said) {
            if (choice == m_choice)
                next(said);
        };
    }
    void writeChosen();
    void clear();
    void refuse(const QString &reason);
    void failToDisable(const QString &reason);

    InboundAuthModel &m_methods;
    SettingsRepository &m_settings;
    int m_choice = 0;
    QString m_current;
    std::optional<QString> m_chosen;
    QString m_refusal;
    bool m_isDisabling = false;
};
