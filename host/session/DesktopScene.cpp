/*
 * Holds the state of a make-believe desktop and paints it on request. Input methods such as
 * movePointer(), scroll() and pressKey() alter the state and emit changed() with the area that
 * looks different; they never paint. Whoever shows the scene then calls paint() with an area,
 * which draws from back to front. An area must therefore cover the old as well as the new look,
 * shadows included. Coordinates are pixels across all monitors, with the clock and the messages on
 * the first and the two draggable windows starting on the last.
 */
#include "DesktopScene.h"

#include <QDateTime>
#include <QKeySequence>
#include <QLocale>
#include <QPainter>
#include <QPainterPath>
#include <QRandomGenerator>

#include <cmath>

namespace {

constexpr int titleHeight = 44;
constexpr int taskBarHeight = 64;
constexpr int lineHeight = 40;
constexpr int lines = 60;
constexpr int margin = 24;
// Eight lines of 40 pixels take 320, and the content of chatWindow is 430 - 68 = 362 high, so all
// of them fit.
constexpr int messages = 8;
constexpr QRect chatWindow(1240, 560, 640, 430);

QFont font(int pixels, QFont::Weight weight = QFont::Normal)
{
    QFont font(QStringLiteral("Open Sans"));
    font.setPixelSize(pixels);
    font.setWeight(weight);
    return font;
}

QRect titleOf(const QRect &window)
{
    return {window.topLeft(), QSize(window.width(), titleHeight)};
}

QRect contentOf(const QRect &window)
{
    return window.adjusted(margin, titleHeight + margin / 2, -margin, -margin / 2);
}

// The shadow included.
QRect paintedArea(const QRect &window)
{
    // Must cover the widest ring in paintWindow(), which reaches 10 pixels to the sides and 14
    // below; otherwise a dragged window leaves traces of its shadow.
    return window.adjusted(-12, -12, 12, 16);
}

// Keys that write nothing stand in brackets.
QString written(int key, Qt::KeyboardModifiers modifiers, const QString &text)
{
    static const QList<int> silent{Qt::Key_Shift, Qt::Key_Control,  Qt::Key_Alt,     Qt::Key_Meta,
                                   Qt::Key_AltGr, Qt::Key_CapsLock, Qt::Key_NumLock, Qt::Key_unknown};
    // Without this, holding Ctrl for a combination would write an entry of its own before the
    // combination's.
    if (silent.contains(key))
        return {};
    if (key == Qt::Key_Return || key == Qt::Key_Enter)
        return QStringLiteral("\n");
    // Control characters, as some combinations deliver them, aren't printable and go on to the
    // brackets.
    if (!text.isEmpty() && text.at(0).isPrint())
        return text;
    // The keypad flag is dropped so that it doesn't show up in the key's name.
    const int withModifiers = int(modifiers & ~Qt::KeypadModifier) | key;
    return u'[' + QKeySequence(withModifiers).toString(QKeySequence::NativeText) + u']';
}

} // namespace

DesktopScene::DesktopScene(QString name, QColor colour, int monitors)
    : m_name(std::move(name)), m_colour(std::move(colour)), m_monitors(monitors)
{
    // Each computer has its windows somewhere else, and always there.
    QRandomGenerator place(quint32(qHash(m_name, 0)));
    // Values in braces are evaluated from left to right, so x is drawn before y. Another draw in
    // between, or another order, would move the windows of every computer. The upper bounds are
    // exclusive: x is at most 299, and the note ends before the list begins at 1150 or later.
    m_windows[Note] = {place.bounded(80, 300), place.bounded(120, 330), 820, 560};
    m_windows[List] = {place.bounded(1150, 1260), place.bounded(220, 360), 600, 600};
    // The last monitor's window opens last, and so in front.
    for (QRect &window : m_windows)
        window.translate(size().width() - monitorSize.width(), 0);
    // Strokes use the scene's coordinates, so their areas can be passed on unchanged.
    connect(&m_drawing, &Drawing::changed, this, &DesktopScene::changed);
    m_clock.setInterval(1000);
    connect(&m_clock, &QTimer::timeout, this, [this] {
        // Painting uses this stored time, so repaints between two ticks show the same second.
        m_now = QDateTime::currentDateTime();
        emit changed(clockArea());
    });
}

