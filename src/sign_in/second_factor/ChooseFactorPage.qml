pragma ComponentBehavior: Bound

import QtQuick
import Ostrane.Account
import Ostrane.L10n
import Ostrane.LumoTheme
import Ostrane.Shell
import Ostrane.SignIn
import Ostrane.Widgets

// Asks for a code besides the password, of whichever kind people have at hand.
SignInCard {
    id: page

    objectName: "signInEmailPwdOverlayChooseFactorPage"
    backKey: "signInChooseFactorBackButton"
    backEvent: "signInChooseFactorBackBtn"
    entry: code
    onBack: SignInModel.cancelFactorSelection()
    // The next code takes the place of the one that was refused.
    onHasFailedChanged: if (hasFailed) code.selectAll()

    FactorForm {
        id: form
        account: SignInModel
    }

    LumoText {
        objectName: "signInChooseFactorPageTitle"
        width: parent.width
        bottomPadding: 16
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_in_page_title
        textStyle: Theme.emphasizedTypography.titleLarge(22)
    }
    LumoText {
        objectName: "signInChooseFactorPageSubTitle"
        width: parent.width
        bottomPadding: 24
        wrapMode: Text.Wrap
        text: AppLocalizations.sign_in_mfa
    }
    Column {
        objectName: "signInEmailPwdOverlayFactorSelector"
        width: parent.width
        bottomPadding: 20
        visible: SignInModel.factors.length > 0

        Repeater {
            model: SignInModel.factors.length
            LumoRadioListTile {
                required property int index
                objectName: form.key(index)
                width: parent.width
                dense: true
                value: index
                groupValue: SignInModel.selectedFactorIndex
                text: form.label(index)
                labelStyle: Theme.typography.labelLarge(14)
                onChosen: {
                    Theme.trackPress("selectFactor-" + objectName, "")
                    SignInModel.selectFactor(index)
                }
            }
        }
    }
    LumoOutlinedTextField {
        id: code
        objectName: "signInCodeInputField"
        width: parent.width
        focus: true
        hintText: AppLocalizations.sign_in_mfa_code_hint
        errorText: form.codeError
        inputMethodHints: Qt.ImhDigitsOnly
        onTextEdited: {
            const digits = text.replace(/[^0-9]/g, "")
            if (digits !== text) {
                const before = text.slice(0, cursorPosition).replace(/[^0-9]/g, "").length
                text = digits
                cursorPosition = before
            }
            form.codeEdited(text)
        }
        onAccepted: Analytics.press(code, "", objectName, () => form.submit(code.text))
    }
    Item { width: 1; height: 16 }
    SignInErrorMsg {
        width: parent.width
        bottomPadding: 16
        horizontalAlignment: Text.AlignRight
    }
    SignInProgressButton {
        eventName: "signInMfaSubmit"
        onSubmitted: form.submit(code.text)
    }
}
