#pragma once

#include "host/windows/Feature.h"

class Server;

// Who may connect to this computer, what each of them may do here, and how they prove who they are. After each edit the
// window gets the lists whole.
class People : public Feature
{
    Q_OBJECT

public:
    People(FeatureWindow &window, Server &server);

    void start() override;
    // What people changed since the host's start, a line each.
    QString changes() const { return m_changes.join(u'\n'); }
    // The next edit.
    void refuse() { m_refuses = true; }
    // Of a user of this computer's own. Gives what is wrong with it.
    QString setPassword(int index, const QString &password, const QString &repeated);

private:
    struct Person
    {
        QString name;
        // The code of a set of permissions; null for none at all, empty for permissions of their own.
        QString group;
        QString groupId;
        QList<int> allowed;
        bool isGuest = false;
        bool isDisabled = false;
        // Can't be removed.
        bool isFixed = false;
        // Of this computer's own. It is never kept here: nobody really connects.
        bool hasPassword = false;
    };

    static Person read(const QVariantMap &data);
    static QVariantMap written(const Person &person);
    void answerEdits();
    void answerPasswords();
    void answerLookups();

    // The list that a command names, and the person at its index there.
    QList<Person> &list(const NamedArguments &command);
    Person &at(const NamedArguments &command);
    void give(Person &person, const QString &group);
    bool hasPasswords() const;
    void lookUp(const char *by, const NamedArguments &query);

    // Tells the window what it is to know, once the present call has its answer.
    void changed(const QString &change);
    void tell();
    QVariantList told(const QString &authType) const;
    QVariantMap everybody() const;
    void mayRefuse();

    HostChannel &m_ui;
    QMap<QString, QList<Person>> m_people;
    QStringList m_duo{QString(), QString(), QString()};
    QStringList m_changes;
    bool m_refuses = false;
};
