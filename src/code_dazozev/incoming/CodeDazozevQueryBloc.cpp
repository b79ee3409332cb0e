/*
 * Holds the one open request to come in and sends the host a yes or no for it. A request arrives
 * through ask and ends in respondToQuery, by a person's decision, or in cancel, when the host
 * calls it off, the code is withdrawn or codes are no longer allowed. Views follow requestChanged.
 */
#include "CodeDazozevQueryBloc.h"

#include "CodeDazozevAvailability.h"
#include "CodeDazozevBloc.h"

#include "my_device/server/ServerStartStopService.h"

CodeDazozevQueryBloc::CodeDazozevQueryBloc(BinaryMessenger &host, CodeDazozevAvailability &availability,
                                           CodeDazozevBloc &code, ServerStartStopService &server)
    : m_availability(availability), m_server(server),
      m_channel(host, QStringLiteral("com.ostrane.dazozev/codeDazozevQueryCh"))
{
    // simplified turns line breaks and runs of spaces into single spaces, so ask compares and
    // stores one-line texts.
    m_channel.on("codeDazozevQuery",
                 [this](const QString &name, const QString &email) { ask(name.simplified(), email.simplified()); });
    m_channel.on("codeDazozevQueryCancel", [this] { cancel(); });

    connect(&code, &CodeDazozevBloc::withdrawn, this, &CodeDazozevQueryBloc::cancel);
    const auto cancelUnless = [this](bool enabled) {
        if (!enabled)
            cancel();
    };
    connect(&availability, &CodeDazozevAvailability::featureEnabledReported, this, cancelUnless);
    connect(&availability, &CodeDazozevAvailability::enabledReported, this, cancelUnless);
}

// The same name and email keep their number; others take the next. After 1 is replaced by 2,
// respondToQuery(1, true) does nothing.
void CodeDazozevQueryBloc::ask(const QString &name, const QString &email)
{
    if (!m_server.isRunning() || !m_availability.enabled() || !m_availability.featureEnabled())
        m_channel.call(QLatin1StringView("codeDazozevQueryResponse"), false);
    else if (!m_request || m_request->name != name || m_request->email != email)
        setRequest(CodeDazozevQuery{++m_lastRequest, name, email});
}

void CodeDazozevQueryBloc::respondToQuery(int request, bool accepted)
{
    if (!m_request || m_request->number != request)
        return;
    // Copied first, since setRequest destroys the request that holds it.
    const QString name = m_request->name;
    // Cleared before the answer goes out, so a second press finds nothing to answer.
    setRequest({});
    if (m_server.isRunning())
        m_channel.order(QLatin1StringView("codeDazozevQueryResponse"), accepted, name);
}

// Over at once, whether or not the host hears the answer: nobody may be let in from here on.
void CodeDazozevQueryBloc::cancel()
{
    if (m_request)
        setRequest({});
    // The host may have a request that hasn't arrived here.
    if (m_server.isRunning())
        m_channel.call(QLatin1StringView("codeDazozevQueryResponse"), false);
}

QVariantList CodeDazozevQueryBloc::waiting() const
{
    return m_request ? QVariantList{QVariant::fromValue(*m_request)} : QVariantList();
}

void CodeDazozevQueryBloc::setRequest(const std::optional<CodeDazozevQuery> &request)
{
    m_request = request;
    emit requestChanged();
}
