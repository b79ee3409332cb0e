#pragma once

#include "host/windows/Feature.h"

// Guards the remembered passwords with one of its own, and keeps only a mark of it.
class MasterPassword : public Feature
{
    Q_OBJECT

public:
    explicit MasterPassword(FeatureWindow &window);

private:
    bool isSet() const { return !state().value(key).toMap().isEmpty(); }
    bool is(const QString &password) const;
    void set(const QString &password);
    void tell();

    static const QString key;
    HostChannel m_channel;
};
