#include "Figure.h"

#include "devices/TestDevices.h"
#include "devices/search/SearchMenuModel.h"
#include "platform/messages/MessageWriter.h"
#include "shell/host_services/DazozevToDeviceService.h"
#include "shell/navigation/AppNavigationViewModel.h"

namespace {

constexpr int many = 10000;

QByteArray serverList(const QVariantList &devices)
{
    MessageWriter call;
    call.writeString(QLatin1StringView("updateServerList"));
    call.writeValue(devices);
    return call.bytes();
}

// Without drawing, which has the rest of the two frames.
void firstPush(benchmark::State &state)
{
    const QByteArray push = serverList(deviceMaps(many));
    for (auto _ : state) {
        state.PauseTiming();
        auto devices = std::make_unique<TestDevices>();
        state.ResumeTiming();
        devices->host.pushBytes(devicePushes, push);
        state.PauseTiming();
        devices.reset();
        state.ResumeTiming();
    }
}

void laterPush(benchmark::State &state)
{
    QVariantList maps = deviceMaps(many);
    const QByteArray before = serverList(maps);
    for (int i = 0; i < 20; ++i) {
        maps[i * 400] = deviceMap(maps.at(i * 400).toMap()["uuid"].toString(), "changed");
        maps.move(i * 300, i * 450);
        maps.removeAt(i * 370);
    }
    const QByteArray after = serverList(maps);

    TestDevices devices;
    // The case with the most rows: one grid of everything.
    devices.grid.setGridScrollable(true);
    devices.host.pushBytes(devicePushes, before);
    bool isAfter = false;
    for (auto _ : state) {
        isAfter = !isAfter;
        devices.host.pushBytes(devicePushes, isAfter ? after : before);
    }
}

void oneChange(benchmark::State &state)
{
    QVariantList maps = deviceMaps(5 * many);
    const QByteArray before = serverList(maps);
    maps[many] = deviceMap(maps.at(many).toMap()["uuid"].toString(), "changed");
    const QByteArray after = serverList(maps);
    maps.clear();

    TestDevices devices;
    devices.host.pushBytes(devicePushes, before);
    bool isAfter = false;
    for (auto _ : state) {
        isAfter = !isAfter;
        devices.host.pushBytes(devicePushes, isAfter ? after : before);
    }
}

void sort(benchmark::State &state)
{
    TestDevices devices;
    devices.grid.setGridScrollable(true);
    devices.host.pushBytes(devicePushes, serverList(deviceMaps(many)));
    int column = ListDisplayOptions::Name;
    for (auto _ : state) {
        column = column == ListDisplayOptions::Version ? ListDisplayOptions::OnlineStatus : column + 1;
        devices.model.toggleSort(ListDisplayOptions::Value(column));
    }
}

// The host's answer as bytes, so that only reading it counts.
class SearchHost : public FakeHost
{
public:
    SearchHost()
    {
        MessageWriter reply;
        reply.writeByte(0);
        reply.writeValue(deviceMaps(many));
        m_reply = reply.bytes();
    }
    void send(const QString &channel, QByteArrayView message, Answer answer) override
    {
        if (channel == QLatin1StringView("com.ostrane.viewer/searchMenu"))
            answer(m_reply);
        else
            FakeHost::send(channel, message, answer);
    }

private:
    QByteArray m_reply;
};

void typeALetter(benchmark::State &state)
{
    SearchHost host;
    TestDevices devices;
    DazozevToDeviceService connecting(host);
    AppNavigationViewModel navigation(host, devices.account.analytics);
    SearchMenuModel search(host, devices.model, devices.filters, connecting, navigation, devices.account.analytics);
    bool isLonger = false;
    for (auto _ : state) {
        isLonger = !isLonger;
        search.setSearchText(isLonger ? "of" : "o");
        benchmark::DoNotOptimize(search.showDazozevToAddressItem());
    }
}

const bool registered = registerFigure({"10,000 devices: the first push, in the models", 1.5, firstPush, oneFrame})
    && registerFigure({"10,000 devices: a later push, in the models", 0.7, laterPush, oneFrame})
    && registerFigure({"50,000 devices: a push with one change, in the models", 4, oneChange, oneFrame})
    && registerFigure({"10,000 devices: a sort, in the models", 0.5, sort, oneFrame})
    && registerFigure({"10,000 devices: a letter typed into the search", 0.7, typeALetter, oneFrame});

} // namespace
