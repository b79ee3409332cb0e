#pragma once

#include "SettingsRepository.h"
#include "SettingsState.h"

#include <QPointer>

// What one view or dialog shows of a store, shared by all its pages.
class SettingsCubit : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SettingsRepository *repository READ repository WRITE setRepository NOTIFY repositoryChanged REQUIRED)
    Q_PROPERTY(QString filterString READ filterString NOTIFY stateChanged)
    Q_PROPERTY(bool isLoading READ isLoading NOTIFY stateChanged)
    // Undefined until the host has said whether the store can be used.
    // The host has told what the store holds since it was opened.
    Q_PROPERTY(bool isKnown READ isKnown NOTIFY stateChanged)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY stateChanged)
    Q_PROPERTY(bool hasLocked READ hasLocked NOTIFY stateChanged)
public:
    explicit SettingsCubit(QObject *parent = nullptr) : QObject(parent) {}
    explicit SettingsCubit(SettingsRepository &repository) { setRepository(&repository); }

    SettingsRepository *repository() const { return m_repository; }
    // Once.
    void setRepository(SettingsRepository *repository);

    const SettingsState &state() const { return m_state; }
    const SettingsParameters &params() const { return m_state.params; }
    QString filterString() const { return m_state.filterString; }
    bool isLoading() const { return m_state.isLoading; }
    QVariant configReady() const { return m_state.configReady ? QVariant(*m_state.configReady) : QVariant(); }
    bool isKnown() const { return m_state.configReady == true && !m_state.isLoading; }
    bool isEmpty() const { return params().isEmpty(); }
    bool hasLocked() const { return params().hasLocked(); }

    // Asks for these now, or as soon as the store is ready, and again whenever it is ready anew. An empty list stands for
    // all, one empty name for none.
    Q_INVOKABLE void loadParams(const QStringList &names);
    Q_INVOKABLE void initConfig(const QVariant &target = {});
    Q_INVOKABLE void setFilter(const QString &filter = {});
    // What is shown changes when the host tells the new value. If it refuses, the window says so.
    void setParam(const QString &name, const QString &value, bool obfuscate = false);
    void setParam(const QString &name, const QString &value, bool obfuscate, QObject *context,
                  const SettingsRepository::Written &written);
    Q_INVOKABLE void resetToDefault(const QString &name);

signals:
    void repositoryChanged();
    void stateChanged();
    // The host has told the parameters anew, whether they changed or not.
    void paramsTold();
    void writeRefused(const QString &name);

private:
    void setState(const SettingsState &state);
    void follow(const QStringList &names, const SettingsParameters &params);
    void setReady(bool ready);

    QPointer<SettingsRepository> m_repository;
    SettingsState m_state;
    std::optional<QStringList> m_names;
};
