#pragma once

#include "DesktopScene.h"
#include "RemoteScreen.h"

#include "host/devices/Device.h"

#include <map>

struct HostParts;
class ViewerWindow;
class Window;

// One connection to a computer: its desktop in one window, or each of its monitors in a window of its own. The windows
// know of each other.
class Session : public QObject
{
    Q_OBJECT

public:
    // `direct` leaves out everything before the desktop. The window opens beside that of `last`, so that both are seen.
    Session(HostParts &host, QString name, const Device &device, bool direct, const Session *last, QObject *parent);
    ~Session() override;

    const QString &name() const { return m_name; }
    const Device &device() const { return m_device; }
    DesktopScene &scene() { return m_scene; }
    // Where the first window opens, if not in the middle.
    std::optional<QPoint> place() const { return m_place; }
    // Where a window beside the first one opens.
    QRect placeOfOther(int id) const;
    // On a display that is as large as the picture.
    QRect placeInPicture(int id) const;

    void start() { openWindow(0); }
    // The first window stays, and says that it has come to an end.
    void loseConnection(const QString &reason);
    void close();

signals:
    // Whoever takes the window deletes it after it has ended.
    void windowOpened(Window *window);
    void connected();
    void ended();

private:
    struct View
    {
        ViewerWindow *window;
        std::unique_ptr<RemoteScreen> screen;
        // Of each monitor and of all, once somebody wants to choose.
        std::vector<std::unique_ptr<RemoteScreen>> thumbnails = {};

        bool isShown() const;
        // The part of the desktop and the size at which the window shows it, as the messages about it have them.
        QList<int> placement() const;
    };

    void openWindow(int id);
    void begin(int id);
    void showDesktop();
    void prepareOthers();
    void openOthers();
    void showPart(int id);
    // The windows of several monitors are told apart by it.
    QString titleOf(int id) const;
    QRect partOf(int id) const;
    void select(int monitor, bool inSeveralWindows);
    void showThumbnails(View &view, QSizeF size);
    void fit(View &view);
    void forget(int id);

    void relay(const char *method, const QList<int> &numbers);
    void relayWindow(const View &view);
    void relayTexture(const View &view);
    void raise(int id);

    HostParts &m_host;
    QString m_name;
    Device m_device;
    bool m_direct;
    std::optional<QPoint> m_place;
    // Whether each monitor has got its window, where it is to have one.
    bool m_isComplete = false;
    int m_selected = -1;
    bool m_inSeveralWindows;
    // Each picture has a number of its own.
    int m_textures = 0;
    DesktopScene m_scene;
    std::map<int, View> m_views;
    // The window that was in front last comes first.
    QList<int> m_focusOrder;
};
