/*
 * Measures how quickly the page with 10,000 devices reacts, as a table and as cards, and how
 * quickly the quick search does. Each function builds a Page, which prepares the models of the
 * device window and loads the QML over them. Pushes, keys and property changes then alter
 * something, and draw() follows within the timed part, so a round covers the work of the models
 * and the frame together. The window isn't owned by the Page, so a function has to leave its
 * settings as it found them where others depend on them.
 */
#include "DrawnWindow.h"
#include "Figure.h"

#include "devices/DeviceWindow.h"
#include "platform/messages/MessageWriter.h"

namespace {

constexpr int many = 10000;

// A push is the method's name followed by its argument, in that order. Encoding is done outside
// the timed rounds.
QByteArray serverList(const QVariantList &devices)
{
    MessageWriter call;
    call.writeString(QLatin1StringView("updateServerList"));
    call.writeValue(devices);
    return call.bytes();
}

// The devices page and the quick search.
class Page : public DrawnWindow
{
public:
    explicit Page(bool asCards)
    {
        // All this precedes load(), which draws at once: the first frame would otherwise show the
        // list, order and view that an earlier function left in the window.
        window.host.push(devicePushes, "updateServerList", QVariantList());
        window.model.sortDevices(ListDisplayOptions::Name, true);
        window.model.setViewOption(asCards);
        window.grid.setGridScrollable(true);
        load(R"(
            import QtQuick
            import QtQuick.Templates as T
            import Ostrane.Devices
            import Ostrane.LumoTheme
            T.ApplicationWindow {
                width: 1200; height: 760
                property bool isOpen: true
                id: window
                color: Theme.colors.surface
                DeviceListSubMenuBar { width: 1200 }
                Loader {
                    y: 33; width: 1200; height: 687
                    active: window.isOpen
                    sourceComponent: DeviceAccessModel.isGridView ? cards : table
                    Component { id: cards; DeviceAccessGridView {} }
                    Component { id: table; DeviceAccessListView {} }
                }
                DeviceAccessBottomBar {
                    y: 720; width: 1200
                    pages: DeviceAccessModel.isGridView ? DeviceAccessGridViewModel.pages : DeviceAccessListViewModel.pages
                }
                Rectangle {
                    width: 403; height: 301
                    visible: SearchMenuModel.isMenuShown
                    SearchMenuDevicesPage { x: 24; y: 68; width: 355; height: 221 }
                }
            })");
    }

    // The Loader's `active` follows isOpen, so false drops the table or the cards and true builds
    // them from nothing, while the models keep their devices.
    void setOpen(bool open)
    {
        view().setProperty("isOpen", open);
        draw();
    }
    // The window passes a key on to the item with active focus, so one must have it first.
    // sendEvent returns only after the key was handled, and the frame therefore shows its effect.
    void press(Qt::Key key)
    {
        QKeyEvent event(QEvent::KeyPress, key, Qt::NoModifier);
        QCoreApplication::sendEvent(&view(), &event);
        draw();
    }

