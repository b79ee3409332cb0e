#pragma once

#include "Feature.h"

// Opens the main window on the page on which it was left. That starts the window, so it comes last.
class Pages : public Feature
{
    Q_OBJECT

public:
    explicit Pages(FeatureWindow &window);

    void start() override;

private:
    HostChannel m_channel;
};
