#pragma once

#include "Feature.h"

// Opens web pages for a window: in the browser where there is a display, else as an address on the console.
class Portal : public Feature
{
    Q_OBJECT

public:
    explicit Portal(FeatureWindow &window);

private:
    void open(const QUrl &address) const;

    HostChannel m_channel;
};
