/*
 * Measures the file list of a session with 20,000 files, and what the progress of 200 transfers
 * costs. Encoded pushes go through windowHost() into the models, and FilesWindow::show() draws
 * right after each. Where a round has to reverse the one before, inTurns() switches between two
 * states. The progress figure reports processor time that it takes itself, since most of its
 * second is spent waiting.
 */
#include "DrawnWindow.h"
#include "Figure.h"

#include "connection/PromptModels.h"
#include "platform/messages/MessageWriter.h"
#include "session/SessionModels.h"
#include "support/WindowHost.h"

#include <QElapsedTimer>
#include <QEventLoop>
#include <QTimer>

#include <ctime>

namespace {

constexpr int many = 20'000;
const QString pushes = QStringLiteral("com.ostrane.viewer/fopsData");

QByteArray push(const char *method, const QVariant &argument)
{
    MessageWriter call;
    call.writeString(QLatin1StringView(method));
    call.writeValue(argument);
    return call.bytes();
}

// Every `step`th of the files.
QByteArray listing(int step = 1, bool isBackwards = false)
{
    QVariantList list = values(true, true, QString("home"));
    // The last value is the number of files that follow and has to agree with the loop: a step of
    // 2 gives 20,000 / 2 = 10,000. That works for steps that divide `many`.
    list << QVariant() << "name" << isBackwards << many / step;
    for (int i = 0; i < many; i += step) {
        // With a step of 1, the numbers run from 0 to 19,999 forwards, and from 20,000 down to 1
        // backwards.
        const int number = isBackwards ? many - i : i;
        // Four values for each file. The number is padded to five digits, so 7 becomes "Picture
        // 00007.jpg" and the names sort as text in the order of their numbers.
        list << QString("Picture %1.jpg").arg(number, 5, 10, QChar(u'0')) << false << 1000 + number
             << Q_INT64_C(133500000000000000);
    }
    return push("directoryChanged", list);
}

// The file-transfer window over a session.
class FilesWindow : public DrawnWindow
{
public:
    FilesWindow()
    {
        // Static, so the first window builds the models and later ones share them, along with the
        // listing that was shown last.
        static PromptModels prompts(windowHost());
        static SessionModels models(windowHost());
        m_files = &models.module.files;
        load(R"(
            import QtQuick.Templates as T
            import Ostrane.Session
            T.ApplicationWindow { width: 800; height: 760; FileManagerContent { anchors.fill: parent } })");
    }
    void show(const QByteArray &push)
    {
        windowHost().pushBytes(pushes, push);
        draw();
    }
    FileView &files() { return *m_files->localView(); }

private:
    FileManagerModel *m_files;
};

// `start` must be the state that belongs to false: isSecond is flipped before the first act, which
// therefore gets true.
template <typename Do> void inTurns(benchmark::State &state, const QByteArray &start, Do act)
{
    FilesWindow window;
    // With a step of `many` the listing has a single file. It makes `start` a real change even if
    // the models still hold those same files from an earlier function.
    window.show(listing(many));
    window.show(start);
    bool isSecond = false;
    for (auto _ : state) {
        isSecond = !isSecond;
        act(window, isSecond);
    }
}

void openFolder(benchmark::State &state)
{
    const QByteArray full = listing();
    const QByteArray empty =
        push("directoryChanged", values(true, true, QString()) << QVariant() << "name" << false << 0);
    FilesWindow window;
    for (auto _ : state) {
        window.show(full);
        // Going back to the empty folder is off the clock, so each round fills the list from
        // nothing.
        state.PauseTiming();
        window.show(empty);
        state.ResumeTiming();
    }
}

void sortFolder(benchmark::State &state)
{
    const QByteArray lists[] = {listing(), listing(1, true)};
    inTurns(state, lists[0], [&](FilesWindow &window, bool isSecond) { window.show(lists[isSecond]); });
}

// Every second file goes, and comes again.
void changeFolder(benchmark::State &state)
{
    const QByteArray lists[] = {listing(), listing(2)};
    inTurns(state, lists[0], [&](FilesWindow &window, bool isSecond) { window.show(lists[isSecond]); });
}

void select(benchmark::State &state)
{
    inTurns(state, listing(), [](FilesWindow &window, bool isSecond) {
        // The file pressed must be in the list under exactly this name; listing() creates it at i
        // = 10,000.
        if (isSecond)
            window.files().selectAll();
        else
            window.files().press("Picture 10000.jpg", Qt::MetaModifier);
        window.draw();
    });
}

void scroll(benchmark::State &state)
{
    FilesWindow window;
    window.show(listing());
    // Only after show(), as longest() goes by content heights, which need the files.
    QQuickItem &list = window.longest();
    int step = 0;
    for (auto _ : state) {
        list.setProperty("contentY", 60 * ++step);
        window.draw();
    }
}

// What a second of it costs, drawn as it comes.
void progress(benchmark::State &state)
{
    constexpr int transfers = 200;
    constexpr int timesASecond = 10;
    FilesWindow window;
    for (auto _ : state) {
        // All 10 × 200 = 2,000 messages are encoded before the clocks are read. Transfer i of a
        // step lies at step * 200 + i, the place from which the loop below takes it.
        std::vector<QByteArray> steps;
        for (int step = 0; step < timesASecond; ++step) {
            for (int i = 0; i < transfers; ++i)
                steps.push_back(
                    push("transferProgress", values(0, i, QString("File %1").arg(i), 1'000'000, step * 100'000)));
        }
        // Processor time, so waiting costs nothing here. QElapsedTimer measures real time and only
        // sets the pace.
        const std::clock_t before = std::clock();
        QElapsedTimer time;
        time.start();
        for (int step = 0; step < timesASecond; ++step) {
            for (int i = 0; i < transfers; ++i)
                windowHost().pushBytes(pushes, steps[step * transfers + i]);
            QEventLoop untilNext;
            // Each step has a deadline counted from the start, so delays don't add up. If step 0
            // is done after 30 ms, the wait is 100 - 30 = 70 ms. A late step waits 0 ms, but its
            // event loop still runs.
            QTimer::singleShot(std::max(0, int((step + 1) * 1000 / timesASecond - time.elapsed())), &untilNext,
                               &QEventLoop::quit);
            untilNext.exec();
        }
        state.SetIterationTime(double(std::clock() - before) / CLOCKS_PER_SEC);
    }
}

// A fixed floor of one second: with the limit of 0.1, progress may take 0.1 seconds of processor
// time for each second.
void oneSecond(benchmark::State &state)
{
    for (auto _ : state)
        state.SetIterationTime(1);
}

const bool registered =
    registerFigure({"20,000 files: a folder opened, drawn", 1, openFolder, oneFrame})
    && registerFigure({"20,000 files: sorted the other way round, drawn", 1, sortFolder, oneFrame})
    && registerFigure({"20,000 files: every second one gone or back, drawn", 2, changeFolder, oneFrame})
    && registerFigure({"20,000 files: all of them selected, drawn", 1, select, oneFrame})
    && registerFigure({"20,000 files: a step of the wheel", 1, scroll, oneFrame})
    && registerFigure(
        {"progress of 200 files at once, for a second", 0.1, progress, {"that second", oneSecond}, Figure::OwnTime});

} // namespace
