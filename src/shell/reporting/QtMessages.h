#pragma once

class LogService;

// Has everything that Qt and this program's own diagnostics say stand in the host's log too, under the tag "Qt". The
// console keeps it as well, since some of it comes before there is a host that listens.
void reportQtMessages(LogService &log);
