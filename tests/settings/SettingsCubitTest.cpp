/*
 * Tests the cubit between a settings view and a store of the host: what it asks, what it shows and
 * what it reports of a write. A test that talks to a host builds the host, then the stores on it,
 * then the cubits on one of those stores, and this order also keeps each alive for those that use
 * it. initConfig opens the store, loadParams names what the view wants, and values come only after
 * configReady. Where values must be remembered a FakeStore answers, elsewhere the test sets single
 * answers by hand.
 */
#include "FakeStore.h"

#include "settings/controls/BoundParameter.h"
#include "settings/parameters/ParameterList.h"
#include "settings/parameters/SettingsCubit.h"
#include "settings/parameters/SettingsStores.h"
#include "support/TestCase.h"

#include <QSignalSpy>

namespace {

const QString channel = QStringLiteral("com.ostrane.dazozev/outboundSettings");

QVariant parameter(const QString &name, const QString &value)
{
    return QVariant::fromValue(NativeValue(std::make_shared<const SettingsParameter>(
        name, value, "string", QString(), true, false, QString(), QStringList())));
}

QStringList names(const QList<SettingsParameters::Parameter> &parameters)
{
    QStringList names;
    for (const SettingsParameters::Parameter &each : parameters)
        names.append(each->name);
    return names;
}

} // namespace

class SettingsCubitTest : public QObject
{
    Q_OBJECT
private slots:
    void aViewAsksOnceTheStoreIsReady()
    {
        // Both loads come before configReady, so they wait, and the second replaces the first: the
        // host is later asked for Theme and Log, never for A.
        FakeHost host;
        SettingsStores stores(host);
        SettingsCubit settings(*stores.outbound());
        settings.initConfig();
        settings.loadParams({"A"});
        settings.loadParams({"Theme", "Log"});
        QVERIFY(settings.isLoading() && !settings.configReady().isValid());
        QCOMPARE(host.take(channel), QList<FakeHost::Call>({{channel, "initConfig", {}}}));

        // Of a name that comes twice the later value counts, in the place of the first.
        host.answer(channel, "requestParams",
                    QVariantList{parameter("Theme", "Light"), parameter("Log", "x"), parameter("Theme", "Dark")});
        // A configReady without a value counts as ready, as the request that follows shows. Only
        // then may the waiting names go out.
        host.push(channel, "configReady", QVariant());
        QCOMPARE(host.take(channel), QList<FakeHost::Call>({{channel, "requestParams", QVariantList{"Theme", "Log"}}}));
        QCOMPARE(names(settings.params().list()), QStringList({"Theme", "Log"}));
        QCOMPARE(settings.params().value("Theme"), QStringLiteral("Dark"));
        QVERIFY(!settings.isLoading());

        // A store that can't be used leaves what is shown.
        settings.initConfig();
        // false ends the loading without a new request, so the two parameters from before stay.
        host.push(channel, "configReady", false);
        QVERIFY(!settings.isLoading() && !settings.params().isEmpty());
        QCOMPARE(settings.configReady(), QVariant(false));

        // Unlike a store that can't be used, a ready one that answers without a list empties the
        // view.
        host.answer(channel, "requestParams", QVariant());
        host.push(channel, "configReady", true);
        QVERIFY(settings.isEmpty());
    }

    void anotherViewsAnswerChangesNothing()
    {
        // Both cubits share one store and hear the same configReady, but each keeps to the names
        // it asked for itself.
        FakeHost host;
        SettingsStores stores(host);
        FakeStore store(host, "outboundSettings");
        store.add("Theme", "Dark");
        store.add("ProxyServer", "");
        SettingsCubit page(*stores.outbound());
        page.initConfig();
        page.loadParams({"Theme"});
        SettingsCubit form(*stores.outbound());
        form.initConfig();
        form.loadParams({"ProxyServer"});
        QCOMPARE(names(page.params().list()), QStringList("Theme"));
        QCOMPARE(names(form.params().list()), QStringList("ProxyServer"));

        // What says the same isn't announced.
        QSignalSpy changes(&page, &SettingsCubit::stateChanged);
        // The push makes no difference to the values, so page mustn't emit stateChanged. The spy
        // is made after loading and counts from here only.
        store.push();
        QCOMPARE(changes.size(), 0);
    }

    // It may be that of another computer.
    void anAnswerFromBeforeTheStoreWasOpenedIsDropped()
    {
        FakeHost host;
        SettingsStores stores(host);
        FakeStore store(host, "connSettings");
        store.add("Scaling", "Fit");
        SettingsCubit first(*stores.device());
        // The answer to what is asked while "a" is open stays pending until release, which comes
        // after "b" was opened.
        host.hold(store.channel(), "requestParams");
        first.initConfig("a");
        first.loadParams({});
        SettingsCubit second(*stores.device());
        second.loadParams({});
        // Replaces the handler of FakeStore, which would push configReady at once. Now the store
        // "b" is opened but not yet ready.
        host.answer(store.channel(), "initConfig");
        second.initConfig("b");
        // The late answer holds Scaling, but it was asked for under "a", so second stays empty and
        // goes on loading until the push below.
        host.release();
        QVERIFY(second.isEmpty() && second.isLoading());
        store.push();
        QCOMPARE(second.params().value("Scaling"), QStringLiteral("Fit"));
    }

