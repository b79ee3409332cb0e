#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QTimer>

class CodeDazozevBloc;

// Connects to another computer by the code that its user has read out.
class CodeDazozevViewModel : public QObject, public Shared<CodeDazozevViewModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isParamEnabled READ isParamEnabled NOTIFY enabledChanged)
    Q_PROPERTY(bool isDisabledViaPolicy READ isDisabledViaPolicy NOTIFY enabledChanged)
    Q_PROPERTY(bool hasAsked READ hasAsked NOTIFY hasAskedChanged)
public:
    // `own` is null where this computer can't have a code.
    CodeDazozevViewModel(BinaryMessenger &host, const CodeDazozevBloc *own);

    bool isParamEnabled() const { return m_isParamEnabled; }
    // An administrator has decided that, not this computer's user.
    bool isDisabledViaPolicy() const { return m_isDisabledViaPolicy; }

    // The other person may still be reading the question. It ends with their code, if not before.
    bool hasAsked() const { return m_asked.isActive(); }

    // Sends nothing but nine digits, and only while that is allowed.
    Q_INVOKABLE void startDazozevion(const QString &code);

signals:
    void enabledChanged();
    void hasAskedChanged();
    // The code was this computer's.
    void showSelfDazozevionError();

private:
    void endAsking();

    MethodChannel m_fromHost;
    MethodChannel m_toHost;
    const CodeDazozevBloc *m_own;
    std::unique_ptr<QObject> m_attempt;
    QTimer m_asked;
    bool m_isParamEnabled = true;
    bool m_isDisabledViaPolicy = false;
};
