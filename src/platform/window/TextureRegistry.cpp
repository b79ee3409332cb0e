/*
 * Receives the host's pictures, which lie in mapped files, and hands them out as QImages without
 * copying. take() counts a use of the place, checks the announcement against the file, wraps the
 * pixels in a QImage and emits the rows that changed. When the last copy of that image goes,
 * Use::end() brings the news to the application's thread, where release() lowers the count and at
 * zero tells the host.
 */
#include "TextureRegistry.h"

#include "MappedFile.h"

#include "platform/messages/MessageError.h"

#include <QCoreApplication>
#include <QPointer>

#include <limits>

namespace {

TextureRegistry *windowsRegistry = nullptr;

constexpr quint64 bytesPerPixel = 4;

// Whatever the host announces, nothing outside the file is read.
void check(const HostLink::Picture &picture, quint64 fileSize)
{
    constexpr quint32 largest = std::numeric_limits<int>::max();
    if (picture.width == 0 || picture.height == 0 || picture.width > largest || picture.height > largest)
        throw MessageError(QStringLiteral("its size is %1 by %2").arg(picture.width).arg(picture.height));
    // Pixels are read as whole 32-bit numbers, so offset and row length have to be multiples of 4.
    if (picture.bytesPerRow < picture.width * bytesPerPixel || picture.bytesPerRow % bytesPerPixel != 0
        || picture.offset % bytesPerPixel != 0)
        throw MessageError(
            QStringLiteral("its rows of %1 bytes at %2 don't fit").arg(picture.bytesPerRow).arg(picture.offset));
    // Subtracting after the first test can't wrap. With an offset of 1024 in 4096 bytes, 3072 are
    // left: three rows of 1024 fit, four don't.
    if (picture.offset > fileSize || quint64(picture.bytesPerRow) * picture.height > fileSize - picture.offset)
        throw MessageError(QStringLiteral("it ends outside its file"));
}

} // namespace

// One picture in use. The scene graph may let go of it on a thread of its own.
struct TextureRegistry::Use
{
    QPointer<TextureRegistry> registry;
    std::shared_ptr<const MappedFile> file;
    qint64 texture;
    quint64 offset;

    static void end(void *use)
    {
        // Owns the use from here on, so the file stays mapped until the call below has run or been
        // given up.
        const std::shared_ptr<const Use> ended(static_cast<Use *>(use));
        if (!qApp)
            return;
        QMetaObject::invokeMethod(qApp, [ended] {
            if (ended->registry)
                ended->registry->release(ended->texture, ended->offset);
        });
    }
};

TextureRegistry::TextureRegistry(HostLink &link) : m_link(link)
{
    connect(&link, &HostLink::pictureArrived, this, &TextureRegistry::take);
    connect(&link, &HostLink::pictureGone, this, &TextureRegistry::drop);
    windowsRegistry = this;
}

// The pictures are cleared in the body, while m_uses and the pointers to this registry still work.
TextureRegistry::~TextureRegistry()
{
    if (windowsRegistry == this)
        windowsRegistry = nullptr;
    // They report back when they go.
    m_textures.clear();
}

TextureRegistry *TextureRegistry::instance()
{
    return windowsRegistry;
}

void TextureRegistry::take(const HostLink::Picture &announced)
{
    // Counted before the last picture goes: if both lie at one place, the count runs from 1 to 2
    // and back to 1, and the host isn't told that the place is free.
    ++m_uses[{announced.texture, announced.offset}];
    Texture texture = m_textures.value(announced.texture);
    try {
        // The host stays with one file until the size changes. One that has grown is mapped anew.
        const quint64 end = announced.offset + quint64(announced.bytesPerRow) * announced.height;
        if (!texture.file || texture.file->path() != announced.path || texture.file->size() < end)
            texture.file = MappedFile::open(announced.path);
        check(announced, texture.file->size());
    } catch (const MessageError &error) {
        qWarning("A picture for texture %lld is refused: %s", announced.texture, error.what());
        // The next picture's changed rows will refer to the refused one, so they can't be added to
        // what is shown.
        if (const auto last = m_textures.find(announced.texture); last != m_textures.end())
            last->isBehind = true;
        release(announced.texture, announced.offset);
        return;
    }
    const QSize size(int(announced.width), int(announced.height));
    // Rows that it hasn't got say nothing.
    const quint64 end = quint64(announced.firstChangedRow) + announced.changedRows;
    // Of 100 rows, 5 from row 98 on would end at 103, so all rows count as changed. A first
    // picture is new in all rows too, as its size differs from a null image's.
    const bool followsLast =
        announced.changedRows > 0 && end <= announced.height && size == texture.picture.size() && !texture.isBehind;
    auto *use = new Use{this, texture.file, announced.texture, announced.offset};
    texture.picture = QImage(texture.file->data() + announced.offset, size.width(), size.height(),
                             qsizetype(announced.bytesPerRow), QImage::Format_RGB32, &Use::end, use);
    texture.isBehind = false;
    m_textures.insert(announced.texture, texture);
    emit pictureChanged(announced.texture,
                        followsLast ? RowRange{int(announced.firstChangedRow), int(end)} : RowRange::all());
}

void TextureRegistry::drop(qint64 texture)
{
    if (m_textures.remove(texture))
        emit pictureChanged(texture, RowRange::all());
}

void TextureRegistry::release(qint64 texture, quint64 offset)
{
    // Each call answers one count made in take(), so the entry exists.
    const auto uses = m_uses.find({texture, offset});
    if (--*uses > 0)
        return;
    m_uses.erase(uses);
    m_link.sendPictureReleased(texture, offset);
}
