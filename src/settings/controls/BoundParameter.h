#pragma once

#include "settings/parameters/SettingsCubit.h"

#include <QPointer>

#include <memory>

// What the control of one parameter shows and writes. It shows what the store holds, never what was only chosen.
class BoundParameter : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(SettingsCubit *settings READ settings WRITE setSettings NOTIFY bound REQUIRED)
    Q_PROPERTY(QString name READ name WRITE setName NOTIFY bound REQUIRED)
    Q_PROPERTY(bool exists READ exists NOTIFY changed)
    Q_PROPERTY(QString value READ value NOTIFY valueChanged)
    // What a text field shows: a text that was written, until the host has said what holds.
    Q_PROPERTY(QString text READ text NOTIFY changed)
    Q_PROPERTY(QString type READ type NOTIFY changed)
    Q_PROPERTY(QString description READ description NOTIFY changed)
    Q_PROPERTY(bool isLocked READ isLocked NOTIFY changed)
    Q_PROPERTY(bool isModified READ isModified NOTIFY changed)
    // Written obfuscated; the listed secrets are in any case.
    Q_PROPERTY(bool isSecret READ isSecret WRITE setSecret NOTIFY bound)

    // What a check box stands for; 1 and 0 unless both are given.
    Q_PROPERTY(QVariant checkedValue MEMBER m_checkedValue NOTIFY changed)
    Q_PROPERTY(QVariant uncheckedValue MEMBER m_uncheckedValue NOTIFY changed)
    // Undefined when the value is neither.
    Q_PROPERTY(QVariant checked READ checked NOTIFY changed)
    Q_PROPERTY(bool isOn READ isOn NOTIFY changed)

    // Values as the host gives them, without the names that the program has for some.
    Q_PROPERTY(bool isRaw MEMBER m_isRaw NOTIFY changed)
    // What a DropDownMenu offers.
    Q_PROPERTY(QVariantList items READ items NOTIFY changed)
public:
    explicit BoundParameter(QObject *parent = nullptr);

    SettingsCubit *settings() const { return m_settings; }
    void setSettings(SettingsCubit *settings);
    const QString &name() const { return m_name; }
    void setName(const QString &name);

    bool exists() const { return bool(m_parameter); }
    QString value() const { return exists() ? m_parameter->value : QString(); }
    QString text() const { return m_text.value_or(value()); }
    QString type() const { return exists() ? m_parameter->type : QString(); }
    QString description() const { return exists() ? m_parameter->description : QString(); }
    bool isLocked() const { return exists() && m_parameter->isPolicyLocked; }
    bool isModified() const { return exists() && m_parameter->isModified; }
    bool isSecret() const { return m_isSecret || m_isListedSecret; }
    void setSecret(bool secret);
    QVariant checked() const;
    bool isOn() const { return exists() && checked() == QVariant(true); }
    QVariantList items() const;

    Q_INVOKABLE void write(const QString &value);
    Q_INVOKABLE void check(bool checked);
    Q_INVOKABLE void writeText(const QString &text);
    Q_INVOKABLE void reset();

signals:
    void bound();
    void changed();
    void valueChanged();

private:
    void bind();
    void follow();
    void endText();

    QPointer<SettingsCubit> m_settings;
    QString m_name;
    bool m_isSecret = false;
    bool m_isListedSecret = false;
    bool m_isRaw = false;
    QVariant m_checkedValue;
    QVariant m_uncheckedValue;
    SettingsParameters::Parameter m_parameter;
    std::optional<QString> m_text;
    // While the host has yet to answer; the parameters that it tells meanwhile may have the new value already.
    std::unique_ptr<QObject> m_writing;
    bool m_isTold = false;
};
