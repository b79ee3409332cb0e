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

    // The size at which a window with this surface shows that part of a desktop.
    QSize shown(QSize part, QSize surface) const;

signals:
    void changed();

private:
    HostChannel m_reports;
    HostChannel m_commands;
    QString m_mode;
};
