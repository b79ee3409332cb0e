#include "AuthMethodChoice.h"

#include "InboundAuthModel.h"

#include "l10n/AppLocalizations.h"
#include "settings/parameters/SettingsRepository.h"
#include "shell/reporting/Logger.h"

namespace {

const QString parameter = QStringLiteral("Authentication");
const QString devicePassword = QStringLiteral("LumoAuth");

} // namespace

void AuthMethodChoice::clear()
{
    ++m_choice;
    m_current.clear();
    m_chosen.reset();
    m_refusal.clear();
    m_isDisabling = false;
}

void AuthMethodChoice::reset()
{
    clear();
    emit changed();
}

void AuthMethodChoice::choose(const QString &current, const QString &chosen)
{
    clear();
    m_current = current;
    m_chosen = chosen;
    emit changed();
    if (chosen == current) {
        writeChosen();
    } else if (chosen.isEmpty()) {
        emit disableAsked();
    } else if (current == devicePassword) {
        m_methods.askForPasswords(this, unlessReplaced([this](std::optional<bool> has) {
                                      if (!has)
                                          refuse({});
                                      else if (*has)
                                          emit removalAsked();
                                      else
                                          writeChosen();
                                  }));
    } else if (chosen == devicePassword && current.isEmpty()) {
        emit setUpAsked();
    } else if (chosen == devicePassword) {
        m_methods.askForPassword(this, unlessReplaced([this](std::optional<bool> has) {
                                     if (!has)
                                         refuse({});
                                     else if (*has)
                                         writeChosen();
                                     else
                                         emit passwordAsked();
                                 }));
    } else {
        writeChosen();
    }
}

void AuthMethodChoice::answerRemoval(bool remove)
{
    if (!remove)
        return writeChosen();
    m_methods.removePasswords(this, unlessReplaced([this](const std::optional<QString> &error) {
                                  if (error)
                                      refuse(*error);
                                  else
                                      writeChosen();
                              }));
}

void AuthMethodChoice::passwordSet()
{
    writeChosen();
}

void AuthMethodChoice::writeChosen()
{
    // Somebody answered the question of a choice that was dropped.
    if (!m_chosen)
        return;
    m_settings.setParamValue(parameter, *m_chosen, false, this, unlessReplaced([this](const WriteOutcome &outcome) {
                                 if (!outcome)
                                     refuse(outcome.reason);
                             }));
}

void AuthMethodChoice::disable()
{
    if (m_isDisabling)
        return;
    m_isDisabling = true;
    emit changed();
    const auto write = [this] {
        m_settings.setParamValue(parameter, QString(), false, this, unlessReplaced([this](const WriteOutcome &outcome) {
                                     if (!outcome)
                                         return failToDisable(outcome.reason);
                                     reset();
                                     emit disabled(true);
                                 }));
    };
    if (m_current != devicePassword)
        return write();
    m_methods.askForPasswords(this, unlessReplaced([this, write](std::optional<bool> has) {
                                  if (!has)
                                      return failToDisable({});
                                  if (!*has)
                                      return write();
                                  m_methods.removePasswords(
                                      this, unlessReplaced([this, write](const std::optional<QString> &error) {
                                          if (error)
                                              failToDisable(*error);
                                          else
                                              write();
                                      }));
                              }));
}

void AuthMethodChoice::failToDisable(const QString &reason)
{
    createLogger(QStringLiteral("ResetAuthMethodDialog"))
        .error(QStringLiteral("Failed to reset Authentication parameter: ")
               + (reason.isEmpty() ? QStringLiteral("the host refused") : reason));
    m_isDisabling = false;
    refuse(reason);
    emit disabled(false);
}

void AuthMethodChoice::refuse(const QString &reason)
{
    const AppLocalizations &texts = AppLocalizations::current();
    m_refusal = texts.da_change_refused(texts.authentication_method());
    if (!reason.isEmpty())
        m_refusal += u' ' + reason;
    emit changed();
}
