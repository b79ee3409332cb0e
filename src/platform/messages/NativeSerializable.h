#pragma once

#include <QList>
#include <QMetaType>

#include <memory>

// A typed record that crosses the link as itself instead of as a map. Immutable once made, so it can be shared.
class NativeSerializable
{
public:
    virtual ~NativeSerializable() = default;

    quint8 typeId() const { return m_typeId; }
    virtual const char *typeName() const = 0;

protected:
    explicit NativeSerializable(quint8 typeId) : m_typeId(typeId) {}

private:
    quint8 m_typeId;
};

// In a QVariant: one record, and a list declared to hold records only.
using NativeValue = std::shared_ptr<const NativeSerializable>;
using NativeValueList = QList<NativeValue>;
Q_DECLARE_METATYPE(NativeValue)
Q_DECLARE_METATYPE(NativeValueList)
