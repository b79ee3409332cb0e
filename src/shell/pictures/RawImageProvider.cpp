/*
 * Turns pixel buffers into shared pictures and finds them again by an id made of their size and
 * hash. The table behind this holds weak pointers only, so a picture lives as long as some
 * provider or loaded QImage holds it, and its destructor clears the entry. The table's mutex
 * guards every lookup and change.
 */
#include "RawImageProvider.h"

#include "RawImageLoader.h"

#include <QCryptographicHash>
#include <QHash>
#include <QMutex>

struct RawImageData
{
    RawImageData(const QByteArray &pixels, const RawImageKey &key, const QString &id) : pixels(pixels), key(key), id(id)
    {
    }
    ~RawImageData();

    const QByteArray pixels;
    const RawImageKey key;
    const QString id;
};

namespace {

constexpr int bytesPerPixel = 4;

// What is held at the moment. An Image may load on another thread.
struct Held
{
    QMutex lock;
    QHash<QString, std::weak_ptr<const RawImageData>> pictures;
};

Held &held()
{
    // Pictures that are held until the very end still find it.
    static auto *all = new Held;
    return *all;
}

} // namespace

RawImageData::~RawImageData()
{
    const QMutexLocker locker(&held().lock);
    // An equal one may have taken its place already.
    const auto found = held().pictures.constFind(id);
    // The last owner is gone before the destructor runs, so this picture's own entry reads as
    // expired, while that of an equal, newer one doesn't.
    if (found != held().pictures.constEnd() && found->expired())
        held().pictures.erase(found);
}

// A 2x3 picture needs exactly 24 bytes; 23 or 25 give a null provider.
RawImageProvider RawImageProvider::fromRawImage(const QByteArray &pixels, qint64 width, qint64 height)
{
    // Neither side can be larger than the number of bytes, so the product fits.
    if (width <= 0 || height <= 0 || width > pixels.size() || height > pixels.size() / width
        || width * height * bytesPerPixel != pixels.size())
        return {};
    const RawImageKey key{int(width), int(height), QCryptographicHash::hash(pixels, QCryptographicHash::Md5)};
    const QString id =
        QStringLiteral("%1x%2-%3").arg(width).arg(height).arg(QLatin1StringView(key.fingerprint.toHex()));
    // find() takes the lock itself, and a QMutex isn't recursive, so this has to come before the
    // lock below.
    if (const RawImageProvider known = find(id); !known.isNull())
        return known;
    const auto data = std::make_shared<const RawImageData>(pixels, key, id);
    const QMutexLocker locker(&held().lock);
    held().pictures.insert(id, data);
    return RawImageProvider(data);
}

RawImageProvider RawImageProvider::find(const QString &id)
{
    const QMutexLocker locker(&held().lock);
    // An unknown id yields an empty weak pointer, which locks to null and so gives a null
    // provider.
    return RawImageProvider(held().pictures.value(id).lock());
}

const RawImageKey &RawImageProvider::obtainKey() const
{
    static const RawImageKey none;
    return m_data ? m_data->key : none;
}

QString RawImageProvider::source() const
{
    return m_data ? QLatin1StringView("image://") + RawImageLoader::name + u'/' + m_data->id : QString();
}

QImage RawImageProvider::loadImage() const
{
    if (!m_data)
        return {};
    // The QImage reads the pixels in place. This extra owner on the heap keeps them alive until
    // the last QImage that shares them lets go, even if every provider has gone by then.
    auto *holder = new std::shared_ptr<const RawImageData>(m_data);
    const auto letGo = [](void *holder) { delete static_cast<std::shared_ptr<const RawImageData> *>(holder); };
    return QImage(reinterpret_cast<const uchar *>(m_data->pixels.constData()), m_data->key.width, m_data->key.height,
                  m_data->key.width * bytesPerPixel, QImage::Format_RGB32, letGo, holder);
}
