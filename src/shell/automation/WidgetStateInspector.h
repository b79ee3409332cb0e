#pragma once

#include <QString>

class QQuickItem;

// Reads from a widget what a person would see of it, by what its kind of item always has: a text field's text, a
// button's `enabled`, a switch's `checked` or `value`, and of a field with a decoration its `hintText` and `errorText`.
class WidgetStateInspector
{
public:
    explicit WidgetStateInspector(QQuickItem &widget) : m_widget(widget) {}

    // One value a line, each after its name.
    QString report() const;

    // The first text field at or below the widget that a person could type into now, or null.
    QQuickItem *editableText() const;

private:
    bool isInteractable() const;
    QString label() const;

    QQuickItem &m_widget;
};
