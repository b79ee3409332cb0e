#pragma once

#include <QStringList>

// What somebody saw and chose: names, in the folder that was shown. Whatever happens to the listing afterwards, a file of
// another name or another folder can't take the place of one of these.
struct FileChoice
{
    QString path;
    QStringList names;
};
