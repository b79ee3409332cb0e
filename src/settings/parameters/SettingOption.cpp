#include "SettingOption.h"

#include "l10n/AppLocalizations.h"
#include "platform/messages/NativeTypes.h"

#include <algorithm>

namespace {

using Texts = AppLocalizations;

struct NamedValue
{
    const char *parameter;
    const char *value;
    QString (AppLocalizations::*name)() const;
};

// These alone are offered, in this order. Only of the themes the host says which there are.
const NamedValue namedValues[] = {
    {"Theme", "System", &Texts::settings_appearance_theme_system_pref},
    {"Theme", "Light", &Texts::settings_appearance_theme_light},
    {"Theme", "Dark", &Texts::settings_appearance_theme_dark},
    {"DisconnectAction", "None", &Texts::disconnect_do_nothing},
    {"DisconnectAction", "Lock", &Texts::disconnect_lock},
    {"DisconnectAction", "Logoff", &Texts::disconnect_logoff},
    {"Encryption", "Server", &Texts::encryption_let_server_choose},
    {"Encryption", "AlwaysMaximum", &Texts::encryption_always_maximum},
    {"Encryption", "AlwaysOn", &Texts::encryption_always_on},
    {"Quality", "Auto", &Texts::picture_quality_auto},
    {"Quality", "High", &Texts::picture_quality_high},
    {"Quality", "Medium", &Texts::picture_quality_medium},
    {"Quality", "Low", &Texts::picture_quality_low},
};

// Of a value without an option the value itself.
QString optionName(const QList<SettingOption> &options, const QString &value)
{
    const auto option = std::find_if(options.begin(), options.end(),
                                     [&value](const SettingOption &each) { return each.value == value; });
    return option == options.end() ? value : option->name;
}

} // namespace

QList<SettingOption> rawOptions(const SettingsParameter &parameter)
{
    if (parameter.type == QLatin1StringView("bool"))
        return {{QStringLiteral("1"), QStringLiteral("True")}, {QStringLiteral("0"), QStringLiteral("False")}};
    QList<SettingOption> options;
    for (const QString &value : parameter.allowedValues)
        options.append({value, value});
    return options;
}

QList<SettingOption> namedOptions(const QString &name, const SettingsParameter *parameter,
                                  const AppLocalizations &locale)
{
    QList<SettingOption> named;
    for (const NamedValue &each : namedValues) {
        if (name == QLatin1StringView(each.parameter))
            named.append({QString::fromLatin1(each.value), (locale.*each.name)()});
    }
    if (name == QLatin1StringView("PasswordMasterTimeout")) {
        for (const int minutes : {15, 30, 45, 60})
            named.append({QString::number(minutes * 60), locale.minutes(minutes)});
    }
    const bool isTheme = name == QLatin1StringView("Theme") && parameter && !parameter->allowedValues.isEmpty();
    if (!parameter || (!named.isEmpty() && !isTheme))
        return named;
    QList<SettingOption> options = rawOptions(*parameter);
    for (SettingOption &option : options)
        option.name = optionName(named, option.value);
    return options;
}
