#pragma once

#include <algorithm>
#include <limits>

// Rows of a picture that follow one another, from `first` up to but not including `end`.
struct RowRange
{
    int first = 0;
    int end = 0;

    // However many there are.
    static constexpr RowRange all() { return {0, std::numeric_limits<int>::max()}; }

    bool isEmpty() const { return first >= end; }
    RowRange operator&(RowRange other) const { return {std::max(first, other.first), std::min(end, other.end)}; }
    // With those between them.
    RowRange operator|(RowRange other) const
    {
        if (isEmpty() || other.isEmpty())
            return isEmpty() ? other : *this;
        return {std::min(first, other.first), std::max(end, other.end)};
    }
    friend bool operator==(RowRange, RowRange) = default;
};
