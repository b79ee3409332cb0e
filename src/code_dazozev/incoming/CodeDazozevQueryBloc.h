#pragma once

#include "CodeDazozevQuery.h"

#include "platform/link/NativeChannel.h"
#include "platform/window/Shared.h"

#include <QQmlEngine>
#include <QVariantList>

#include <optional>

class CodeDazozevAvailability;
class CodeDazozevBloc;
class ServerStartStopService;

// Somebody has typed this computer's code and waits to be let in. At most one person waits, the last who asked, and each
// request has a number of its own: what somebody decided about one request never reaches another.
// Who asks once more while their question is open gets no other one.
class CodeDazozevQueryBloc : public QObject, public Shared<CodeDazozevQueryBloc>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(QVariantList waiting READ waiting NOTIFY requestChanged)
public:
    CodeDazozevQueryBloc(BinaryMessenger &host, CodeDazozevAvailability &availability, CodeDazozevBloc &code,
                         ServerStartStopService &server);

    const std::optional<CodeDazozevQuery> &request() const { return m_request; }
    // The same for views, which make a question of its own for each entry.
    QVariantList waiting() const;

    // Does nothing when this request isn't the one that waits.
    Q_INVOKABLE void respondToQuery(int request, bool accepted);

signals:
    void requestChanged();

private:
    void ask(const QString &name, const QString &email);
    void setRequest(const std::optional<CodeDazozevQuery> &request);
    void cancel();

    CodeDazozevAvailability &m_availability;
    ServerStartStopService &m_server;
    NativeChannel m_channel;
    int m_lastRequest = 0;
    std::optional<CodeDazozevQuery> m_request;
};
