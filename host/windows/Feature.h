#pragma once

#include "HostChannel.h"

#include "host/HostParts.h"

#include <QObject>

class Feature;

// What the features of one window have in common, and who they are.
struct FeatureWindow
{
    BinaryMessenger &link;
    // What the console calls the window.
    QString name;
    HostParts &host;
    // In the order of the list that declares them.
    QList<Feature *> features = {};

    // Null when the window has none of that kind.
    template <typename Kind> Kind *find() const
    {
        for (Feature *feature : features) {
            if (const auto found = dynamic_cast<Kind *>(feature))
                return found;
        }
        return nullptr;
    }
    void tell(void (Feature::*what)())
    {
        for (Feature *feature : features)
            (feature->*what)();
    }
};

// One feature of the host in one window: it answers its own channels and pushes what the window has to know. The lists
// in MainWindowFeatures.h and SessionFeatures.h tell how to add one.
class Feature : public QObject
{
    Q_OBJECT

public:
    explicit Feature(FeatureWindow &window) : m_window(window) { window.features.append(this); }
    ~Feature() override { m_window.features.removeOne(this); }

    // The window may be spoken to. What it has to know from its start on is sent here, in the order of the list.
    virtual void start() {}
    // In a session's window: it shows the remote desktop from now on.
    virtual void showDesktop() {}
    // The connection is lost, and the desktop gone with it.
    virtual void loseDesktop() {}

protected:
    FeatureWindow &window() const { return m_window; }
    const Options &options() const { return m_window.host.options; }
    StateFile &state() const { return m_window.host.state; }

private:
    FeatureWindow &m_window;
};
