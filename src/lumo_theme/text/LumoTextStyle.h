#pragma once

#include <QFont>
#include <QObject>

#include <QtQml/qqmlregistration.h>

// A font with the height of its lines, which grows with the size.
class LumoTextStyle
{
    Q_GADGET
    QML_VALUE_TYPE(lumoTextStyle)
    Q_PROPERTY(QFont font READ font)
    Q_PROPERTY(qreal lineHeight READ lineHeight)
public:
    LumoTextStyle() = default;
    LumoTextStyle(int size, qreal lineHeight, qreal letterSpacing, int weight);

    QFont font() const { return m_font; }
    // In pixels.
    qreal lineHeight() const { return m_font.pixelSize() * m_heightRatio; }
    qreal heightRatio() const { return m_heightRatio; }

    Q_INVOKABLE LumoTextStyle withSize(int size) const;

    bool operator==(const LumoTextStyle &) const = default;

private:
    QFont m_font;
    qreal m_heightRatio = 1;
};