void DesktopScene::startClock()
{
    m_clock.start();
}

void DesktopScene::movePointer(int buttons, QPointF position)
{
    const QPoint point = position.toPoint();
    // Only the change from up to down counts. Moving onto a title with the button already held
    // doesn't grab the window.
    const bool pressed = (buttons & 1) && !(m_buttons & 1);
    // Taken before m_pointer changes, because the pointer has to vanish from its old place too.
    QRect dirty = pointerArea();
    if (pressed) {
        for (int window : {Note, List}) {
            // The note is tried first and, once grabbed, keeps the list from being grabbed as
            // well. This fits paint(), which draws the note in front.
            if (m_dragged < 0 && titleOf(m_windows[window]).contains(point)) {
                m_dragged = window;
                // Remembers where in the window it was grabbed, so it doesn't jump. Pressed at
                // (150, 210), a window at (100, 200) has the grip (50, 10); with the pointer at
                // (300, 400) it moves to (250, 390).
                m_grip = point - m_windows[window].topLeft();
            }
        }
    }
    if (!(buttons & 1))
        m_dragged = -1;
    if (m_dragged >= 0) {
        QRect &window = m_windows[m_dragged];
        const QRect before = window;
        // Keeps the window within reach: at least 100 pixels of its width stay on the desktop, and
        // its title stays above the task bar. For the note on one monitor, x runs from -720 to
        // 1820 and y from 0 to 972.
        window.moveTopLeft({qBound(-window.width() + 100, point.x() - m_grip.x(), size().width() - 100),
                            qBound(0, point.y() - m_grip.y(), size().height() - taskBarHeight - titleHeight)});
        if (window != before)
            emit changed(paintedArea(before) | paintedArea(window));
    }
    // Stored last, since the test for a new press compares with the buttons of the previous event.
    m_buttons = buttons;
    m_pointer = position;
    emit changed(dirty);
    emit changed(pointerArea());
}

void DesktopScene::scroll(QPointF distance, QPointF position)
{
    if (!m_windows[List].contains(position.toPoint()))
        return;
    // A wheel step down is negative, and brings later lines.
    const qreal end = lines * lineHeight - contentOf(m_windows[List]).height();
    // The 60 lines are 2400 pixels high and the content shows 532, so scrolling ends at 1868. A
    // step of -120 at 1800 stops there instead of at 1920.
    m_scrolled = qBound(0.0, m_scrolled - distance.y(), end);
    emit changed(m_windows[List]);
}

void DesktopScene::pressKey(int key, Qt::KeyboardModifiers modifiers, const QString &text)
{
    // Removes one character, not one key: of "[F5]" only the closing bracket goes. On an empty
    // text it does nothing.
    if (key == Qt::Key_Backspace)
        m_typed.chop(1);
    else
        m_typed += written(key, modifiers, text);
    // The newest lines are what counts.
    if (m_typed.size() > 400)
        m_typed = m_typed.last(400);
    emit changed(m_windows[Note]);
}

void DesktopScene::say(const QString &message)
{
    m_said.append(message);
    if (m_said.size() > messages)
        m_said.removeFirst();
    // The whole window with its shadow, because the first message makes it appear.
    emit changed(paintedArea(chatWindow));
}

QRect DesktopScene::clockArea() const
{
    return {monitorSize.width() - 560, 40, 520, 150};
}

QRect DesktopScene::pointerArea() const
{
    // Has to cover all that paintPointer() draws: the circle reaches 26 pixels from the tip, the
    // arrow 30 pixels down plus its outline.
    return QRectF(m_pointer.x() - 28, m_pointer.y() - 28, 60, 64).toAlignedRect();
}

