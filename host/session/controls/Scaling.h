#pragma once

#include "Refusing.h"

#include <QSize>

// How a desktop is fitted into its window.
class Scaling : public Feature
{
    Q_OBJECT

public:
    Scaling(FeatureWindow &window, Refusing &refusing);

    void showDesktop() override { m_reports.call(QLatin1StringView("enable"), m_mode); }

    // The size at which a window with this surface shows that part of a desktop. In full screen the window scrolls at its
    // edges, and people reach what the toolbar takes of the screen's height.
    QSize shown(QSize part, QSize surface, int inReach = 0) const;

signals:
    void changed();

private:
    HostChannel m_reports;
    HostChannel m_commands;
    QString m_mode;
};