    void aWriteTellsWhatTheHostSaid()
    {
        FakeHost host;
        SettingsStores stores(host);
        SettingsCubit settings(*stores.outbound());
        QSignalSpy refused(&settings, &SettingsCubit::writeRefused);
        host.answer(channel, "setParamValue", true);
        settings.setParam("Theme", "Dark");
        QCOMPARE(refused.size(), 0);
        // A refusal, an error, no answer and nobody who answers are the same to whoever wrote.
        host.answer(channel, "setParamValue", false);
        settings.setParam("Theme", "Dark");
        host.answer(channel, "setParamValue", QVariant());
        settings.setParam("Theme", "Dark");
        host.refuse(channel, "setParamValue", "no");
        settings.setParam("Theme", "Dark");
        // One each for false, for an answer without a value and for the error. The accepted write
        // at the start adds none.
        QCOMPARE(refused.size(), 3);
        // People hear of it too, also when the page has gone.
        QStringList told;
        host.orderRefused = [&told](const QString &name, const QString &reason) { told.append(name + ": " + reason); };
        host.hold(channel, "setParamValue");
        // The cubit is gone at the end of this statement while its write is still held. The
        // refusal set above then reaches orderRefused through the host, with a readable title in
        // place of the parameter's name.
        std::make_unique<SettingsCubit>(*stores.outbound())->setParam("HideScreenshots", "1");
        host.release();
        QCOMPARE(told, QStringList("Hide screenshots for computers: no"));
        QCOMPARE(host.calls.first().argument, QVariant(QVariantList{"Theme", "Dark", false}));
    }

    void aWrittenTextStandsUntilTheHostSaysWhatHolds()
    {
        FakeHost host;
        SettingsStores stores(host);
        FakeStore store(host, "outboundSettings");
        store.add("AudioVolume", "80");
        SettingsCubit settings(*stores.outbound());
        settings.initConfig();
        settings.loadParams({});
        BoundParameter volume;
        volume.setSettings(&settings);
        volume.setName("AudioVolume");
        // The host keeps it in a form of its own, and tells so before it answers.
        host.answer(channel, "setParamValue", [&](const QVariant &) {
            store.push();
            return volume.text() == "0080";
        });
        volume.writeText("0080");
        QCOMPARE(volume.text(), QStringLiteral("80"));
        // It may also answer first.
        host.answer(channel, "setParamValue", true);
        // Here the answer comes without a push, so 55 stands past it and gives way to 80 only with
        // the next configReady.
        volume.writeText("55");
        QCOMPARE(volume.text(), QStringLiteral("55"));
        store.push();
        QCOMPARE(volume.text(), QStringLiteral("80"));
    }

    void secretsAreWrittenObfuscated()
    {
        FakeHost host;
        SettingsStores stores(host);
        SettingsCubit settings(*stores.server());
        // The last element of a write marks a secret. The cubit sets it from the name, and the
        // last entry shows that case doesn't matter.
        for (const char *name : {"RadiusSecret", "ProxyPassword", "DuoCredentials", "radiussecret"}) {
            settings.setParam(name, "x");
            QCOMPARE(host.calls.takeLast().argument.toList().last(), QVariant(true));
        }
        settings.setParam("RadiusServer", "x");
        QCOMPARE(host.calls.takeLast().argument.toList().last(), QVariant(false));
        // The caller can mark a write as secret even if its name doesn't suggest one.
        settings.setParam("RadiusServer", "x", true);
        QCOMPARE(host.calls.takeLast().argument.toList().last(), QVariant(true));
    }

    void theFilterLooksAtNamesOnly()
    {
        FakeHost host;
        SettingsStores stores(host);
        FakeStore store(host, "outboundSettings");
        store.add("Log", "abc");
        store.add("xAbCy", "");
        SettingsCubit settings(*stores.outbound());
        settings.initConfig();
        settings.loadParams({});
        // Log has a matching value and is left out, while xAbCy matches by name, whatever the
        // case.
        settings.setFilter("ABC");
        QCOMPARE(names(settings.state().filteredParams()), QStringList("xAbCy"));
        settings.setFilter("");
        QCOMPARE(names(settings.state().filteredParams()), QStringList({"Log", "xAbCy"}));
    }

    void pagesLoadTheirParameters()
    {
        using namespace SettingsCategories;
        QCOMPARE(parameterNames(OutPrinting), QStringList({"EnableRemotePrinting", "ChangeServerDefaultPrinter"}));
        QCOMPARE(parameterNames(InPrinting), QStringList({"AllowChangeDefaultPrinter", "EnableRemotePrinting"}));
        // An empty list is a request for everything: FakeStore answers it with all its parameters.
        QCOMPARE(parameterNames(InAdvanced), QStringList());
        QCOMPARE(parameterNames(Help), QStringList(""));
    }
};

TEST_CASE(SettingsCubitTest)
#include "SettingsCubitTest.moc"
