#pragma once

#include <QList>
#include <QMetaType>
#include <QVariant>

#include <utility>

// A map whose keys aren't all texts, in the order in which it was sent. One with only texts for keys is a QVariantMap.
using ValueMap = QList<std::pair<QVariant, QVariant>>;
Q_DECLARE_METATYPE(ValueMap)
