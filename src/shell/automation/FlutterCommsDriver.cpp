#include "FlutterCommsDriver.h"

#include "WidgetStateInspector.h"

#include "platform/messages/MessageError.h"
#include "shell/window/MeantInput.h"

#include <QCoreApplication>
#include <QDeadlineTimer>
#include <QInputMethodEvent>
#include <QKeyEvent>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTimer>

#include <QtGui/qtestsupport_gui.h>

using namespace std::chrono_literals;

QT_BEGIN_NAMESPACE
// Exported by QtGui for tests; no header declares it without QtTest.
Q_GUI_EXPORT void qt_handleMouseEvent(QWindow *window, const QPointF &local, const QPointF &global,
                                      Qt::MouseButtons state, Qt::MouseButton button, QEvent::Type type,
                                      Qt::KeyboardModifiers modifiers, int timestamp);
QT_END_NAMESPACE

namespace {

constexpr auto betweenPresses = 50ms;
// Without a new picture for this long, the window has come to rest.
constexpr auto restTime = 60ms;
// A busy indicator never rests.
constexpr auto patience = 2s;

QString pathOf(const MethodCall &command)
{
    MessageReader arguments = command.reader();
    arguments.beginList();
    return arguments.readString();
}

} // namespace

FlutterCommsDriver::FlutterCommsDriver(BinaryMessenger &messenger, QQuickWindow &window)
    : m_window(window), m_widgets(window), m_commands(messenger, QStringLiteral("com.ostrane.viewer/fluttercomms")),
      m_results(messenger, QStringLiteral("com.ostrane.viewer/fluttercommsCb")),
      m_touchScreen(QTest::createTouchDevice())
{
    m_clock.start();
    m_commands.onOther([this](const MethodCall &command, const MethodChannel::Respond &respond) {
        const Done done = [respond] { respond({}); };
        attempt(command.method(), done, [&] { carryOut(command, done); });
    });
}

void FlutterCommsDriver::attempt(const QString &command, const Done &done, const std::function<void()> &step)
{
    try {
        step();
    } catch (const MessageError &error) {
        qWarning("The automation command %s failed: %s", qPrintable(command), error.what());
        done();
    }
}

void FlutterCommsDriver::carryOut(const MethodCall &command, const Done &done)
{
    if (command.is("tap")) {
        sendFound(tap(pathOf(command)));
    } else if (command.is("dblclick")) {
        const QString path = pathOf(command);
        if (tap(path)) {
            const auto again = [this, path, done] {
                sendFound(tap(path));
                done();
            };
            QTimer::singleShot(betweenPresses, this,
                               [this, again, done] { attempt(QStringLiteral("dblclick"), done, again); });
            return;
        }
        sendFound(false);
    } else if (command.is("rightclick")) {
        if (rightClick(pathOf(command))) {
            whenSettled([this, done] {
                sendFound(true);
                done();
            });
            return;
        }
        sendFound(false);
    } else if (command.is("setText")) {
        MessageReader arguments = command.reader();
        arguments.beginList();
        const QString path = arguments.readString();
        sendFound(setText(path, arguments.readString()));
    } else if (command.is("pressEnter")) {
        sendFound(pressEnter(pathOf(command)));
    } else if (command.is("state")) {
        m_results.call(QLatin1StringView("widgetState"), state(pathOf(command)));
    } else if (command.is("dialogs")) {
        m_results.call(QLatin1StringView("currentWidgetsInView"), m_widgets.listing());
    }
    done();
}

bool FlutterCommsDriver::tap(const QString &path)
{
    const std::optional<QPointF> at = findPlace(path);
    if (!at)
        return false;
    const MeantInput::Automation hand;
    for (const QEventPoint::State state : {QEventPoint::Pressed, QEventPoint::Released}) {
        const QEventPoint finger(0, state, *at, m_window.mapToGlobal(*at));
        qt_handleTouchEventv2(&m_window, m_touchScreen.get(), {finger});
    }
    return true;
}

