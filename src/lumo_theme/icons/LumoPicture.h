#pragma once

#include <QQuickPaintedItem>
#include <QSvgRenderer>

// One of the program's pictures in its own colours, for the theme in force: some have a twin for the dark one.
// It is as large as drawn unless told otherwise, and keeps its proportions.
class LumoPicture : public QQuickPaintedItem
{
    Q_OBJECT
    QML_ELEMENT
    // The file's name without its ending.
    Q_PROPERTY(QString name READ name WRITE setName NOTIFY nameChanged)
    // Give one of the two, and the other follows.
    Q_PROPERTY(qreal pictureWidth READ pictureWidth WRITE setPictureWidth NOTIFY implicitWidthChanged)
    Q_PROPERTY(qreal pictureHeight READ pictureHeight WRITE setPictureHeight NOTIFY implicitHeightChanged)
public:
    explicit LumoPicture(QQuickItem *parent = nullptr);

    const QString &name() const { return m_name; }
    void setName(const QString &name);
    qreal pictureWidth() const { return implicitWidth(); }
    void setPictureWidth(qreal width);
    qreal pictureHeight() const { return implicitHeight(); }
    void setPictureHeight(qreal height);

    void paint(QPainter *painter) override;

signals:
    void nameChanged();

private:
    void load();
    void fit();

    QString m_name;
    qreal m_wantedWidth = 0;
    qreal m_wantedHeight = 0;
    QSvgRenderer m_picture;
};
