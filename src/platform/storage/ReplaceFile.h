#pragma once

#include <QByteArrayView>
#include <QString>

#include <optional>

// Gives a file its new contents, whole or not at all. When that fails, the old ones are still there and the system's
// reason comes back.
std::optional<QString> replaceFile(const QString &path, QByteArrayView contents);
