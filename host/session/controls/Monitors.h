#pragma once

#include "Refusing.h"

#include <QSizeF>

// Lets people choose which of the demo computer's monitors they see, and in how many windows.
class Monitors : public Feature
{
    Q_OBJECT

public:
    Monitors(FeatureWindow &window, int count, Refusing &refusing);

    static constexpr int all = -1;

    void showDesktop() override;
    void selectNext();
    void tellSelection(int monitor, bool inSeveralWindows);
    void tellPictures(const QMap<int, int> &textures);

signals:
    void selected(int monitor, bool inSeveralWindows);
    // In logical pixels.
    void picturesWanted(QSizeF size);

private:
    int m_count;
    HostChannel m_state;
    HostChannel m_selection;
    HostChannel m_pictures;
    HostChannel m_pictureRequests;
};
