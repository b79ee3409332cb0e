#include "MeantInput.h"

#include "platform/window/PopupOf.h"

#include <QCursor>
#include <QGuiApplication>
#include <QInputMethod>
#include <QInputMethodEvent>
#include <QKeyEvent>
#include <QLoggingCategory>
#include <QPointerEvent>
#include <QQuickItem>
#include <QQuickWindow>
#include <QStyleHints>

#include <algorithm>

using namespace std::chrono_literals;

namespace {

Q_LOGGING_CATEGORY(inputLog, "ostrane.input", QtWarningMsg)

// For so long people expect what they have asked for.
constexpr auto expecting = 2s;
// A pointer that stands still for so long rests. What comes sooner, such as the buttons of a row, has come with it.
constexpr auto resting = 200ms;
// A step of the wheel or a key moves things for a while.
constexpr auto stirring = 1s;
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

// It never tells which key: that may be part of a password.
bool holdsBack(const char *what, const char *rule)
{
    if (rule)
        qCDebug(inputLog, "Held back %s: %s", what, rule);
    return rule;
}

} // namespace

MeantInput::MeantInput(QQuickWindow &window)
    : QObject(&window), m_window(window), m_known(holder()), m_pointer(QCursor::pos())
{
    m_clock.start();
    connect(&window, &QQuickWindow::activeFocusItemChanged, this, &MeantInput::followKeyboard);
    // A window that is behind tells of no moves, but shows them.
    connect(&window, &QQuickWindow::frameSwapped, this, &MeantInput::followKeyboard);
    connect(&window, &QQuickWindow::frameSwapped, this, &MeantInput::lookUnderPointer);
    // After all that has been queued on the way.
    connect(
        &window, &QWindow::activeChanged, this, [this] { m_isComingBack = false; }, Qt::QueuedConnection);
    // The window itself doesn't hear of presses while something has popped up.
    qGuiApp->installEventFilter(this);
}

