#include "MeantInput.h"

#include "platform/window/PopupOf.h"

#include <QCursor>
#include <QGuiApplication>
#include <QInputMethod>
#include <QInputMethodEvent>
#include <QKeyEvent>
#include <QPointerEvent>
#include <QQuickItem>
#include <QQuickWindow>
#include <QStyleHints>

#include <algorithm>

using namespace std::chrono_literals;

namespace {

// For so long people expect what they have asked for.
constexpr auto expecting = 2s;
// A pointer that stands still for so long rests. What comes sooner, such as the buttons of a row, has come with it.
constexpr auto resting = 200ms;
// A step of the wheel moves things for a while.
constexpr auto scrolling = 1s;
// No keyboard begins to repeat a key sooner.
constexpr quint64 soonestRepeat = 100;

bool isConfirming(const QKeyEvent &key)
{
    return key.key() == Qt::Key_Return || key.key() == Qt::Key_Enter;
}

bool isAnswer(int key)
{
    return key == Qt::Key_Return || key == Qt::Key_Enter || key == Qt::Key_Escape;
}

bool isModifier(const QKeyEvent &key)
{
    switch (key.key()) {
    case Qt::Key_Shift:
    case Qt::Key_Control:
    case Qt::Key_Alt:
    case Qt::Key_AltGr:
    case Qt::Key_Meta:
    case Qt::Key_Super_L:
    case Qt::Key_Super_R:
    case Qt::Key_CapsLock:
    case Qt::Key_NumLock:
        return true;
    default:
        return false;
    }
}

bool isText(const QKeyEvent &key)
{
    return !key.text().isEmpty() && key.text().front().isPrint()
        && !(key.modifiers() & (Qt::ControlModifier | Qt::AltModifier | Qt::MetaModifier));
}

bool takesText(const QQuickItem *item)
{
    return item && item->flags() & QQuickItem::ItemAcceptsInputMethod;
}

bool leadsElsewhere(const QQuickItem *item)
{
    return item && item->property("leadsElsewhere").toBool();
}

bool contains(const QQuickItem *item, QPointF position)
{
    return item && item->contains(item->mapFromScene(position));
}

} // namespace

MeantInput::MeantInput(QQuickWindow &window)
    : QObject(&window), m_window(window), m_known(window.activeFocusItem()), m_pointer(QCursor::pos())
{
    m_clock.start();
    connect(&window, &QQuickWindow::activeFocusItemChanged, this, &MeantInput::followKeyboard);
    connect(&window, &QQuickWindow::frameSwapped, this, &MeantInput::lookUnderPointer);
    // The window itself doesn't hear of presses while something has popped up.
    qGuiApp->installEventFilter(this);
}

bool MeantInput::eventFilter(QObject *watched, QEvent *event)
{
    if (watched != &m_window)
        return filterItem(watched, *event);
    switch (event->type()) {
    case QEvent::ShortcutOverride:
        // Accepted, it's no shortcut, and comes again as a key.
        if (isMeant(*static_cast<QKeyEvent *>(event)))
            return false;
        event->accept();
        return true;
    case QEvent::KeyPress:
        return nameRepeat(*static_cast<QKeyEvent *>(event)) || handleKeyPress(*static_cast<QKeyEvent *>(event));
    case QEvent::KeyRelease: {
        const auto &key = *static_cast<QKeyEvent *>(event);
        if (key.key() == m_down.key)
            m_down.wentUp = key.timestamp();
        // A button is pressed when the key goes up.
        return key.key() == Qt::Key_Space && m_keyTaker != m_window.activeFocusItem();
    }
    case QEvent::MouseButtonPress:
    case QEvent::TouchBegin:
        m_isDropping = handlePress(*static_cast<QPointerEvent *>(event));
        return m_isDropping;
    case QEvent::MouseButtonDblClick:
    case QEvent::TouchUpdate:
        return m_isDropping;
    case QEvent::MouseButtonRelease:
    case QEvent::TouchEnd:
    case QEvent::TouchCancel:
        if (!m_isDropping)
            handleRelease(*static_cast<QPointerEvent *>(event));
        return std::exchange(m_isDropping, false);
    case QEvent::Enter:
    case QEvent::MouseMove:
        handleMove(static_cast<QSinglePointEvent *>(event)->globalPosition());
        return false;
    case QEvent::Wheel:
        m_lastScroll = now();
        return false;
    default:
        return false;
    }
}

