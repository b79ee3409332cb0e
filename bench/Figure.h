#pragma once

#include <benchmark/benchmark.h>

// A promise about speed or memory: `measured` takes at most `atMost` times as much as `floor`.
struct Figure
{
    // The time of one round; or what the functions set as the round's time: seconds, thousands of megabytes, or a count
    // that must stay within `atMost` of its floor's.
    enum Measure { RoundTime, OwnTime, Memory, Count };

    // The least that anybody could do instead.
    struct Floor
    {
        const char *what;
        void (*run)(benchmark::State &);
    };

    const char *name;
    double atMost;
    void (*measured)(benchmark::State &);
    Floor floor;
    Measure measure = RoundTime;
};

bool registerFigure(const Figure &figure);

// What a person sees, at 60 a second.
extern const Figure::Floor oneFrame;
