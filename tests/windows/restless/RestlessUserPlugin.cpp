#include "RestlessUser.h"

#include <QGenericPlugin>

// Qt loads it into any program as a further input device, when told to in the environment:
// QT_QPA_GENERIC_PLUGINS=restless:SEED:ACTIONS
class RestlessUserPlugin : public QGenericPlugin
{
    Q_OBJECT
    Q_PLUGIN_METADATA(IID QGenericPluginFactoryInterface_iid FILE "restless.json")

public:
    QObject *create(const QString &, const QString &options) override
    {
        return new RestlessUser(options.section(u':', 0, 0).toUInt(), options.section(u':', 1).toInt());
    }
};

#include "RestlessUserPlugin.moc"
