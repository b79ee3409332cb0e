/*
 * Answers the window's question about the session with a list of labels and a list of values,
 * built anew for each request. The console command asks for the same facts to be shown.
 */
#include "SessionFacts.h"

#include "host/console/Command.h"

#include <QTime>

namespace {

const Command about("about", "show what there is to know of the session",
                    [](SessionFacts &facts, const QString &) { facts.show(); });

} // namespace

SessionFacts::SessionFacts(FeatureWindow &window, const Device &device)
    : Feature(window), m_channel(window.link, QStringLiteral("com.ostrane.viewer/sessionInfoChannel"))
{
    // Taken once, when the feature is built, so later requests repeat the same time instead of the
    // current one.
    const QString since = QTime::currentTime().toString(QStringLiteral("HH:mm"));
    m_channel.on("sessionInfo", [this, device, since](const QVariant &) {
        QVariantList labels;
        QVariantList values;
        // The first entry spells out std::pair so that the type of the whole list can be deduced;
        // the others follow it.
        for (const auto &[label, value] :
             {std::pair(QStringLiteral("Computer"), device.name),
              {QStringLiteral("Connected since"), since},
              {QStringLiteral("Encryption"), QStringLiteral("none: it never leaves this computer")},
              {QStringLiteral("Monitors"), QString::number(device.monitors)}}) {
            labels.append(label);
            values.append(value);
        }
        // The two lists belong together by position, so both must keep the same length and order.
        m_channel.call(QLatin1StringView("sessionInfoLabels"), labels);
        m_channel.call(QLatin1StringView("sessionInfoValues"), values);
    });
}
