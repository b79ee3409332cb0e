#pragma once

#include "settings/parameters/SettingsCubit.h"

#include <QQmlParserStatus>

// How much the host logs: as by default, everything, or as somebody wrote it.
class LogSetting : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SettingsCubit *settings MEMBER m_settings NOTIFY madeOf REQUIRED)
    // What makes the host log everything.
    Q_PROPERTY(QString debugValue MEMBER m_debugValue NOTIFY madeOf REQUIRED)
    Q_PROPERTY(Option option READ option NOTIFY changed)
    Q_PROPERTY(QString text READ text NOTIFY changed)
public:
    enum Option { DefaultLog, DebugLog, CustomLog };
    Q_ENUM(Option)

    explicit LogSetting(QObject *parent = nullptr) : QObject(parent) {}

    Option option() const { return m_option; }
    const QString &text() const { return m_text; }

    Q_INVOKABLE void choose(LogSetting::Option option);
    Q_INVOKABLE void write(const QString &text);

    void classBegin() override {}
    void componentComplete() override;

signals:
    void madeOf();
    void changed();

private:
    void follow();

    SettingsCubit *m_settings = nullptr;
    QString m_debugValue;
    Option m_option = DefaultLog;
    QString m_text;
    bool m_isRead = false;
};
