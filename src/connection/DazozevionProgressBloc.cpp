/*
 * Folds the host's two progress signals into one state of a status text and a success flag. Each
 * signal replaces both values, so success empties the text, and a later text takes the success
 * back.
 */
#include "DazozevionProgressBloc.h"

#include "DazozevionProgressService.h"

#include "shell/Registry.h"

DazozevionProgressBloc::DazozevionProgressBloc(const DazozevionProgressService &service)
{
    connect(&service, &DazozevionProgressService::statusTextStream, this,
            [this](const QString &text) { setState(false, text); });
    connect(&service, &DazozevionProgressService::connectionSuccessfulStream, this, [this] { setState(true, {}); });
}

DazozevionProgressBloc *DazozevionProgressBloc::create(QQmlEngine *, QJSEngine *)
{
    return sharedModel<DazozevionProgressBloc>();
}

void DazozevionProgressBloc::setState(bool isSuccessful, const QString &statusText)
{
    m_isSuccessful = isSuccessful;
    m_statusText = statusText;
    emit stateChanged();
}
