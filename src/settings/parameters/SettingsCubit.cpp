#include "SettingsCubit.h"

#include "ParameterList.h"

void SettingsCubit::setRepository(SettingsRepository *repository)
{
    Q_ASSERT(!m_repository);
    m_repository = repository;
    if (!repository)
        return;
    connect(repository, &SettingsRepository::paramsReceived, this, &SettingsCubit::follow);
    connect(repository, &SettingsRepository::configReady, this, &SettingsCubit::setReady);
    emit repositoryChanged();
}

void SettingsCubit::setState(const SettingsState &state)
{
    if (state == m_state)
        return;
    m_state = state;
    emit stateChanged();
}

void SettingsCubit::follow(const QStringList &names, const SettingsParameters &params)
{
    // Another view's answer, which would take away what this one shows.
    if (names != m_names)
        return;
    SettingsState state = m_state;
    state.params = params.after(state.params);
    state.isLoading = false;
    setState(state);
    emit paramsTold();
}

void SettingsCubit::setReady(bool ready)
{
    SettingsState state = m_state;
    state.configReady = ready;
    state.isLoading = state.isLoading && ready;
    setState(state);
    if (ready && m_names)
        m_repository->requestParams(*m_names);
}

void SettingsCubit::loadParams(const QStringList &names)
{
    m_names = names;
    SettingsState state = m_state;
    state.isLoading = true;
    setState(state);
    if (state.configReady == true)
        m_repository->requestParams(names);
}

void SettingsCubit::initConfig(const QVariant &target)
{
    SettingsState state = m_state;
    state.configReady.reset();
    state.isLoading = true;
    setState(state);
    m_repository->initConfig(target);
}

void SettingsCubit::setFilter(const QString &filter)
{
    SettingsState state = m_state;
    state.filterString = filter;
    setState(state);
}

void SettingsCubit::setParam(const QString &name, const QString &value, bool obfuscate)
{
    setParam(name, value, obfuscate, nullptr, {});
}

void SettingsCubit::setParam(const QString &name, const QString &value, bool obfuscate, QObject *context,
                             const SettingsRepository::Written &written)
{
    // People hear of a refusal even if this page has gone by then.
    m_repository->setParamValue(name, value, obfuscate, m_repository,
                                [=, repository = m_repository, cubit = QPointer(this),
                                 context = QPointer(context)](const WriteOutcome &outcome) {
                                    if (!outcome) {
                                        repository->tellRefused(parameterLabel(name), outcome);
                                        if (cubit)
                                            emit cubit->writeRefused(name);
                                    }
                                    if (context)
                                        written(outcome);
                                });
}

void SettingsCubit::resetToDefault(const QString &name)
{
    m_repository->resetToDefault(name);
}
