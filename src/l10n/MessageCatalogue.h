#pragma once

#include <QString>

#include <memory>

struct UNumberFormatter;
struct UPluralRules;

// What the texts of every language are joined with.
class MessageCatalogue
{
public:
    explicit MessageCatalogue(const QString &localeName) : m_localeName(localeName) {}
    virtual ~MessageCatalogue() = default;
    Q_DISABLE_COPY_MOVE(MessageCatalogue)

    // "de", never "de_AT": the plural rules and the compact numbers are those of the language.
    QString localeName() const { return m_localeName; }

protected:
    // Whether the count takes the text of a plural category: "zero", "one" and "two" also stand for exactly that many,
    // in languages that have no such category too.
    bool isPlural(qint64 count, QStringView category) const;

    // "1.2K", "1,2 mil".
    QString compact(qint64 number) const;

    // Whether a text selects a case. An enumeration's value may come with the name of its type.
    static bool selects(QStringView choice, QStringView value);

private:
    QString m_localeName;
    // Opened when the first message needs them, since most windows start without.
    mutable std::shared_ptr<UPluralRules> m_pluralRules;
    mutable std::shared_ptr<UNumberFormatter> m_compactNumbers;
};
