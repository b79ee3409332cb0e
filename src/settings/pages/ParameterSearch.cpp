#include "ParameterSearch.h"

#include "l10n/AppLocalizations.h"
#include "settings/parameters/ParameterList.h"

using namespace std::chrono_literals;

ParameterSearch::ParameterSearch(QObject *parent) : QObject(parent)
{
    m_rest.setSingleShot(true);
    m_rest.setInterval(2s);
    connect(&m_rest, &QTimer::timeout, this, [this] { show({}); });
}

void ParameterSearch::setSettings(SettingsCubit *settings)
{
    m_settings = settings;
    connect(settings, &SettingsCubit::stateChanged, this, &ParameterSearch::follow);
    follow();
}

QString ParameterSearch::filter() const
{
    return isAssignment() ? m_text.section(u'=', 0, 0) : m_text;
}

// Somebody else may have ended the search, or begun another one.
void ParameterSearch::follow()
{
    if (m_settings->filterString() == filter())
        return;
    m_text = m_settings->filterString();
    emit changed();
}

void ParameterSearch::edit(const QString &text)
{
    m_text = text;
    m_result.reset();
    m_rest.stop();
    m_settings->setFilter(filter());
    emit changed();
}

void ParameterSearch::assign()
{
    if (!isAssignment())
        return;
    const QString assigned = m_text;
    m_settings->repository()->setParamValue(assigned.section(u'=', 0, 0), assigned.section(u'=', 1), false, this,
                                            [this, assigned](bool accepted) {
                                                if (assigned == m_text)
                                                    show(accepted);
                                            });
}

void ParameterSearch::show(std::optional<bool> result)
{
    m_result = result;
    if (result)
        m_rest.start();
    emit changed();
}

bool ParameterSearch::isSecret() const
{
    const qsizetype end = m_text.indexOf(u'=');
    return end > 0 && isSecretParameter(m_text.first(end));
}

QString ParameterSearch::resultText() const
{
    if (!m_result)
        return {};
    const QString text = isSecret() ? m_text.section(u'=', 0, 0) + QStringLiteral("=•••") : m_text;
    const AppLocalizations &locale = AppLocalizations::current();
    return *m_result ? locale.set_parameter(text) : locale.failed_set_parameter(text);
}
