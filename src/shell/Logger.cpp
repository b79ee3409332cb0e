#include "Logger.h"

#include "Registry.h"

Logger createLogger(const QString &tag)
{
    return {tag, locate<LogService>()};
}
