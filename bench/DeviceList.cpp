/*
 * Pushes two ready-made lists of 50,000 devices by turns and times how long the models take to
 * accept each. The lists differ in one device, and both are encoded before the clock starts.
 */
#include "Figure.h"

#include "devices/TestDevices.h"
#include "platform/messages/MessageWriter.h"

namespace {

constexpr int many = 50000;

QByteArray serverList(const QVariantList &devices)
{
    MessageWriter call;
    call.writeString(QLatin1StringView("updateServerList"));
    call.writeValue(devices);
    return call.bytes();
}

void oneChange(benchmark::State &state)
{
    QVariantList maps = deviceMaps(many);
    const QByteArray before = serverList(maps);
    maps[many / 5] = deviceMap(maps.at(many / 5).toMap()["uuid"].toString(), "changed");
    const QByteArray after = serverList(maps);
    maps.clear();

    TestDevices devices;
    devices.host.pushBytes(devicePushes, before);
    // The list `before` has just been pushed, so the first round has to send `after`.
    bool isAfter = false;
    for (auto _ : state) {
        isAfter = !isAfter;
        devices.host.pushBytes(devicePushes, isAfter ? after : before);
    }
}

const bool registered =
    registerFigure({"50,000 devices: a push with one change, in the models", 4, oneChange, oneFrame});

} // namespace
