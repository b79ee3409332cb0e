#include "Original.h"

#include <QThreadPool>

// Qt gives a tall shape that something shines through to the threads of the pool in parts, and waits for them. A single
// thread is no faster, and waking it takes longer than the shape. Painting asks this function whether it runs in the
// pool already, and then does it all by itself. It finds this one first.
bool QThreadPool::contains(const QThread *thread) const
{
    if (maxThreadCount() == 1)
        return true;
    using Contains = bool(const QThreadPool *, const QThread *);
    static auto *const contains = original<Contains>("_ZNK11QThreadPool8containsEPK7QThread");
    return contains(this, thread);
}
