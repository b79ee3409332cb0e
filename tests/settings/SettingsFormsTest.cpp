/*
 * Tests the forms and pages that sit on top of the settings cubits: the proxy, the log setting,
 * the master password, the parameter search and the device picture. They share one SettingsWindow,
 * which init starts before each test, and whose fake host plays the other side. Some tests drive a
 * form object directly, others click through a QmlScene. Either way they set or hold the host's
 * answer first, then act, then look at the calls the host got and at what the form shows.
 */
#include "SettingsWindow.h"

#include "settings/device/DeviceData.h"
#include "settings/master_password/MasterPasswordForm.h"
#include "settings/pages/LogSetting.h"
#include "settings/pages/ParameterSearch.h"
#include "settings/proxy/ProxyForm.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

QStringList sent(const FakeHost::Call &call)
{
    // The cast isn't checked, so pass only calls of setProxyParameters, whose argument is a
    // ProxyParameters.
    const auto proxy = std::static_pointer_cast<const ProxyParameters>(call.argument.value<NativeValue>());
    return {proxy->server, proxy->userName, proxy->password};
}

const QString proxyChannel = QStringLiteral("com.ostrane.dazozev/proxySettings");
const QString masterChannel = QStringLiteral("com.ostrane.dazozev/outboundMasterPassword");

} // namespace

class SettingsFormsTest : public QObject
{
    Q_OBJECT
private slots:
    void init()
    {
        // Qt Test runs this before each test function and each data row, so a refusal set by one
        // row is replaced by an accepting answer for the next. For setProxyParameters an answer
        // without a value is a success, unlike for setParamValue.
        window.start();
        window.host.answer(proxyChannel, "setProxyParameters");
    }

    void aProxyIsReadAndSentAsItWas_data()
    {
        QTest::addColumn<QString>("stored");
        QTest::addColumn<int>("option");
        QTest::addColumn<int>("type");
        QTest::addColumn<QString>("server");
        const auto row = [](const char *stored, ProxyForm::Option option, ProxyForm::Type type, const char *server) {
            // The stored text is also the row's name, so it must differ from row to row to tell
            // failures apart.
            QTest::newRow(stored) << QString(stored) << int(option) << int(type) << QString(server);
        };
        row("<system>", ProxyForm::System, ProxyForm::Http, "");
        row("", ProxyForm::None, ProxyForm::Http, "");
        row("http://proxy:8080", ProxyForm::Custom, ProxyForm::Http, "proxy:8080");
        row("socks://proxy:1080", ProxyForm::Custom, ProxyForm::Socks, "proxy:1080");
        // There is no type of its own for https, so it shows as Http. The stored text keeps its
        // https all the same, as the first send in the test checks.
        row("https://proxy:443", ProxyForm::Custom, ProxyForm::Http, "proxy:443");
        row("proxy:8080", ProxyForm::Custom, ProxyForm::Http, "proxy:8080");
        // Only what stands between the first and the second "://" is the server, here "a".
        row("http://a://b", ProxyForm::Custom, ProxyForm::Http, "a");
    }
    void aProxyIsReadAndSentAsItWas()
    {
        QFETCH(QString, stored);
        window.outbound.add("ProxyServer", stored);
        window.outbound.add("ProxyUserName", "vav");
        window.outbound.add("ProxyPassword", "secret");
        SettingsCubit settings(*window.settings.stores.outbound());
        ProxyForm form;
        form.setProperty("settings", QVariant::fromValue(&settings));
        form.setProperty("service", QVariant::fromValue<ProxyService *>(&window.pages.proxy));
        form.setProperty("savesAtOnce", true);
        // No QML engine creates the form here, so the test sets the properties and then completes
        // it by hand, as the engine would.
        form.componentComplete();
        // The cubit has no parameters yet, so there is nothing to fill the form with. It loads by
        // itself once they arrive.
        QVERIFY(!form.isLoaded());
        settings.initConfig();
        settings.loadParams({});
        QVERIFY(form.isLoaded());
        QTEST(int(form.option()), "option");
        QTEST(int(form.type()), "type");
        QTEST(form.server(), "server");

        // A field that is only left changes nothing of what is stored.
        form.setServer(form.server());
        QCOMPARE(sent(window.host.take(proxyChannel).last()), QStringList({stored, "vav", "secret"}));
        form.setOption(ProxyForm::Custom);
        form.setType(ProxyForm::Socks);
        form.setServer("other:1");
        QCOMPARE(sent(window.host.take(proxyChannel).last()), QStringList({"socks://other:1", "vav", "secret"}));
        // Copied from elsewhere, it may say its type itself.
        form.setServer("http://other:1");
        QCOMPARE(sent(window.host.take(proxyChannel).last()).first(), QStringLiteral("http://other:1"));
        QCOMPARE(form.server(), QStringLiteral("other:1"));

        // A refused change goes, and people hear of it. What isn't complete yet stays.
        window.host.refuse(proxyChannel, "setProxyParameters", "no");
        // Custom without a server isn't complete, so nothing is sent and the refusing host has
        // nothing to refuse.
        form.setServer("");
        QCOMPARE(int(form.option()), int(ProxyForm::Custom));
        QCOMPARE(window.refusals, QStringList());
        // This choice needs no server, so it is sent at once and refused.
        form.setOption(form.option() == ProxyForm::None ? ProxyForm::System : ProxyForm::None);
        QCOMPARE(window.refusals, QStringList("Proxy"));
        // The form goes back to what the store holds, which is the row's own text. The changes
        // accepted above went to proxyChannel and never altered the store.
        QTEST(int(form.option()), "option");
        QTEST(form.server(), "server");
    }

