#pragma once

#include "RowRange.h"

#include "platform/link/HostLink.h"

#include <QHash>
#include <QImage>
#include <QObject>

#include <memory>
#include <utility>

class MappedFile;

// The pictures that the host draws, by texture. They stay where the host has written them; once nobody shows one any
// more, the host is told that it may write there again.
class TextureRegistry : public QObject
{
    Q_OBJECT

public:
    explicit TextureRegistry(HostLink &link);
    ~TextureRegistry() override;

    // The window's, for items that QML makes. Null when there is none.
    static TextureRegistry *instance();

    // Null as long as the host has sent none. Keeps the host from writing there as long as it lives.
    QImage picture(qint64 texture) const { return m_textures.value(texture).picture; }

signals:
    // `rows` may differ from the last picture's.
    void pictureChanged(qint64 texture, RowRange rows);

private:
    struct Texture
    {
        std::shared_ptr<const MappedFile> file;
        QImage picture;
        // The host has gone on from a picture that was refused.
        bool isBehind = false;
    };
    struct Use;

    void take(const HostLink::Picture &picture);
    void drop(qint64 texture);
    void release(qint64 texture, quint64 offset);

    HostLink &m_link;
    QHash<qint64, Texture> m_textures;
    // How many pictures are in use at each place of a texture. Those of a new file may lie where the old one's did.
    QHash<std::pair<qint64, quint64>, int> m_uses;
};
