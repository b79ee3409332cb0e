#pragma once

#include "ProxyService.h"

#include "settings/parameters/SettingsCubit.h"

#include <QQmlParserStatus>

#include <memory>

// What people fill in about a proxy. It starts with what the store holds, and is theirs from then on.
class ProxyForm : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SettingsCubit *settings MEMBER m_settings NOTIFY madeOf REQUIRED)
    Q_PROPERTY(ProxyService *service MEMBER m_service NOTIFY madeOf REQUIRED)
    // Sends each change at once, and takes a refused one back; otherwise save() sends all of them.
    Q_PROPERTY(bool savesAtOnce MEMBER m_savesAtOnce NOTIFY madeOf)

    // The store has told what it holds.
    Q_PROPERTY(bool isLoaded READ isLoaded NOTIFY changed)
    Q_PROPERTY(Option option READ option NOTIFY changed)
    Q_PROPERTY(Type type READ type NOTIFY changed)
    Q_PROPERTY(QString server READ server NOTIFY changed)
    Q_PROPERTY(QString userName READ userName NOTIFY changed)
    Q_PROPERTY(QString password READ password NOTIFY changed)
    Q_PROPERTY(bool isSaving READ isSaving NOTIFY changed)
    Q_PROPERTY(bool isServerLocked READ isServerLocked NOTIFY changed)
    Q_PROPERTY(bool isUserNameLocked READ isUserNameLocked NOTIFY changed)
    Q_PROPERTY(bool isPasswordLocked READ isPasswordLocked NOTIFY changed)
public:
    enum Option { System, None, Custom };
    Q_ENUM(Option)
    enum Type { Http, Socks };
    Q_ENUM(Type)

    explicit ProxyForm(QObject *parent = nullptr) : QObject(parent) {}

    bool isLoaded() const { return m_isLoaded; }
    Option option() const { return m_option; }
    Type type() const { return m_type; }
    const QString &server() const { return m_server; }
    const QString &userName() const { return m_userName; }
    const QString &password() const { return m_password; }
    // What the DropDownMenu of this name offers.
    Q_INVOKABLE QVariantList types(const QString &menu) const;
    bool isSaving() const { return m_isSaving; }
    bool isServerLocked() const;
    bool isUserNameLocked() const;
    bool isPasswordLocked() const;

    Q_INVOKABLE void setOption(ProxyForm::Option option);
    Q_INVOKABLE void setType(int type);
    Q_INVOKABLE void setServer(const QString &server);
    Q_INVOKABLE void setUserName(const QString &userName);
    Q_INVOKABLE void setPassword(const QString &password);
    // saved() follows once the host has taken it. If it doesn't, the form can be used as before.
    Q_INVOKABLE void save();

    std::shared_ptr<const ProxyParameters> parameters() const;

    void classBegin() override {}
    void componentComplete() override;

signals:
    void madeOf();
    void changed();
    void saved();

private:
    void follow();
    void load(const SettingsParameters &params);
    void edited(bool isNew = true);

    SettingsCubit *m_settings = nullptr;
    ProxyService *m_service = nullptr;
    bool m_savesAtOnce = false;
    bool m_isLoaded = false;
    bool m_isSaving = false;
    // The last change, until its answer; what became of earlier ones doesn't matter any more.
    std::unique_ptr<QObject> m_sending;
    Option m_option = System;
    Type m_type = Http;
    QString m_server;
    QString m_userName;
    QString m_password;
    // As the store holds the server, until somebody edits it: it may say more than the form can show.
    std::optional<QString> m_stored;
};
