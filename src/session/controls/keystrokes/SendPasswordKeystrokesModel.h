#pragma once

#include "SendKeystrokesModel.h"

#include "l10n/AppLocalizations.h"
#include "platform/window/Shared.h"

// The password with which the session was opened.
class SendPasswordKeystrokesModel : public SendKeystrokesModel, public Shared<SendPasswordKeystrokesModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit SendPasswordKeystrokesModel(BinaryMessenger &host)
        : SendKeystrokesModel(host, QStringLiteral("com.ostrane.viewer/passwdKeystrokesCh"))
    {
    }

    Q_INVOKABLE void sendPasswordKeystrokes() { send(AppLocalizations::current().menu_send_passwd_keystrokes()); }
};
