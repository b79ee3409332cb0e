#pragma once

#include <QList>

#include <optional>

class MethodCall;

// Sizes and places come from the host as lists of integers. Anything else, also a list of another length, gives nothing
// and leaves a line on the console that names the receiver.
std::optional<QList<qint64>> readIntegerList(const char *receiver, const MethodCall &call,
                                             std::optional<qsizetype> length = {});