    // Only a reference: destroying the Page doesn't reset the models.
    DeviceWindow &window = deviceWindow();
};

template <bool asCards> void firstPush(benchmark::State &state)
{
    const QByteArray push = serverList(deviceMaps(many));
    const QByteArray none = serverList({});
    Page page(asCards);
    for (auto _ : state) {
        page.window.host.pushBytes(devicePushes, push);
        page.draw();
        // Emptying the list and drawing it empty stay off the clock, so that every timed push
        // meets an empty page.
        state.PauseTiming();
        page.window.host.pushBytes(devicePushes, none);
        page.draw();
        state.ResumeTiming();
    }
}

template <bool asCards> void oneChange(benchmark::State &state)
{
    QVariantList maps = deviceMaps(many);
    const QByteArray before = serverList(maps);
    // The device keeps its uuid, so both lists name the same devices and only the content of one
    // differs.
    maps[0] = deviceMap(maps.first().toMap()["uuid"].toString(), "changed");
    const QByteArray after = serverList(maps);
    Page page(asCards);
    // Both lists are drawn before the clock starts, so no timed round meets one for the first
    // time. The last is `before`, which fits isAfter being false: the first round sends `after`.
    for (const QByteArray &push : {before, after, before}) {
        page.window.host.pushBytes(devicePushes, push);
        page.draw();
    }
    bool isAfter = false;
    for (auto _ : state) {
        isAfter = !isAfter;
        page.window.host.pushBytes(devicePushes, isAfter ? after : before);
        page.draw();
    }
}

template <bool asCards> void sort(benchmark::State &state)
{
    Page page(asCards);
    page.window.host.pushBytes(devicePushes, serverList(deviceMaps(many)));
    page.draw();
    int column = ListDisplayOptions::Name;
    for (auto _ : state) {
        // Goes from column to column and from Version back to OnlineStatus, so two rounds running
        // never ask for the same one. It starts after Name, by which the Page has already sorted.
        column = column == ListDisplayOptions::Version ? ListDisplayOptions::OnlineStatus : column + 1;
        page.window.model.toggleSort(ListDisplayOptions::Value(column));
        page.draw();
    }
}

template <bool asCards> void openAgain(benchmark::State &state)
{
    Page page(asCards);
    page.window.host.pushBytes(devicePushes, serverList(deviceMaps(many)));
    page.draw();
    for (auto _ : state) {
        // Closing, and the events that it leaves to be handled, are kept out of the time; only
        // building and drawing the view count.
        state.PauseTiming();
        page.setOpen(false);
        QCoreApplication::processEvents();
        state.ResumeTiming();
        page.setOpen(true);
    }
}

template <bool asCards> void scroll(benchmark::State &state)
{
    Page page(asCards);
    page.window.host.pushBytes(devicePushes, serverList(deviceMaps(many)));
    page.draw();
    // The page size is set through this model for the table and the cards alike.
    DeviceAccessListViewModel &table = locate<DeviceAccessListViewModel>();
    const int before = table.devicesPerPage();
    page.window.host.push(devicePushes, "updateUnfilteredServerCount", many);
    table.setDevicesPerPage(many);
    page.draw();
    // Looked up only after the draw with all devices on one page, because longest() compares the
    // content heights of that moment.
    QQuickItem &list = page.longest();
    int step = 0;
    for (auto _ : state) {
        // Steps of 60 that start over: rounds 1 to 29 go from 60 to 1740, and round 30 returns to
        // 0. Each round thus moves the list, and it stays near the top.
        list.setProperty("contentY", 60 * (++step % 30));
        page.draw();
    }
    // The model isn't the Page's own, so whoever uses it next gets the old page size back.
    table.setDevicesPerPage(before);
}

void openMenu(benchmark::State &state)
{
    Page page(false);
    page.window.host.pushBytes(devicePushes, serverList(deviceMaps(many)));
    page.draw();
    // QML's class names carry a generated ending after the type's name, so only the beginning is
    // compared. Should several items match, the last one keeps the focus, and the keys below go
    // there.
    for (QQuickItem *item : page.view().findChildren<QQuickItem *>()) {
        if (QLatin1StringView(item->metaObject()->className()).startsWith(QLatin1StringView("DeviceKeys")))
            item->forceActiveFocus();
    }
    page.press(Qt::Key_Down);
    for (auto _ : state) {
        page.press(Qt::Key_Menu);
        // Escape is off the clock, so that only opening the menu counts and the next round can
        // open it again.
        state.PauseTiming();
        page.press(Qt::Key_Escape);
        QCoreApplication::processEvents();
        state.ResumeTiming();
    }
}

void typeALetter(benchmark::State &state)
{
    Page page(false);
    DeviceWindow &window = page.window;
    const QVariantList found = deviceMaps(48);
    const QVariantList fewer = found.mid(20);
    // Stands in for the host's search: one letter finds all 48 devices, and a longer text the 28
    // that mid(20) leaves. Rounds therefore take 20 results away and bring them back by turns.
    window.host.answer("com.ostrane.viewer/searchMenu", "listServers",
                       [&](const QVariant &text) { return text.toString().size() > 1 ? fewer : found; });
    bool isLonger = false;
    for (auto _ : state) {
        isLonger = !isLonger;
        window.search.setSearchText(isLonger ? "of" : "o");
        page.draw();
    }
    // The search text belongs to the window and would outlast this function.
    window.search.setSearchText({});
}

// The initializer registers the figures before main() gets to run them. The chain of && keeps
// their order, and a false from one would leave out all after it.
const bool registered =
    registerFigure({"10,000 devices: the first push, drawn as a table", 2.5, firstPush<false>, oneFrame})
    && registerFigure({"10,000 devices: the first push, drawn as cards", 2.5, firstPush<true>, oneFrame})
    && registerFigure({"10,000 devices: a push with one change, drawn as a table", 1, oneChange<false>, oneFrame})
    && registerFigure({"10,000 devices: a push with one change, drawn as cards", 1, oneChange<true>, oneFrame})
    && registerFigure({"10,000 devices: a sort, drawn as a table", 1, sort<false>, oneFrame})
    && registerFigure({"10,000 devices: a sort, drawn as cards", 1, sort<true>, oneFrame})
    && registerFigure({"10,000 devices: a step of the wheel in the table", 1, scroll<false>, oneFrame})
    && registerFigure({"10,000 devices: a step of the wheel in the cards", 1, scroll<true>, oneFrame})
    && registerFigure({"10,000 devices: the menu of one", 1, openMenu, oneFrame})
    && registerFigure({"10,000 devices: the table, opened again", 4, openAgain<false>, oneFrame})
    && registerFigure({"10,000 devices: the cards, opened again", 4, openAgain<true>, oneFrame})
    && registerFigure({"a letter typed into the quick search, drawn", 1, typeALetter, oneFrame});

} // namespace
