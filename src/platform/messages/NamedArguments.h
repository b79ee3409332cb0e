#pragma once

#include <QVariantMap>

#include <initializer_list>

// The named values of a call from the host, each taken only as the type that it must have. What is wrong with one is
// said by its name and type, never by what it holds: that may be somebody's secret.
class NamedArguments
{
public:
    explicit NamedArguments(const QVariant &argument);

    QString text(const char *name) const;
    // From 0 to `last`.
    int index(const char *name, int last) const;

    // Each of these may be missing, which makes an invalid QVariant.
    QVariant optionalText(const char *name) const;
    QVariant optionalInteger(const char *name) const;
    QVariant optionalBool(const char *name) const;

private:
    QVariant find(const char *name, const char *expected, std::initializer_list<int> types) const;
    static QVariant required(const QVariant &value, const char *name);

    QVariantMap m_values;
};
