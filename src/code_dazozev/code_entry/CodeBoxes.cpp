/*
 * Handles typing, pasting and keys for a row of boxes that hold one digit each. The view passes in
 * the box concerned; the focus isn't stored here but requested through the moved signal. Edits
 * change m_digits and announce it, and submit() hands the whole code on once it is complete.
 */
#include "CodeBoxes.h"

#include "CodeDigits.h"

#include <QClipboard>
#include <QGuiApplication>

namespace {

constexpr int last = CodeDigits::count - 1;

enum class Action { None, Next, Previous, First, Last, Paste, Backspace, Delete };

// Modifiers have to match exactly, so Shift with an arrow key gives None.
Action actionOf(int key, Qt::KeyboardModifiers modifiers)
{
    if (modifiers == Qt::NoModifier) {
        switch (key) {
        case Qt::Key_Right:
        case Qt::Key_Down:
            return Action::Next;
        case Qt::Key_Left:
        case Qt::Key_Up:
            return Action::Previous;
        case Qt::Key_Home:
            return Action::First;
        case Qt::Key_End:
            return Action::Last;
        case Qt::Key_Backspace:
            return Action::Backspace;
        case Qt::Key_Delete:
            return Action::Delete;
        }
    }
    if (modifiers == Qt::ControlModifier) {
        switch (key) {
        case Qt::Key_F:
            return Action::Next;
        case Qt::Key_B:
            return Action::Previous;
        case Qt::Key_A:
            return Action::First;
        case Qt::Key_E:
            return Action::Last;
        }
    }
    // Command, where a keyboard has it.
    if (modifiers == Qt::MetaModifier) {
        if (key == Qt::Key_Left)
            return Action::First;
        if (key == Qt::Key_Right)
            return Action::Last;
    }
    const bool isShortcut = modifiers == Qt::ControlModifier || modifiers == Qt::MetaModifier;
    return isShortcut && key == Qt::Key_V ? Action::Paste : Action::None;
}

} // namespace

bool CodeBoxes::isComplete() const
{
    return CodeDigits::isComplete(code());
}

void CodeBoxes::enter(int box, const QString &digit)
{
    // Input without a digit empties the box, and the focus then stays where it is.
    m_digits[box] = CodeDigits::of(digit).left(1);
    setHasError(false);
    emit digitsChanged();
    if (!m_digits.at(box).isEmpty())
        moveTo(box + 1);
}

void CodeBoxes::paste(int box)
{
    QString text = QGuiApplication::clipboard()->text();
    if (text.isEmpty())
        return;
    // As codes are shown.
    text.remove(QLatin1Char('-')).remove(QLatin1Char(' '));
    // Anything but digits sets the error and leaves the boxes as they were. The next enter(),
    // erase() or good paste clears it.
    setHasError(!isDigitsOnly(text));
    if (m_hasError)
        return;
    // Digits beyond the last box are dropped. Three digits pasted into box 2 give an end of 5, if
    // there are that many boxes: 2, 3 and 4 are filled and the focus goes to 5.
    const int end = int(std::min<qsizetype>(CodeDigits::count, box + text.size()));
    for (int i = box; i < end; ++i)
        m_digits[i] = text.at(i - box);
    emit digitsChanged();
    moveTo(end);
}

bool CodeBoxes::press(int box, int key, int modifiers)
{
    // From the last one it goes on to what comes next in the window.
    if (key == Qt::Key_Tab && modifiers == Qt::NoModifier && box < last) {
        moveTo(box + 1);
        return true;
    }
    // Keys on the number pad carry a modifier of their own, which would defeat the exact
    // comparisons in actionOf().
    switch (actionOf(key, Qt::KeyboardModifiers(modifiers) & ~Qt::KeypadModifier)) {
    case Action::None:
        // False tells the caller that the key wasn't used here.
        return false;
    case Action::Next:
        moveTo(box + 1);
        break;
    case Action::Previous:
        moveTo(box - 1);
        break;
    case Action::First:
        moveTo(0);
        break;
    case Action::Last:
        moveTo(last);
        break;
    case Action::Paste:
        paste(box);
        break;
    case Action::Backspace:
        erase(box, box - 1);
        break;
    case Action::Delete:
        erase(box, box + 1);
        break;
    }
    return true;
}

void CodeBoxes::accept(int box)
{
    if (!m_digits.at(box).isEmpty())
        moveTo(box + 1);
    // Does nothing until every box is filled, so accepting a box halfway through only moves on.
    submit();
}

void CodeBoxes::submit()
{
    if (!isComplete())
        return;
    // Has to be read before the boxes are emptied. The signal comes last, so whoever receives it
    // finds them already cleared.
    const QString code = this->code();
    // Keeps one empty string for each box, as the other methods index the list without checking
    // its size.
    m_digits = QStringList(CodeDigits::count);
    emit digitsChanged();
    begin();
    emit submitted(code);
}

void CodeBoxes::moveTo(int box)
{
    // Callers may overshoot: going back from box 0 stays at 0, and going on from the last box
    // stays there.
    emit moved(std::clamp(box, 0, last));
}

// The digit of this box, or of the next one when there is none.
void CodeBoxes::erase(int box, int next)
{
    setHasError(false);
    if (m_digits.at(box).isEmpty()) {
        // Backspace in an empty box 3 moves to box 2 and clears that. In an empty box 0 it stays,
        // and clearing changes nothing.
        box = std::clamp(next, 0, last);
        moveTo(box);
    }
    m_digits[box].clear();
    emit digitsChanged();
}

void CodeBoxes::setHasError(bool hasError)
{
    if (m_hasError == hasError)
        return;
    m_hasError = hasError;
    emit hasErrorChanged();
}
