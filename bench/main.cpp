#include "Figure.h"

#include <QGuiApplication>
#include <QQuickWindow>

#include <algorithm>
#include <cstdio>
#include <map>
#include <numeric>
#include <string>
#include <vector>

namespace {

std::vector<Figure> &figures()
{
    static std::vector<Figure> all;
    return all;
}

class Times : public benchmark::BenchmarkReporter
{
public:
    bool ReportContext(const Context &) override { return true; }
    void ReportRuns(const std::vector<Run> &runs) override
    {
        for (const Run &run : runs) {
            if (run.run_type != Run::RT_Iteration || run.error_occurred)
                continue;
            m_times[run.run_name.function_name].real.push_back(run.GetAdjustedRealTime());
            m_times[run.run_name.function_name].cpu.push_back(run.GetAdjustedCPUTime());
        }
    }

    // In milliseconds. Nothing if it couldn't be measured.
    struct Time
    {
        double real = qQNaN();
        double cpu = qQNaN();
    };
    Time of(const std::string &name) const
    {
        const auto rounds = m_times.find(name);
        return rounds == m_times.end() ? Time() : Time{middle(rounds->second.real), middle(rounds->second.cpu)};
    }

private:
    // The average of the middle half. What else the machine does can double a time, and the time of what stands beside it.
    static double middle(std::vector<double> times)
    {
        std::sort(times.begin(), times.end());
        const auto quarter = qsizetype(times.size() / 4);
        return std::accumulate(times.begin() + quarter, times.end() - quarter, 0.0)
            / double(times.size() - 2 * quarter);
    }

    struct Rounds
    {
        std::vector<double> real;
        std::vector<double> cpu;
    };
    std::map<std::string, Rounds> m_times;
};

// Only a frame always takes the same time.
int repetitions(const Figure &figure)
{
    switch (figure.measure) {
    case Figure::RoundTime:
        return figure.floor.run == oneFrame.run ? 9 : 60;
    case Figure::OwnTime:
        return 25;
    case Figure::Memory:
        return 9;
    case Figure::Count:
        return 1;
    }
    return 1;
}

} // namespace

bool registerFigure(const Figure &figure)
{
    figures().push_back(figure);
    return true;
}

const Figure::Floor oneFrame{"one frame", [](benchmark::State &state) {
                                 for (auto _ : state)
                                     state.SetIterationTime(1.0 / 60);
                             }};

// Prints each figure with its floor and the ratio, and fails when one isn't held.
int main(int argc, char **argv)
{
    if (qEnvironmentVariableIsEmpty("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "offscreen");
    QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    QGuiApplication application(argc, argv);

    const std::string wanted = argc > 1 ? argv[1] : "";
    const auto isWanted = [&](const Figure &figure) {
        return std::string(figure.name).find(wanted) != std::string::npos;
    };
    const auto add = [](const std::string &name, void (*function)(benchmark::State &), const Figure &figure) {
        auto *run = benchmark::RegisterBenchmark(name.c_str(), function);
        run->Unit(benchmark::kMillisecond)->Repetitions(repetitions(figure));
        if (function == oneFrame.run || figure.measure != Figure::RoundTime)
            run->UseManualTime()->Iterations(1);
        else
            run->UseRealTime()->MeasureProcessCPUTime()->MinTime(figure.floor.run == oneFrame.run ? 0.1 : 0.04);
    };
    for (const Figure &figure : figures()) {
        if (isWanted(figure)) {
            add(std::string(figure.name) + "/floor", figure.floor.run, figure);
            add(figure.name, figure.measured, figure);
        }
    }
    // They take turns, so that whatever else the machine does hits a figure and its floor alike.
    std::string inTurns = "--benchmark_enable_random_interleaving=true";
    char *options[] = {argv[0], inTurns.data(), nullptr};
    int optionCount = 2;
    benchmark::Initialize(&optionCount, options);
    Times times;
    benchmark::RunSpecifiedBenchmarks(&times);

    std::printf("%-56s %10s %10s %2s %6s %7s  %s\n", "", "", "floor", "", "ratio", "at most", "what the floor is");
    bool held = true;
    for (const Figure &figure : figures()) {
        if (!isWanted(figure))
            continue;
        // A frame lasts as long on a busy machine as on an idle one; what is measured beside it mustn't take longer.
        const Times::Time time = times.of(figure.name);
        const double measured = figure.floor.run == oneFrame.run ? time.cpu : time.real;
        const double floor = times.of(std::string(figure.name) + "/floor").real;
        if (figure.measure == Figure::Count) {
            // They were set as seconds, and come back as milliseconds.
            const double more = (measured - floor) / 1000;
            held = held && more <= figure.atMost;
            std::printf("%-56s %10.0f %10.0f %2s %6.0f %7.0f  %s%s\n", figure.name, measured / 1000, floor / 1000, "",
                        more, figure.atMost, figure.floor.what, more <= figure.atMost ? "" : "  TOO MANY");
            continue;
        }
        const double ratio = measured / floor;
        held = held && ratio <= figure.atMost;
        std::printf("%-56s %10.3f %10.3f %2s %6.2f %7.2f  %s%s\n", figure.name, measured, floor,
                    figure.measure == Figure::Memory ? "MB" : "ms", ratio, figure.atMost, figure.floor.what,
                    ratio <= figure.atMost ? "" : "  TOO MUCH");
    }
    return held ? 0 : 1;
}
