#pragma once

#include "DeviceViewModel.h"

#include <array>
#include <string_view>

// Reads a list's records one after another. They look much alike: their keys come in the same order, and most of their
// texts have just been read in another one.
class DeviceReader
{
public:
    DeviceViewModel read(MessageReader &reader);
    // Whether the last record means the same wherever its bytes stand in a message: some values are padded.
    bool isMovable() const { return m_isMovable; }

private:
    enum Key : quint8 {
        Name,
        Uuid,
        OnlineStatus,
        LastSeen,
        LastSeenEpoch,
        LastConn,
        LastConnEpoch,
        Host,
        Os,
        ServerVersion,
        DeviceName,
        DeviceDetails,
        Width,
        Height,
        NotInTeam,
        TeamName,
        Thumbnail,
        SelectedPreview,
        ActiveSessions,
        BrowserSource,
        Unknown,
    };
    static constexpr std::array<std::string_view, Unknown> names = {
        "name",           "uuid",          "onlineStatus",
        "lastSeen",       "lastSeenEpoch", "lastConn",
        "lastConnEpoch",  "host",          "os",
        "serverVersion",  "deviceName",    "hostedremoteaccess_browser_deviceDetails",
        "width",          "height",        "notInTeam",
        "teamName",       "thumbnail",     "selectedPreview",
        "activeSessions", "browserSource",
    };

    static bool is(QByteArrayView name, Key key)
    {
        return key != Unknown && std::string_view(name.data(), name.size()) == names[key];
    }
    Key find(QByteArrayView name, qsizetype place);
    QString repeated(QByteArrayView utf8);

    // The keys in the order of the last record.
    std::array<Key, 32> m_order = {};
    struct Text
    {
        QByteArrayView utf8;
        QString text;
    };
    std::array<Text, 256> m_texts;
    bool m_isMovable = true;
};
