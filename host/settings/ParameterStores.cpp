/*
 * Makes the stores that the windows share, and keeps the theme in the options in step with the one
 * in the outbound store.
 */
#include "ParameterStores.h"

#include "host/Options.h"

namespace {

const QString theme = QStringLiteral("Theme");
// As the command line and the windows number them.
const QStringList themes{"System", "Light", "Dark"};

} // namespace

ParameterStores::ParameterStores(StateFile &state, Options &options)
    : outbound(state, QStringLiteral("outbound"), QStringLiteral("outbound")),
      server(state, QStringLiteral("server"), QStringLiteral("server")), m_state(state)
{
    // The command line wins for this run without being kept. A 2, for example, presets "Dark".
    if (options.theme)
        outbound.preset(theme, themes.value(*options.theme));
    const auto follow = [this, &options] { options.theme = int(themes.indexOf(outbound.value(theme))); };
    // Called once by hand, since neither loading nor preset() emits changed().
    follow();
    QObject::connect(&outbound, &ParameterStore::changed, &outbound, follow);
}

ParameterStore &ParameterStores::device(const QString &uuid)
{
    const auto found = m_devices.find(uuid);
    if (found != m_devices.end())
        return found->second;
    // The store is built inside the map, whose entries don't move, so references handed out
    // earlier stay good as others are added.
    return m_devices.try_emplace(uuid, m_state, QStringLiteral("device"), QStringLiteral("device/") + uuid)
        .first->second;
}
