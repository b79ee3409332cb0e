#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QTimer>

class DesktopWindowModel;
class FilePicker;

// Films the session. The host does the filming; this asks for it, says where the film goes, and tells people what has
// happened.
class ScreenRecorderModel : public QObject, public Shared<ScreenRecorderModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool enabled READ enabled NOTIFY changed)
    Q_PROPERTY(bool isRecording READ isRecording NOTIFY changed)
    Q_PROPERTY(QString videoFolder READ videoFolder NOTIFY changed)
    Q_PROPERTY(ShowType showType READ showType NOTIFY changed)
    Q_PROPERTY(QString message READ message NOTIFY changed)
    // The film is ready.
    Q_PROPERTY(bool showResult READ showResult NOTIFY changed)
public:
    // What stands above the desktop: the way to start, a notice for a moment, or nothing.
    enum ShowType { Start, Info, None };
    Q_ENUM(ShowType)

    ScreenRecorderModel(BinaryMessenger &host, const DesktopWindowModel &window, FilePicker &files);

    bool enabled() const { return m_enabled; }
    bool isRecording() const { return m_state == u"RECORDING"; }
    const QString &videoFolder() const { return m_videoFolder; }
    ShowType showType() const { return m_showType; }
    QString message() const;
    bool showResult() const { return m_showResult; }

    // Offers to start, or stops.
    Q_INVOKABLE void toggleRecordingButton();
    Q_INVOKABLE void startRecording();
    Q_INVOKABLE void pickFolder() { pickFolder({}); }
    Q_INVOKABLE void openRecordingLocation();
    Q_INVOKABLE void hideMessage() { show(None, {}, {}); }
    Q_INVOKABLE void hideResult();

signals:
    void changed();

private:
    // Has the host's calls answered when it has gone, whatever became of it.
    struct FolderQuestion
    {
        ~FolderQuestion();
        std::vector<MethodChannel::Respond> waiting;
        // Of the folder that was chosen.
        std::optional<QString> refusal{};
    };

    void follow(const QString &state);
    void show(ShowType type, const QString &message, std::chrono::seconds time);
    void restartTimer();
    // `then` gets the host's answer, or gets lost with the question when nobody chooses anything.
    void pickFolder(MethodChannel::Waiting then);

    const DesktopWindowModel &m_window;
    FilePicker &m_files;
    MethodChannel m_reports;
    MethodChannel m_commands;
    bool m_enabled = false;
    QString m_state;
    QString m_videoFolder;
    std::weak_ptr<FolderQuestion> m_folderQuestion;
    ShowType m_showType = None;
    QString m_message;
    bool m_showResult = false;
    // That the message is shown for.
    QTimer m_timer{this};
};
