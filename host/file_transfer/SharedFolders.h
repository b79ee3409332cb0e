#pragma once

#include <QString>
#include <QTemporaryDir>

#include <optional>

// The files of the two computers of one session: two real folders, made for it when somebody first looks at them, and gone
// with it. Nothing else of this computer's can be reached.
class SharedFolders
{
public:
    // Of the folder with everything that the computer has.
    QString root(bool isLocal) { return folder(isLocal ? "local" : "remote"); }
    // For files that haven't arrived as a whole.
    QString arrivals() { return folder("arrivals"); }

private:
    QString folder(const char *name);
    void fill();

    std::optional<QTemporaryDir> m_folder;
};
