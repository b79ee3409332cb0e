#pragma once

#include "platform/link/HostLink.h"

#include <memory>

#include <sys/socket.h>

// Both ends of a link, a window's and its host's, in one process.
struct LinkPair
{
    LinkPair()
    {
        int ends[2];
        if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0)
            qFatal("No socket pair for the test");
        window = std::make_unique<HostLink>(ends[0]);
        host = std::make_unique<HostLink>(ends[1]);
        window->start();
        host->start();
    }
    std::unique_ptr<HostLink> window;
    std::unique_ptr<HostLink> host;
};
