#pragma once

#include <QMetaEnum>
#include <QString>

#include <optional>

// An enumerator as the host and the log of views know it: its name with a small initial.
template <typename Enum> QString enumName(Enum value)
{
    QString name = QLatin1StringView(QMetaEnum::fromType<Enum>().valueToKey(int(value)));
    if (!name.isEmpty())
        name[0] = name[0].toLower();
    return name;
}

template <typename Enum> std::optional<Enum> enumNamed(QStringView name)
{
    const QMetaEnum values = QMetaEnum::fromType<Enum>();
    for (int i = 0; i < values.keyCount(); ++i) {
        if (const auto value = Enum(values.value(i)); enumName(value) == name)
            return value;
    }
    return {};
}
