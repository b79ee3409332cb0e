/*
 * Reads a computer's record from a message of named values. read() fills a local DeviceData, and
 * the helpers throw MessageError on a value they can't accept, so a bad message never yields a
 * half-filled record.
 */
#include "DeviceData.h"

#include "platform/messages/MessageError.h"
#include "platform/messages/MessageReader.h"
#include "platform/messages/NamedArguments.h"

namespace {

constexpr int lastPreview = 3;

bool flag(const NamedArguments &values, const char *name)
{
    // Unlike with the optional texts, a missing flag is an error; no default is assumed.
    const QVariant value = values.optionalBool(name);
    if (!value.isValid())
        throw MessageError(QStringLiteral("Expected %1 to be true or false").arg(QLatin1StringView(name)));
    return value.toBool();
}

int previewOf(const QVariant &value)
{
    // A missing preview gives 0. Otherwise "2" gives 2, while "4", "-1" and "x" throw.
    if (!value.isValid())
        return 0;
    bool isNumber = false;
    const int preview = value.toString().toInt(&isNumber);
    if (!isNumber || preview < 0 || preview > lastPreview)
        throw MessageError(QStringLiteral("Expected selectedPreview to be a number from 0 to %1").arg(lastPreview));
    return preview;
}

RawImageProvider thumbnailOf(const QVariantMap &values, const NamedArguments &named)
{
    const QVariant pixels = values.value(QStringLiteral("thumbnail"));
    // Without pixels there is no picture, whatever width and height say. With them both sizes are
    // needed, since raw bytes don't tell the shape of the image.
    if (!pixels.isValid())
        return {};
    const QVariant width = named.optionalInteger("width");
    const QVariant height = named.optionalInteger("height");
    if (pixels.typeId() != QMetaType::QByteArray || !width.isValid() || !height.isValid())
        throw MessageError(QStringLiteral("Expected thumbnail to be bytes, with a width and a height"));
    return RawImageProvider::fromRawImage(pixels.toByteArray(), width.toLongLong(), height.toLongLong());
}

} // namespace

DeviceData DeviceData::read(MessageReader &reader)
{
    const QVariant value = reader.readValue();
    const NamedArguments named(value);
    DeviceData data;
    data.uuid = named.text("uuid");
    data.host = named.text("host");
    data.editableHost = flag(named, "editableHost");
    data.isCurrentSession = flag(named, "isCurrentSession");
    // An absent text ends up empty, since an invalid QVariant converts to an empty QString;
    // readers of the record can't tell the two apart.
    data.nameInTeam = named.optionalText("nameInTeam").toString();
    data.friendlyName = named.optionalText("friendlyName").toString();
    data.catchphrase = named.optionalText("catchphrase").toString();
    data.signature = named.optionalText("signature").toString();
    data.username = named.optionalText("username").toString();
    data.isKelDevice = named.optionalText("browserSource").toString() == QLatin1StringView("KEL");
    data.selectedPreview = previewOf(named.optionalText("selectedPreview"));
    // The map is passed as well, since the pixels are taken from it directly and not through
    // `named`.
    data.thumbnail = thumbnailOf(value.toMap(), named);
    return data;
}
