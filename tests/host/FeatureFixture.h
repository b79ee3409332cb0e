#pragma once

#include "host/windows/Feature.h"
#include "support/FakeHost.h"

#include <QTemporaryDir>

// What a feature of the host gets. The fake stands at the window's end here: it pushes what a window asks, and has as
// calls what the host tells the window.
struct FeatureFixture
{
    explicit FeatureFixture(const Options &options = {})
        : host{.options = options, .state = StateFile(folder.filePath("state"))}
    {
    }

    QTemporaryDir folder;
    FakeHost link;
    HostParts host;
    FeatureWindow window{link, QStringLiteral("main"), host};
};
