/*
 * Reads one element of a round from the host's record, keeps the user's answer, and renders it in
 * two ways: response() for the host and record() for the reader. The record is positional, with a
 * common beginning and a tail that depends on the kind, so items have to be read in exactly this
 * order. The user's changes emit edited, the host's emit switched.
 */
#include "UiElement.h"

#include "platform/link/MethodChannel.h"

namespace {

// As long for one letter as for twenty.
const QString hidden(8, QChar(0x2022));

// The items of one record, in their order.
class Items
{
public:
    // Opening the list gives the number of its items, which the other methods count down.
    explicit Items(MessageReader &record) : m_record(record), m_left(record.beginList()) {}

    template <typename Type> Type next()
    {
        // Checked before reading, so that a short record fails here instead of running into
        // whatever follows it in the message.
        if (m_left-- <= 0)
            throw MessageError(QStringLiteral("Expected an element with more items"));
        return readAs<Type>(m_record);
    }
    template <typename Type> void ignore() { next<Type>(); }
    QStringList rest()
    {
        QStringList texts;
        while (m_left > 0)
            texts.append(next<QString>());
        return texts;
    }
    // Skips what the kind has no use for, so a record may carry additional items at its end.
    void end()
    {
        for (; m_left > 0; --m_left)
            m_record.skip();
        m_record.end();
    }

private:
    MessageReader &m_record;
    qsizetype m_left;
};

using Text = std::optional<QString>;

} // namespace

UiElement::UiElement(MessageReader &record)
{
    Items items(record);
    const int kind = items.next<int>();
    // Checked before the cast, because the kind decides how the rest is read.
    if (kind < Edit || kind > Message)
        throw MessageError(QStringLiteral("Expected an element of a kind from 1 to 5, but got %1").arg(kind));
    m_kind = Kind(kind);
    m_name = items.next<QString>();
    // Ignored items still have to be read, or the label would be taken from the wrong place.
    items.ignore<Text>();
    items.ignore<Text>();
    // Only these two kinds must have a label; for the others a missing one becomes an empty text.
    m_label = m_kind == Check || m_kind == Message ? items.next<QString>() : items.next<Text>().value_or(QString());
    switch (m_kind) {
    case Edit:
        m_plainText = items.next<bool>();
        items.ignore<Text>();
        items.ignore<Text>();
        m_text = items.next<Text>().value_or(QString());
        break;
    case Choice:
        // A choice has a bool before its index, which a list lacks.
        items.ignore<bool>();
        m_index = items.next<int>();
        m_options = items.rest();
        break;
    case List:
        m_index = items.next<int>();
        m_options = items.rest();
        break;
    case Check:
        m_checked = items.next<bool>();
        break;
    case Message:
        break;
    }
    items.end();
}

void UiElement::setSwitches(bool enabled, bool visible)
{
    m_enabled = enabled;
    m_visible = visible;
    // Separate from edited, on which the model asks the host again: an update from the host thus
    // doesn't lead to another question.
    emit switched();
}

void UiElement::setText(const QString &text)
{
    m_text = text;
    emit edited();
}

void UiElement::choose(int index)
{
    m_index = index;
    emit edited();
}

void UiElement::check(bool checked)
{
    m_checked = checked;
    emit edited();
}

QVariantList UiElement::response() const
{
    switch (m_kind) {
    case Edit:
        return values(int(m_kind), m_name, m_text);
    case Choice:
        // Sends the option's text beside its index. For an index outside the options, such as -1,
        // value() gives an empty text.
        return values(int(m_kind), m_name, m_index, m_options.value(m_index));
    case List:
        return values(int(m_kind), m_name, m_index);
    case Check:
        return values(int(m_kind), m_name, m_checked);
    case Message:
        break;
    }
    return {};
}

QStringList UiElement::record() const
{
    QStringList lines;
    switch (m_kind) {
    case Edit:
        lines = {m_label, m_plainText ? m_text : hidden};
        break;
    case Choice:
    case List:
        lines = {m_label, m_options.value(m_index)};
        break;
    case Check:
        lines = {QChar(m_checked ? 0x2713 : 0x2717) + QStringLiteral(" ") + m_label};
        break;
    case Message:
        lines = {m_label};
        break;
    }
    // A missing label or an empty answer leaves no blank line in the record.
    lines.removeAll(QString());
    return lines;
}
