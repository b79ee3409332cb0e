#pragma once

#include <QString>

#include <memory>

struct UNumberFormatter;
struct UPluralRules;

// What the texts of every language are joined with.
class MessageCatalogue
{
public:
    // The messages without arguments, one behind the other, and where each begins. Most languages are never used: a table
    // of addresses would have to be written for each of them whenever the program starts.
    struct PlainTexts
    {
        const char16_t *texts;
        const quint32 *begins;
    };
    MessageCatalogue(const QString &localeName, PlainTexts plainTexts)
        : m_localeName(localeName), m_plainTexts(plainTexts)
    {
    }
    virtual ~MessageCatalogue() = default;
    Q_DISABLE_COPY_MOVE(MessageCatalogue)

    // "de", never "de_AT": the plural rules and the compact numbers are those of the language.
    QString localeName() const { return m_localeName; }

protected:
    QString plain(int message) const
    {
        const quint32 *begin = m_plainTexts.begins + message;
        return QString::fromRawData(reinterpret_cast<const QChar *>(m_plainTexts.texts + begin[0]),
                                    begin[1] - begin[0] - 1);
    }

    // Whether the count takes the text of a plural category: "zero", "one" and "two" also stand for exactly that many,
    // in languages that have no such category too.
    bool isPlural(qint64 count, QStringView category) const;

    // "1.2K", "1,2 mil".
    QString compact(qint64 number) const;

    // Whether a text selects a case. An enumeration's value may come with the name of its type.
    static bool selects(QStringView choice, QStringView value);

private:
    QString m_localeName;
    PlainTexts m_plainTexts;
    // Opened when the first message needs them, since most windows start without.
    mutable std::shared_ptr<UPluralRules> m_pluralRules;
    mutable std::shared_ptr<UNumberFormatter> m_compactNumbers;
};
