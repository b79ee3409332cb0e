#pragma once

#include "platform/messages/NativeTypes.h"

#include <QList>
#include <QObject>
#include <QVariantMap>

class StateFile;

// One store of parameters, the same for all windows and from run to run.
class ParameterStore : public QObject
{
    Q_OBJECT

public:
    // `kind` is its list in data/parameters.json, `name` what it's kept as.
    ParameterStore(StateFile &state, const QString &kind, const QString &name);

    // An empty list stands for all.
    NativeValueList list(const QStringList &names) const;
    QString value(const QString &name) const;
    // False when there is no such parameter, somebody locked it, or it can't have this value.
    bool set(const QString &name, const QString &value, bool obfuscate);
    void reset(const QString &name);
    // Until the host ends.
    void preset(const QString &name, const QString &value);

signals:
    void changed(const QString &name);
    // Whoever keeps it has ended.
    void closed();

private:
    struct Parameter
    {
        QString name;
        QString value;
        QString type;
        QString defaultValue;
        QString description;
        QStringList allowedValues;
        bool isLocked;
        bool isObfuscated = false;

        bool canBe(const QString &value) const;
    };
    Parameter *find(const QString &name);
    void keep(const Parameter &parameter);

    StateFile &m_state;
    QString m_key;
    QList<Parameter> m_parameters;
};
