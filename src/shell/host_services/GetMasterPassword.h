#pragma once

#include "platform/link/MethodChannel.h"

#include <QObject>

#include <optional>

// The host asks for the master password that guards what it remembers for other computers. Each request wants a prompt
// of its own, which sends every attempt here.
class GetMasterPassword : public QObject
{
    Q_OBJECT

public:
    explicit GetMasterPassword(BinaryMessenger &host);

    // Without a password the user has cancelled. The host answers with a map: "success", and "error" when that is false.
    void result(const std::optional<QString> &password, QObject *context, MethodChannel::Waiting answer);

signals:
    // Show a prompt with this text.
    void requested(const QString &text);

private:
    MethodChannel m_requests;
    MethodChannel m_results;
};
