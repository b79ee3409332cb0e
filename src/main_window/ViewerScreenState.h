#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "shell/window/LoomWindowListener.h"

#include <QQmlEngine>
#include <QUrl>

class AnalyticsService;
class AppNavigationViewModel;
class DazozevAppNavigationService;
class LoomWindowManager;
class QQuickWindow;
class SetUpFlowBloc;
class SignInModel;

// What the main window does besides drawing: it tells the host of its focus, has the user sign in, and turns to the page
// that a change of the account asks for.
class ViewerScreenState : public QObject, public LoomWindowListener, public Shared<ViewerScreenState>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool hasFrame READ hasFrame NOTIFY hasFrameChanged)
    Q_PROPERTY(QUrl page READ page NOTIFY pageChanged)
    Q_PROPERTY(QUrl sideColumn READ sideColumn NOTIFY pageChanged)
public:
    ViewerScreenState(BinaryMessenger &host, SignInModel &account, const SetUpFlowBloc &setUp,
                      AppNavigationViewModel &navigation, DazozevAppNavigationService &routes,
                      AnalyticsService &analytics);

    // When the window gets its content, before its first frame.
    void initState(QQuickWindow &window, LoomWindowManager &windowManager, bool hidden);

    // Before anything is known about the account there is nothing to show around it.
    bool hasFrame() const;
    // The current page.
    QUrl page() const;
    // What stands beside the current page of devices, if anything.
    QUrl sideColumn() const;

    void onWindowFocus() override;
    void onWindowBlur() override;
    void onWindowClose() override;

signals:
    void hasFrameChanged();
    void pageChanged();

private:
    void checkSignedInUser();
    void showSignInDialog();
    void offerSetUp();
    void followAccount();
    void handleSignInStateChanges();
    void validateAndRedirectPage();

    SignInModel &m_account;
    const SetUpFlowBloc &m_setUp;
    AppNavigationViewModel &m_navigation;
    DazozevAppNavigationService &m_routes;
    AnalyticsService &m_analytics;
    MethodChannel m_channel;
};
