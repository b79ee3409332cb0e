#pragma once

#include <QObject>

#include <optional>

#include <QtQml/qqmlregistration.h>

// What a folder can be sorted by.
namespace FileViewSortKeys {
Q_NAMESPACE
QML_ELEMENT
enum Key { Name, Size, LastModified };
Q_ENUM_NS(Key)
} // namespace FileViewSortKeys

// How the host has sorted a folder. Which direction the flag stands for is the host's.
struct FileViewSort
{
    std::optional<FileViewSortKeys::Key> key;
    bool flag = false;

    friend bool operator==(const FileViewSort &, const FileViewSort &) = default;
};
