#pragma once

#include <benchmark/benchmark.h>

// A promise about speed or memory: `measured` takes at most `atMost` times as much as `floor`.
struct Figure
{
    // The time of one round; or what the functions set as the round's time: seconds, thousands of megabytes, or a count
    // that must stay within `atMost` of its floor's.
    enum Measure { RoundTime, OwnTime, Memory, Count };

    const char *name;
    double atMost;
    void (*measured)(benchmark::State &);
    void (*floor)(benchmark::State &);
    Measure measure = RoundTime;
};

bool registerFigure(const Figure &figure);

// Where the floor is what a person sees: one frame at 60 a second.
void oneFrame(benchmark::State &state);
