#include "ProxyForm.h"

namespace {

const QString serverName = QStringLiteral("ProxyServer");
const QString userNameName = QStringLiteral("ProxyUserName");
const QString passwordName = QStringLiteral("ProxyPassword");
const QString systemProxy = QStringLiteral("<system>");
const QString separator = QStringLiteral("://");

} // namespace

void ProxyForm::componentComplete()
{
    connect(m_settings, &SettingsCubit::stateChanged, this, &ProxyForm::follow);
    follow();
}

void ProxyForm::follow()
{
    if (!m_isLoaded && m_settings->isKnown() && m_settings->params().find(serverName))
        load(m_settings->params());
    // The locks follow the host.
    emit changed();
}

void ProxyForm::load(const SettingsParameters &params)
{
    m_isLoaded = true;
    m_type = Http;
    m_server.clear();
    m_stored.reset();
    const QString server = params.value(serverName);
    if (server == systemProxy) {
        m_option = System;
    } else if (server.isEmpty()) {
        m_option = None;
    } else {
        m_option = Custom;
        m_stored = server;
        const QStringList parts = server.split(separator);
        if (parts.size() > 1)
            m_type = parts.first() == QLatin1StringView("socks") ? Socks : Http;
        m_server = parts.value(parts.size() > 1 ? 1 : 0);
    }
    m_userName = params.value(userNameName);
    m_password = params.value(passwordName);
}

QVariantList ProxyForm::types(const QString &menu) const
{
    // The same in every language.
    return {QVariantMap{{"text", "HTTP DAZOZEV"}, {"value", Http}, {"key", menu + "Itemhttp"}},
            QVariantMap{{"text", "SOCKS 5"}, {"value", Socks}, {"key", menu + "Itemsocks"}}};
}

bool ProxyForm::isServerLocked() const
{
    return m_settings && m_settings->params().isLocked(serverName);
}

bool ProxyForm::isUserNameLocked() const
{
    return m_settings && m_settings->params().isLocked(userNameName);
}

bool ProxyForm::isPasswordLocked() const
{
    return m_settings && m_settings->params().isLocked(passwordName);
}

void ProxyForm::setOption(Option option)
{
    m_option = option;
    edited();
}

void ProxyForm::setType(int type)
{
    m_type = Type(type);
    m_stored.reset();
    edited();
}

void ProxyForm::setServer(const QString &server)
{
    const bool isNew = server != m_server;
    if (isNew)
        m_stored.reset();
    // As browsers and other programs show it.
    const qsizetype scheme = server.indexOf(separator);
    if (scheme >= 0)
        m_type = server.startsWith(QLatin1StringView("socks"), Qt::CaseInsensitive) ? Socks : Http;
    m_server = scheme < 0 ? server : server.mid(scheme + separator.size());
    edited(isNew);
}

void ProxyForm::setUserName(const QString &userName)
{
    edited(std::exchange(m_userName, userName) != userName);
}

void ProxyForm::setPassword(const QString &password)
{
    edited(std::exchange(m_password, password) != password);
}

void ProxyForm::edited(bool isNew)
{
    emit changed();
    // What was only left says nothing new while the host thinks about what was changed.
    if (!m_savesAtOnce || (!isNew && m_sending))
        return;
    // Nobody complains of a field that was only left, or takes back a choice whose server is still to be filled in.
    if (!isNew || (m_option == Custom && m_server.isEmpty())) {
        m_service->setProxyParameters(parameters());
        return;
    }
    m_sending = std::make_unique<QObject>();
    m_service->orderProxyParameters(parameters(), m_sending.get(), [this](const MethodReply &reply) {
        m_sending.reset();
        if (reply.isSuccess())
            return;
        load(m_settings->params());
        emit changed();
    });
}

void ProxyForm::save()
{
    if (!m_isLoaded || std::exchange(m_isSaving, true))
        return;
    emit changed();
    m_service->orderProxyParameters(parameters(), this, [this](const MethodReply &reply) {
        m_isSaving = false;
        emit changed();
        if (reply.isSuccess())
            emit saved();
    });
}

std::shared_ptr<const ProxyParameters> ProxyForm::parameters() const
{
    QString server;
    if (m_option == System)
        server = systemProxy;
    else if (m_option == Custom)
        server = m_stored.value_or((m_type == Socks ? QStringLiteral("socks") : QStringLiteral("http")) + separator
                                   + m_server);
    return std::make_shared<const ProxyParameters>(server, m_userName, m_password);
}
