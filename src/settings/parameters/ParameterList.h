#pragma once

#include "ParameterRow.h"

#include "l10n/QmlCatalogue.h"

#include <QVariantList>

// The names that a page loads, as SettingsCubit::loadParams() takes them.
QStringList parameterNames(SettingsCategories::Category page);
// Whoever looks at the screen or at a file mustn't learn its value.
bool isSecretParameter(const QString &name);

// What people know it by: its text, or the host's name for one without.
QString parameterLabel(const QString &name);

// One row of the list, for the control that is made of it.
class ListedParameter
{
    Q_GADGET
    QML_VALUE_TYPE(listedParameter)
    Q_PROPERTY(QString name READ name CONSTANT)
    Q_PROPERTY(ParameterControls::Control control READ control CONSTANT)
    Q_PROPERTY(QString view READ view CONSTANT)
    Q_PROPERTY(QString event READ event CONSTANT)
    Q_PROPERTY(QVariant checkedValue READ checkedValue CONSTANT)
    Q_PROPERTY(QVariant uncheckedValue READ uncheckedValue CONSTANT)
    Q_PROPERTY(QString needs READ needs CONSTANT)
    Q_PROPERTY(int indent READ indent CONSTANT)
public:
    ListedParameter() = default;
    explicit ListedParameter(const ParameterRow &row) : m_row(&row) {}

    const ParameterRow *row() const { return m_row; }
    QString name() const { return QString::fromLatin1(m_row->name); }
    ParameterControls::Control control() const { return m_row->control; }
    QString view() const { return QString::fromLatin1(m_row->view); }
    QString event() const { return QString::fromLatin1(m_row->event); }
    QVariant checkedValue() const { return value(m_row->checked); }
    QVariant uncheckedValue() const { return value(m_row->unchecked); }
    QString needs() const { return QString::fromLatin1(m_row->needs); }
    int indent() const { return m_row->indent; }

private:
    static QVariant value(const char *text) { return text ? QVariant(QString::fromLatin1(text)) : QVariant(); }

    const ParameterRow *m_row = nullptr;
};

// The list of all parameters, for views.
class ParameterList : public QmlCatalogue
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
public:
    // Those with a control, top to bottom.
    Q_INVOKABLE QVariantList in(ParameterSections::Section section) const;
    // In the language of the window.
    Q_INVOKABLE QString text(const ListedParameter &parameter) const;
};
