#pragma once

#include "PictureFile.h"

#include "platform/link/HostLink.h"

#include <QRegion>
#include <QTimer>

#include <memory>
#include <vector>

class DesktopScene;

// Draws one part of a desktop for one window, at the size at which the window shows it, and only what has changed.
class RemoteScreen : public QObject
{
    Q_OBJECT

public:
    RemoteScreen(HostLink &window, const DesktopScene &scene, QRect part, int texture);
    ~RemoteScreen() override;

    int texture() const { return m_texture; }
    const QRect &part() const { return m_part; }
    void setSize(QSize wanted);

private:
    void addChange(const QRect &area);
    void draw();
    void release(qint64 texture, quint64 offset);

    HostLink &m_window;
    const DesktopScene &m_scene;
    QRect m_part;
    int m_texture;

    std::unique_ptr<PictureFile> m_file;
    // The window may still be about to open these. Once it lets go of a picture it has opened that one.
    std::vector<std::unique_ptr<PictureFile>> m_previous;
    int m_files = 0;
    // What each picture lacks, in its own pixels.
    QRegion m_stale[PictureFile::count];
    bool m_inUse[PictureFile::count] = {};
    // The picture that the window has got last.
    int m_last = 0;
    QTimer m_drawing;
};
