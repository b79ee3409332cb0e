/*
 * Reads a call's argument as integers and turns both a reading error and a wrong length into one
 * warning and an empty result.
 */
#include "IntegerList.h"

#include "platform/MessageError.h"
#include "platform/MethodCall.h"

#include <QJsonArray>
#include <QJsonDocument>

std::optional<QList<qint64>> readIntegerList(const char *receiver, const MethodCall &call,
                                             std::optional<qsizetype> length)
{
    try {
        QList<qint64> numbers;
        call.reader().readList([&](MessageReader &item) { numbers.append(item.readInt()); });
        if (!length || numbers.size() == *length)
            return numbers;
    } catch (const MessageError &) {
        // Told below, with what it was.
    }
    // QJsonDocument takes only an array or object at the top, so the payload is wrapped in an
    // array and the outer brackets are cut off again: [7] prints as 7.
    const QJsonArray payload{QJsonValue::fromVariant(call.argument())};
    qWarning("%s: ignoring malformed %s payload: %s", receiver, qPrintable(call.method()),
             QJsonDocument(payload).toJson(QJsonDocument::Compact).mid(1).chopped(1).constData());
    return {};
}
