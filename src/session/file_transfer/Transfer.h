#pragma once

#include "platform/messages/MessageError.h"
#include "platform/messages/MessageReader.h"

#include <QDateTime>
#include <QObject>

#include <QtQml/qqmlregistration.h>

// How far a transfer is, or how it ended.
namespace FileTransferStatus {
Q_NAMESPACE
QML_ELEMENT
enum Status { IsPending, InProgress, IsComplete, WasCancelled, HasFailed };
Q_ENUM_NS(Status)
} // namespace FileTransferStatus

// The host's name for a transfer. Of a folder the first number isn't 0.
struct TransferId
{
    qint64 a = 0;
    qint64 b = 0;

    static TransferId read(MessageReader &reader)
    {
        if (reader.beginList() < 2)
            throw MessageError(QStringLiteral("Expected the two numbers of a transfer"));
        const qint64 a = reader.readInt();
        return {a, reader.readInt()};
    }
    friend bool operator==(const TransferId &, const TransferId &) = default;
};

// One file or folder on its way to the other computer, or what became of it.
struct Transfer
{
    TransferId id;
    QString name;
    qint64 size = 0;
    qint64 bytesDone = 0;
    // When it began, and afterwards when it ended.
    QDateTime time;
    FileTransferStatus::Status status = FileTransferStatus::IsPending;

    bool isDirectory() const { return id.a != 0; }
};
