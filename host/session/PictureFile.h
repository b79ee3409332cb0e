#pragma once

#include <QImage>

// Two pictures of one size in memory that a window maps: one may be on its screen while the other is drawn. It has a
// path as long as this object lives, which only its owner can open, but no name in any folder: nothing of it is left
// however the host ends.
class PictureFile
{
public:
    // `serial` counts the files of one screen. It keeps their paths apart, and the places of successive files, since a
    // window names a picture that it lets go by its place.
    PictureFile(QSize size, int serial);
    ~PictureFile();
    Q_DISABLE_COPY_MOVE(PictureFile)

    static constexpr int count = 2;

    QString path() const;
    quint64 offset(int picture) const { return quint64(m_shift + picture * m_bytes); }
    // The picture with this offset, or -1.
    int at(quint64 offset) const;
    QImage &picture(int index) { return m_pictures[index]; }

private:
    qsizetype m_shift;
    qsizetype m_bytes;
    qsizetype m_length;
    int m_file = -1;
    uchar *m_data = nullptr;
    QImage m_pictures[count];
};
