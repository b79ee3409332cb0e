#pragma once

#include <QByteArray>

#include <cstring>

// Empties a buffer that may have held a secret, and keeps its memory for the next use.
inline void wipe(QByteArray &bytes)
{
    if (!bytes.isEmpty())
        ::explicit_bzero(bytes.data(), size_t(bytes.size()));
    bytes.resize(0);
}