void DesktopScene::paint(QPainter &painter, const QRect &area) const
{
    // Small pictures of it can have room around it.
    painter.setClipRect(QRect({}, size()), Qt::IntersectClip);
    painter.setRenderHint(QPainter::Antialiasing);
    painter.setRenderHint(QPainter::TextAntialiasing);
    // The order is the stacking, from the wallpaper up to the pointer. An item that touches the
    // area is painted whole, even where things in front of it are skipped because they lie
    // outside. That is why only the area itself can be relied on.
    paintWallpaper(painter, area);
    paintTaskBar(painter);
    if (area.intersects(clockArea())) {
        painter.setPen(Qt::white);
        painter.setFont(font(72, QFont::Light));
        painter.drawText(clockArea(), Qt::AlignRight | Qt::AlignTop, m_now.toString(QStringLiteral("HH:mm:ss")));
        painter.setFont(font(26));
        painter.drawText(clockArea(), Qt::AlignRight | Qt::AlignBottom,
                         QLocale().toString(m_now.date(), QLocale::LongFormat));
    }
    if (area.intersects(paintedArea(m_windows[List])))
        paintList(painter);
    if (area.intersects(paintedArea(m_windows[Note])))
        paintNote(painter);
    if (!m_said.isEmpty() && area.intersects(paintedArea(chatWindow)))
        paintChat(painter);
    m_drawing.paint(painter, area);
    if (area.intersects(pointerArea()))
        paintPointer(painter);
}

void DesktopScene::paintWallpaper(QPainter &painter, const QRect &area) const
{
    // The gradient spans the monitor, not the area, so a partly repainted sky matches the rest.
    QLinearGradient sky(0, 0, 0, monitorSize.height());
    sky.setColorAt(0, m_colour.darker(150));
    sky.setColorAt(1, m_colour.lighter(125));
    painter.fillRect(area, sky);
    painter.setPen(Qt::NoPen);
    // Two ranges of hills.
    for (int range = 0; range < 2; ++range) {
        QPainterPath hills;
        hills.moveTo(0, monitorSize.height());
        for (int x = 0; x <= size().width(); x += 40) {
            // The two sines add up to between -2 and 2, which moves the ridge by at most 140
            // pixels. The far range lies around 734 and the near one around 886. Everything
            // depends on x alone, so each repaint gives the same hills.
            const qreal wave = std::sin(x / (230.0 + 90 * range) + range * 2) + std::sin(x / 610.0 + range);
            hills.lineTo(x, monitorSize.height() * (0.68 + 0.14 * range) - 70 * wave);
        }
        hills.lineTo(size().width(), monitorSize.height());
        painter.setBrush(m_colour.darker(130 + 45 * range));
        painter.drawPath(hills);
    }
}

void DesktopScene::paintTaskBar(QPainter &painter) const
{
    const QRect bar(0, monitorSize.height() - taskBarHeight, size().width(), taskBarHeight);
    painter.fillRect(bar, QColor(20, 24, 30, 210));
    const QColor icons[] = {m_colour.lighter(170), QColor(0xf2b84b), QColor(0x6bc1a6), QColor(0xe27d60),
                            QColor(0x8fa8e0)};
    for (int i = 0; i < 5; ++i) {
        painter.setBrush(icons[i]);
        painter.drawRoundedRect(bar.left() + 20 + i * 60, bar.top() + 12, 40, 40, 8, 8);
    }
    painter.setPen(QColor(230, 234, 240));
    painter.setFont(font(24));
    for (int monitor = 0; monitor < m_monitors; ++monitor) {
        // Moves the right edge to the monitor's own, less the margin. With two monitors the first
        // gets (0 + 1 - 2) * 1920 - 24 = -1944, the second -24.
        const QRect right = bar.adjusted(360, 0, (monitor + 1 - m_monitors) * monitorSize.width() - margin, 0);
        const QString name = m_monitors == 1 ? m_name : QStringLiteral("%1 · %2").arg(m_name).arg(monitor + 1);
        painter.drawText(right, Qt::AlignRight | Qt::AlignVCenter, name);
    }
}

void DesktopScene::paintWindow(QPainter &painter, const QRect &frame, const QString &title) const
{
    painter.setPen(Qt::NoPen);
    // Rings of 10, 7, 4 and 1 pixels lie over each other, so the faint black adds up towards the
    // frame.
    for (int ring = 10; ring > 0; ring -= 3) {
        painter.setBrush(QColor(0, 0, 0, 18));
        painter.drawRoundedRect(frame.adjusted(-ring, -ring + 4, ring, ring + 4), 12, 12);
    }
    painter.setBrush(QColor(0xfafbfc));
    painter.drawRoundedRect(frame, 10, 10);
    painter.setBrush(QColor(0xe3e7ee));
    painter.drawRoundedRect(titleOf(frame), 10, 10);
    painter.setPen(QColor(0x2a3340));
    painter.setFont(font(22, QFont::DemiBold));
    painter.drawText(titleOf(frame).adjusted(margin, 0, 0, 0), Qt::AlignVCenter, title);
}

