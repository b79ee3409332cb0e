#pragma once

#include "account/SignInModel.h"
#include "shell/navigation/DazozevAppNavigationService.h"

#include <QQmlParserStatus>

// Closes the sign-in page as soon as nobody is signing in.
class SignInPageClosing : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SignInModel *account MEMBER m_account REQUIRED)
    Q_PROPERTY(DazozevAppNavigationService *navigation MEMBER m_navigation REQUIRED)
public:
    using QObject::QObject;

    void classBegin() override {}
    void componentComplete() override;

private:
    void closeModal(); // unless somebody signs in

    SignInModel *m_account = nullptr;
    DazozevAppNavigationService *m_navigation = nullptr;
};
