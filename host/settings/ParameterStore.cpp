/*
 * Builds the parameters of one kind from the program's data and lays over them what the state
 * keeps for this store. Reads are answered from memory. A change through set() is checked, put in
 * memory, written to the state and then announced, while preset() touches the memory alone. The
 * state holds only values that differ from their defaults, so a new default in the data reaches
 * everybody who hasn't chosen another value.
 */
#include "ParameterStore.h"

#include "host/StateFile.h"
#include "host/data/TypedJson.h"

#include <QCryptographicHash>
#include <QRandomGenerator>

#include <algorithm>

namespace {

// Good enough that nobody reads a password over somebody's shoulder. A real host has the system's own store.
QByteArray mixed(QByteArray text, const QByteArray &salt)
{
    for (qsizetype i = 0; i < text.size(); ++i) {
        // One hash gives 32 bytes of the stream, and the block number makes the next 32 differ.
        // Byte 40, for example, takes byte 8 of block 1.
        const QByteArray block = salt + QByteArray::number(i / 32);
        text[i] = char(text[i] ^ QCryptographicHash::hash(block, QCryptographicHash::Sha256)[i % 32]);
    }
    return text;
}

QVariant obfuscated(const QString &text)
{
    // A new salt for each call, so that the same text kept twice looks different.
    const QByteArray salt = QByteArray::number(QRandomGenerator::system()->generate64(), 16);
    return QVariantMap{{QStringLiteral("salt"), QString::fromLatin1(salt)},
                       {QStringLiteral("mixed"), QString::fromLatin1(mixed(text.toUtf8(), salt).toBase64())}};
}

QString readable(const QVariantMap &kept)
{
    const QByteArray text = QByteArray::fromBase64(kept[QStringLiteral("mixed")].toString().toLatin1());
    return QString::fromUtf8(mixed(text, kept[QStringLiteral("salt")].toString().toLatin1()));
}

} // namespace

ParameterStore::ParameterStore(StateFile &state, const QString &kind, const QString &name)
    : m_state(state), m_key(QStringLiteral("parameters/") + name)
{
    const QVariantMap kept = state.value(m_key).toMap();
    // Read once and shared by all stores, whatever their kind.
    static const QVariantMap all = readData("parameters").toMap();
    for (const QVariant &each : all[kind].toList()) {
        const QVariantMap data = each.toMap();
        Parameter parameter{.name = data[QStringLiteral("name")].toString(),
                            .value = {},
                            .type = data[QStringLiteral("type")].toString(),
                            .defaultValue = data[QStringLiteral("default")].toString(),
                            .description = data[QStringLiteral("description")].toString(),
                            .allowedValues = data[QStringLiteral("values")].toStringList(),
                            .isLocked = data[QStringLiteral("locked")].toBool()};
        // What isn't kept has its default.
        const QVariant value = kept.value(parameter.name, parameter.defaultValue);
        parameter.isObfuscated = value.typeId() == QMetaType::QVariantMap;
        parameter.value = parameter.isObfuscated ? readable(value.toMap()) : value.toString();
        m_parameters.append(parameter);
    }
}

ParameterStore::Parameter *ParameterStore::find(const QString &name)
{
    const auto found = std::find_if(m_parameters.begin(), m_parameters.end(),
                                    [&name](const Parameter &each) { return each.name == name; });
    // The pointer leads into the list, and stays good because nothing is added or removed after
    // the constructor.
    return found == m_parameters.end() ? nullptr : &*found;
}

bool ParameterStore::Parameter::canBe(const QString &value) const
{
    bool isNumber = false;
    // The conversion runs first and sets the flag, which is then the result. "12" passes, while
    // "12a" and an empty text don't.
    if (type == u"int")
        return value.toLongLong(&isNumber), isNumber;
    if (type == u"bool")
        return QStringList({"0", "1", "true", "false"}).contains(value);
    // Other types take any text unless the data lists the allowed values.
    return allowedValues.isEmpty() || allowedValues.contains(value);
}

NativeValueList ParameterStore::list(const QStringList &names) const
{
    NativeValueList found;
    for (const Parameter &each : m_parameters) {
        if (names.isEmpty() || names.contains(each.name))
            found.append(std::make_shared<const SettingsParameter>(each.name, each.value, each.type, each.defaultValue,
                                                                   each.value != each.defaultValue, each.isLocked,
                                                                   each.description, each.allowedValues));
    }
    return found;
}

QString ParameterStore::value(const QString &name) const
{
    // The cast only lets this share find(), and nothing is altered through the result.
    const Parameter *parameter = const_cast<ParameterStore *>(this)->find(name);
    return parameter ? parameter->value : QString();
}

bool ParameterStore::set(const QString &name, const QString &value, bool obfuscate)
{
    Parameter *parameter = find(name);
    if (!parameter || parameter->isLocked || !parameter->canBe(value))
        return false;
    // Memory and state both have the new value before the signal, as listeners read it back from
    // here. The signal comes even when the value is the same as before.
    parameter->value = value;
    parameter->isObfuscated = obfuscate;
    keep(*parameter);
    emit changed(name);
    return true;
}

void ParameterStore::reset(const QString &name)
{
    // Goes through set(), so a locked parameter stays as it is, and listeners hear of the reset.
    if (const Parameter *parameter = find(name))
        set(name, parameter->defaultValue, false);
}

void ParameterStore::preset(const QString &name, const QString &value)
{
    // Neither checked, written nor announced. A later set() of another parameter doesn't write it
    // either, because keep() handles one at a time.
    if (Parameter *parameter = find(name))
        parameter->value = value;
}

void ParameterStore::keep(const Parameter &parameter)
{
    m_state.change(m_key, [&parameter](QVariantMap &kept) {
        if (parameter.value == parameter.defaultValue)
            kept.remove(parameter.name);
        else
            kept.insert(parameter.name,
                        parameter.isObfuscated ? obfuscated(parameter.value) : QVariant(parameter.value));
    });
}