// Every event of the program comes by here.
bool MeantInput::filterItem(QObject *watched, const QEvent &event)
{
    const QEvent::Type type = event.type();
    if (type != QEvent::HoverEnter && type != QEvent::HoverLeave && type != QEvent::InputMethod)
        return false;
    auto *item = qobject_cast<QQuickItem *>(watched);
    if (!item || item->window() != &m_window)
        return false;
    if (type == QEvent::InputMethod)
        return handleText(static_cast<const QInputMethodEvent &>(event));
    if (type == QEvent::HoverEnter)
        followHover(*item);
    else if (item == m_hovered)
        m_isHovering = false;
    return false;
}

void MeantInput::followHover(QQuickItem &item)
{
    // The innermost comes first.
    if (!m_isHovering || !m_hovered || !item.isAncestorOf(m_hovered))
        m_hovered = &item;
    m_isHovering = true;
    noteChangeUnderPointer();
}

// Qt looks for what is under the pointer before it lays out the next frame, and so never after the last one.
void MeantInput::lookUnderPointer()
{
    if (!m_isHovering || (m_hovered && contains(m_hovered, m_window.mapFromGlobal(m_pointer))))
        return;
    m_isHovering = false;
    noteChangeUnderPointer();
}

void MeantInput::noteChangeUnderPointer()
{
    if (!isPointerMoving() && now() - m_lastScroll >= scrolling)
        m_came = now();
}

void MeantInput::begin(bool isTyping)
{
    m_wasTyping = isTyping;
    m_lastDeed = now();
    if (isTyping)
        m_lastText = m_lastDeed;
    m_known = m_window.activeFocusItem();
    m_taken = never;
    m_isCarryingOut = true;
    QMetaObject::invokeMethod(
        this, [this] { m_isCarryingOut = false; }, Qt::QueuedConnection);
}

bool MeantInput::isAskedFor() const
{
    return m_isCarryingOut || (!m_wasTyping && now() - m_lastDeed < expecting);
}

void MeantInput::followKeyboard()
{
    QQuickItem *focused = m_window.activeFocusItem();
    // While the window isn't in front nobody has it. Whoever comes back finds it where it was.
    if (!focused || focused == m_holder)
        return;
    m_holder = focused;
    if (isAskedFor())
        m_known = focused;
    m_taken = focused == m_known ? never : now();
}

// ---- Keys

bool MeantInput::isTyping(const QKeyEvent &key) const
{
    const QQuickItem *focused = m_window.activeFocusItem();
    if (!takesText(focused))
        return isText(key) && key.key() != Qt::Key_Space;
    return leadsElsewhere(focused) || !isAnswer(key.key());
}

bool MeantInput::isRestOfText() const
{
    return m_taken != never && now() - m_lastText < readingTime;
}

bool MeantInput::isRepeat(const QKeyEvent &key) const
{
    return key.isAutoRepeat()
        || (key.key() == m_down.key && key.timestamp() == m_down.wentUp
            && m_down.wentUp - m_down.since >= soonestRepeat);
}

// Under X11 a key that is held goes up and down in the same moment, and on a busy machine Qt takes that for a new press.
// Views go by what the event says. Another computer gets the keys as they come.
bool MeantInput::nameRepeat(const QKeyEvent &key)
{
    if (!isRepeat(key)) {
        m_down = {key.key(), key.timestamp(), 0};
        return false;
    }
    if (key.isAutoRepeat() || leadsElsewhere(m_window.activeFocusItem()))
        return false;
    QKeyEvent repeat(key.type(), key.key(), key.modifiers(), key.nativeScanCode(), key.nativeVirtualKey(),
                     key.nativeModifiers(), key.text(), true);
    repeat.setTimestamp(key.timestamp());
    QCoreApplication::sendEvent(&m_window, &repeat);
    return true;
}

bool MeantInput::isMeant(const QKeyEvent &key) const
{
    if (Automation::isAtWork() || isModifier(key))
        return true;
    if (isRestOfText() || now() - m_taken < (isText(key) ? readingTime / 2 : readingTime))
        return false;
    // The second of two quick ones, or one that is still held, was for what the first has closed or left.
    const Time quick = std::min(readingTime, Time(QGuiApplication::styleHints()->mouseDoubleClickInterval()));
    const bool isSecond = isConfirming(key) && isAnswer(m_lastKey) && now() - m_lastDeed < quick;
    const bool isHeld = isRepeat(key) && (isAnswer(key.key()) || key.key() == Qt::Key_Space);
    return !(isSecond || isHeld) || m_keyTaker == m_window.activeFocusItem();
}

