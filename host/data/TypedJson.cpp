/*
 * Turns JSON text into the QVariants that messages are made of. readTypedJson() first marks the
 * floating-point numbers in the text itself, because the parser would lose the difference between
 * 1 and 1.0, then parses it and converts the tree with typed(). That function and typedByTag()
 * call each other, so tags work at any depth inside lists, maps and records. readData() does the
 * same for a file from the program's resources.
 */
#include "TypedJson.h"

#include "platform/messages/MessageError.h"
#include "platform/messages/NativeTypes.h"
#include "platform/messages/ValueMap.h"

#include <QFile>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QRegularExpression>

namespace {

QVariant typed(const QJsonValue &value);

NativeValue settingsParameter(const QJsonObject &fields)
{
    QStringList allowed;
    // A field that is missing gives an empty text, false or an empty list, not an error.
    for (const QJsonValue &value : fields[u"allowedValues"].toArray())
        allowed.append(value.toString());
    return std::make_shared<SettingsParameter>(fields[u"name"].toString(), fields[u"value"].toString(),
                                               fields[u"type"].toString(), fields[u"defaultValue"].toString(),
                                               fields[u"isModified"].toBool(), fields[u"isPolicyLocked"].toBool(),
                                               fields[u"description"].toString(), allowed);
}

// An object with one key that starts with "$"; anything else gives nothing.
std::optional<QVariant> typedByTag(const QJsonObject &object)
{
    // A tag has to stand alone in its object. With a second key beside it, it is an ordinary entry
    // of a map.
    if (object.size() != 1)
        return {};
    const QString tag = object.begin().key();
    const QJsonValue content = object.begin().value();
    if (tag == u"$double")
        return content.toDouble();
    if (tag == u"$bytes")
        return QByteArray::fromBase64(content.toString().toLatin1());
    if (tag == u"$point")
        return QVariant::fromValue<NativeValue>(
            std::make_shared<Point>(content.toArray()[0].toInt(), content.toArray()[1].toInt()));
    if (tag == u"$parameter")
        return QVariant::fromValue(settingsParameter(content.toObject()));
    // A list of pairs, since the keys of a JSON object can only be texts, while here a key may be
    // a number or any other typed value.
    if (tag == u"$map") {
        ValueMap map;
        for (const QJsonValue &pair : content.toArray())
            map.append({typed(pair.toArray()[0]), typed(pair.toArray()[1])});
        return QVariant::fromValue(map);
    }
    if (tag == u"$records") {
        NativeValueList records;
        for (const QJsonValue &record : content.toArray())
            records.append(typed(record).value<NativeValue>());
        // value() gives a null pointer for an item of another type, such as a plain number, and
        // that is caught here.
        if (records.contains(nullptr))
            throw MessageError(QStringLiteral("$records holds something that is no record"));
        return QVariant::fromValue(records);
    }
    // An unknown tag is no error either: typed() then makes an ordinary map with that key.
    return {};
}

QVariant typed(const QJsonValue &value)
{
    switch (value.type()) {
    case QJsonValue::Double:
        // Numbers with a fraction or an exponent were tagged before parsing, so what arrives here
        // was written as an integer.
        return value.toInteger();
    case QJsonValue::Array: {
        QVariantList list;
        for (const QJsonValue &item : value.toArray())
            list.append(typed(item));
        return list;
    }
    case QJsonValue::Object: {
        const QJsonObject object = value.toObject();
        if (const std::optional<QVariant> tagged = typedByTag(object))
            return *tagged;
        QVariantMap map;
        for (auto entry = object.begin(); entry != object.end(); ++entry)
            map.insert(entry.key(), typed(entry.value()));
        return map;
    }
    case QJsonValue::Null:
    case QJsonValue::Undefined:
        return {};
    default:
        return value.toVariant();
    }
}

// Qt's parser makes 1.0 an integer, so numbers with a fraction or an exponent get their tag first. The first
// alternative takes whole texts, in which numbers mean nothing.
QByteArray tagDoubles(const QByteArray &text)
{
    static const QRegularExpression tokens(
        QStringLiteral(R"re("(?:[^"\\]|\\.)*+"|(-?\d++(?:\.\d++(?:[eE][+-]?\d++)?|[eE][+-]?\d++)))re"));
    const QString source = QString::fromUtf8(text);
    QString tagged;
    qsizetype copied = 0;
    for (const QRegularExpressionMatch &match : tokens.globalMatch(source)) {
        // Group 1 is unset when a whole text was matched. In {"v1.5": 2.5, "n": 3} the 1.5 is
        // passed over as part of a text, 2.5 becomes {"$double":2.5}, and 3 matches nothing and
        // stays as it is.
        if (match.capturedStart(1) < 0)
            continue;
        tagged += source.mid(copied, match.capturedStart() - copied);
        tagged += QStringLiteral("{\"$double\":%1}").arg(match.captured());
        copied = match.capturedEnd();
    }
    return (tagged + source.mid(copied)).toUtf8();
}

} // namespace

QVariant readTypedJson(const QByteArray &text)
{
    // Wrapped, since Qt's parser takes only arrays and objects.
    QJsonParseError error;
    const QJsonDocument document = QJsonDocument::fromJson('[' + tagDoubles(text) + ']', &error);
    if (error.error != QJsonParseError::NoError)
        throw MessageError(QStringLiteral("No JSON: %1").arg(error.errorString()));
    // The added brackets would let "1, 2" through as a list of two and an empty text as a list of
    // none.
    if (document.array().size() != 1)
        throw MessageError(QStringLiteral("Expected one JSON value, found %1").arg(document.array().size()));
    return typed(document.array()[0]);
}

QVariant readData(const char *name)
{
    QFile file(QStringLiteral(":/host/data/%1.json").arg(QLatin1StringView(name)));
    if (!file.open(QIODevice::ReadOnly))
        qFatal("The host's data file %s is missing", name);
    // A missing file ends the program, but one with bad JSON throws a MessageError to the caller.
    return readTypedJson(file.readAll());
}
