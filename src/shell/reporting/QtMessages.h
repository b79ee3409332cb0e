#pragma once

#include <QtGlobal>

class LogService;

// Has everything that Qt and this program's own diagnostics say stand in the host's log too, under the tag "Qt", for as
// long as this lives. The console keeps it as well, since some of it comes when there is no host that listens.
class QtMessages
{
public:
    explicit QtMessages(LogService &log);
    ~QtMessages();
    Q_DISABLE_COPY_MOVE(QtMessages)
};
