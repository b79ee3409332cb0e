#pragma once

#include <QQuickImageProvider>

class QQmlEngine;

// Loads the sources of RawImageProviders for the Image elements of an engine.
class RawImageLoader : public QQuickImageProvider
{
public:
    static const QString name;
    static void install(QQmlEngine &engine);

    // Never enlarges, and keeps the proportions.
    QImage requestImage(const QString &id, QSize *size, const QSize &requestedSize) override;

private:
    RawImageLoader() : QQuickImageProvider(Image) {}
};
