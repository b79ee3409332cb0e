/*
 * Queues command lines from add() or standard input and carries them out strictly one at a time.
 * next() takes a line from the queue, run() picks what to do with it, and succeed() or fail()
 * reports the outcome and calls next() again. A command may therefore finish much later, from a
 * timer or a reply, but it has to end in exactly one of the two: without that the queue stands
 * still, and a second call would start two lines at once.
 */
#include "Script.h"

#include "Command.h"

#include "host/Host.h"
#include "host/data/TypedJson.h"
#include "host/windows/Window.h"

#include "platform/link/NativeChannel.h"
#include "platform/messages/MessageError.h"

#include <QCursor>
#include <QHash>
#include <QTimer>

#include <cstdio>

#include <unistd.h>

namespace {

// In milliseconds: 200 tries, 50 apart, give a window or a widget about 10 seconds to appear.
constexpr int retryAfter = 50;
constexpr int tries = 200;
constexpr int answerTime = 1000;

// What people type, and what the window's automation hook calls it.
const QHash<QString, QString> &operations()
{
    static const QHash<QString, QString> all{
        {QStringLiteral("press"), QStringLiteral("tap")},
        {QStringLiteral("doublepress"), QStringLiteral("dblclick")},
        {QStringLiteral("rightpress"), QStringLiteral("rightclick")},
        {QStringLiteral("text"), QStringLiteral("setText")},
        {QStringLiteral("enter"), QStringLiteral("pressEnter")},
        {QStringLiteral("state"), QStringLiteral("state")},
        {QStringLiteral("dialogs"), QStringLiteral("dialogs")},
    };
    return all;
}

} // namespace

QString Script::help()
{
    return QStringLiteral("  press PATH           press a widget; doublepress and rightpress likewise\n"
                          "  text PATH TEXT       put a text into a field\n"
                          "  enter PATH           submit a field\n"
                          "  state PATH           what a widget shows\n"
                          "  dialogs              the paths of all widgets\n"
                          "  push CHANNEL METHOD [JSON]  call the window as the host; 1 is an integer, 1.0 is none\n"
                          "                       CHANNEL is its full name, such as com.ostrane.dazozev/obConns\n"
                          "  connect UUID         open a session with a computer of the list, such as reception\n"
                          "  desktop UUID         the same without any question before the desktop\n"
                          "  window [NAME]        which window the commands go to; without a name, lists them\n"
                          "  wait MILLISECONDS\n"
                          "  picture FILE         save a picture, if started with --picture\n"
                          "  pointer X Y          move the pointer there, likewise; it starts in the last corner\n"
                          "  quit\n")
        + Command::help();
}

Script::Script(Host &host) : m_host(host), m_input(STDIN_FILENO, QSocketNotifier::Read)
{
    // A notifier is enabled from its construction. Input has to wait until readInput() asks for
    // it.
    m_input.setEnabled(false);
    connect(&m_input, &QSocketNotifier::activated, this, [this] {
        char bytes[4096];
        const ssize_t got = ::read(STDIN_FILENO, bytes, sizeof bytes);
        // At the end of input the descriptor stays readable, so the notifier would fire without
        // end if it were left on.
        if (got <= 0)
            return m_input.setEnabled(false);
        m_typed.append(bytes, got);
        // Input arrives in pieces of any length. After "press a" and then "b\nqu", the line "press
        // ab" is added and "qu" stays in m_typed for the next read.
        for (qsizetype end = 0; (end = m_typed.indexOf('\n')) >= 0; m_typed.remove(0, end + 1))
            add(QString::fromUtf8(m_typed.first(end)));
    });
}

void Script::readInput()
{
    m_input.setEnabled(true);
}

void Script::add(const QString &line)
{
    m_lines.enqueue(line.trimmed());
    // While a command is running the line only joins the queue; the next() at that command's end
    // gets to it.
    if (!m_busy)
        next();
}

void Script::next()
{
    m_busy = !m_lines.isEmpty();
    if (!m_busy) {
        emit idle();
        return;
    }
    // From the event loop, so that a command sees what the last one caused.
    QTimer::singleShot(0, this, [this] { run(m_lines.dequeue()); });
}

void Script::succeed(const QString &answer)
{
    if (!answer.isEmpty())
        std::printf("%s\n", qPrintable(answer));
    // Standard output into a pipe is buffered in blocks. Without this, a script that reads it
    // would wait for an answer that is already printed.
    std::fflush(stdout);
    next();
}

void Script::fail(const QString &reason)
{
    std::fprintf(stderr, "%s\n", qPrintable(reason));
    // A failure doesn't stop the commands after it; it is remembered for the exit code that "quit"
    // gives.
    ++m_failures;
    next();
}

// Looked up anew each time, since windows come and go between commands. Gives nullptr when no
// window is open, or when the chosen one has closed: it doesn't fall back to another.
Window *Script::window() const
{
    return m_windowName.isEmpty() ? m_host.windows().value(0) : m_host.window(m_windowName);
}