    // A page that opens again may find what its last visit has left.
    void onlyTheHostsAnswerFillsAPage()
    {
        window.outbound.add("ProxyServer", "http://old:1");
        window.outbound.add("Log", "old");
        SettingsCubit settings(*window.settings.stores.outbound());
        settings.initConfig();
        settings.loadParams({});
        // add doesn't push, so the cubit still shows the old values when it opens the store again.
        window.outbound.add("ProxyServer", "http://new:1");
        window.outbound.add("Log", "new");
        // The new values are held back, so both forms are completed while the cubit has only the
        // old ones.
        window.host.hold(window.outbound.channel(), "requestParams");
        settings.initConfig();
        settings.loadParams({});
        ProxyForm proxy;
        LogSetting log;
        for (QObject *form : std::initializer_list<QObject *>{&proxy, &log})
            form->setProperty("settings", QVariant::fromValue(&settings));
        proxy.componentComplete();
        log.componentComplete();
        // Taking the old values here would be wrong twice: people would see them, and a save could
        // write them back.
        QVERIFY(!proxy.isLoaded() && log.text().isEmpty());
        window.host.release();
        QCOMPARE(proxy.server(), QStringLiteral("new:1"));
        QCOMPARE(log.text(), QStringLiteral("new"));
    }

    void theSignInProxyCanBeSavedAgain()
    {
        window.outbound.add("ProxyServer", "");
        // count tells how often the page asked to be closed.
        QmlScene scene("import Ostrane.Settings\n SignInProxySettings { property int count; onClosed: ++count;"
                       " width: 600; height: 700 }",
                       {600, 700});
        scene.click("signInProxyOptionCustom");
        scene.settle();
        scene.click("signInProxyTypeDropDown");
        scene.settle();
        scene.click("signInProxyTypeDropDownItemhttp");
        scene.settle();
        scene.click("signInProxyServerInput");
        scene.type("proxy:8080");
        // Unlike the form with savesAtOnce, this page sends nothing before the save button is
        // pressed.
        QCOMPARE(window.host.methods(proxyChannel), QStringList());
        window.host.refuse(proxyChannel, "setProxyParameters", "no");
        scene.click("signInProxySaveButton");
        QCOMPARE(sent(window.host.take(proxyChannel).last()).first(), QStringLiteral("http://proxy:8080"));
        // After a refusal the page stays open with its input, so a second press can send the same
        // again. Only the accepted one closes it.
        QCOMPARE(scene.root()->property("count").toInt(), 0);
        QCOMPARE(window.refusals, QStringList("Proxy"));
        window.host.answer(proxyChannel, "setProxyParameters");
        scene.click("signInProxySaveButton");
        QCOMPARE(scene.root()->property("count").toInt(), 1);
        QCOMPARE(scene.warnings(), QStringList());
    }

