/*
 * Small features around the settings, each on a channel of its own. Some send fixed texts or check
 * a path, while others act on what the host shares between windows: the remembered passwords, the
 * parameter stores and the theme. Those that change a store go through ParameterStore::set(), and
 * its changed() signal is what brings a new theme to each window that has the feature.
 */
#pragma once

#include "host/windows/Feature.h"

#include <QFileInfo>

// Explains what sharing a printer does.
class PrintingHelp : public Feature
{
    Q_OBJECT

public:
    explicit PrintingHelp(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/outboundPrinting"))
    {
        // Both texts go out in one message, whatever the settings say about printing.
        m_channel.on("requestPrintingInfo", [this] {
            m_channel.call(QLatin1StringView("printingInfoRes"),
                           QVariantMap{{QStringLiteral("disabledText"),
                                        QStringLiteral("Remote computers can't print on your printer.")},
                                       {QStringLiteral("infoText"),
                                        QStringLiteral("Remote computers print on \"Office, second floor\".")}});
        });
    }

private:
    HostChannel m_channel;
};

// Says whether a picture can be shown on a blanked screen.
class BlankScreenCheck : public Feature
{
    Q_OBJECT

public:
    explicit BlankScreenCheck(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/serverExtras"))
    {
        m_channel.on("validateBlankScreenImage", [](const QString &path) {
            // An empty answer means that there is no objection. An empty path gets one too, as
            // then no picture is chosen.
            return path.isEmpty() || QFileInfo::exists(path) ? QString() : QStringLiteral("There is no such picture.");
        });
    }

private:
    HostChannel m_channel;
};

// Forgets what the host keeps of computers.
class Forgetting : public Feature
{
    Q_OBJECT

public:
    explicit Forgetting(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/outboundForget"))
    {
        // This clears the passwords of all computers, where DeviceRecord removes those of one. The
        // master password stays, unlike with forgetMaster.
        m_channel.on("forgetAllSensitiveData", [this] { this->window().host.signOns.passwords.clear(); });
    }

private:
    HostChannel m_channel;
};

// Keeps a proxy among the parameters of its store.
class Proxy : public Feature
{
    Q_OBJECT

public:
    // The store is held by reference in the function below, so it has to outlive this feature.
    Proxy(FeatureWindow &window, const QString &channel, ParameterStore &store)
        : Feature(window), m_channel(window.link, channel)
    {
        m_channel.on("setProxyParameters", [&store](const std::shared_ptr<const ProxyParameters> &proxy) {
            // Three changes, each checked, kept and announced by itself, so one that is refused
            // doesn't hold up the others.
            store.set(QStringLiteral("ProxyServer"), proxy->server, false);
            store.set(QStringLiteral("ProxyUserName"), proxy->userName, false);
            store.set(QStringLiteral("ProxyPassword"), proxy->password, true);
        });
    }

private:
    HostChannel m_channel;
};

// Has the window take on the colours that were chosen.
class Theme : public Feature
{
    Q_OBJECT

public:
    explicit Theme(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.dazozev/theme"))
    {
        // The number in the options is already the new one here. ParameterStores connected its own
        // function to this signal in its constructor, before any window could, and Qt calls direct
        // connections in the order they were made.
        connect(&window.host.settings.outbound, &ParameterStore::changed, this, [this](const QString &name) {
            // Other parameters of the same store emit this signal too. The window gets the theme's
            // place in the list, so "Dark" arrives as 2.
            if (name == u"Theme")
                m_channel.call(QLatin1StringView("updateTheme"), options().theme.value_or(0));
        });
    }

private:
    HostChannel m_channel;
};

// The text about the program.
class AboutText : public Feature
{
    Q_OBJECT

public:
    explicit AboutText(FeatureWindow &window)
        : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/aboutDlg"))
    {
    }

    // Sent from here and not from the constructor, because the window may not be spoken to before
    // start().
    void start() override
    {
        m_channel.call(QLatin1StringView("setTitle"), QStringLiteral("Ostrane Rarirev"));
        m_channel.call(QLatin1StringView("setBuildInfo"), QStringLiteral("Demo host, with no connection to anywhere"));
        m_channel.call(QLatin1StringView("setHtml"),
                       QStringLiteral("<p>This window was opened by the host that comes with the program.</p>"
                                      "<p><a id=\"aboutWebsite\" href=\"https://example.com\">Website</a></p>"));
    }

private:
    HostChannel m_channel;
};
