#include "KeyForwarder.h"

#include "platform/link/HostLink.h"

#include <QKeyEvent>
#include <QQuickWindow>

namespace {

quint32 place(const QKeyEvent &event)
{
    return event.nativeScanCode() ? event.nativeScanCode() : quint32(event.key());
}

} // namespace

void KeyForwarder::start(QQuickItem &desktop)
{
    m_desktop = &desktop;
    desktop.window()->installEventFilter(this);
    m_grab.take(*desktop.window());
}

void KeyForwarder::stop()
{
    m_desktop = nullptr;
    m_grab.release();
    for (const quint32 key : std::exchange(m_pressed, {}))
        m_link.sendKey(false, key, Qt::NoModifier, {});
}

void KeyForwarder::sendText(const QString &text)
{
    if (!m_desktop || !m_desktop->hasActiveFocus())
        return;
    for (const char32_t character : text.toUcs4()) {
        // The toolkit numbers the key of a letter like the capital letter.
        const quint32 key = QChar::toUpper(character);
        m_link.sendKey(true, key, Qt::NoModifier, QString::fromUcs4(&character, 1));
        m_link.sendKey(false, key, Qt::NoModifier, {});
    }
}

bool KeyForwarder::eventFilter(QObject *, QEvent *event)
{
    if (!m_desktop || !m_desktop->hasActiveFocus())
        return false;
    switch (event->type()) {
    case QEvent::ShortcutOverride:
        // The window's own shortcuts rest meanwhile.
        event->accept();
        return true;
    case QEvent::KeyPress:
        return press(*static_cast<QKeyEvent *>(event));
    case QEvent::KeyRelease:
        return release(*static_cast<QKeyEvent *>(event));
    default:
        return false;
    }
}

bool KeyForwarder::repeats(const QKeyEvent &event) const
{
    // Under X11 a key that repeats goes up and down in the same moment, and on a busy machine that's all there is to tell
    // it by.
    return event.isAutoRepeat() || m_strangersRelease == std::pair(place(event), event.timestamp());
}

bool KeyForwarder::press(const QKeyEvent &event)
{
    // One that is still held from before, such as the Return that has confirmed a password, isn't meant for the desktop.
    if (repeats(event) && !m_pressed.contains(place(event)))
        return true;
    const auto key = quint32(event.key());
    m_pressed.insert(place(event), key);
    m_link.sendKey(true, key, event.modifiers(), event.text());
    return true;
}

bool KeyForwarder::release(const QKeyEvent &event)
{
    // Repeating keys go up and down all the time; the host is told only of the last time.
    if (event.isAutoRepeat())
        return true;
    const auto pressed = m_pressed.constFind(place(event));
    // Whoever has seen the key go down sees it go up.
    if (pressed == m_pressed.constEnd()) {
        m_strangersRelease = {place(event), event.timestamp()};
        return false;
    }
    m_link.sendKey(false, *pressed, event.modifiers(), event.text());
    m_pressed.erase(pressed);
    return true;
}
