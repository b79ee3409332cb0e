#pragma once

#include "l10n/AppLocalizations.h"
#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "shell/window/LoomWindowListener.h"

#include <QQmlEngine>

class LoomWindowManager;

// The code that somebody who wants help types into the companion app. As long as the host waits for that, the window shows
// nothing else.
class FernModel : public QObject, public LoomWindowListener, public Shared<FernModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool isShown READ isShown NOTIFY isShownChanged)
    Q_PROPERTY(QString code READ code NOTIFY codeChanged)
    // The same, three characters at a time.
    Q_PROPERTY(QStringList codeGroups READ codeGroups NOTIFY codeChanged)
public:
    FernModel(BinaryMessenger &host, LoomWindowManager &window);
    ~FernModel() override;

    bool isShown() const { return m_isShown; }
    QString code() const { return m_code; }
    QStringList codeGroups() const;

    // The page is there, and needs a window of its own size.
    Q_INVOKABLE void openPage();
    // The host then closes the window.
    Q_INVOKABLE void cancel()
    {
        m_channel.order(QLatin1StringView("cancel"), {}, AppLocalizations::current().btn_cancel());
    }

    void onWindowClose() override { m_channel.call(QLatin1StringView("close")); }

signals:
    void isShownChanged();
    void codeChanged();

private:
    void closePage();

    LoomWindowManager &m_window;
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(FernModel, bool, m_isShown, &FernModel::isShownChanged)
    Q_OBJECT_BINDABLE_PROPERTY(FernModel, QString, m_code, &FernModel::codeChanged)
};
