#include "DeviceViewModel.h"

#include "DeviceReader.h"

#include "shell/base/Formats.h"

const DeviceViewModel::Data *DeviceViewModel::Data::make(Facts facts, const Texts &texts)
{
    size_t size = 0;
    for (const QByteArrayView text : texts)
        size += size_t(text.size());
    auto *data = new (::operator new(sizeof(Data) + size)) Data(std::move(facts));
    char *const begin = const_cast<char *>(data->begin());
    char *end = begin;
    for (size_t i = 0; i < texts.size(); ++i) {
        end = std::copy(texts[i].begin(), texts[i].end(), end);
        data->ends[i] = quint32(end - begin);
    }
    return data;
}

DeviceViewModel::DeviceViewModel()
{
    static const QExplicitlySharedDataPointer<const Data> empty(Data::make({}, {}));
    m_data = empty;
}

DeviceViewModel DeviceViewModel::fromMap(MessageReader &reader)
{
    return DeviceReader().read(reader);
}

DeviceViewModel DeviceViewModel::renamed(const QString &name) const
{
    Texts texts;
    for (int i = 0; i < textCount; ++i)
        texts[i] = utf8(Text(i));
    const QByteArray renamed = name.toUtf8();
    texts[Name] = renamed;
    return DeviceViewModel(Data::make(m_data->facts, texts));
}

QDateTime DeviceViewModel::lastConnTime() const
{
    return toLocalDateTimeFromWindowsFileTime(m_data->facts.lastConnEpoch);
}

RawImageProvider DeviceViewModel::thumbnail() const
{
    if (!m_data->facts.thumbnail)
        return {};
    const Thumbnail &thumbnail = *m_data->facts.thumbnail;
    if (!thumbnail.picture)
        thumbnail.picture = RawImageProvider::fromRawImage(thumbnail.pixels, thumbnail.width, thumbnail.height);
    return *thumbnail.picture;
}

QString DeviceViewModel::sessionsText() const
{
    if (m_data->facts.activeSessions <= 0)
        return {};
    return m_data->facts.activeSessions > 3 ? QStringLiteral("3+") : QString::number(m_data->facts.activeSessions);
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
        const DeviceViewModel::Facts &facts = data.facts;
        return std::tie(data.ends, facts.lastSeenEpoch, facts.lastConnEpoch, facts.activeSessions,
                        facts.selectedPreview, facts.notInTeam);
    };
    if (content(*a.m_data) != content(*b.m_data) || a.m_data->allTexts() != b.m_data->allTexts())
        return false;
    const auto &mine = a.m_data->facts.thumbnail;
    const auto &other = b.m_data->facts.thumbnail;
    return mine == other || (mine && other && *mine == *other);
}

qsizetype placeOf(const QString &uuid, const QList<DeviceViewModel> &devices)
{
    const QByteArray utf8 = uuid.toUtf8();
    const auto found = std::find_if(devices.begin(), devices.end(), [&](const DeviceViewModel &device) {
        return device.utf8(DeviceViewModel::Uuid) == utf8;
    });
    return found == devices.end() ? -1 : found - devices.begin();
}
