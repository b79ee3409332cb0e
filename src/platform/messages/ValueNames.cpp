#include "ValueNames.h"

#include <QStringList>
#include <QVariant>

QString valueTypeName(const QVariant &value)
{
    switch (value.typeId()) {
    case QMetaType::UnknownType:
    case QMetaType::Nullptr:
        return QStringLiteral("Null");
    case QMetaType::Bool:
        return QStringLiteral("bool");
    case QMetaType::Int:
    case QMetaType::LongLong:
        return QStringLiteral("int");
    case QMetaType::Double:
        return QStringLiteral("double");
    case QMetaType::QString:
        return QStringLiteral("String");
    case QMetaType::QVariantList:
        return QStringLiteral("List<Object?>");
    case QMetaType::QVariantMap:
        return QStringLiteral("Map<Object?, Object?>");
    default:
        return QString::fromLatin1(value.typeName());
    }
}

QString valueText(const QVariant &value)
{
    if (value.typeId() == QMetaType::QVariantList) {
        QStringList items;
        for (const QVariant &item : value.toList())
            items.append(valueText(item));
        return u'[' + items.join(QStringLiteral(", ")) + u']';
    }
    return value.isValid() && value.typeId() != QMetaType::Nullptr ? value.toString() : QStringLiteral("null");
}
