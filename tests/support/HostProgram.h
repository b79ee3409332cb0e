#pragma once

#include "support/TestProgram.h"

// The bundled host as people start it, with the real windows, operated by its console.
class HostProgram : public TestProgram
{
public:
    explicit HostProgram(const QStringList &arguments = {});
    // A command that failed fails the test.
    ~HostProgram();

    // Carries the commands out, one a line, and then lists the windows. Gives what is printed until the text is there, which
    // by itself is the list's first line.
    QString answer(const QByteArray &commands, const QString &until = QStringLiteral("main\n"));
    // The processes of its windows.
    QList<qint64> windows() const;
};
