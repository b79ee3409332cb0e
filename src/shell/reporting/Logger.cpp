/*
 * Makes a logger for a tag with the located log service.
 */
#include "Logger.h"

#include "platform/window/Shared.h"

Logger createLogger(const QString &tag)
{
    return {tag, locate<LogService>()};
}
