/*
 * Lets a window list, set and reset the parameters of one store over one channel. The store is
 * given from the start or opened by initConfig, and in the second case the requests find none
 * until then. The window is told that the store is ready after initConfig and after each change.
 */
#include "Parameters.h"

#include "ParameterStores.h"

#include <QTimer>

namespace {

// This computer's server is another program, and takes its time.
constexpr int openAfter = 150;

} // namespace

Parameters::Parameters(FeatureWindow &window, const QString &channel, ParameterStore &store)
    : Feature(window), m_channel(window.link, channel)
{
    open(store);
    // Only the server's store waits 150 ms. The others wait 0, which still passes through the
    // event loop, so the handler returns before the window hears.
    const int delay = &store == &window.host.settings.server ? openAfter : 0;
    m_channel.on("initConfig", [this, delay] { QTimer::singleShot(delay, this, [this] { sendReady(true); }); });
    answer();
}

Parameters::Parameters(FeatureWindow &window, const QString &channel, const QString &device)
    : Feature(window), m_channel(window.link, channel), m_device(device)
{
    m_channel.on("initConfig", [this, device](const std::optional<QString> &chosen) {
        m_device = chosen.value_or(device);
        open(this->window().host.settings.device(m_device));
        QTimer::singleShot(0, this, [this] { sendReady(true); });
    });
    answer();
}

void Parameters::open(ParameterStore &store)
{
    // Without this, changes in the store opened before would still be announced to the window. It
    // also keeps a repeated initConfig from connecting the same store twice.
    if (m_store)
        m_store->disconnect(this);
    m_store = &store;
    // Once the change has its answer.
    connect(
        &store, &ParameterStore::changed, this, [this] { sendReady(true); }, Qt::QueuedConnection);
    connect(&store, &ParameterStore::closed, this, [this] { sendReady(false); });
}

void Parameters::answer()
{
    m_channel.on("requestParams", [this](const QStringList &names) {
        // With no store open the answer is null, which differs from an empty list.
        return m_store ? QVariant::fromValue(m_store->list(names)) : QVariant();
    });
    m_channel.on("setParamValue", [this](const QString &name, const QString &value, bool obfuscate) {
        return m_store && m_store->set(name, value, obfuscate);
    });
    m_channel.on("resetToDefault", [this](const QString &name) {
        if (m_store)
            m_store->reset(name);
    });
}
