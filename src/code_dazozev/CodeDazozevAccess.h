#pragma once

#include "platform/window/Shared.h"

#include <QObject>
#include <QQmlEngine>

class CodeDazozevAvailability;
class CodeDazozevBloc;
class CodeDazozevViewModel;
class IbConnsModel;
class ObConnsModel;

// Which of the two directions codes can be used in, for whatever offers them together.
class CodeDazozevAccess : public QObject, public Shared<CodeDazozevAccess>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool allDisabled READ allDisabled NOTIFY changed)
    Q_PROPERTY(bool isRestricted READ isRestricted NOTIFY changed)
    Q_PROPERTY(bool isListening READ isListening NOTIFY changed)
    Q_PROPERTY(QString restriction READ restriction NOTIFY changed)
public:
    // The first two are null where this computer can't be a server.
    CodeDazozevAccess(CodeDazozevAvailability *incoming, CodeDazozevBloc *code, CodeDazozevViewModel &outgoing,
                      IbConnsModel &inbound, ObConnsModel &outbound);

    // Neither direction is any use.
    bool allDisabled() const;
    // Codes are forbidden in one direction or both.
    bool isRestricted() const;
    // Others can connect to this computer by a code right now.
    bool isListening() const;
    // Tells people what is forbidden, and by whom. Empty when nothing is.
    QString restriction() const;

signals:
    void changed();

private:
    CodeDazozevAvailability *m_incoming;
    CodeDazozevBloc *m_code;
    CodeDazozevViewModel &m_outgoing;
    IbConnsModel &m_inbound;
    ObConnsModel &m_outbound;
};
