#pragma once

#include "Refusing.h"

#include <QDateTime>

// Pretends to film the session: what it leaves is a text that says so, under the name that a film would have.
class Recorder : public Feature
{
    Q_OBJECT

public:
    Recorder(FeatureWindow &window, const QString &computer, Refusing &refusing);

    void showDesktop() override;
    void loseDesktop() override;

private:
    void toggle();
    void tellState();
    bool save();

    HostChannel m_state;
    HostChannel m_actions;
    QString m_computer;
    QString m_folder;
    QDateTime m_since;
};
