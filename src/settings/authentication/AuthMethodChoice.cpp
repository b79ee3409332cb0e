/*
 * Turns a choice into a write of the parameter, after the questions that the step from the old
 * value to the new one needs. choose() or disable() starts an attempt, the host and people answer
 * through callbacks and calls, and write() sends the value; finish() or refuse() ends it. m_chosen
 * holds the value only until it is sent, and m_attempt is the context of the requests, so
 * replacing it cuts off answers to an earlier attempt.
 */
#include "AuthMethodChoice.h"

#include "InboundAuthModel.h"

#include "l10n/AppLocalizations.h"
#include "settings/parameters/SettingsRepository.h"
#include "shell/reporting/Logger.h"

namespace {

const QString parameter = QStringLiteral("Authentication");
const QString devicePassword = QStringLiteral("LumoAuth");

} // namespace

AuthMethodChoice::AuthMethodChoice(InboundAuthModel &methods, SettingsRepository &settings)
    : m_methods(methods), m_settings(settings)
{
    // It may change while people are asked.
    connect(&settings, &SettingsRepository::paramsReceived, this,
            [this](const QStringList &, const SettingsParameters &parameters) {
                // A list without this parameter leaves m_current as it was, which disable() relies
                // on to decide whether there are passwords to ask about.
                if (parameters.find(parameter))
                    m_current = parameters.value(parameter);
            });
}

void AuthMethodChoice::begin()
{
    m_attempt = std::make_unique<QObject>();
    m_refusal.clear();
    m_isDisabling = false;
}

void AuthMethodChoice::choose(const QString &current, const QString &chosen)
{
    begin();
    m_current = current;
    m_chosen = chosen;
    emit changed();
    // The order of the branches matters: equal values come first, so an empty value chosen again
    // is written without disableAsked(). From "LumoAuth" to "X", an answer of true emits
    // removalAsked(), answerRemoval(true) calls write(true), and the passwords go after the host
    // has accepted "X".
    if (chosen == current) {
        write(false);
    } else if (chosen.isEmpty()) {
        emit disableAsked();
    } else if (current == devicePassword) {
        m_methods.askForPasswords(m_attempt.get(), [this](std::optional<bool> has) {
            if (!has)
                refuse({});
            else if (*has)
                emit removalAsked();
            else
                write(false);
        });
    } else if (chosen == devicePassword && current.isEmpty()) {
        emit setUpAsked();
    } else if (chosen == devicePassword) {
        m_methods.askForPassword(m_attempt.get(), [this](std::optional<bool> has) {
            if (!has)
                refuse({});
            else if (*has)
                write(false);
            else
                emit passwordAsked();
        });
    } else {
        write(false);
    }
}

void AuthMethodChoice::leave()
{
    m_refusal.clear();
    // Once write() has taken m_chosen, the attempt stays alive so that the host's answer still
    // arrives. Before that, resetting both makes a late answerRemoval() or passwordSet() do
    // nothing.
    if (m_chosen && !m_isDisabling) {
        m_chosen.reset();
        m_attempt.reset();
    }
    emit changed();
}

void AuthMethodChoice::answerRemoval(bool remove)
{
    // Either answer writes the new value; it decides only whether the passwords go afterwards.
    write(remove);
}

void AuthMethodChoice::passwordSet()
{
    write(false);
}

void AuthMethodChoice::disable()
{
    if (m_isDisabling)
        return;
    // begin() clears m_isDisabling, so it has to run before the flag is set.
    begin();
    m_chosen = QString();
    m_isDisabling = true;
    emit changed();
    if (m_current != devicePassword)
        return write(false);
    m_methods.askForPasswords(m_attempt.get(), [this](std::optional<bool> has) {
        if (has)
            write(*has);
        else
            refuse({});
    });
}

void AuthMethodChoice::write(bool removesPasswords)
{
    // Somebody answered the question of a choice that was dropped.
    if (!m_chosen)
        return;
    m_settings.setParamValue(parameter, *std::exchange(m_chosen, {}), false, m_attempt.get(),
                             [this, removesPasswords](const WriteOutcome &outcome) {
                                 // The result of the removal is passed over: the host has already
                                 // taken the new value by then, so finish() runs either way.
                                 if (!outcome)
                                     refuse(outcome.reason);
                                 else if (removesPasswords)
                                     m_methods.removePasswords(m_attempt.get(), [this](bool) { finish(); });
                                 else
                                     finish();
                             });
}

void AuthMethodChoice::finish()
{
    // An ordinary choice ends silently; only an attempt of disable() is answered with
    // disabled(true).
    if (!std::exchange(m_isDisabling, false))
        return;
    emit changed();
    emit disabled(true);
}

void AuthMethodChoice::refuse(const QString &reason)
{
    m_chosen.reset();
    const AppLocalizations &texts = AppLocalizations::current();
    m_refusal = texts.da_change_refused(texts.authentication_method());
    if (!reason.isEmpty())
        m_refusal += u' ' + reason;
    // Cleared before changed(), so that whoever reads isDisabling on that signal sees the attempt
    // as over.
    const bool wasDisabling = std::exchange(m_isDisabling, false);
    emit changed();
    if (!wasDisabling)
        return;
    createLogger(QStringLiteral("ResetAuthMethodDialog"))
        .error(QStringLiteral("Failed to reset Authentication parameter: ")
               + (reason.isEmpty() ? QStringLiteral("the host refused") : reason));
    emit disabled(false);
}
