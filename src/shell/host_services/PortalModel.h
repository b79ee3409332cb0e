#pragma once

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>

// Opens web pages. The host does it, and knows the addresses of the pages that have a name.
class PortalModel : public QObject, public Shared<PortalModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit PortalModel(BinaryMessenger &host);

    Q_INVOKABLE void openPortal() { openNamedUrl("Portal"); }
    Q_INVOKABLE void openProfile() { openNamedUrl("Profile"); }
    Q_INVOKABLE void openTechSupport() { openNamedUrl("TechSupport"); }
    Q_INVOKABLE void openStatus() { openNamedUrl("Status"); }
    Q_INVOKABLE void openHelpDazozeving() { openNamedUrl("HelpDazozeving"); }
    Q_INVOKABLE void openMandatory2faHelp() { openNamedUrl("Mandatory2faHelp"); }
    Q_INVOKABLE void openHelpHowToResetPassword() { openNamedUrl("HelpHowToResetPassword"); }
    // `code` is the issue's, as the feed of notifications gave it.
    Q_INVOKABLE void openServerStatusHelp(const QVariant &code);
    Q_INVOKABLE void openUrl(const QString &url);

private:
    void openNamedUrl(const char *page, const char *endpoint = "", const QVariantMap &parameters = {});

    NativeChannel m_channel;
};
