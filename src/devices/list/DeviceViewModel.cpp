#include "DeviceViewModel.h"

#include "DeviceReader.h"

#include "shell/base/Formats.h"

DeviceViewModel::DeviceViewModel()
{
    static const QExplicitlySharedDataPointer<const Data> empty(new Data);
    m_data = empty;
}

DeviceViewModel DeviceViewModel::fromMap(MessageReader &reader)
{
    return DeviceReader().read(reader);
}

DeviceViewModel DeviceViewModel::renamed(const QString &name) const
{
    auto *data = new Data(*m_data);
    data->name = name;
    return DeviceViewModel(data);
}

QDateTime DeviceViewModel::lastConnTime() const
{
    return toLocalDateTimeFromWindowsFileTime(m_data->lastConnEpoch);
}

RawImageProvider DeviceViewModel::thumbnail() const
{
    if (!m_data->thumbnail)
        return {};
    const Thumbnail &thumbnail = *m_data->thumbnail;
    if (!thumbnail.picture)
        thumbnail.picture = RawImageProvider::fromRawImage(thumbnail.pixels, thumbnail.width, thumbnail.height);
    return *thumbnail.picture;
}

QString DeviceViewModel::sessionsText() const
{
    if (m_data->activeSessions <= 0)
        return {};
    return m_data->activeSessions > 3 ? QStringLiteral("3+") : QString::number(m_data->activeSessions);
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

bool operator==(const DeviceViewModel &a, const DeviceViewModel &b)
{
    if (a.m_data == b.m_data)
        return true;
    const auto content = [](const DeviceViewModel::Data &data) {
        return std::tie(data.uuid, data.name, data.onlineStatus, data.lastSeen, data.lastSeenEpoch, data.lastConn,
                        data.lastConnEpoch, data.host, data.os, data.serverVersion, data.teamName, data.browserSource,
                        data.activeSessions, data.selectedPreview, data.notInTeam);
    };
    const auto &mine = a.m_data->thumbnail;
    const auto &other = b.m_data->thumbnail;
    return content(*a.m_data) == content(*b.m_data) && (mine == other || (mine && other && *mine == *other));
}
