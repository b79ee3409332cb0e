/*
 * Gives the shared keystroke model the password's channel and a name that QML can call. The
 * password itself doesn't pass through this class: the call is only send(), without an argument.
 */
#pragma once

#include "SendKeystrokesModel.h"

#include "shell/Registry.h"

// The password with which the session was opened.
class SendPasswordKeystrokesModel : public SendKeystrokesModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit SendPasswordKeystrokesModel(BinaryMessenger &host)
        : SendKeystrokesModel(host, QStringLiteral("com.ostrane.viewer/passwdKeystrokesCh"))
    {
    }
    static SendPasswordKeystrokesModel *create(QQmlEngine *, QJSEngine *)
    {
        return sharedModel<SendPasswordKeystrokesModel>();
    }

    Q_INVOKABLE void sendPasswordKeystrokes() { send(); }
};
