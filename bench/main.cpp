#include "Figure.h"

#include "shell/base/UsedTypes.h"

#include <QGuiApplication>
#include <QQuickWindow>

#include <cstdio>
#include <map>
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
            const bool isMedian = run.run_type == Run::RT_Aggregate && run.aggregate_name == "median";
            if (isMedian || (run.run_type == Run::RT_Iteration && runs.size() == 1))
                times[run.run_name.function_name] = {run.GetAdjustedRealTime(), run.GetAdjustedCPUTime()};
        }
    }

    // In milliseconds.
    struct Time
    {
        double real = 0;
        double cpu = 0;
    };
    std::map<std::string, Time> times;
};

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
    registerUsedTypes();
    QGuiApplication application(argc, argv);

    const std::string wanted = argc > 1 ? argv[1] : "";
    const auto isWanted = [&](const Figure &figure) {
        return std::string(figure.name).find(wanted) != std::string::npos;
    };
    const auto add = [](const std::string &name, void (*function)(benchmark::State &), Figure::Measure measure) {
        auto *run = benchmark::RegisterBenchmark(name.c_str(), function);
        // Two starts of the same program differ by a third.
        const int repetitions = measure == Figure::Count ? 1 : measure == Figure::OwnTime ? 25 : 9;
        run->Unit(benchmark::kMillisecond)->Repetitions(repetitions);
        if (function == oneFrame.run || measure != Figure::RoundTime)
            run->UseManualTime()->Iterations(1);
        else
            run->UseRealTime()->MeasureProcessCPUTime()->MinTime(0.1);
    };
    for (const Figure &figure : figures()) {
        if (isWanted(figure)) {
            add(std::string(figure.name) + "/floor", figure.floor.run, figure.measure);
            add(figure.name, figure.measured, figure.measure);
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
        const Times::Time time = times.times[figure.name];
        const double measured = figure.floor.run == oneFrame.run ? time.cpu : time.real;
        const double floor = times.times[std::string(figure.name) + "/floor"].real;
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
