#pragma once

#include "SecurityState.h"

#include "platform/window/Shared.h"

#include <QQmlEngine>

#include <optional>

class SecurityService;

// Leads the user through an identity check.
class SecurityBloc : public QObject, public Shared<SecurityBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(SecurityState state READ state NOTIFY stateChanged)
public:
    explicit SecurityBloc(SecurityService &service);

    const SecurityState &state() const { return m_state; }

    Q_INVOKABLE void changeDoNotWarn(bool doNotWarn);
    Q_INVOKABLE void changeUnencryptedExpanded(bool expanded);
    Q_INVOKABLE void changeIdentityExpanded(bool expanded);
    Q_INVOKABLE void submit();
    Q_INVOKABLE void close();

signals:
    void stateChanged();
    // There is something else to read, maybe where another question stood a moment ago.
    void asked();

private:
    void initForm(const SecurityInfo &info);
    void setState(const SecurityState &state);

    SecurityService &m_service;
    SecurityState m_state;
    // The question that is open.
    std::optional<SecurityInfo> m_asked;
};
