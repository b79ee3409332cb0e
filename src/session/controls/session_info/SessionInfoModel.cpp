#include "SessionInfoModel.h"

#include "l10n/AppLocalizations.h"

SessionInfoModel::SessionInfoModel(BinaryMessenger &host)
    : m_channel(host, QStringLiteral("com.ostrane.viewer/sessionInfoChannel"))
{
    m_channel.on("sessionInfoLabels", [this](const QStringList &labels) { m_nextLabels = labels; });
    m_channel.on("sessionInfoValues", [this](const QStringList &values) {
        m_labels = m_nextLabels;
        m_values = values;
        m_values.resize(m_labels.size());
        emit changed();
    });
    m_channel.on("sessionInfoShow", [this] { show(); });
}

void SessionInfoModel::show()
{
    m_channel.order(QLatin1StringView("sessionInfo"), QVariantList(),
                    AppLocalizations::current().session_information());
    m_isShown = true;
}

QString SessionInfoModel::asText() const
{
    QString text;
    for (qsizetype row = 0; row < m_labels.size(); ++row)
        text += m_labels[row] + u' ' + m_values[row] + u'\n';
    return text;
}
