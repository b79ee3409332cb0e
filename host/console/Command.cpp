/*
 * Keeps the commands by name in one registry, which each constructor fills and find() and help()
 * read. It holds plain pointers to the commands, so they must outlive its use.
 */
#include "Command.h"

#include <QMap>

namespace {

// Made by the first command, whichever file that stands in.
QMap<QString, const Command *> &commands()
{
    static QMap<QString, const Command *> all;
    return all;
}

} // namespace

Command::Command(const char *usage, const char *help, Run run)
    : m_usage(QString::fromUtf8(usage)), m_help(QString::fromUtf8(help)), m_run(std::move(run))
{
    // The name is the usage up to its first space: "lose NAME" is found as "lose".
    const QString name = m_usage.section(u' ', 0, 0);
    if (commands().contains(name))
        qFatal("There are two commands called %s", qPrintable(name));
    commands().insert(name, this);
}

const Command *Command::find(const QString &name)
{
    return commands().value(name);
}

QString Command::help()
{
    QString lines;
    for (const Command *command : std::as_const(commands()))
        lines += QStringLiteral("  %1 %2\n").arg(command->m_usage, -20).arg(command->m_help);
    return lines;
}
