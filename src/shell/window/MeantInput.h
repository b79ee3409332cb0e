#pragma once

#include <QElapsedTimer>
#include <QObject>
#include <QPointF>
#include <QPointer>

#include <chrono>

class QInputMethodEvent;
class QKeyEvent;
class QPointerEvent;
class QQuickItem;
class QQuickWindow;
class QSinglePointEvent;

// Holds back the keys and presses that reach something else than people meant, since the window has changed by itself under
// their hands: a question has come while they were typing, a row has moved under the pointer, the first click of two has
// closed what it was on. What people have asked for takes everything at once.
//
// It knows by itself where the keyboard is and what comes under the pointer; nobody has to tell it anything. A text field
// may say what else belongs to the typing there, such as a panel with suggestions: `property Item typingArea`. Something
// that hands its keys to another computer has the property `leadsElsewhere`: nothing that is typed there asks for anything
// here.
//
// QT_LOGGING_RULES=ostrane.input.debug=true makes it tell what it holds back, and by which rule.
class MeantInput : public QObject
{
    Q_OBJECT

public:
    explicit MeantInput(QQuickWindow &window);

    // How long people take to see that something has changed.
    static inline std::chrono::milliseconds readingTime{500};

    // A pointer that moves leads the keyboard to what it points at, such as a menu's entry. What comes under it by itself
    // doesn't get the keyboard, and a text field of the same menu keeps it.
    void point(QQuickItem &item);

    // While one exists, no person makes the presses: they know what they press, and count at once.
    class Automation
    {
    public:
        Automation() { ++s_count; }
        ~Automation() { --s_count; }
        Q_DISABLE_COPY_MOVE(Automation)

        static bool isAtWork() { return s_count > 0; }

    private:
        static inline int s_count = 0;
    };

signals:
    // Somebody has pressed here and meant it.
    void pressed(QPointF position);

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    using Time = std::chrono::milliseconds;
    static constexpr Time never = Time::min() / 2;

    bool filterItem(QObject *watched, const QEvent &event);
    bool handlePress(const QPointerEvent &press);
    bool handleKeyPress(const QKeyEvent &key);
    bool isRepeat(const QKeyEvent &key) const;
    bool nameRepeat(const QKeyEvent &key);
    bool handleText(const QInputMethodEvent &text);
    void handleMove(const QSinglePointEvent &move);
    void handleRelease(const QPointerEvent &release);

    bool isPointerMoving() const;
    void followHover(QQuickItem &item);
    void lookUnderPointer();
    void noteChangeUnderPointer();

    // Each gives the rule that holds it back, in words, or null.
    const char *ruleAgainst(const QKeyEvent &key) const;
    const char *ruleAgainst(const QPointerEvent &press) const;
    const char *ruleAgainstKey(bool isText) const;
    const char *ruleAgainstSecondClick(const QPointerEvent &press) const;
    bool isRestOfText() const;
    bool isTyping(const QKeyEvent &key) const;
    bool isAskedFor() const;

    QObject *holder() const;
    void followKeyboard();
    void endTypingOutside(QPointF position);
    // People do something: from here on the window changes as they want it.
    void begin(bool isTyping);

    Time now() const { return Time(m_clock.elapsed()); }

    QQuickWindow &m_window;
    QElapsedTimer m_clock;

    // When people last did something, whether the window is just carrying it out, and until when they expect more of it.
    Time m_lastDeed = never;
    bool m_isCarryingOut = false;
    Time m_expectedUntil = never;
    // The window has come to the front, and is just giving the keyboard back.
    bool m_isComingBack = false;

    // Who has the keyboard, where people know it to be, and since when something else has been seen to have it.
    QPointer<QObject> m_holder;
    QPointer<QObject> m_known;
    Time m_taken = never;
    Time m_lastText = never;
    // An input method has unfinished text.
    bool m_isComposing = false;
    // Who has got the last key that counted, and which it was, unless a press has come since.
    QPointer<QObject> m_keyTaker;
    int m_lastKey = 0;
    // The key that went down last, and when, by the clock of its events.
    struct Down
    {
        int key = 0;
        quint64 since = 0;
        quint64 wentUp = 0;
    };
    Down m_down;

    QPointF m_pointer;
    QPointF m_pointerInWindow;
    Time m_lastMove = never;
    Time m_moveBegan = never;
    // When people last moved things without the pointer: by the wheel, or by a key that asks for something.
    Time m_lastStir = never;
    // The innermost item under the pointer, which may have gone since.
    QPointer<QQuickItem> m_hovered;
    bool m_isHovering = false;
    // When something has come under the resting pointer.
    Time m_came = never;

    struct Click
    {
        QPointF position;
        quint64 time = 0;
        // The popup that had the keyboard before the press, and who had it after, when the button went up.
        const void *popup = nullptr;
        const void *focused = nullptr;
        bool hadTarget = false;
        QPointer<QQuickItem> target;
    };
    Click m_click;
    bool m_isDropping = false;
};
