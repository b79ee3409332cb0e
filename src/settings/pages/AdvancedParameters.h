#pragma once

#include "settings/parameters/SettingsCubit.h"

#include "shell/base/KeyedListModel.h"

// The parameters that the filter lets through, by name.
class AdvancedParameters : public KeyedListModel<SettingsParameters::Parameter>
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SettingsCubit *settings READ settings WRITE setSettings NOTIFY settingsChanged REQUIRED)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY settingsChanged)
public:
    enum Role { Name = Qt::UserRole };

    SettingsCubit *settings() const { return m_settings; }
    void setSettings(SettingsCubit *settings);
    bool isEmpty() const { return items().isEmpty(); }

    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Name, "name"}}; }

signals:
    void settingsChanged();

protected:
    QString key(const SettingsParameters::Parameter &parameter) const override { return parameter->name; }

private:
    void follow();

    QPointer<SettingsCubit> m_settings;
    SettingsState m_shown;
};
