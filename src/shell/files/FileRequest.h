#pragma once

#include <QString>
#include <QStringList>

// What the user is asked to choose.
struct FileRequest
{
    enum Kind { OpenFile, OpenFolder, SaveFile };

    Kind kind = OpenFile;
    QString title;
    // Where to begin; empty leaves it to the dialog.
    QString folder;
    // The name that a new file would get.
    QString fileName;
    // "jpg": the files that are offered. None means all of them.
    QStringList extensions;
};
