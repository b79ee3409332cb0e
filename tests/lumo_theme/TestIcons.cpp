/*
 * Looks up icons by name in the icon font, searches the QML sources for names in use, and draws
 * two pictures to check a colour and a width. The search goes by patterns over the text of the
 * sources, so it depends on how icons are written there.
 */
#include "lumo_theme/icons/IconFont.h"
#include "support/QmlScene.h"
#include "support/TestCase.h"

#include <QDirIterator>
#include <QFile>
#include <QPainterPath>
#include <QRegularExpression>

class TestIcons : public QObject
{
    Q_OBJECT
private slots:
    // Names differ from the font's in more than their case, and the first and the last of its list are found too.
    void findsGlyphs_data()
    {
        QTest::addColumn<bool>("exists");
        for (const char *name : {"homeVariantOutline", "lanConnect", "numeric1Box", "abTesting", "zodiacVirgo", "plus"})
            QTest::newRow(name) << true;
        for (const char *name : {"homeVariant Outline", "noSuchIcon", "", "aaa", "zzz"})
            QTest::newRow(name) << false;
    }

    void findsGlyphs()
    {
        QFETCH(bool, exists);
        // The name of the row is the icon's name as well.
        const QRectF box = IconFont::path(QTest::currentDataTag()).boundingRect();
        QCOMPARE(!box.isEmpty(), exists);
        // A glyph has to fit a box of 24 by 24, with 0.1 to spare on each side. For unknown names
        // only the emptiness counts.
        QVERIFY(QRectF(-0.1, -0.1, 24.2, 24.2).contains(box) || !exists);
    }

    // A misspelt icon would only be missed by somebody who looks.
    void knowsEveryIconInUse()
    {
        // The second group is the value, up to the next property, a semicolon, a brace or the end
        // of the line.
        const QRegularExpression icon(QStringLiteral(R"re(\bicon(\.name)?: (.*?)(, \w+:|[;}]|\n))re"));
        // Leaves out texts after == or !=, which are compared and not shown. Of kind == "phone" ?
        // "home" : "plus" it takes home and plus.
        const QRegularExpression text(QStringLiteral(R"re((?<![=!]= )"([A-Za-z0-9]+)")re"));
        int found = 0;
        QStringList unknown;
        QDirIterator files(QStringLiteral(QT_TESTCASE_SOURCEDIR "/../src"), {QStringLiteral("*.qml")}, QDir::Files,
                           QDirIterator::Subdirectories);
        while (files.hasNext()) {
            QFile file(files.next());
            QVERIFY(file.open(QIODevice::ReadOnly));
            const QString content = QString::fromUtf8(file.readAll());
            for (auto use = icon.globalMatch(content); use.hasNext();) {
                for (auto names = text.globalMatch(use.next().captured(2)); names.hasNext();) {
                    const QString name = names.next().captured(1);
                    ++found;
                    if (IconFont::path(name).isEmpty())
                        unknown += file.fileName() + ": " + name;
                }
            }
        }
        // Without this, a wrong folder or a pattern that matches nothing would pass.
        QVERIFY(found > 10);
        QCOMPARE(unknown, QStringList());
    }

    // One picture in two colours, and its dark twin only where there is one.
    void tintsAndChoosesPictures()
    {
        QmlScene scene(R"(
            import Ostrane.LumoTheme
            Rectangle {
                width: 200; height: 100; color: Theme.colorExt.white
                LumoIcon { objectName: 'tinted'; svgAsset: 'thumbnail_phone'; size: 70; color: Theme.colorExt.green }
                LumoPicture { objectName: 'logo'; x: 100; name: 'ostrane_logo'; pictureHeight: 16 }
            })");
        // On the phone's left edge.
        QCOMPARE(scene.picture().pixelColor(20, 35), QColor(0x38, 0xC7, 0x9C));
        // Only the height is given, and the width follows from the picture: 16 * 4.75 = 76.
        QCOMPARE(scene.property("logo", "width").toReal(), 76.0);
        QCOMPARE(scene.warnings(), QStringList());
    }
};

TEST_CASE(TestIcons)
#include "TestIcons.moc"
