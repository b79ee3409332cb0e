#include "DeviceViewModel.h"

#include "platform/messages/ReadAs.h"
#include "shell/base/Formats.h"

namespace {

DeviceScreenPreview::Value readPreview(MessageReader &reader)
{
    bool isNumber = false;
    const int index = reader.readUtf8().toInt(&isNumber);
    if (!isNumber || index < DeviceScreenPreview::Thumbnail || index > DeviceScreenPreview::Laptop)
        throw MessageError(QStringLiteral("Expected a device picture from 0 to 3 as a text"));
    return DeviceScreenPreview::Value(index);
}

} // namespace

DeviceViewModel::DeviceViewModel()
{
    static const QExplicitlySharedDataPointer<const Data> empty(new Data);
    m_data = empty;
}

DeviceViewModel DeviceViewModel::fromMap(MessageReader &reader)
{
    auto *const data = new Data;
    const DeviceViewModel device(data);
    Fields &fields = data->fields;
    bool hasWidth = false;
    bool hasHeight = false;
    reader.readMap([&](QByteArrayView key, MessageReader &value) {
        if (key == "selectedPreview")
            fields.selectedPreview = readPreview(value);
        else if (value.nextIsNull())
            return; // like a missing one
#define DEVICE_READ(Type, name) else if (key == #name) fields.name = readAs<Type>(value);
        DEVICE_FIELDS(DEVICE_READ)
#undef DEVICE_READ
        else if (key == "thumbnail") fields.thumbnail = value.readBytes().toByteArray();
        else if (key == "width") hasWidth = true, fields.width = value.readInt();
        else if (key == "height") hasHeight = true, fields.height = value.readInt();
        else if (key == "deviceName" || key == "hostedremoteaccess_browser_deviceDetails")
            value.readUtf8(); // of no use here, but texts
    });
    if (!fields.thumbnail.isNull() && !(hasWidth && hasHeight))
        throw MessageError(QStringLiteral("Expected a thumbnail's width and height"));
    return device;
}

DeviceViewModel DeviceViewModel::renamed(const QString &name) const
{
    auto *const data = new Data(*m_data);
    data->fields.name = name;
    return DeviceViewModel(data);
}

QDateTime DeviceViewModel::lastConnTime() const
{
    return toLocalDateTimeFromWindowsFileTime(lastConnEpoch());
}

RawImageProvider DeviceViewModel::thumbnail() const
{
    const Fields &fields = m_data->fields;
    if (!m_data->picture)
        m_data->picture = RawImageProvider::fromRawImage(fields.thumbnail, fields.width, fields.height);
    return *m_data->picture;
}

QString DeviceViewModel::sessionsText() const
{
    if (activeSessions() <= 0)
        return {};
    return activeSessions() > 3 ? QStringLiteral("3+") : QString::number(activeSessions());
}

QString DeviceViewModel::getOsIcon(const QString &os)
{
    static constexpr std::pair<QLatin1StringView, QLatin1StringView> icons[] = {
        {QLatin1StringView("ios"), QLatin1StringView("apple")},
        {QLatin1StringView("mac os"), QLatin1StringView("apple")},
        {QLatin1StringView("android"), QLatin1StringView("android")},
        {QLatin1StringView("windows"), QLatin1StringView("microsoft-windows")},
        {QLatin1StringView("ubuntu"), QLatin1StringView("linux")},
    };
    for (const auto &[system, icon] : icons) {
        if (os.contains(system, Qt::CaseInsensitive))
            return icon;
    }
    return QStringLiteral("monitor");
}

qsizetype placeOf(const QString &uuid, const QList<DeviceViewModel> &devices)
{
    const auto found = std::ranges::find(devices, uuid, &DeviceViewModel::uuid);
    return found == devices.end() ? -1 : found - devices.begin();
}
