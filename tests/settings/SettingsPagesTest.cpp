#include "SettingsWindow.h"

#include "support/TestCase.h"

namespace {

const QByteArray viewer = "import Ostrane.Settings\n OutboundSettings { width: 1000; height: 700 }";
const QByteArray application = "import Ostrane.Settings\n ApplicationSettings { width: 1000; height: 700 }";
const QByteArray server = "import Ostrane.Settings\n InboundSettings { width: 1000; height: 700 }";

} // namespace

class SettingsPagesTest : public QObject
{
    Q_OBJECT
private slots:
    void init() { window.start(); }

    void everyCategoryOpens()
    {
        const std::pair<QByteArray, QStringList> views[] = {
            {viewer, {"outPrivacy", "outPrinting", "recording", "outTroubleshooting", "outProxy", "outAdvanced"}},
            {server, {"connections", "inPrinting", "inTroubleshooting", "inPrivacy", "inProxy", "inAdvanced"}},
            {application, {"appearance", "about", "help"}},
        };
        for (const auto &[view, categories] : views) {
            QmlScene scene(view, {1000, 700});
            for (const QString &category : categories) {
                scene.click("settingsCard" + category);
                scene.settle();
                QVERIFY2(!scene.find("settingsCard" + category), qPrintable(category));
                scene.click("settingsNavBackButton");
                scene.settle();
            }
            QCOMPARE(scene.warnings(), QStringList());
        }
    }

private:
    SettingsWindow &window = settingsWindow();
};

TEST_CASE(SettingsPagesTest)
#include "SettingsPagesTest.moc"
