#pragma once

#include <QSet>
#include <QString>

#include <stdexcept>
#include <variant>
#include <vector>

// What a translator has to mend, in words.
class CatalogueError : public std::runtime_error
{
public:
    explicit CatalogueError(const QString &what) : std::runtime_error(what.toStdString()) {}
};

struct Argument
{
    QString name;
};

struct Choice;

// Text, an argument's place, or a choice between texts.
using Piece = std::variant<QString, Argument, Choice>;
using Message = std::vector<Piece>;

struct Case
{
    QString when; // "=0", a plural category, a value to select, or "other"
    Message text;
};

struct Choice
{
    enum Kind { Plural, Select };

    QString argument;
    Kind kind;
    std::vector<Case> cases;
};

// Takes a text in ICU's message syntax apart. Only "{", "}" and, in a plural text, "#" mean something in it: an
// apostrophe is an apostrophe.
Message parseMessage(const QString &text);

QSet<QString> argumentsOf(const Message &message);
