#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"

// What the host says about the program: its name, its build, and a text with markup.
class AboutDlgModel : public QObject, public Shared<AboutDlgModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QString html READ html NOTIFY htmlChanged)
    Q_PROPERTY(QString title READ title NOTIFY titleChanged)
    Q_PROPERTY(QString buildInfo READ buildInfo NOTIFY buildInfoChanged)
public:
    explicit AboutDlgModel(BinaryMessenger &host) : m_channel(host, QStringLiteral("com.ostrane.viewer/aboutDlg"))
    {
        m_channel.on("setHtml", [this](const QString &html) { m_html = html; });
        m_channel.on("setTitle", [this](const QString &title) { m_title = title; });
        m_channel.on("setBuildInfo", [this](const QString &buildInfo) { m_buildInfo = buildInfo; });
    }

    QString html() const { return m_html; }
    QString title() const { return m_title; }
    QString buildInfo() const { return m_buildInfo; }

signals:
    void htmlChanged();
    void titleChanged();
    void buildInfoChanged();

private:
    MethodChannel m_channel;
    Q_OBJECT_BINDABLE_PROPERTY(AboutDlgModel, QString, m_html, &AboutDlgModel::htmlChanged)
    Q_OBJECT_BINDABLE_PROPERTY(AboutDlgModel, QString, m_title, &AboutDlgModel::titleChanged)
    Q_OBJECT_BINDABLE_PROPERTY(AboutDlgModel, QString, m_buildInfo, &AboutDlgModel::buildInfoChanged)
};
