#pragma once

#include <QList>
#include <QObject>
#include <QString>
#include <QtQml/qqmlregistration.h>

class AppLocalizations;
struct SettingsParameter;

// One choice of a drop-down: what is written, and what people read.
class SettingOption
{
    Q_GADGET
    QML_VALUE_TYPE(settingOption)
    Q_PROPERTY(QString value MEMBER value CONSTANT)
    Q_PROPERTY(QString name MEMBER name CONSTANT)
public:
    QString value;
    QString name;

    friend bool operator==(const SettingOption &, const SettingOption &) = default;
};

// As the host gives them, without a name of ours.
QList<SettingOption> rawOptions(const SettingsParameter &parameter);
// With the names that the program has for them. It knows some parameters that the store may lack (null).
QList<SettingOption> namedOptions(const QString &name, const SettingsParameter *parameter,
                                  const AppLocalizations &locale);

// Of a value without an option the value itself.
QString optionName(const QList<SettingOption> &options, const QString &value);
