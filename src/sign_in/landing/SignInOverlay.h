#pragma once

#include "account/SignInModel.h"

#include <QQmlEngine>
#include <QQmlParserStatus>
#include <QUrl>

// What lies over the sign-in's first page: the step that the sign-in has come to, or the proxy's settings.
class SignInOverlay : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SignInModel *account MEMBER m_account REQUIRED)
    Q_PROPERTY(QUrl page READ page NOTIFY changed)
    // Counts the pages that were opened, since the next one starts afresh even where it looks the same. 0 while there is
    // none.
    Q_PROPERTY(int opening READ opening NOTIFY changed)
public:
    using QObject::QObject;

    void classBegin() override {}
    void componentComplete() override;

    const QUrl &page() const { return m_page; }
    int opening() const { return m_page.isEmpty() ? 0 : m_openings; }
    Q_INVOKABLE void showProxy();
    Q_INVOKABLE void hideProxy();

signals:
    void changed();

private:
    void follow();
    QString step() const;

    SignInModel *m_account = nullptr;
    bool m_proxyShown = false;
    // What is shown now.
    std::pair<QString, bool> m_shown;
    QUrl m_page;
    int m_openings = 0;
};
