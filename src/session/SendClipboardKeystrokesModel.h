/*
 * Gives the shared keystroke model the clipboard's channel and a name that QML can call. The
 * message comes from send() in the base class; no clipboard text is read here.
 */
#pragma once

#include "SendKeystrokesModel.h"

#include "shell/Registry.h"

// The text on this computer's clipboard.
class SendClipboardKeystrokesModel : public SendKeystrokesModel
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit SendClipboardKeystrokesModel(BinaryMessenger &host)
        : SendKeystrokesModel(host, QStringLiteral("com.ostrane.viewer/clipboardKeystrokesCh"))
    {
    }
    static SendClipboardKeystrokesModel *create(QQmlEngine *, QJSEngine *)
    {
        return sharedModel<SendClipboardKeystrokesModel>();
    }

    Q_INVOKABLE void sendClipboardKeystrokes() { send(); }
};
