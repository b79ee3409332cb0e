/*
 * Answers an engine's requests for "raw" images: it looks up the held picture by its id and
 * shrinks it if a smaller size is asked for.
 */
#include "RawImageLoader.h"

#include "RawImageProvider.h"

#include <QQmlEngine>

const QString RawImageLoader::name = QStringLiteral("raw");

void RawImageLoader::install(QQmlEngine &engine)
{
    engine.addImageProvider(name, new RawImageLoader);
}

QImage RawImageLoader::requestImage(const QString &id, QSize *size, const QSize &requestedSize)
{
    const QImage image = RawImageProvider::find(id).loadImage();
    *size = image.size();
    // A side that isn't asked for follows the other.
    const QSize room(requestedSize.width() > 0 ? requestedSize.width() : image.width(),
                     requestedSize.height() > 0 ? requestedSize.height() : image.height());
    // A 200x100 picture asked for at width 50 gets a room of 50x100 and becomes 50x25.
    const QSize scaled = image.size().scaled(room.boundedTo(image.size()), Qt::KeepAspectRatio);
    if (image.isNull() || scaled == image.size())
        return image;
    // A 1000x1 picture at width 100 would come out as 100x0, hence the minimum of one pixel.
    return image.scaled(scaled.expandedTo({1, 1}), Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
}
