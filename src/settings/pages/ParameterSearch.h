#pragma once

#include "settings/parameters/SettingsCubit.h"

#include <QTimer>

// The search among raw parameters. A text like "name=value" can also be written, to a parameter that isn't listed too.
class ParameterSearch : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SettingsCubit *settings READ settings WRITE setSettings NOTIFY changed REQUIRED)
    Q_PROPERTY(QString text READ text NOTIFY changed)
    Q_PROPERTY(bool isAssignment READ isAssignment NOTIFY changed)
    // The text holds a secret, which nobody may read.
    Q_PROPERTY(bool isSecret READ isSecret NOTIFY changed)
    // What the host said of it: true or false, and after two seconds undefined again.
    Q_PROPERTY(QVariant result READ result NOTIFY changed)
    Q_PROPERTY(QString resultText READ resultText NOTIFY changed)
public:
    explicit ParameterSearch(QObject *parent = nullptr);

    SettingsCubit *settings() const { return m_settings; }
    void setSettings(SettingsCubit *settings);
    const QString &text() const { return m_text; }
    bool isAssignment() const { return m_text.count(u'=') == 1; }
    bool isSecret() const;
    QVariant result() const { return m_result ? QVariant(*m_result) : QVariant(); }
    QString resultText() const;

    Q_INVOKABLE void edit(const QString &text);
    Q_INVOKABLE void assign();

signals:
    void changed();

private:
    // The part of the text that names have to contain.
    QString filter() const;
    void follow();
    void show(std::optional<bool> result);

    QPointer<SettingsCubit> m_settings;
    QString m_text;
    std::optional<bool> m_result;
    QTimer m_rest;
};