bool FlutterCommsDriver::rightClick(const QString &path)
{
    const std::optional<QPointF> at = findPlace(path);
    if (!at)
        return false;
    const auto send = [&](Qt::MouseButtons held, Qt::MouseButton button, QEvent::Type type) {
        qt_handleMouseEvent(&m_window, *at, m_window.mapToGlobal(*at), held, button, type, Qt::NoModifier,
                            int(m_clock.elapsed()));
    };
    const MeantInput::Automation hand;
    send(Qt::NoButton, Qt::NoButton, QEvent::MouseMove);
    send(Qt::RightButton, Qt::RightButton, QEvent::MouseButtonPress);
    send(Qt::NoButton, Qt::RightButton, QEvent::MouseButtonRelease);
    return true;
}

bool FlutterCommsDriver::setText(const QString &path, const QString &text)
{
    QQuickItem *field = findEditableText(path);
    if (!field)
        return false;
    // Set as a property, the text would come without the signals that tell of a user's typing.
    QMetaObject::invokeMethod(field, "deselect");
    QInputMethodEvent typing;
    typing.setCommitString(text, -field->property("cursorPosition").toInt(), field->property("length").toInt());
    const MeantInput::Automation hand;
    QCoreApplication::sendEvent(field, &typing);
    return true;
}

bool FlutterCommsDriver::pressEnter(const QString &path)
{
    QQuickItem *field = findEditableText(path);
    if (!field)
        return false;
    for (const QEvent::Type type : {QEvent::KeyPress, QEvent::KeyRelease}) {
        QKeyEvent key(type, Qt::Key_Return, Qt::NoModifier, QStringLiteral("\r"));
        // As the window does it: what the field leaves goes on to what stands around it.
        for (QPointer<QQuickItem> item = field; item; item = item->parentItem()) {
            key.accept();
            QCoreApplication::sendEvent(item, &key);
            if (key.isAccepted() || !item)
                break;
        }
    }
    return true;
}

QString FlutterCommsDriver::state(const QString &path) const
{
    QQuickItem *widget = findOne(path);
    return widget ? WidgetStateInspector(*widget).report() : QStringLiteral("shown 0\n");
}

QQuickItem *FlutterCommsDriver::findOne(const QString &path) const
{
    const QList<QQuickItem *> found = m_widgets.find(path);
    if (found.size() > 1)
        throw MessageError(QStringLiteral("%1 widgets match the path %2").arg(found.size()).arg(path));
    return found.value(0);
}

QQuickItem *FlutterCommsDriver::findEditableText(const QString &path) const
{
    for (QQuickItem *widget : m_widgets.find(path)) {
        if (QQuickItem *field = WidgetStateInspector(*widget).editableText())
            return field;
    }
    return nullptr;
}

std::optional<QPointF> FlutterCommsDriver::findPlace(const QString &path) const
{
    const QQuickItem *widget = findOne(path);
    // Nobody can press a window that hasn't been shown yet, and Qt would drop it without a word.
    if (!m_window.isExposed() || !widget || widget->width() <= 0 || widget->height() <= 0)
        return {};
    // A press outside would leave press handlers waiting for ever.
    const QPointF centre = widget->mapToScene({widget->width() / 2, widget->height() / 2});
    // Nor what hasn't slid out yet, or was scrolled away.
    for (const QQuickItem *frame = widget->parentItem(); frame; frame = frame->parentItem()) {
        if (frame->clip() && !frame->contains(frame->mapFromScene(centre)))
            return {};
    }
    return QRectF({}, m_window.size()).contains(centre) ? std::optional(centre) : std::nullopt;
}

void FlutterCommsDriver::whenSettled(const std::function<void()> &then)
{
    auto *rest = new QTimer(this);
    rest->setSingleShot(true);
    connect(rest, &QTimer::timeout, this, [rest, then] {
        rest->deleteLater();
        then();
    });
    connect(&m_window, &QQuickWindow::frameSwapped, rest, [rest, end = QDeadlineTimer(patience)] {
        if (!end.hasExpired())
            rest->start(restTime);
    });
    rest->start(restTime);
    m_window.update();
}

void FlutterCommsDriver::sendFound(bool found)
{
    m_results.call(QLatin1StringView("flutterCommsResult"), found);
}
