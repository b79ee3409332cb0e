/*
 * Checks on one living QML object that bindings to translated strings are evaluated again when the
 * preferred locale changes, and when an argument of a translated call does.
 */
#include "l10n/LocalizationContext.h"
#include "support/TestCase.h"

#include <QQmlComponent>
#include <QQmlEngine>

class QmlAppLocalizationsTest : public QObject
{
    Q_OBJECT
private slots:
    // The context is shared by the whole process, so a locale left set here would reach whatever
    // runs next.
    void cleanup() { LocalizationContext::instance().setPreferredLocales({}); }

    void bindingsFollowTheLanguage()
    {
        LocalizationContext::instance().setPreferredLocales({"de"});
        QQmlEngine engine;
        engine.addImportPath("qrc:/");
        QQmlComponent component(&engine);
        component.setData(R"(
            import QtQml
            import Ostrane.L10n
            QtObject {
                property int total: 2
                property string plain: AppLocalizations.btn_cancel
                property string joined: AppLocalizations.da_list_footer_devices("1-2", total)
            })",
                          {});
        // Declared after the engine, so the object is destroyed before it, also when a failed
        // check returns early.
        const std::unique_ptr<QObject> object(component.create());
        QVERIFY2(object, qPrintable(component.errorString()));
        QCOMPARE(object->property("joined"), "Geräte: 1-2 / 2");

        LocalizationContext::instance().setPreferredLocales({"en"});
        QCOMPARE(object->property("plain"), "Cancel");
        QCOMPARE(object->property("joined"), "Devices: 1-2 / 2");

        // Only the argument changes here, not the language. The number comes out as plain digits,
        // 12345, without a separator.
        object->setProperty("total", 12345);
        QCOMPARE(object->property("joined"), "Devices: 1-2 / 12345");
    }
};

TEST_CASE(QmlAppLocalizationsTest)
#include "QmlAppLocalizationsTest.moc"
