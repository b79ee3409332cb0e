/*
 * Pins the numbers behind the morphing progress indicator: the points and extents of its shapes,
 * and the share, rotation and step that frameAt() gives for a time. It needs no window.
 */
#include "support/TestCase.h"
#include "widgets/progress/LumoMorphingProgressIndicator.h"
#include "widgets/progress/MorphingShapes.h"

#include <algorithm>

class MorphingTest : public QObject
{
    Q_OBJECT
private slots:
    void roundsItsShapes()
    {
        QList<qsizetype> points;
        for (const QPolygonF &outline : MorphingShapes::outlines())
            points += outline.size();
        QCOMPARE(points, QList<qsizetype>({340, 306, 85, 106, 272, 136, 136}));

        const auto &shapes = MorphingShapes::shapes();
        for (qsizetype i = 0; i < shapes.size(); ++i) {
            const auto [smallest, largest] = std::ranges::minmax(shapes.at(i));
            // The values stay between 0.3 and 0.5, with a small tolerance at the top for rounding.
            QVERIFY(smallest > 0.3);
            // The four-sided cookie is the largest.
            QCOMPARE(largest > 0.4999999, i == 5);
            QVERIFY(largest < 0.5000001);
        }
    }

    void springsFromShapeToShape()
    {
        const auto at = &LumoMorphingProgressIndicator::frameAt;
        QCOMPARE(at(0).share, 0.0);
        QCOMPARE(at(0).rotation, 90.0);
        // The share overshoots 1 and is still about 1.09 at 297, then is set to exactly 1 at 298.
        QVERIFY(qAbs(at(297).share - 1.0916) < 0.0005);
        QCOMPARE(at(298).share, 1.0);
        QCOMPARE(at(650).step, 1);
        QVERIFY(qAbs(at(650).rotation - 230.15) < 0.01);
        // Nothing jumps from one step to the next.
        QVERIFY(qAbs(at(650).rotation - at(649).rotation) < 0.1);
    }
};

TEST_CASE(MorphingTest)
#include "MorphingTest.moc"
