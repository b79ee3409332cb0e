#include "QtMessages.h"

#include "LogService.h"

#include <QCoreApplication>
#include <QThread>

namespace {

LogService *hostLog = nullptr;
QtMessageHandler console = nullptr;

int levelOf(QtMsgType type)
{
    switch (type) {
    case QtDebugMsg:
        return 100;
    case QtInfoMsg:
    case QtWarningMsg:
        return 30;
    case QtCriticalMsg:
    case QtFatalMsg:
        break;
    }
    return 0;
}

void report(QtMsgType type, const QMessageLogContext &context, const QString &message)
{
    console(type, context, message);
    // Telling the host can itself lead to a message, which must not lead to the next. Aligned like what follows it in the
    // program: where the code ends just before a page does, the linker mold parts them, and the program can't be loaded.
    alignas(16) static thread_local bool isReporting = false;
    if (isReporting || !QCoreApplication::instance())
        return;
    isReporting = true;
    const auto tell = [level = levelOf(type), message] { hostLog->logMsg(level, QStringLiteral("Qt"), message); };
    if (QThread::currentThread() == QCoreApplication::instance()->thread())
        tell();
    else
        QMetaObject::invokeMethod(QCoreApplication::instance(), tell, Qt::QueuedConnection);
    isReporting = false;
}

} // namespace

QtMessages::QtMessages(LogService &log)
{
    hostLog = &log;
    console = qInstallMessageHandler(report);
}

QtMessages::~QtMessages()
{
    qInstallMessageHandler(console);
}
