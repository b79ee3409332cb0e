#pragma once

#include "account/SignInModel.h"

#include <QQmlEngine>
#include <QQmlParserStatus>

// Which of the offered factors is used, and whether a code can be one of it.
class FactorForm : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    Q_INTERFACES(QQmlParserStatus)
    QML_ELEMENT
    Q_PROPERTY(SignInModel *account MEMBER m_account REQUIRED)
    Q_PROPERTY(int index READ index NOTIFY changed)
    Q_PROPERTY(QString codeError READ codeError NOTIFY changed)
public:
    explicit FactorForm(QObject *parent = nullptr);

    void classBegin() override {}
    void componentComplete() override { m_account->setFactor(0); }

    int index() const { return m_index; }
    QString codeError() const;

    Q_INVOKABLE void select(int index);
    Q_INVOKABLE void codeEdited(const QString &code);
    Q_INVOKABLE void submit(const QString &code);

    // What a factor is called, and its automation key, which no other one has.
    Q_INVOKABLE QString label(int index) const;
    Q_INVOKABLE QString key(int index) const;

signals:
    void changed();

private:
    bool isComplete(const QString &code) const;

    SignInModel *m_account = nullptr;
    int m_index = 0;
    QString m_code;
    bool m_checks = false;
};
