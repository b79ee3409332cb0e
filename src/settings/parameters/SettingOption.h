#pragma once

#include <QList>
#include <QString>

class AppLocalizations;
struct SettingsParameter;

// One choice of a drop-down: what is written, and what people read.
struct SettingOption
{
    QString value;
    QString name;
};

// As the host gives them, without a name of ours.
QList<SettingOption> rawOptions(const SettingsParameter &parameter);
// With the names that the program has for them, if it has any. The store may lack the parameter (null).
QList<SettingOption> namedOptions(const QString &name, const SettingsParameter *parameter,
                                  const AppLocalizations &locale);
