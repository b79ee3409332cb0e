/*
 * Regroups one field's text after each edit and, on submit, empties the field and hands out the
 * bare digits if there are nine.
 */
#include "CodeField.h"

#include "CodeDigits.h"

void CodeField::edit(const QString &text, int cursor)
{
    const QString digits = CodeDigits::of(text).left(CodeDigits::count);
    // With "1234" and the cursor at 4, all four digits stand before it; the text becomes "123 - 4"
    // and the cursor moves to 7.
    const qsizetype before = std::min(CodeDigits::of(text.left(cursor)).size(), digits.size());
    m_text = CodeDigits::grouped(digits);
    // Behind the digit that it stood behind.
    m_cursor = int(CodeDigits::grouped(digits.left(before)).size());
    setHasError(false);
    emit textChanged();
}

void CodeField::submit()
{
    const QString code = CodeDigits::of(m_text);
    // One Enter too many after a code was sent.
    if (code.isEmpty() && std::exchange(m_isSent, false))
        return;
    setHasError(!CodeDigits::isComplete(code));
    if (m_hasError)
        return;
    edit({}, 0);
    m_isSent = true;
    emit submitted(code);
}

void CodeField::setHasError(bool hasError)
{
    if (m_hasError == hasError)
        return;
    m_hasError = hasError;
    emit hasErrorChanged();
}
