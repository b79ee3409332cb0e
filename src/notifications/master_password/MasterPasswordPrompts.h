#pragma once

#include "platform/window/Shared.h"

#include <QAbstractListModel>
#include <QQmlEngine>

class GetMasterPassword;

// One question of the host for the master password. The host says of each attempt whether it was the right one.
class MasterPasswordPrompt : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The host asks")
    Q_PROPERTY(QString text MEMBER m_text CONSTANT)
    // What the host said of the last attempt.
    Q_PROPERTY(QString errorText READ errorText NOTIFY changed)
    // An attempt waits for its answer.
    Q_PROPERTY(bool isBusy READ isBusy NOTIFY changed)
public:
    MasterPasswordPrompt(GetMasterPassword &request, QString text, QObject *parent)
        : QObject(parent), m_request(request), m_text(std::move(text))
    {
    }

    const QString &errorText() const { return m_errorText; }
    bool isBusy() const { return m_isBusy; }

    // Once until it's answered.
    Q_INVOKABLE void enter(const QString &password);
    // Whatever the host makes of it, this prompt is over.
    Q_INVOKABLE void cancel();

signals:
    void changed();
    void refused();
    void finished();

private:
    GetMasterPassword &m_request;
    QString m_text;
    QString m_errorText;
    bool m_isBusy = false;
};

// The prompts that are open, in the order in which the host asked. They wait until the window has a view for them.
class MasterPasswordPrompts : public QAbstractListModel, public Shared<MasterPasswordPrompts>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    explicit MasterPasswordPrompts(GetMasterPassword &request);

    int rowCount(const QModelIndex &parent = {}) const override { return parent.isValid() ? 0 : int(m_open.size()); }
    QVariant data(const QModelIndex &index, int role) const override;
    QHash<int, QByteArray> roleNames() const override { return {{Qt::UserRole, "prompt"}}; }

private:
    void remove(MasterPasswordPrompt *prompt);

    QList<MasterPasswordPrompt *> m_open;
};
