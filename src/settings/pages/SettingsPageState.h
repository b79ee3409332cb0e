#pragma once

#include "SettingCategory.h"
#include "SettingsRequest.h"

#include "settings/parameters/SettingsCubit.h"

#include <QQmlParserStatus>

// One of the main window's pages of settings: which of its categories is open, and the state that they all share.
class SettingsPageState : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SettingsType::Type type MEMBER m_type NOTIFY madeOf REQUIRED)
    Q_PROPERTY(SettingsCubit *settings MEMBER m_settings NOTIFY madeOf REQUIRED)
    Q_PROPERTY(SettingsRequest *requests MEMBER m_requests NOTIFY madeOf REQUIRED)
    // None while the cards of all categories are shown.
    Q_PROPERTY(SettingsCategories::Category category READ category NOTIFY categoryChanged)
    // The one before.
    Q_PROPERTY(SettingsCategories::Category lastCategory READ lastCategory NOTIFY categoryChanged)
    // An account of a Kelmoor Console has no page of its own.
    Q_PROPERTY(bool hasAccount MEMBER m_hasAccount NOTIFY categoriesChanged)
    Q_PROPERTY(QList<int> categories READ categories NOTIFY categoriesChanged)
    // The store has yet to say whether it can be used, which only the server's settings wait for.
    Q_PROPERTY(bool isWaiting READ isWaiting NOTIFY waitingChanged)
    Q_PROPERTY(bool hasLocked READ hasLocked NOTIFY waitingChanged)
public:
    explicit SettingsPageState(QObject *parent = nullptr) : QObject(parent) {}

    SettingsCategories::Category category() const { return m_category; }
    SettingsCategories::Category lastCategory() const { return m_lastCategory; }
    QList<int> categories() const;
    bool isWaiting() const;
    bool hasLocked() const;

    Q_INVOKABLE void select(SettingsCategories::Category category);
    // To the cards.
    Q_INVOKABLE void back();

    void classBegin() override {}
    void componentComplete() override;

signals:
    void madeOf();
    void categoryChanged();
    void categoriesChanged();
    void waitingChanged();

private:
    bool isApplication() const { return m_type == SettingsType::Application; }
    void takeRequest();
    void followReadiness();
    void show(SettingsCategories::Category category);

    SettingsType::Type m_type = SettingsType::Application;
    SettingsCubit *m_settings = nullptr;
    SettingsRequest *m_requests = nullptr;
    SettingsCategories::Category m_category = SettingsCategories::None;
    SettingsCategories::Category m_lastCategory = SettingsCategories::None;
    bool m_isOpening = false;
    bool m_hasAccount = true;
};