void Script::run(const QString &line)
{
    const QString command = line.section(u' ', 0, 0, QString::SectionSkipEmpty);
    const QString rest = line.mid(command.size()).trimmed();
    // For "text a/b Hello you", `rest` is "a/b Hello you", `first` is "a/b" and `second` is "Hello
    // you", with its spaces kept.
    const QString first = rest.section(u' ', 0, 0);
    const QString second = rest.section(u' ', 1);

    if (command.isEmpty() || command.startsWith(u'#'))
        return succeed();
    if (command == u"quit") {
        // Ends without succeed() or fail(), so m_busy stays set and no further line is started.
        m_lines.clear();
        return m_host.quit(m_failures > 0 ? 1 : 0);
    }
    if (command == u"help")
        return succeed(help());
    if (command == u"wait") {
        // What is no number counts as 0 and goes on at once.
        QTimer::singleShot(rest.toInt(), this, [this] { succeed(); });
        return;
    }
    if (command == u"picture")
        return m_camera.take(rest, [this](const QString &error) { error.isEmpty() ? succeed() : fail(error); });
    if (command == u"pointer") {
        QCursor::setPos(first.toInt(), second.toInt());
        return succeed();
    }
    if (command == u"connect" || command == u"desktop") {
        if (!m_host.connectTo(rest, command == u"desktop"))
            return fail(QStringLiteral("There is no computer %1").arg(rest));
        return succeed();
    }
    if (command == u"window" && rest.isEmpty()) {
        QStringList names;
        for (const Window *window : m_host.windows())
            names.append(window->name());
        return succeed(names.join(u'\n'));
    }
    if (command == u"window")
        return choose(rest, tries);
    // After the commands above, which a feature can't replace, but before push and the widget
    // operations, which it can.
    if (const Command *ofFeature = Command::find(command))
        return run(*ofFeature, rest);
    // push() uses the window without a check of its own, so this has to come before it.
    if (!window())
        return fail(QStringLiteral("That window has gone"));
    // `second` is split once more: the method up to the first space, and the JSON after it, which
    // may contain spaces.
    if (command == u"push")
        return push(first, second.section(u' ', 0, 0), second.section(u' ', 1));
    if (operations().contains(command)) {
        QStringList arguments;
        // Only "text" has something after the path, so only there does the path end at the first
        // space. The other operations take all of `rest`, and their paths may contain spaces.
        if (command != u"dialogs")
            arguments.append(command == u"text" ? first : rest);
        if (command == u"text")
            arguments.append(second);
        return operate(operations()[command], arguments, tries);
    }
    fail(QStringLiteral("There is no command \"%1\"; try help").arg(command));
}

void Script::run(const Command &command, const QString &rest)
{
    // The chosen window's feature, or else the first that there is.
    QList<Window *> windows = m_host.windows();
    // The chosen window is then in the list twice. Its second turn comes only if it gave nothing
    // at the first and no window before it had the feature.
    if (Window *const chosen = window())
        windows.prepend(chosen);
    try {
        for (Window *window : std::as_const(windows)) {
            // No value means that the window lacks the feature, and the search goes on. An empty
            // text means that the command was carried out and has nothing to print.
            if (const std::optional<QString> answer = command.run(window->features(), rest))
                return succeed(*answer);
        }
        fail(QStringLiteral("No open window can do that"));
    } catch (const MessageError &error) {
        fail(error.text());
    }
}

// A session opens its windows one after another.
void Script::choose(const QString &name, int triesLeft)
{
    if (!m_host.window(name) && triesLeft > 0) {
        QTimer::singleShot(retryAfter, this, [=, this] { choose(name, triesLeft - 1); });
        return;
    }
    if (!m_host.window(name))
        return fail(QStringLiteral("There is no window called %1").arg(name));
    // Set only once the window is there: after a failure the commands still go to the one chosen
    // before.
    m_windowName = name;
    succeed();
}

// What a press opens needs a moment, so a widget that isn't there yet is waited for.
void Script::operate(const QString &method, const QStringList &arguments, int triesLeft)
{
    if (!window())
        return fail(QStringLiteral("The window has gone"));
    window()->automation().run(method, arguments, [=, this](const std::optional<QVariant> &result) {
        // What was pressed may have closed the window.
        if (!result && !window())
            return succeed();
        // Anything but a yes or no is itself the answer, and is printed. A yes means done; a no
        // means that the widget wasn't found, and leads to another try.
        if (result && result->typeId() != QMetaType::Bool)
            return succeed(result->toString().trimmed());
        if (result && result->toBool())
            return succeed();
        // At its start a window doesn't listen yet.
        if (triesLeft <= 1)
            return fail(
                (result ? QStringLiteral("There is no %1") : QStringLiteral("The window couldn't do that with %1"))
                    .arg(arguments.value(0)));
        QTimer::singleShot(retryAfter, this, [=, this] { operate(method, arguments, triesLeft - 1); });
    });
}

void Script::push(const QString &channel, const QString &method, const QString &argument)
{
    try {
        const QVariant value = argument.trimmed().isEmpty() ? QVariant() : readTypedJson(argument.toUtf8());
        // Its answer may come after a later command: the channel must live until then.
        const auto link = std::make_shared<NativeChannel>(window()->link(), channel);
        // Stands for the open question. Whoever comes first, the reply or the timer, deletes it; a
        // reply thereby also cancels the timer, which would otherwise end the command a second
        // time.
        auto *waiting = new QObject(this);
        // Its copy of `link` is what holds the channel once push() has returned.
        const auto answered = [this, link, channel, waiting](const MethodReply &reply) {
            delete waiting;
            if (reply.isSuccess())
                succeed();
            else if (reply.kind() == MethodReply::Kind::NotHandled)
                fail(QStringLiteral("The window doesn't listen on %1").arg(channel));
            else
                fail(QStringLiteral("The window refused: %1").arg(reply.errorMessage()));
        };
        link->call(QLatin1StringView(method.toUtf8()), value, waiting, answered);
        // What the window asks its user is answered by one of the next commands.
        QTimer::singleShot(answerTime, waiting, [this, waiting] {
            delete waiting;
            succeed();
        });
    } catch (const MessageError &error) {
        fail(error.text());
    }
}
