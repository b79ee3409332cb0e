#pragma once

#include <QByteArray>
#include <QVariant>

// JSON as the host's data files and the console use it, with the types that a message needs: 1 is an integer and 1.0 a
// floating-point number. What JSON has no notation for is an object with one key: {"$bytes": "base64"},
// {"$map": [[1, "a"]]}, {"$point": [1, 2]}, {"$parameter": {...}}, and {"$records": [...]} for a list of one type.
// Throws a MessageError when the text is no such JSON.
QVariant readTypedJson(const QByteArray &text);

// One of the host's own data files, by its name without ".json".
QVariant readData(const char *name);
