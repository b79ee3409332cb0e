#include "InboundOneTimeAccess.h"

#include "settings/parameters/SettingsRepository.h"

#include <chrono>

using namespace std::chrono_literals;

InboundOneTimeAccess::InboundOneTimeAccess(BinaryMessenger &host, SettingsRepository &settings)
    : m_settings(settings), m_reset(host)
{
    connect(&settings, &SettingsRepository::configReady, this, [this](bool ready) {
        if (!m_isBusy || m_isWritten)
            return;
        if (ready)
            write();
        else
            finish();
    });
    m_patience.setSingleShot(true);
    m_patience.setInterval(10s);
    connect(&m_patience, &QTimer::timeout, this, &InboundOneTimeAccess::finish);
}

void InboundOneTimeAccess::setEnabled(bool enabled)
{
    if (m_isBusy)
        return;
    m_isBusy = true;
    m_isWritten = false;
    m_enabled = enabled;
    emit changed();
    m_patience.start();
    m_settings.initConfig();
}

void InboundOneTimeAccess::write()
{
    m_isWritten = true;
    m_settings.setParamValue(QStringLiteral("CodeDazozevInboundEnable"),
                             m_enabled ? QStringLiteral("1") : QStringLiteral("0"), false, this,
                             [this](bool) { finish(); });
}

void InboundOneTimeAccess::finish()
{
    if (!m_isBusy)
        return;
    m_patience.stop();
    m_isBusy = false;
    // The store was opened for this alone.
    m_reset.resetInboundSettings();
    emit changed();
    emit finished();
}
