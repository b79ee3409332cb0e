import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.SignIn
import Ostrane.Widgets

// Signing in with the account of one's organisation.
SignInCard {
    id: overlay

    readonly property bool choosable: !SignInModel.ssoAutomatic

    signal proxyWanted()

    maximumWidth: 432
    entry: field
    onBack: if (choosable) SignInModel.start()

    SsoForm {
        id: form
        account: SignInModel
        onFieldWanted: field.forceActiveFocus()
    }

    component Choice: LumoRadioListTile {
        property string eventName
        width: parent.width
        dense: true
        enabled: overlay.choosable
        groupValue: SignInModel.useSsoEmail
        labelStyle: Theme.typography.labelLarge(14)
        onChosen: {
            Theme.trackPress(eventName, "")
            form.useEmail(value)
        }
    }

    LumoText {
        objectName: "signInSsoTitle"
        width: parent.width
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_in_with_sso
        textStyle: Theme.emphasizedTypography.titleLarge(22)
    }
    LumoText {
        objectName: "signInSsoSubTitle"
        width: parent.width
        topPadding: 16
        bottomPadding: 16
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_in_sso_subtitle
    }
    Choice {
        objectName: "ssoEmailOption"
        eventName: "useSSOEmail"
        value: true
        text: AppLocalizations.sign_in_sso_use_email
    }
    Choice {
        objectName: "oidcIdentifierOption"
        eventName: "userOIDCIdentifier"
        value: false
        text: AppLocalizations.sign_in_sso_use_oidc_identifier
    }
    Item { width: 1; height: 16 }
    LumoOutlinedTextField {
        id: field
        objectName: "signInSsoField"
        width: parent.width
        focus: true
        enabled: overlay.choosable
        horizontalContentPadding: 12
        verticalContentPadding: 8
        hintText: SignInModel.useSsoEmail ? AppLocalizations.sign_in_sso_email_hint : AppLocalizations.sign_in_oidc_hint
        hintStyle: Theme.typography.bodyMedium(14)
        hintColor: Theme.colors.onSurfaceVariant
        errorText: form.error
        inputMethodHints: Qt.ImhNoAutoUppercase | Qt.ImhNoPredictiveText
        onTextEdited: form.edited()
        onAccepted: form.submit(text)
    }
    Item { width: 1; height: 28 }
    SignInErrorMsg {
        objectName: "signInSsoErrorText"
        width: parent.width
        bottomPadding: 16
        horizontalAlignment: Text.AlignHCenter
    }
    SignInProgressButton {
        objectName: "signInSsoSubmitBtn"
        anchors.horizontalCenter: parent.horizontalCenter
        onSubmitted: form.submit(field.text)
    }
    Item { width: 1; height: 16 }
    // The first page, which has one too, can't be reached.
    ProxySettingsButton {
        objectName: "signInSsoProxySettingsBtn"
        anchors.horizontalCenter: parent.horizontalCenter
        visible: !overlay.choosable
        onClicked: overlay.proxyWanted()
    }
    LumoOutlinedButton {
        objectName: "signInSsoCancelBtn"
        anchors.horizontalCenter: parent.horizontalCenter
        visible: overlay.choosable
        size: LumoButtonSize.Sm
        text: AppLocalizations.btn_cancel
        onClicked: overlay.back()
    }
}
