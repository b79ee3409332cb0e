/*
 * Takes a call's arguments out of a map by name and checks their types. The lookups go through
 * find(), which refuses a wrong type; text() and index() then pass the result to required(), which
 * refuses a missing one.
 */
#include "NamedArguments.h"

#include "MessageError.h"

#include <algorithm>

NamedArguments::NamedArguments(const QVariant &argument) : m_values(argument.toMap())
{
    // The type must match exactly: one that toMap() could convert is refused too.
    if (argument.typeId() != QMetaType::QVariantMap)
        throw MessageError(QStringLiteral("Expected a map with texts as keys"));
}

QString NamedArguments::text(const char *name) const
{
    return required(optionalText(name), name).toString();
}

int NamedArguments::index(const char *name, int last) const
{
    const qlonglong value = required(optionalInteger(name), name).toLongLong();
    // Compared before narrowing, since 4294967296 would turn into 0 as an int.
    if (value < 0 || value > last)
        throw MessageError(
            QStringLiteral("Expected a number from 0 to %1 as \"%2\"").arg(last).arg(QLatin1String(name)));
    return int(value);
}

QVariant NamedArguments::optionalText(const char *name) const
{
    return find(name, "a text", {QMetaType::QString});
}

QVariant NamedArguments::optionalInteger(const char *name) const
{
    return find(name, "an integer", {QMetaType::Int, QMetaType::LongLong});
}

QVariant NamedArguments::optionalBool(const char *name) const
{
    return find(name, "a boolean", {QMetaType::Bool});
}

QVariant NamedArguments::find(const char *name, const char *expected, std::initializer_list<int> types) const
{
    // An absent name gives an invalid QVariant, so it skips the type check and a value stored as
    // invalid looks just the same.
    const QVariant value = m_values.value(QLatin1String(name));
    if (value.isValid() && std::find(types.begin(), types.end(), value.typeId()) == types.end())
        throw MessageError(QStringLiteral("Expected %1 as \"%2\"").arg(QLatin1String(expected), QLatin1String(name)));
    return value;
}

QVariant NamedArguments::required(const QVariant &value, const char *name)
{
    if (!value.isValid())
        throw MessageError(QStringLiteral("Expected a value for \"%1\"").arg(QLatin1String(name)));
    return value;
}
