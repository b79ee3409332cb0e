#pragma once

#include "FileData.h"
#include "FileViewSort.h"

#include <QList>

// A folder as the host tells it: one flat list with four values for each entry.
struct DirectoryListing
{
    bool isLocal = false;
    bool showLeadingSlash = false;
    QString path;
    bool accessDenied = false;
    FileViewSort sort;
    QList<FileData> entries;

    static DirectoryListing read(MessageReader &reader);
};
