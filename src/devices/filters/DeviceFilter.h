#pragma once

#include "FilterOption.h"

#include <QObject>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

class DeviceFilters;

// One way of narrowing the device list, as its chip and its menus show it.
class DeviceFilter : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("DeviceFilters has one for each option")
    Q_PROPERTY(FilterOption::Value option READ option CONSTANT)
    Q_PROPERTY(QString name READ name CONSTANT)
    Q_PROPERTY(QString title READ title NOTIFY titleChanged)
    Q_PROPERTY(QString menuText READ menuText NOTIFY titleChanged)
    Q_PROPERTY(bool isOffered READ isOffered NOTIFY changed)
    Q_PROPERTY(bool isSelected READ isSelected NOTIFY changed)
    Q_PROPERTY(QString appliedText READ appliedText NOTIFY changed)
public:
    DeviceFilter(DeviceFilters &filters, FilterOption::Value option);

    FilterOption::Value option() const { return m_option; }
    // For automation keys.
    QString name() const;
    // On the chip.
    QString title() const;
    // In the menu that chooses filters.
    QString menuText() const;
    // A console knows no presence.
    bool isOffered() const;
    bool isSelected() const;
    const QStringList &appliedValues() const;
    QString appliedText() const;
    // What the filter's menu lists: typed, offered by the host or fixed, and whatever is applied.
    QStringList values() const;

    // Chooses the filter, or forgets it and its values.
    Q_INVOKABLE void toggle();
    // Applies a value, or no longer. A typed one is kept for the next time.
    Q_INVOKABLE void toggleValue(const QString &value);
    // Forgets a typed value, applied or not.
    Q_INVOKABLE void removeValue(const QString &value);

signals:
    void changed();
    void titleChanged();

private:
    DeviceFilters &m_filters;
    FilterOption::Value m_option;
};
