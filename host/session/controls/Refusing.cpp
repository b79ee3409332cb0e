/*
 * Adds a console command that makes the next request checked by Refusing fail.
 */
#include "Refusing.h"

#include "host/console/Command.h"

namespace {

const Command refuse("refuse", "refuse what a control of the session asks for next",
                     [](Refusing &refusing, const QString &) { refusing.refuseNext(); });

} // namespace