bool MeantInput::handleKeyPress(const QKeyEvent &key)
{
    if (!isMeant(key)) {
        if (isRestOfText())
            m_lastText = now();
        return true;
    }
    if (isModifier(key))
        return false;
    begin(isTyping(key));
    m_keyTaker = m_window.activeFocusItem();
    m_lastKey = key.key();
    return false;
}

// What an input method has put together, such as Chinese or a letter with its accent.
bool MeantInput::handleText(const QInputMethodEvent &text)
{
    const bool wasComposing = std::exchange(m_isComposing, !text.preeditString().isEmpty());
    if (Automation::isAtWork() || (text.commitString().isEmpty() && text.preeditString().isEmpty()))
        return false;
    if (!isRestOfText() && now() - m_taken >= readingTime / 2) {
        begin(true);
        // Qt hands over what is unfinished when the keyboard moves, and then that's no wish of whoever was typing.
        m_isCarryingOut = !wasComposing;
        return false;
    }
    if (isRestOfText())
        m_lastText = now();
    // Or it would go on, and hand over the whole in the end.
    QMetaObject::invokeMethod(QGuiApplication::inputMethod(), &QInputMethod::reset, Qt::QueuedConnection);
    return true;
}

// ---- Presses

void MeantInput::handleMove(QPointF position)
{
    // Qt repeats the last place for reasons of its own.
    if (position == m_pointer)
        return;
    m_pointer = position;
    if (!isPointerMoving())
        m_moveBegan = now();
    m_lastMove = now();
}

bool MeantInput::isPointerMoving() const
{
    return now() - m_lastMove < resting;
}

void MeantInput::point(QQuickItem &item)
{
    if (!isPointerMoving())
        return;
    // Whoever points there may press at once.
    m_known = &item;
    item.forceActiveFocus(Qt::MouseFocusReason);
}

bool MeantInput::isMeant(const QPointerEvent &press) const
{
    if (Automation::isAtWork())
        return true;
    // Nobody sees a finger come.
    const bool isFinger = press.type() == QEvent::TouchBegin;
    const Time changed = isFinger ? m_taken : std::max(m_taken, m_came);
    const bool wasOnTheWay = isFinger || m_moveBegan < changed;
    return !(wasOnTheWay && now() - changed < readingTime) && !isSecondClick(press);
}

// Who double-clicks what opens, closes or moves something with the first click doesn't mean what lies there then.
bool MeantInput::isSecondClick(const QPointerEvent &press) const
{
    const QStyleHints &hints = *QGuiApplication::styleHints();
    const bool isNear =
        (press.points().first().position() - m_click.position).manhattanLength() < hints.mouseDoubleClickDistance();
    if (!isNear || press.timestamp() - m_click.time >= quint64(hints.mouseDoubleClickInterval()))
        return false;
    const bool isGone = m_click.hadTarget
        && (!m_click.target || !m_click.target->isVisible() || !contains(m_click.target, m_click.position));
    // What the click was on, or stands around it, may have taken the keyboard with it.
    const QQuickItem *focused = m_window.activeFocusItem();
    const bool hasMoved = focused != m_click.focused && !contains(focused, m_click.position);
    return isGone || hasMoved || popupOf(focused) != m_click.popup;
}

bool MeantInput::handlePress(const QPointerEvent &press)
{
    if (!isMeant(press))
        return true;
    const QPointF position = press.points().first().position();
    const QQuickItem *focused = m_window.activeFocusItem();
    m_click = {position, press.timestamp(), focused, popupOf(focused), false, {}};
    // Whoever presses has arrived: what comes there from now on hasn't come with the pointer.
    m_lastMove = std::min(m_lastMove, now() - resting);
    begin(false);
    endTypingOutside(position);
    emit pressed(position);
    return false;
}

void MeantInput::handleRelease(const QPointerEvent &release)
{
    m_click.target = qobject_cast<QQuickItem *>(release.exclusiveGrabber(release.points().first()));
    m_click.hadTarget = m_click.target;
    const QQuickItem *focused = m_window.activeFocusItem();
    if (m_click.target && leadsElsewhere(focused) && m_click.target->isAncestorOf(focused))
        m_wasTyping = true;
}

// Nothing else takes the keyboard from a text field.
void MeantInput::endTypingOutside(QPointF position)
{
    QQuickItem *typing = m_window.activeFocusItem();
    if (takesText(typing) && !contains(typing, position)
        && !contains(typing->property("typingArea").value<QQuickItem *>(), position))
        typing->setFocus(false);
}
