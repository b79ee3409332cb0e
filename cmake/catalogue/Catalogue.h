#pragma once

#include "Message.h"

#include <QMap>
#include <QStringList>

struct Parameter
{
    enum Type { Text, Integer, CompactInteger };

    QString name;
    Type type;
};

struct Language
{
    QString code;
    QMap<QString, Message> messages;
};

// The texts of every language, each key with the same parameters in all of them.
class Catalogue
{
public:
    // Each file is held against the first one, which also says what parameters a message has. What is wrong with the
    // texts goes into `errors`, one line each; a file that can't be read at all throws.
    Catalogue(const QStringList &files, QStringList &errors);

    const QMap<QString, QList<Parameter>> &keys() const { return m_keys; }
    const std::vector<Language> &languages() const { return m_languages; }

private:
    QMap<QString, QList<Parameter>> m_keys;
    std::vector<Language> m_languages;
};
