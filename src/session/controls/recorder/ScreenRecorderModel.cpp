#include "ScreenRecorderModel.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "session/windows/DesktopWindowModel.h"
#include "shell/files/FilePicker.h"

using namespace std::chrono_literals;

ScreenRecorderModel::ScreenRecorderModel(BinaryMessenger &host, const DesktopWindowModel &window, FilePicker &files)
    : m_window(window), m_files(files), m_reports(host, QStringLiteral("com.ostrane.viewer/recordState")),
      m_commands(host, QStringLiteral("com.ostrane.viewer/recordAction"))
{
    m_reports.on("enabled", [this](bool enabled) {
        m_enabled = enabled;
        emit changed();
    });
    m_reports.on("state", [this](const QString &state) { follow(state); });
    m_reports.on("showInfo", [this](const QString &text) { show(Info, text, 5s); });
    m_reports.on("showError", [this](const QString &text) { show(Info, text, 10s); });
    m_reports.on("videoFolder", [this](const QString &folder) {
        m_videoFolder = folder;
        emit changed();
    });
    m_reports.on("chooseFolder", [this](const QVariant &, const MethodChannel::Respond &respond) {
        // People are asked once, however often the host asks meanwhile.
        if (const auto asking = m_folderQuestion.lock()) {
            asking->waiting.push_back(respond);
            return;
        }
        const std::shared_ptr<FolderQuestion> question(new FolderQuestion{{respond}});
        m_folderQuestion = question;
        pickFolder([this, question](const MethodReply &reply) {
            if (reply.isSuccess())
                m_commands.call(QLatin1StringView("folderSetCallback"));
            else
                question->refusal = reply.errorMessage();
        });
    });

    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &ScreenRecorderModel::changed);
    m_timer.setSingleShot(true);
    connect(&m_timer, &QTimer::timeout, this, &ScreenRecorderModel::hideMessage);
    // Nobody reads it while the window is behind others.
    connect(&window, &DesktopWindowModel::isFocusedChanged, this, &ScreenRecorderModel::restartTimer);
}

ScreenRecorderModel::FolderQuestion::~FolderQuestion()
{
    for (const MethodChannel::Respond &respond : waiting) {
        if (refusal)
            respond.refuse(*refusal);
        else
            respond({});
    }
}

void ScreenRecorderModel::follow(const QString &state)
{
    const QString previous = std::exchange(m_state, state);
    if (state == u"STOPPED" && previous == u"RECORDING")
        m_showResult = true;
    if (state == u"RECORDING" && previous == u"STOPPED")
        show(Info, AppLocalizations::current().screen_recorder_has_started(), 5s);
    else
        hideMessage();
}

void ScreenRecorderModel::toggleRecordingButton()
{
    if (m_state.isEmpty() || m_state == u"STOPPED") {
        show(Start, {}, 10h);
        return;
    }
    hideMessage();
    startRecording();
}

QString ScreenRecorderModel::message() const
{
    return m_showType == Start ? AppLocalizations::current().screen_recorder_start() : m_message;
}

void ScreenRecorderModel::startRecording()
{
    if (m_showType == Start)
        hideMessage();
    const AppLocalizations &texts = AppLocalizations::current();
    m_commands.order(QLatin1StringView("toggleRecording"), {},
                     isRecording() ? texts.session_toolbar_record_stop() : texts.session_toolbar_record_start());
}

void ScreenRecorderModel::pickFolder(MethodChannel::Waiting then)
{
    const QString title = AppLocalizations::current().settings_recording_choose_folder_title();
    const auto set = [this, title, then = std::move(then)](const QString &folder) {
        m_commands.order(QLatin1StringView("setFolder"), folder, title, this,
                         [this, folder, then](const MethodReply &reply) {
                             if (reply.isSuccess()) {
                                 m_videoFolder = folder;
                                 emit changed();
                             }
                             if (then)
                                 then(reply);
                         });
    };
    m_files.pickDirectory(title, m_videoFolder, this, set);
}

void ScreenRecorderModel::openRecordingLocation()
{
    m_commands.order(QLatin1StringView("openRecordingLocation"), {},
                     AppLocalizations::current().screen_recorder_folder_button_text());
    hideResult();
}

void ScreenRecorderModel::hideResult()
{
    m_showResult = false;
    emit changed();
}

void ScreenRecorderModel::show(ShowType type, const QString &message, std::chrono::seconds time)
{
    m_showType = type;
    m_message = message;
    m_timer.setInterval(time);
    restartTimer();
    emit changed();
}

void ScreenRecorderModel::restartTimer()
{
    if (m_showType != None && m_window.isFocused())
        m_timer.start();
    else
        m_timer.stop();
}