    void theMasterPasswordNeedsWhatItsPurposeNeeds()
    {
        MasterPasswordForm form;
        form.setProperty("service", QVariant::fromValue(&window.pages.masterPassword));
        // Fills the three fields and tells whether the form could be sent with them under the
        // current purpose.
        const auto fill = [&form](const char *current, const char *chosen, const char *repeated) {
            form.setProperty("current", current);
            form.setProperty("chosen", chosen);
            form.setProperty("repeated", repeated);
            return form.canSend();
        };
        form.setProperty("purpose", MasterPasswordForm::Set);
        // A new password must not be empty, and its repetition must match in case too: "New" and
        // "new" don't.
        QVERIFY(!fill("", "", "") && !fill("", "New", "new") && fill("", "new", "new"));
        form.setProperty("purpose", MasterPasswordForm::Change);
        QVERIFY(!fill("", "new", "new") && fill("old", "new", "new"));
        form.setProperty("purpose", MasterPasswordForm::Remove);
        // Removing needs the current password alone.
        QVERIFY(!fill("", "", "") && fill("old", "", ""));

        // One request at a time, and one answer to it.
        form.setProperty("purpose", MasterPasswordForm::Change);
        fill("old", "new", "new");
        window.host.answer(masterChannel, "changeMaster", QVariantMap{{"success", false}, {"error", "Wrong"}});
        // The answer is set but waits for release, so the second send comes while the first is
        // still open and must not reach the host.
        window.host.hold(masterChannel, "changeMaster");
        QSignalSpy done(&form, &MasterPasswordForm::done);
        QSignalSpy refused(&form, &MasterPasswordForm::refused);
        form.send();
        form.send();
        const QVariantMap change{{"needsOld", true}, {"oldPass", "old"}, {"newPass", "new"}};
        QCOMPARE(window.host.take(masterChannel), QList<FakeHost::Call>({{masterChannel, "changeMaster", change}}));
        window.host.release();
        // An answer with success false is the host's verdict on the password: its error is shown
        // and refused is emitted.
        QCOMPARE(form.error(), QStringLiteral("Wrong"));
        QCOMPARE(done.size(), 0);
        window.host.answer(masterChannel, "changeMaster", QVariantMap{{"success", true}});
        form.send();
        QCOMPARE(done.size(), 1);
        // Both counts cover all sends so far: one refused and one done. The send that was ignored
        // adds to neither.
        QCOMPARE(refused.size(), 1);

        // What the host didn't get to judge needn't be typed again.
        form.setProperty("purpose", MasterPasswordForm::Remove);
        // Drops the calls made so far, so that the next take holds only removeMaster.
        window.host.take(masterChannel);
        window.host.refuse(masterChannel, "removeMaster", "The store is locked");
        form.send();
        // current still holds "old" from the last fill. It goes out as a plain string here, not in
        // a map as for changeMaster.
        QCOMPARE(window.host.take(masterChannel), QList<FakeHost::Call>({{masterChannel, "removeMaster", "old"}}));
        QCOMPARE(form.error(), QStringLiteral("The store is locked"));
        // An error of the call itself shows its text but doesn't emit refused, so the count stays
        // at one.
        QCOMPARE(refused.size(), 1);
    }

    void aForgottenMasterPasswordCanBeRemoved()
    {
        window.outbound.add("PasswordStore", "1");
        window.outbound.add("PasswordMasterTimeout", "900");
        window.host.answer(masterChannel, "forgetMaster");
        // The page learns from this message that a master password is set, so it has to come
        // before the dialog is opened.
        window.host.push(masterChannel, "updateUiResult",
                         QVariantMap{{"platformStoreSupported", true}, {"masterPasswordSet", true}});
        QmlScene scene("import Ostrane.Settings\n OutboundSettings { width: 800; height: 700 }", {800, 700});
        window.pages.outbound.open(SettingsCategories::OutPrivacy);
        scene.settle();
        scene.click("protectLUMOWithMasterPassword");
        scene.settle();
        scene.click("forgottenMasterPassword");
        scene.settle();
        scene.click("cancelForgetMasterPassword");
        scene.settle();
        // Cancelling leads back to the dialog that asks for the current password.
        QVERIFY(scene.find("currentMasterPassword"));
        window.host.calls.clear();
        QTest::qWait(1000); // a second press on the same link would be one of impatience
        scene.click("forgottenMasterPassword");
        scene.settle();
        scene.click("forgetMasterPassword");
        scene.settle();
        // Only the confirmed second round reaches the host, as the calls were cleared before it.
        // Forgetting goes by its own method, without the current password.
        QCOMPARE(window.host.methods(masterChannel), QStringList("forgetMaster"));
        QVERIFY(!scene.find("currentMasterPassword"));
        QCOMPARE(scene.warnings(), QStringList());
    }

