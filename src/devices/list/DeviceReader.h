#pragma once

#include "DeviceViewModel.h"

#include <array>
#include <string_view>

// Reads a list's records one after another. They look much alike: their keys come in the same order.
class DeviceReader
{
public:
    DeviceViewModel read(MessageReader &reader);
    // Whether the last record means the same wherever its bytes stand in a message: some values are padded.
    bool isMovable() const { return m_isMovable; }

private:
    // First the texts, as the record numbers them.
    enum Key : quint8 {
        LastSeenEpoch = DeviceViewModel::textCount,
        LastConnEpoch,
        DeviceName,
        DeviceDetails,
        Width,
        Height,
        NotInTeam,
        Thumbnail,
        SelectedPreview,
        ActiveSessions,
        Unknown,
    };
    static constexpr std::array<std::string_view, Unknown> names = {
        "uuid",
        "name",
        "onlineStatus",
        "lastSeen",
        "lastConn",
        "host",
        "os",
        "serverVersion",
        "teamName",
        "browserSource",
        "lastSeenEpoch",
        "lastConnEpoch",
        "deviceName",
        "hostedremoteaccess_browser_deviceDetails",
        "width",
        "height",
        "notInTeam",
        "thumbnail",
        "selectedPreview",
        "activeSessions",
    };

    Key readKey(MessageReader &reader, qsizetype place);
    Key readNewKey(MessageReader &reader, qsizetype place);

    // The keys in the order of the last record, as they stood in the message.
    struct Known
    {
        QByteArrayView bytes;
        Key key = Unknown;
    };
    std::array<Known, 32> m_order;
    bool m_isMovable = true;
};
