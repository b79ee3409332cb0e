#pragma once

#include "Feature.h"

#include <functional>

// A message that the host shows over a window's content.
class MessageBox : public Feature
{
    Q_OBJECT

public:
    explicit MessageBox(FeatureWindow &window);

    // `icon` is "error", "warning", "info" or "question"; the box shows markup, `text` is plain. `answered` gets whether
    // the person agreed. Another message takes the place of one that is still open, whose answer is never given.
    using Answered = std::function<void(bool agreed)>;
    void show(const QString &text, const QString &icon, Answered answered = {});

private:
    HostChannel m_channel;
    Answered m_answered;
};
