#pragma once

#include <QByteArrayView>
#include <QFile>
#include <QString>

#include <optional>

// Gives a file its new contents, whole or not at all. When that fails, the old ones are still there and the system's
// reason comes back. `permissions` are given to it before anything stands in it; without them it has the usual ones.
std::optional<QString> replaceFile(const QString &path, QByteArrayView contents, QFile::Permissions permissions = {});

// What can't be read may still be of use to whoever looks into it, so it is kept under another name. False when that fails.
bool setAside(const QString &path, const char *reason);
