/*
 * Joins one control to one parameter of a SettingsCubit. bind() and follow() take the parameter
 * from the store and signal what changed; write(), check() and reset() only ask the store, so the
 * shown value moves when the store reports back. Text is the exception: writeText() holds the
 * typed text in m_text until the host refuses it, or has both accepted it and told the parameters.
 */
#include "BoundParameter.h"

#include "l10n/AppLocalizations.h"
#include "l10n/LocalizationContext.h"
#include "settings/parameters/ParameterList.h"
#include "settings/parameters/SettingOption.h"
#include "shell/base/Texts.h"

BoundParameter::BoundParameter(QObject *parent) : QObject(parent)
{
    // items() builds its names in the current language at each read, so a new locale only needs
    // the signal.
    connect(&LocalizationContext::instance(), &LocalizationContext::localeChanged, this, &BoundParameter::changed);
}

void BoundParameter::setSettings(SettingsCubit *settings)
{
    if (settings == m_settings)
        return;
    if (m_settings)
        m_settings->disconnect(this);
    m_settings = settings;
    if (settings) {
        connect(settings, &SettingsCubit::stateChanged, this, &BoundParameter::follow);
        // While a write is unanswered this is only noted, and the callback in writeText() ends the
        // text. Otherwise the typed text gives way to the stored value at once.
        connect(settings, &SettingsCubit::paramsTold, this, [this] {
            m_isTold = true;
            if (!m_writing)
                endText();
        });
    }
    bind();
}

void BoundParameter::setName(const QString &name)
{
    if (name == m_name)
        return;
    m_name = name;
    // A text still waiting belongs to the parameter of the old name; dropping its context keeps
    // its answer away from the new one.
    m_writing.reset();
    m_text.reset();
    bind();
}

void BoundParameter::setSecret(bool secret)
{
    if (secret == m_isSecret)
        return;
    m_isSecret = secret;
    emit bound();
}

void BoundParameter::bind()
{
    m_isListedSecret = isSecretParameter(m_name);
    emit bound();
    follow();
}

void BoundParameter::follow()
{
    const SettingsParameters::Parameter parameter =
        m_settings ? m_settings->params().find(m_name) : SettingsParameters::Parameter();
    if (parameter == m_parameter)
        return;
    // value() reads m_parameter, so the old value has to be taken before the assignment. A change
    // of isPolicyLocked alone emits changed() but not valueChanged().
    const QString before = value();
    m_parameter = parameter;
    emit changed();
    if (value() != before)
        emit valueChanged();
}

void BoundParameter::endText()
{
    m_text.reset();
    emit changed();
}

QVariant BoundParameter::checked() const
{
    // With "a" for checked and "b" for unchecked, a value of "a" gives true, "b" gives false and
    // "c" gives an invalid QVariant.
    if (m_checkedValue.isValid() && m_uncheckedValue.isValid()) {
        if (value() == m_checkedValue.toString())
            return true;
        return value() == m_uncheckedValue.toString() ? QVariant(false) : QVariant();
    }
    const std::optional<bool> read = parseBool(value());
    return read ? QVariant(*read) : QVariant();
}

QVariantList BoundParameter::items() const
{
    // Raw options are read from the parameter itself, so there are none until it exists.
    const QList<SettingOption> options = !m_isRaw ? namedOptions(m_name, m_parameter.get(), AppLocalizations::current())
        : exists()                                ? rawOptions(*m_parameter)
                                                  : QList<SettingOption>();
    QVariantList items;
    for (const SettingOption &option : options)
        items.append(QVariantMap{{QStringLiteral("text"), option.name}, {QStringLiteral("value"), option.value}});
    return items;
}

void BoundParameter::write(const QString &value)
{
    if (m_settings)
        m_settings->setParam(m_name, value, isSecret());
}

void BoundParameter::writeText(const QString &text)
{
    // Passing through a field changes nothing. What the host shows of a secret may not even be the secret itself.
    if (!m_settings || text == this->text())
        return;
    m_text = text;
    m_isTold = false;
    m_writing = std::make_unique<QObject>();
    emit changed();
    // With "5" stored and "7" typed, a refusal shows "5" again. If the host accepts but hasn't
    // told the parameters yet, "7" stays until paramsTold, so the old value doesn't flash up in
    // between.
    m_settings->setParam(m_name, text, isSecret(), m_writing.get(), [this](bool isAccepted) {
        m_writing.reset();
        if (!isAccepted || m_isTold)
            endText();
    });
}

void BoundParameter::check(bool checked)
{
    const QVariant &value = checked ? m_checkedValue : m_uncheckedValue;
    write(value.isValid() ? value.toString() : checked ? QStringLiteral("1") : QStringLiteral("0"));
}

void BoundParameter::reset()
{
    if (m_settings)
        m_settings->resetToDefault(m_name);
}
