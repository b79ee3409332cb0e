/*
 * Switches a pretended recording on and off and writes a short text when it ends. A null m_since
 * means that nothing is being recorded, and both the reported state and the choice between
 * starting and saving follow from it. Losing the desktop ends a running recording in the same way
 * as the button does.
 */
#include "Recorder.h"

#include <QDir>
#include <QFile>
#include <QRegularExpression>

Recorder::Recorder(FeatureWindow &window, const QString &computer, Refusing &refusing)
    : Feature(window), m_state(window.link, QStringLiteral("com.ostrane.viewer/recordState")),
      m_actions(window.link, QStringLiteral("com.ostrane.viewer/recordAction")), m_computer(computer),
      m_folder(window.host.settings.outbound.value(QStringLiteral("SessionRecordStorageFolder")))
{
    if (m_folder.isEmpty())
        m_folder = QDir::home().filePath(QStringLiteral("Recordings"));
    m_actions.on("toggleRecording", [this, &refusing] {
        // A refusal is shown by the recording control and also rethrown, so that the request
        // itself still fails.
        try {
            refusing.check();
        } catch (const MessageError &error) {
            m_state.call(QLatin1StringView("showError"), error.text());
            throw;
        }
        toggle();
    });
    m_actions.on("setFolder", [this, &refusing](const QString &folder) {
        refusing.check();
        if (!QDir(folder).exists())
            throw MessageError(QStringLiteral("There is no such folder"));
        // The folder is read when a recording is saved, so a change during one already applies to
        // it.
        m_folder = folder;
    });
    m_actions.on("openRecordingLocation", [this] { qInfo("The folder %s would open now", qPrintable(m_folder)); });
    m_actions.on("folderSetCallback", [] {});
}

void Recorder::showDesktop()
{
    m_state.call(QLatin1StringView("videoFolder"), m_folder);
    tellState();
    m_state.call(QLatin1StringView("enabled"), true);
}

// What was recorded until then stays.
void Recorder::loseDesktop()
{
    if (m_since.isNull())
        tellState();
    else
        toggle();
}

void Recorder::toggle()
{
    if (m_since.isNull()) {
        m_since = QDateTime::currentDateTime();
    } else if (!save()) {
        // The start time is kept, so the recording goes on and the next toggle tries to save it
        // again, perhaps in another folder.
        m_state.call(QLatin1StringView("showError"),
                     QStringLiteral("The recording can't be saved in %1").arg(m_folder));
        return;
    } else {
        m_since = {};
        m_state.call(QLatin1StringView("videoFolder"), m_folder);
    }
    tellState();
}

void Recorder::tellState()
{
    m_state.call(QLatin1StringView("state"),
                 m_since.isNull() ? QStringLiteral("STOPPED") : QStringLiteral("RECORDING"));
}

bool Recorder::save()
{
    // Leaves letters, digits, underscores, spaces and hyphens: "Anna's PC #2" becomes "Annas PC
    // 2". The Unicode option lets letters such as "ü" stay too.
    static const QRegularExpression unusable(QStringLiteral("[^\\w -]"),
                                             QRegularExpression::UseUnicodePropertiesOption);
    // The time is that of the start, not of saving.
    const QString name = QString(m_computer).remove(unusable) + m_since.toString(QStringLiteral(" yyyy-MM-dd HH-mm-ss"))
        + QStringLiteral(".webm");
    QFile file(QDir(m_folder).filePath(name));
    const QString text = QStringLiteral("The demo host films nothing. This would be %1 seconds of %2.\n")
                             .arg(m_since.secsTo(QDateTime::currentDateTime()))
                             .arg(m_computer);
    // The order matters: the folder must exist before the file can be opened. NewOnly fails rather
    // than overwrite a file of the same name, and flush() brings out errors that buffered writing
    // would hide.
    return QDir().mkpath(m_folder) && file.open(QFile::WriteOnly | QFile::NewOnly) && file.write(text.toUtf8()) > 0
        && file.flush();
}
