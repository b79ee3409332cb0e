#pragma once

#include <QLocalServer>
#include <QLocalSocket>

#include <functional>

// Where two people meet by a code, be it in two hosts on this machine or in one: who has the code waits under it, and
// who was told the code comes there, says who they are, and hears whether they may come in. The visit lasts until one of
// the two ends.
namespace CodeMeeting {

// One digit after the other, as nobody can guess them.
QString newCode();

class Host : public QObject
{
    Q_OBJECT

public:
    Host();

    // Lets people come by this code only, or with an empty one by none. Whoever is in stays.
    void open(const QString &code);
    // Answers who waits. False when nobody does.
    bool answer(bool accepted);

signals:
    void came(const QString &name, const QString &email);
    // Before there was an answer.
    void wentAway();
    // They are in from here on. `visit` is deleted when they leave; who deletes it sends them away.
    void entered(const QString &name, QLocalSocket *visit);

private:
    void receive(QLocalSocket *guest);

    QLocalServer m_door;
    QPointer<QLocalSocket> m_guest;
    QString m_name;
};

class Guest : public QLocalSocket
{
    Q_OBJECT

public:
    Guest(const QString &code, const QString &name, const QString &email, QObject *parent);

signals:
    // Nobody has this code, or whoever has it said no.
    void refused(bool isKnown);
    void accepted();

private:
    bool m_isAnswered = false;
};

} // namespace CodeMeeting
