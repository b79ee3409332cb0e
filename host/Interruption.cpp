/*
 * Turns a signal of the system into one of the event loop: the handler writes a byte into a pipe,
 * and a notifier at its other end emits asked().
 */
#include "Interruption.h"

#include <csignal>

#include <fcntl.h>
#include <unistd.h>

namespace {

int ends[2];

int openPipe()
{
    // Non-blocking, so that a full pipe makes the handler's write fail instead of hanging the
    // program.
    if (pipe2(ends, O_CLOEXEC | O_NONBLOCK) != 0)
        qFatal("No pipe for signals");
    return ends[0];
}

// All that is safe here.
void tell(int)
{
    const char byte = 0;
    [[maybe_unused]] const ssize_t written = write(ends[1], &byte, 1);
}

} // namespace

Interruption::Interruption() : m_notifier(openPipe(), QSocketNotifier::Read)
{
    connect(&m_notifier, &QSocketNotifier::activated, this, [this] {
        // The byte stays in the pipe and would wake the notifier again and again.
        m_notifier.setEnabled(false);
        emit asked();
    });
    for (int signal : {SIGINT, SIGTERM, SIGHUP})
        std::signal(signal, tell);
}