void DesktopScene::paintNote(QPainter &painter) const
{
    const QRect frame = m_windows[Note];
    paintWindow(painter, frame, QStringLiteral("Note"));
    const QRect content = contentOf(frame);
    painter.setPen(QColor(0x6a7480));
    painter.setFont(font(24));
    painter.drawText(content, QStringLiteral("What you type appears here. Drag this window by its title."));

    const QRect field = content.adjusted(0, 50, 0, 0);
    painter.setPen(QPen(m_colour, 2));
    painter.setBrush(Qt::white);
    painter.drawRoundedRect(field, 6, 6);
    painter.setPen(QColor(0x1b222c));
    painter.setFont(font(32));
    painter.save();
    painter.setClipRect(field, Qt::IntersectClip);
    const QRect inside = field.adjusted(margin / 2, margin / 2, -margin / 2, -margin / 2);
    // The added character is a thin bar that serves as the text cursor.
    const QString text = m_typed + QChar(0x258f);
    const int flags = Qt::TextWrapAnywhere | Qt::AlignLeft;
    // Of a text that is too long the end shows; what doesn't fit into its rectangle wouldn't be laid out at all.
    QRect whole = painter.boundingRect(inside, flags, text);
    // The measured rectangle can be narrower than the field; at full width the lines break as they
    // did when measured.
    whole.setWidth(inside.width());
    // A short text stays at the top. One that ends 120 pixels below the field moves up by 120, and
    // the clip hides its first lines.
    whole.moveBottom(qMin(whole.bottom(), inside.bottom()));
    painter.drawText(whole, flags, text);
    painter.restore();
}

void DesktopScene::paintList(QPainter &painter) const
{
    const QRect frame = m_windows[List];
    paintWindow(painter, frame, QStringLiteral("Orders"));
    const QRect content = contentOf(frame);
    painter.save();
    painter.setClipRect(content, Qt::IntersectClip);
    painter.setFont(font(24));
    for (int line = int(m_scrolled) / lineHeight; line < lines; ++line) {
        const QRect row(content.left(), content.top() + line * lineHeight - int(m_scrolled), content.width(),
                        lineHeight);
        if (row.top() > content.bottom())
            break;
        // Stripes go by the line's number, so they move along with the text.
        if (line % 2)
            painter.fillRect(row, QColor(0xeef1f6));
        painter.setPen(QColor(0x2a3340));
        painter.drawText(row.adjusted(10, 0, 0, 0), Qt::AlignVCenter, QStringLiteral("Order %1").arg(4210 + line));
        painter.setPen(line % 5 ? QColor(0x2d7d55) : QColor(0xb0642a));
        painter.drawText(row.adjusted(0, 0, -10, 0), Qt::AlignVCenter | Qt::AlignRight,
                         line % 5 ? QStringLiteral("packed") : QStringLiteral("waiting"));
    }
    painter.restore();
}

void DesktopScene::paintChat(QPainter &painter) const
{
    paintWindow(painter, chatWindow, QStringLiteral("Messages"));
    painter.setPen(QColor(0x1b222c));
    painter.setFont(font(24));
    QRect line = contentOf(chatWindow);
    line.setHeight(lineHeight);
    for (const QString &message : m_said) {
        painter.drawText(line, Qt::AlignVCenter,
                         painter.fontMetrics().elidedText(message, Qt::ElideRight, line.width()));
        line.translate(0, lineHeight);
    }
}

void DesktopScene::paintPointer(QPainter &painter) const
{
    painter.save();
    // Puts the origin at the pointer, so the arrow's tip at (0, 0) marks the exact position.
    painter.translate(m_pointer);
    painter.setPen(Qt::NoPen);
    painter.setBrush(QColor(255, 196, 0, m_buttons ? 150 : 70));
    painter.drawEllipse(QPointF(0, 0), 26, 26);
    painter.setPen(QPen(Qt::white, 2));
    painter.setBrush(QColor(0x101418));
    painter.drawPolygon(QPolygonF({{0, 0}, {0, 26}, {6.5, 20}, {11, 30}, {16, 28}, {11.5, 18.5}, {20, 18}}));
    painter.restore();
}
