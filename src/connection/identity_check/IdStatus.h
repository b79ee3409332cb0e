#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// What a comparison of a computer's identity with the one known of it has found. The host sends the number.
namespace IdStatus {
Q_NAMESPACE
QML_ELEMENT

enum Status {
    IdOk,
    IdNew,
    IdMatchesAnotherServer,
    IdChanged,
    IdMissing,
    // Confirmed by Ostrane's own services.
    IdPreShared,
    // Apple Screen Sharing, which has no identity and protects nothing.
    IdArd
};
Q_ENUM_NS(Status)

enum WarningLevel { Red, Yellow, Green };
Q_ENUM_NS(WarningLevel)

constexpr WarningLevel warningLevel(Status status)
{
    switch (status) {
    case IdOk:
    case IdPreShared:
        return Green;
    case IdNew:
    case IdMatchesAnotherServer:
        return Yellow;
    case IdChanged:
    case IdMissing:
    case IdArd:
        break;
    }
    return Red;
}
} // namespace IdStatus