bool MeantInput::eventFilter(QObject *watched, QEvent *event)
{
    if (watched != &m_window)
        return filterItem(watched, *event);
    switch (event->type()) {
    case QEvent::FocusIn:
        // What hasn't been drawn yet is new, such as the question that has brought the window to the front.
        followKeyboard();
        m_isComingBack = true;
        return false;
    case QEvent::ShortcutOverride:
        // Accepted, it's no shortcut, and comes again as a key.
        if (!ruleAgainst(*static_cast<QKeyEvent *>(event)))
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
        return key.key() == Qt::Key_Space && m_keyTaker != holder() && holdsBack("a key", "it went down elsewhere");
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
        handleMove(*static_cast<QSinglePointEvent *>(event));
        return false;
    case QEvent::Wheel:
        m_lastStir = now();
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
    if (!isPointerMoving() && now() - m_lastStir >= stirring)
        m_came = now();
}

void MeantInput::begin(bool isTyping)
{
    // Whoever types on expects only what is already on its way, such as the end of a fade.
    m_expectedUntil = isTyping ? std::min(m_expectedUntil, m_lastDeed + readingTime / 2) : now() + expecting;
    m_lastDeed = now();
    if (isTyping)
        m_lastText = m_lastDeed;
    m_lastKey = 0;
    m_known = holder();
    m_taken = never;
    m_isCarryingOut = true;
    QMetaObject::invokeMethod(
        this, [this] { m_isCarryingOut = false; }, Qt::QueuedConnection);
}

bool MeantInput::isAskedFor() const
{
    return m_isCarryingOut || now() < m_expectedUntil;
}

// Who has the keyboard, or gets it when the window comes to the front. The other computer is one holder, whatever item
// stands for it.
QObject *MeantInput::holder() const
{
    QQuickItem *item = m_window.activeFocusItem();
    if (!item) {
        item = m_window.contentItem();
        while (item->scopedFocusItem() && item->scopedFocusItem()->isEnabled())
            item = item->scopedFocusItem();
    }
    return leadsElsewhere(item) ? static_cast<QObject *>(&m_window) : item;
}

void MeantInput::followKeyboard()
{
    if (holder() == m_holder)
        return;
    m_holder = holder();
    if (isAskedFor())
        m_known = m_holder;
    if (m_holder == m_known)
        m_taken = never;
    else if (!m_isComingBack)
        m_taken = now();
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

const char *MeantInput::ruleAgainstKey(bool isText) const
{
    if (isRestOfText())
        return "the rest of a text";
    return now() - m_taken < (isText ? readingTime / 2 : readingTime) ? "the keyboard was just taken" : nullptr;
}

const char *MeantInput::ruleAgainst(const QKeyEvent &key) const
{
    if (Automation::isAtWork() || isModifier(key))
        return nullptr;
    if (const char *rule = ruleAgainstKey(isText(key)))
        return rule;
    // The second of two quick ones, or one that is still held, was for what the first has closed or left.
    const Time quick = std::min(readingTime, Time(QGuiApplication::styleHints()->mouseDoubleClickInterval()));
    // Escape may close one thing after the other here, but nothing on the other computer.
    const bool escapesOn = key.key() == Qt::Key_Escape && m_lastKey == Qt::Key_Escape && holder() == &m_window;
    const bool isSecond = (escapesOn || (isConfirming(key) && isAnswer(m_lastKey))) && now() - m_lastDeed < quick;
    const bool isHeld = isRepeat(key) && (isAnswer(key.key()) || key.key() == Qt::Key_Space);
    return (isSecond || isHeld) && m_keyTaker != holder() ? "the key before has moved the keyboard" : nullptr;
}

bool MeantInput::handleKeyPress(const QKeyEvent &key)
{
    if (holdsBack("a key", ruleAgainst(key))) {
        if (isRestOfText())
            m_lastText = now();
        return true;
    }
    if (isModifier(key))
        return false;
    begin(isTyping(key));
    m_keyTaker = holder();
    m_lastKey = key.key();
    if (!isTyping(key))
        m_lastStir = now();
    return false;
}

// What an input method has put together, such as Chinese or a letter with its accent.
bool MeantInput::handleText(const QInputMethodEvent &text)
{
    const bool wasComposing = std::exchange(m_isComposing, !text.preeditString().isEmpty());
    if (Automation::isAtWork() || (text.commitString().isEmpty() && text.preeditString().isEmpty()))
        return false;
    if (!holdsBack("a key", ruleAgainstKey(true))) {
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

void MeantInput::handleMove(const QSinglePointEvent &move)
{
    const bool isNewInWindow = std::exchange(m_pointerInWindow, move.position()) != move.position();
    // Qt repeats the last place for reasons of its own.
    if (move.globalPosition() == m_pointer) {
        // That the window has moved under the pointer it learns only with the next press: what lies there isn't new.
        if (isNewInWindow && move.type() == QEvent::MouseMove)
            m_lastMove = now();
        return;
    }
    m_pointer = move.globalPosition();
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
    // Whoever points there asks for what it opens, too, and may press at once.
    m_expectedUntil = std::max(m_expectedUntil, now() + readingTime);
    const QQuickItem *focused = m_window.activeFocusItem();
    if (!takesText(focused) || popupOf(focused) != popupOf(&item))
        item.forceActiveFocus(Qt::MouseFocusReason);
}

const char *MeantInput::ruleAgainst(const QPointerEvent &press) const
{
    if (Automation::isAtWork())
        return nullptr;
    if (const char *rule = ruleAgainstSecondClick(press))
        return rule;
    // Nobody sees a finger come.
    const bool isFinger = press.type() == QEvent::TouchBegin;
    const Time changed = isFinger ? m_taken : std::max(m_taken, m_came);
    const bool wasOnTheWay = isFinger || m_moveBegan < changed;
    if (!wasOnTheWay || now() - changed >= readingTime)
        return nullptr;
    return changed == m_taken ? "the keyboard was just taken" : "something came under the pointer";
}

// Who double-clicks what opens, closes or moves something with the first click doesn't mean what lies there then.
const char *MeantInput::ruleAgainstSecondClick(const QPointerEvent &press) const
{
    const QStyleHints &hints = *QGuiApplication::styleHints();
    const bool isNear =
        (press.points().first().position() - m_click.position).manhattanLength() < hints.mouseDoubleClickDistance();
    if (!isNear || press.timestamp() - m_click.time >= quint64(hints.mouseDoubleClickInterval()))
        return nullptr;
    const QQuickItem *focused = m_window.activeFocusItem();
    if (popupOf(focused) != m_click.popup)
        return "the first click opened or closed a popup";
    if (m_click.hadTarget
        && (!m_click.target || !m_click.target->isVisible() || !contains(m_click.target, m_click.position)))
        return "the first click's target has gone";
    // What the click was on, or stands around it, may have taken the keyboard with it.
    const bool hasMoved = focused != m_click.focused && takesText(focused) && !contains(focused, m_click.position);
    return hasMoved ? "the first click moved the keyboard" : nullptr;
}

bool MeantInput::handlePress(const QPointerEvent &press)
{
    if (holdsBack("a press", ruleAgainst(press)))
        return true;
    const QPointF position = press.points().first().position();
    const QQuickItem *focused = m_window.activeFocusItem();
    m_click = {position, press.timestamp(), popupOf(focused), focused, false, {}};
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
    // A press that ends the typing somewhere has opened nothing.
    const QQuickItem *focused = m_window.activeFocusItem();
    m_click.focused = focused;
    if (m_click.target && leadsElsewhere(focused) && m_click.target->isAncestorOf(focused))
        m_expectedUntil = never;
}

// Nothing else takes the keyboard from a text field.
void MeantInput::endTypingOutside(QPointF position)
{
    QQuickItem *typing = m_window.activeFocusItem();
    if (takesText(typing) && !contains(typing, position)
        && !contains(typing->property("typingArea").value<QQuickItem *>(), position))
        typing->setFocus(false);
}
