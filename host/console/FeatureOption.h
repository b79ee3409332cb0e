#pragma once

#include <QList>
#include <QString>

struct Options;

// An option of the host's command line that belongs to a feature. Like a Command, a constant in the feature's .cpp is
// all it takes.
class FeatureOption
{
public:
    // An option with a value names what that is. `windowArgument` is given to the main window when the option is set.
    FeatureOption(const char *name, const char *help, const char *valueName = "", const char *windowArgument = "");
    Q_DISABLE_COPY_MOVE(FeatureOption)

    static const QList<const FeatureOption *> &all();

    bool isSet(const Options &options) const;
    // As it was typed: the feature says what it can't use.
    QString value(const Options &options) const;

    const QString name;
    const QString help;
    const QString valueName;
    const QString windowArgument;
};
