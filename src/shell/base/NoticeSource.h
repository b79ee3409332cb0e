#pragma once

#include <QMetaMethod>
#include <QObject>

// Base of what tells people something by a signal without arguments. The host may do so before the view that shows it is
// there: such a notice waits for the first who listens.
class NoticeSource : public QObject
{
    Q_OBJECT

protected:
    void tell(const QMetaMethod &notice);
    void connectNotify(const QMetaMethod &notice) override;

private:
    QList<QMetaMethod> m_waiting;
};
