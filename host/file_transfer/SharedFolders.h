#pragma once

#include <QString>
#include <QTemporaryDir>

#include <optional>

// The files of the demo's computers: a real folder for each, made when somebody first looks at it, and gone with the host.
// Nothing else of this computer's can be reached.
class SharedFolders
{
public:
    // Of the folder with everything that a computer has. All sessions share this one, which has no id: so a file gets
    // from one remote computer to another.
    QString root(const QString &computer = {});
    // For files that haven't arrived as a whole.
    QString arrivals();

private:
    QString path(const QString &name);

    std::optional<QTemporaryDir> m_folder;
};
