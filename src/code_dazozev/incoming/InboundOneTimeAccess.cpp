/*
 * Writes one setting of the host's server in steps: open the store, write the value, finish. A
 * failure at either step also ends in finish, which reports it, resets the inbound settings and
 * makes room for the next try.
 */
#include "InboundOneTimeAccess.h"

#include "l10n/AppLocalizations.h"
#include "settings/parameters/SettingsRepository.h"
#include "shell/reporting/Logger.h"

#include <QTimer>

#include <chrono>

using namespace std::chrono_literals;

namespace {

const QString parameter = QStringLiteral("CodeDazozevInboundEnable");

} // namespace

InboundOneTimeAccess::InboundOneTimeAccess(BinaryMessenger &host, SettingsRepository &settings)
    : m_host(host), m_settings(settings), m_reset(host)
{
}

void InboundOneTimeAccess::setEnabled(bool enabled)
{
    if (m_attempt)
        return;
    m_attempt = std::make_unique<QObject>();
    emit changed();
    m_settings.open(m_attempt.get(), [this, enabled](bool isReady, const QString &reason) {
        if (isReady)
            write(enabled);
        else
            finish(false, reason);
    });
}

void InboundOneTimeAccess::write(bool enabled)
{
    // The timer and the write share m_attempt as context, so whichever comes first ends the other
    // through finish. The ten seconds start only after the store is open.
    QTimer::singleShot(10s, m_attempt.get(), [this] { finish(false, {}); });
    m_settings.setParamValue(parameter, enabled ? QStringLiteral("1") : QStringLiteral("0"), false, m_attempt.get(),
                             [this](const WriteOutcome &outcome) { finish(outcome.accepted, outcome.reason); });
}

void InboundOneTimeAccess::finish(bool isChanged, const QString &reason)
{
    // Gone first, so isBusy is false when changed and finished go out.
    m_attempt.reset();
    if (!isChanged) {
        createLogger(QStringLiteral("setCodeDazozevInboundEnabled"))
            .error(QStringLiteral("Failed to set %1: %2").arg(parameter, reason));
        m_host.orderRefused(AppLocalizations::current().side_bar_quick_dazozev(), reason);
    }
    // The store was opened for this alone.
    m_reset.resetInboundSettings();
    emit changed();
    emit finished();
}
