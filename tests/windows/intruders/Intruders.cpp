#include "Meddler.h"
#include "RestlessUser.h"

#include <QFile>
#include <QGenericPlugin>

// Qt loads them into any program as further input devices, when told to in the environment:
// QT_QPA_GENERIC_PLUGINS=restless:SEED:ACTIONS,meddler:SEED:CALLS
class Intruders : public QGenericPlugin
{
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "intruders.json")

public:
    QObject *create(const QString &who, const QString &options) override
    {
        const quint32 seed = options.section(u':', 0, 0).toUInt();
        const int amount = options.section(u':', 1).toInt();
        if (who == u"restless")
            return new RestlessUser(seed, amount);
        const int link = linkToHost();
        return link < 0 ? new QObject : new Meddler(link, seed, amount);
    }

private:
    // The program has taken it from its environment by now. The host itself has none.
    static int linkToHost()
    {
        QFile environment(QStringLiteral("/proc/self/environ"));
        if (!environment.open(QIODevice::ReadOnly))
            return -1;
        for (const QByteArray &variable : environment.readAll().split('\0')) {
            if (variable.startsWith("OSTRANE_HOST_FD="))
                return variable.mid(variable.indexOf('=') + 1).toInt();
        }
        return -1;
    }
};

#include "Intruders.moc"
