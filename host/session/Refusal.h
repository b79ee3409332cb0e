#pragma once

#include "host/windows/Feature.h"

// What a person answers when a connection isn't allowed.
class Refusal : public Feature
{
    Q_OBJECT

public:
    explicit Refusal(FeatureWindow &window)
        : Feature(window), m_answers(window.link, QStringLiteral("com.ostrane.dazozev/allowDazozevionD2C"))
    {
        m_answers.on("close", [this] { emit closed(); });
        m_answers.on("startABSignIn", [] {});
    }

signals:
    void closed();

private:
    HostChannel m_answers;
};
