#include "support/HostProgram.h"

#include <QFile>
#include <QRegularExpression>
#include <QTest>

HostProgram::HostProgram(const QStringList &arguments) : TestProgram(QStringLiteral("ostrane-host"), arguments)
{
}

HostProgram::~HostProgram()
{
    if (isRunning())
        write("quit\n");
}

QString HostProgram::answer(const QByteArray &commands, const QString &until)
{
    const qsizetype before = console().size();
    write(commands + "\nwindow\n");
    const auto isThere = [&] { return console().indexOf(until, before) >= 0; };
    if (!QTest::qWaitFor([&] { return isThere() || !isRunning(); }, patience) || !isThere())
        qWarning("The host never printed %s", qPrintable(until));
    // Windows without a screen say at any time what they can't do there.
    static const QRegularExpression notice(QStringLiteral("This plugin does not support .*\n"));
    return console().mid(before).remove(notice);
}

QList<qint64> HostProgram::windows() const
{
    QFile children(QStringLiteral("/proc/%1/task/%1/children").arg(processId()));
    QList<qint64> found;
    if (children.open(QIODevice::ReadOnly)) {
        for (const QByteArray &child : children.readAll().simplified().split(' '))
            found.append(child.toLongLong());
    }
    return found;
}
