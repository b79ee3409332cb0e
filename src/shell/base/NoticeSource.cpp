/*
 * A notice nobody listens to waits once, however often it is told, and the first connection to its
 * signal sends it.
 */
#include "NoticeSource.h"

void NoticeSource::tell(const QMetaMethod &notice)
{
    if (isSignalConnected(notice))
        notice.invoke(this, Qt::DirectConnection);
    else if (!m_waiting.contains(notice))
        m_waiting.append(notice);
}

void NoticeSource::connectNotify(const QMetaMethod &notice)
{
    // Whoever listens may not be complete yet.
    if (m_waiting.removeAll(notice) > 0)
        notice.invoke(this, Qt::QueuedConnection);
}
