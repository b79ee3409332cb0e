#pragma once

#include <QImage>
#include <QTemporaryFile>

// Two pictures of one size in a file that a window maps: one may be on its screen while the other is drawn. Only the
// file's owner can read it.
class PictureFile
{
public:
    // `shift` keeps the places of successive files apart, since a window names a picture that it lets go by its place.
    PictureFile(QSize size, int shift);
    Q_DISABLE_COPY_MOVE(PictureFile)

    static constexpr int count = 2;

    QString path() const { return m_file.fileName(); }
    quint64 offset(int picture) const { return quint64(m_shift + picture * m_bytes); }
    // The picture with this offset, or -1.
    int at(quint64 offset) const;
    QImage &picture(int index) { return m_pictures[index]; }

private:
    bool create(const QString &folder);

    QSize m_size;
    qsizetype m_shift;
    qsizetype m_bytes;
    QTemporaryFile m_file;
    QImage m_pictures[count];
};
