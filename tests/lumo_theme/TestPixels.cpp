/*
 * Draws one QML item into an image at a chosen scale and examines its pixels. pictureOf() sets up
 * a window, an engine and the item anew for each picture, so no state passes from one scale or
 * place to the next. The tests then walk along rows and columns and count stretches of colour.
 */
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickRenderControl>
#include <QQuickRenderTarget>
#include <QQuickWindow>

namespace {

// What is seen of the item on a screen with so many pixels to each logical one.
QImage pictureOf(const QByteArray &qml, qreal scale)
{
    // The order of the locals matters, as they go in reverse: the item before its engine and its
    // window, and the window before its control.
    QQuickRenderControl control;
    QQuickWindow window(&control);
    window.resize(100, 100);
    // The image has real pixels, so a scale of 1.25 gives 125 by 125 for a window of 100 by 100.
    QImage picture(QSizeF(100 * scale, 100 * scale).toSize(), QImage::Format_ARGB32_Premultiplied);
    picture.setDevicePixelRatio(scale);
    QQuickRenderTarget target = QQuickRenderTarget::fromPaintDevice(&picture);
    target.setDevicePixelRatio(scale);
    window.setRenderTarget(target);

    QQmlEngine engine;
    engine.addImportPath(QStringLiteral("qrc:/"));
    QQmlComponent component(&engine);
    component.setData("import QtQuick\nimport Ostrane.LumoTheme\n" + qml, QUrl());
    const std::unique_ptr<QObject> item(component.create());
    qobject_cast<QQuickItem *>(item.get())->setParentItem(window.contentItem());
    // Without a shown window nothing is drawn by itself, so the steps of a frame are made by hand,
    // in this order.
    control.polishItems();
    control.sync();
    control.render();
    return picture;
}

} // namespace

// Whole and fractional scales of a screen show the same, without a GPU too.
class TestPixels : public QObject
{
    Q_OBJECT
private slots:
    void drawsOutlinesEvenly_data()
    {
        QTest::addColumn<qreal>("scale");
        QTest::addColumn<int>("width");
        QTest::newRow("1") << 1.0 << 1;
        // 1.5 pixels are rounded down to 1, the same on all four sides.
        QTest::newRow("1.5") << 1.5 << 1;
        QTest::newRow("2") << 2.0 << 2;
    }

    void drawsOutlinesEvenly()
    {
        QFETCH(qreal, scale);
        const QImage picture = pictureOf(
            "LumoRectangle { x: 9; y: 10; width: 51; height: 40; color: 'white'; border { width: 1; color: 'red' } }",
            scale);
        // Gives the lengths of the red stretches along a line. The 0 at the end is the next
        // stretch, begun when the last one ended, so two borders of one pixel give {1, 1, 0}. Only
        // pure red counts, so a blurred edge shows as a wrong number.
        const auto redPixels = [&](QPoint from, QPoint step) {
            QList<int> lines{0};
            for (QPoint at = from; picture.rect().contains(at); at += step) {
                if (picture.pixelColor(at) == QColor(Qt::red))
                    ++lines.last();
                else if (lines.last() > 0)
                    lines += 0;
            }
            return lines;
        };
        QFETCH(int, width);
        // 30 lies well inside the rectangle in both directions, so the line crosses two opposite
        // borders and no corner.
        const int middle = qRound(30 * scale);
        QCOMPARE(redPixels({0, middle}, {1, 0}), QList<int>({width, width, 0}));
        QCOMPARE(redPixels({middle, 0}, {0, 1}), QList<int>({width, width, 0}));
    }

    void leavesNoGaps()
    {
        // Counts the separate drawn parts on each line and returns the largest count. A gap inside
        // the shape makes it 2, and an empty picture gives 0.
        const auto mostParts = [](const QImage &picture, QPoint along) {
            int most = 0;
            for (int line = 0; line < picture.width(); ++line) {
                int parts = 0;
                bool wasDrawn = false;
                // Transposing turns the direction of the walk into the one from line to line: for
                // {1, 0} the walks start at (0, line). The picture is square, so its width serves
                // for both.
                for (QPoint at = line * along.transposed(); picture.rect().contains(at); at += along) {
                    const bool isDrawn = picture.pixelColor(at) != QColor(Qt::white);
                    parts += isDrawn && !wasDrawn;
                    wasDrawn = isDrawn;
                }
                most = qMax(most, parts);
            }
            return most;
        };
        // 30 is more than half of any side used here, at most 53.5 / 2 = 26.75, so the corners
        // meet.
        for (const int radius : {4, 30}) {
            // What is centred, or shares its room with others, starts and ends anywhere.
            for (int place = 0; place < 64; ++place) {
                // The 64 places are 8 positions from 10 to 13.5 with 8 sizes from 50 to 53.5, in
                // steps of a half. Place 13 gives x 12.5 and width 50.5, as 13 / 8 is a whole
                // division.
                const QString box = QStringLiteral("x: %1; y: x; width: %2; height: width; radius: %3; color: 'red'")
                                        .arg(10 + place % 8 / 2.0)
                                        .arg(50 + place / 8 / 2.0)
                                        .arg(radius);
                const QImage picture = pictureOf("LumoRectangle { " + box.toUtf8() + " }", 1.25);
                QVERIFY2(mostParts(picture, {1, 0}) == 1, qPrintable(box));
                QVERIFY2(mostParts(picture, {0, 1}) == 1, qPrintable(box));
            }
        }
    }

    void castsTheSameShadow()
    {
        const QByteArray qml = "LumoShadow { x: 20; y: 20; width: 60; height: 30; radius: 4 }";
        // Just below the panel's lower edge.
        const auto shade = [&](qreal scale) {
            return pictureOf(qml, scale).pixelColor(QPointF(50 * scale, 50.5 * scale).toPoint()).alpha();
        };
        const int usual = shade(1);
        QVERIFY(usual > 60);
        QVERIFY(qAbs(shade(1.5) - usual) < 30);
        QVERIFY(qAbs(shade(2) - usual) < 30);
    }
};

TEST_CASE(TestPixels)
#include "TestPixels.moc"
