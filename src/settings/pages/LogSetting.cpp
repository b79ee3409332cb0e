#include "LogSetting.h"

namespace {

const QString parameterName = QStringLiteral("Log");

}

void LogSetting::componentComplete()
{
    connect(m_settings, &SettingsCubit::stateChanged, this, &LogSetting::follow);
    connect(m_settings, &SettingsCubit::writeRefused, this, [this](const QString &name) {
        if (name != parameterName)
            return;
        m_isRead = false;
        follow();
    });
    follow();
}

// The choice is taken from the store once. From then on it is what people chose: a text of their own may be the default.
void LogSetting::follow()
{
    const SettingsParameters::Parameter &parameter = m_settings->params().find(parameterName);
    if (m_isRead || !m_settings->isKnown() || !parameter)
        return;
    m_isRead = true;
    m_text = parameter->value;
    m_option = m_text == parameter->defaultValue ? DefaultLog : m_text == m_debugValue ? DebugLog : CustomLog;
    emit changed();
}

void LogSetting::choose(Option option)
{
    m_option = option;
    const SettingsParameters::Parameter &parameter = m_settings->params().find(parameterName);
    if (option == DefaultLog)
        write(parameter ? parameter->defaultValue : QString());
    else
        write(option == DebugLog ? m_debugValue : m_text);
}

void LogSetting::write(const QString &text)
{
    m_text = text;
    emit changed();
    m_settings->setParam(parameterName, text);
}
