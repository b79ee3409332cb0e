/*
 * Registers each option in one list as it is constructed, and looks up by name what the parsed
 * Options hold for it.
 */
#include "FeatureOption.h"

#include "host/Options.h"

namespace {

// Static in the function, so that constants in other files can register before this file's own are
// made.
QList<const FeatureOption *> &options()
{
    static QList<const FeatureOption *> all;
    return all;
}

} // namespace

FeatureOption::FeatureOption(const char *name, const char *help, const char *valueName, const char *windowArgument)
    : name(QString::fromUtf8(name)), help(QString::fromUtf8(help)), valueName(QString::fromUtf8(valueName)),
      windowArgument(QString::fromUtf8(windowArgument))
{
    options().append(this);
}

const QList<const FeatureOption *> &FeatureOption::all()
{
    return options();
}

bool FeatureOption::isSet(const Options &options) const
{
    return options.ofFeatures.contains(name);
}

QString FeatureOption::value(const Options &options) const
{
    return options.ofFeatures.value(name);
}
