#pragma once

#include <QByteArray>
#include <QImage>
#include <QObject>
#include <QtQml/qqmlregistration.h>

#include <memory>

// What tells one picture from another: its size and a fingerprint of its pixels.
struct RawImageKey
{
    int width = 0;
    int height = 0;
    QByteArray fingerprint;

    friend bool operator==(const RawImageKey &, const RawImageKey &) = default;
};

struct RawImageData;

// A picture that the host sends as plain pixels, such as a device's thumbnail. Equal pictures that are held at the same
// time share their pixels and their source, so none is kept or loaded twice.
class RawImageProvider
{
    Q_GADGET
    QML_VALUE_TYPE(rawImage)
    // For an Image, which may ask for a smaller one by its sourceSize. Empty without a picture, and of use only while
    // somebody holds the picture.
    Q_PROPERTY(QString source READ source CONSTANT)

public:
    RawImageProvider() = default;
    // The pixels are 4 bytes each (blue, green, red and one that isn't used), row after row. Bytes that don't make up
    // exactly that size are no picture.
    static RawImageProvider fromRawImage(const QByteArray &pixels, qint64 width, qint64 height);
    // The one that is held under this source's last part.
    static RawImageProvider find(const QString &id);

    bool isNull() const { return !m_data; }
    const RawImageKey &obtainKey() const;
    QString source() const;
    // Without a copy of the pixels.
    QImage loadImage() const;

    friend bool operator==(const RawImageProvider &, const RawImageProvider &) = default;

private:
    explicit RawImageProvider(std::shared_ptr<const RawImageData> data) : m_data(std::move(data)) {}

    std::shared_ptr<const RawImageData> m_data;
};