    void theSearchAlsoSetsParameters()
    {
        window.server.add("Log", "a");
        window.server.add("RadiusSecret", "old");
        SettingsCubit settings(*window.settings.stores.server());
        settings.initConfig();
        settings.loadParams({});
        ParameterSearch search;
        search.setSettings(&settings);

        // The name before the equals sign becomes the filter and the rest is the value, colons
        // included.
        search.edit("Log=*:file:100");
        QCOMPARE(settings.filterString(), QStringLiteral("Log"));
        QVERIFY(search.isAssignment());
        search.assign();
        QCOMPARE(window.server.writes.takeLast(), QVariantList({"Log", "*:file:100", false}));
        QCOMPARE(search.result(), QVariant(true));
        // A second equals sign makes the text a plain filter again, taken whole. Editing also
        // drops the result of the last assignment.
        search.edit("a=b=c");
        QVERIFY(!search.isAssignment() && !search.result().isValid());
        QCOMPARE(settings.filterString(), QStringLiteral("a=b=c"));

        // Nobody reads a secret here, also not from the verdict.
        search.edit(" RadiusSecret=hush");
        QVERIFY(search.isSecret());
        search.assign();
        // The leading space stays part of the name and doesn't keep it from counting as a secret,
        // so the last element is true.
        QCOMPARE(window.server.writes.takeLast(), QVariantList({" RadiusSecret", "hush", true}));
        QVERIFY(!search.resultText().contains("hush"));

        // The search follows the filter: when the filter is cleared elsewhere, the text goes too.
        settings.setFilter();
        QCOMPARE(search.text(), QString());
    }

    void aComputersPictureMustHaveItsSize()
    {
        const QString channel = "com.ostrane.dazozev/connDevice";
        QVariantMap record{{"uuid", "a"}, {"host", "b"}, {"editableHost", true}, {"isCurrentSession", false}};
        ConnDeviceService &service = window.settings.device;
        QCOMPARE(window.host.push(channel, "fetchDeviceDataResult", record).error, QString());
        // A record without selectedPreview is accepted and gives 0.
        QCOMPARE(service.device().selectedPreview, 0);
        // The picture takes four bytes a pixel: 2 * 2 * 4 = 16, just what the array holds.
        // selectedPreview comes as a string and is read as a number.
        record.insert({{"thumbnail", QByteArray(16, 'x')}, {"width", 2}, {"height", 2}, {"selectedPreview", "3"}});
        QCOMPARE(window.host.push(channel, "fetchDeviceDataResult", record).error, QString());
        QVERIFY(!service.device().thumbnail.isNull());
        // Now 2 * 200 * 4 = 1600 bytes would be needed and 16 are there. The picture is dropped,
        // but the record as a whole is still accepted.
        record["height"] = 200;
        QCOMPARE(window.host.push(channel, "fetchDeviceDataResult", record).error, QString());
        QVERIFY(service.device().thumbnail.isNull());
        // 3 was accepted above, 4 is not, and here the whole message fails with an error.
        record["selectedPreview"] = "4";
        QVERIFY(!window.host.push(channel, "fetchDeviceDataResult", record).error.isEmpty());
    }

private:
    // A reference, so what a test adds or sets as an answer is left in the shared window until it
    // is replaced or cleared.
    SettingsWindow &window = settingsWindow();
};

TEST_CASE(SettingsFormsTest)
#include "SettingsFormsTest.moc"
