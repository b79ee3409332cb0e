#pragma once

#include <QString>

class QVariant;

// What the host calls the type of a value, for errors that say which one it sent.
QString valueTypeName(const QVariant &value);
// The value itself, as the host would print it.
QString valueText(const QVariant &value);
