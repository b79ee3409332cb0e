#pragma once

#include "SendKeystrokesModel.h"

#include "l10n/AppLocalizations.h"
#include "platform/window/Shared.h"

// The text on this computer's clipboard.
class SendClipboardKeystrokesModel : public SendKeystrokesModel, public Shared<SendClipboardKeystrokesModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit SendClipboardKeystrokesModel(BinaryMessenger &host)
        : SendKeystrokesModel(host, QStringLiteral("com.ostrane.viewer/clipboardKeystrokesCh"))
    {
    }

    Q_INVOKABLE void sendClipboardKeystrokes() { send(AppLocalizations::current().menu_send_clipboard_keystrokes()); }
};
