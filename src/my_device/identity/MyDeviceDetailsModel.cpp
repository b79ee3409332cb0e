#include "MyDeviceDetailsModel.h"

#include "my_device/server/ServerUiChannel.h"

MyDeviceDetailsModel::MyDeviceDetailsModel(ServerUiChannel &serverUi)
{
    serverUi.on("updateServerDetails", [this](const QString &name, const QString &html) {
        m_deviceName = name;
        m_detailsHtml = html;
        emit changed();
    });
    serverUi.on("updateCatchphrase", [this](const QString &catchphrase) {
        m_catchphrase = catchphrase;
        emit changed();
    });
    serverUi.on("updateSignature", [this](const QString &signature) {
        m_signature = signature;
        emit changed();
    });
    serverUi.on("updateSecurityInfo", [this](const QString &authType, bool usesDevicePassword, bool authSetupNeeded) {
        m_authType = authType;
        m_usesDevicePassword = usesDevicePassword;
        m_authSetupNeeded = authSetupNeeded;
        emit changed();
    });
}
