#pragma once

#include "MessageError.h"
#include "MessageReader.h"
#include "NamedArguments.h"
#include "NativeSerializable.h"

#include <concepts>
#include <optional>

namespace ReadAsDetails {

template <typename> inline constexpr bool isList = false;
template <typename Item> inline constexpr bool isList<QList<Item>> = true;
template <typename> inline constexpr bool isOptional = false;
template <typename Value> inline constexpr bool isOptional<std::optional<Value>> = true;
template <typename> inline constexpr bool isRecord = false;
template <typename Record> inline constexpr bool isRecord<std::shared_ptr<const Record>> = true;

// One of the typed records that cross the link as themselves.
template <typename Record> std::shared_ptr<const Record> asRecord(const QVariant &value)
{
    const auto record = value.value<NativeValue>();
    if (!record || record->typeId() != Record::id)
        throw MessageError(QStringLiteral("Expected a record of another type"));
    return std::static_pointer_cast<const Record>(record);
}

// The codec has a shorter form for a list of records, which it reads as a whole.
template <typename Record> QList<std::shared_ptr<const Record>> asRecords(const QVariant &value)
{
    if (value.metaType() != QMetaType::fromType<NativeValueList>() && value.typeId() != QMetaType::QVariantList)
        throw MessageError(QStringLiteral("Expected a list of records"));
    QList<std::shared_ptr<const Record>> records;
    if (value.typeId() == QMetaType::QVariantList) {
        for (const QVariant &item : value.toList())
            records.append(asRecord<Record>(item));
    } else {
        for (const NativeValue &item : value.value<NativeValueList>())
            records.append(asRecord<Record>(QVariant::fromValue(item)));
    }
    return records;
}

} // namespace ReadAsDetails

// A type that reads itself from a message: `static Type read(MessageReader &)`.
template <typename Type>
concept ReadsItself = requires(MessageReader &reader)
{
    {
        Type::read(reader)
        } -> std::same_as<Type>;
};

// The next value as exactly this type; another one throws a MessageError that says what was expected.
template <typename Type> Type readAs(MessageReader &reader)
{
    using namespace ReadAsDetails;
    if constexpr (ReadsItself<Type>) {
        return Type::read(reader);
    } else if constexpr (std::same_as<Type, bool>) {
        return reader.readBool();
    } else if constexpr (std::same_as<Type, int>) {
        return reader.readInt32();
    } else if constexpr (std::same_as<Type, qint64>) {
        return reader.readInt();
    } else if constexpr (std::same_as<Type, double>) {
        return reader.readDouble();
    } else if constexpr (std::same_as<Type, QString>) {
        return reader.readString();
    } else if constexpr (std::same_as<Type, QByteArray>) {
        return reader.readBytes().toByteArray();
    } else if constexpr (std::same_as<Type, QVariant>) {
        return reader.readValue();
    } else if constexpr (std::same_as<Type, MessageReader>) {
        // For whoever reads it on the spot.
        const MessageReader value = reader;
        reader.skip();
        return value;
    } else if constexpr (std::same_as<Type, NamedArguments>) {
        return NamedArguments(reader.readValue());
    } else if constexpr (isOptional<Type>) {
        if (!reader.nextIsNull())
            return readAs<typename Type::value_type>(reader);
        reader.readNull();
        return {};
    } else if constexpr (isRecord<Type>) {
        return asRecord<std::remove_const_t<typename Type::element_type>>(reader.readValue());
    } else if constexpr (isList<Type>) {
        using Item = typename Type::value_type;
        if constexpr (isRecord<Item>) {
            return asRecords<std::remove_const_t<typename Item::element_type>>(reader.readValue());
        } else {
            Type items;
            reader.readList([&items](MessageReader &item) { items.append(readAs<Item>(item)); });
            return items;
        }
    } else {
        static_assert(!sizeof(Type), "Give the type a static read(MessageReader &)");
    }
}
