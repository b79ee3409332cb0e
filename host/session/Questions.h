#pragma once

#include "host/windows/Feature.h"

// Asks a person in rounds of its own, as some servers do: who they are, then what only they can know.
class Questions : public Feature
{
    Q_OBJECT

public:
    explicit Questions(FeatureWindow &window);

    void ask() { askWho({}); }
    void end() { m_channel.call(QLatin1StringView("endInteractiveTextConversation")); }

signals:
    void passed();
    void givenUp();

private:
    // Each begins with the reason, if there is one, for which it is asked again.
    void askWho(const QString &complaint);
    void askProof(const QString &complaint);
    void show(int round, const QString &complaint, QVariantList elements);
    void evaluate(const QVariantList &responses);
    void check(const QVariantList &responses);

    HostChannel m_channel;
    int m_round = 0;
    QString m_user;
};
