#include "SettingsParameters.h"

#include <algorithm>
#include <tuple>

namespace {

bool saySame(const SettingsParameter &a, const SettingsParameter &b)
{
    const auto said = [](const SettingsParameter &parameter) {
        return std::tie(parameter.value, parameter.isPolicyLocked, parameter.isModified, parameter.defaultValue,
                        parameter.type, parameter.description, parameter.allowedValues);
    };
    return said(a) == said(b);
}

} // namespace

SettingsParameters::SettingsParameters(const QList<Parameter> &parameters)
{
    m_list.reserve(parameters.size());
    m_places.reserve(parameters.size());
    for (const Parameter &parameter : parameters) {
        const auto place = m_places.constFind(parameter->name);
        if (place != m_places.constEnd()) {
            m_list[*place] = parameter;
        } else {
            m_places.insert(parameter->name, m_list.size());
            m_list.append(parameter);
        }
    }
}

const SettingsParameters::Parameter &SettingsParameters::find(const QString &name) const
{
    static const Parameter none;
    const auto place = m_places.constFind(name);
    return place == m_places.constEnd() ? none : m_list.at(*place);
}

QString SettingsParameters::value(const QString &name) const
{
    const Parameter &parameter = find(name);
    return parameter ? parameter->value : QString();
}

bool SettingsParameters::isLocked(const QString &name) const
{
    const Parameter &parameter = find(name);
    return parameter && parameter->isPolicyLocked;
}

bool SettingsParameters::hasLocked() const
{
    return std::any_of(m_list.begin(), m_list.end(), [](const Parameter &each) { return each->isPolicyLocked; });
}

SettingsParameters SettingsParameters::after(const SettingsParameters &before) const
{
    SettingsParameters parameters = *this;
    for (Parameter &parameter : parameters.m_list) {
        const Parameter &old = before.find(parameter->name);
        if (old && saySame(*old, *parameter))
            parameter = old;
    }
    return parameters;
}
