#pragma once

#include <benchmark/benchmark.h>

// A promise about speed: `measured` takes at most `atMost` times as long as `floor`.
struct Figure
{
    const char *name;
    double atMost;
    void (*measured)(benchmark::State &);
    void (*floor)(benchmark::State &);
};

bool registerFigure(const Figure &figure);

// Where the floor is what a person sees: one frame at 60 a second.
void oneFrame(benchmark::State &state);
