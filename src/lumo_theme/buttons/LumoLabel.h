/*
 * A label that is told what to say through its properties and looks after the items that say it.
 * The setters share change(), which stores the value, brings the parts up to date through
 * showParts() and then emits the one signal that all properties have in common. Until the
 * component is complete they only store. The implicit size follows from the contents, so a
 * surrounding control can take its own size from it.
 */
#pragma once

#include "lumo_theme/text/LumoTextStyle.h"

#include <QColor>
#include <QQuickItem>

class LumoCircularProgressIndicator;
class LumoIcon;
class LumoText;

// What a button, a tab or a menu entry says: an icon, a text or both in a row, or a busy ring in their place.
// It makes only the parts that it shows. A text that has no room ends in an ellipsis.
class LumoLabel : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text READ text WRITE setText NOTIFY changed)
    Q_PROPERTY(QString icon READ icon WRITE setIcon NOTIFY changed)
    Q_PROPERTY(QString svgAsset READ svgAsset WRITE setSvgAsset NOTIFY changed)
    Q_PROPERTY(LumoTextStyle textStyle READ textStyle WRITE setTextStyle NOTIFY changed)
    Q_PROPERTY(QColor color READ color WRITE setColor NOTIFY changed)
    Q_PROPERTY(QColor iconColor READ iconColor WRITE setIconColor NOTIFY changed)
    Q_PROPERTY(qreal iconSize READ iconSize WRITE setIconSize NOTIFY changed)
    Q_PROPERTY(qreal spacing READ spacing WRITE setSpacing NOTIFY changed)
    // Otherwise it begins at the left edge.
    Q_PROPERTY(bool centred READ isCentred WRITE setCentred NOTIFY changed)
    Q_PROPERTY(bool busy READ isBusy WRITE setBusy NOTIFY changed)
    Q_PROPERTY(qreal spinnerSize READ spinnerSize WRITE setSpinnerSize NOTIFY changed)
    Q_PROPERTY(qreal spinnerStroke READ spinnerStroke WRITE setSpinnerStroke NOTIFY changed)
public:
    explicit LumoLabel(QQuickItem *parent = nullptr);

    const QString &text() const { return m_text; }
    // An empty text counts as none: it takes no width, and the gap beside the icon goes too.
    void setText(const QString &text) { change(m_text, text); }
    const QString &icon() const { return m_icon; }
    void setIcon(const QString &icon) { change(m_icon, icon); }
    const QString &svgAsset() const { return m_svgAsset; }
    // Either this or the icon's name is enough to show an icon. Both are handed on to the icon
    // item as they are.
    void setSvgAsset(const QString &name) { change(m_svgAsset, name); }
    const LumoTextStyle &textStyle() const { return m_textStyle; }
    void setTextStyle(const LumoTextStyle &style) { change(m_textStyle, style); }
    const QColor &color() const { return m_color; }
    // Recolours the icon as well, as long as that has no colour of its own.
    void setColor(const QColor &color) { change(m_color, color); }
    // The text's colour unless set.
    const QColor &iconColor() const { return m_iconColor.isValid() ? m_iconColor : m_color; }
    void setIconColor(const QColor &color) { change(m_iconColor, color); }
    qreal iconSize() const { return m_iconSize; }
    void setIconSize(qreal size) { change(m_iconSize, size); }
    qreal spacing() const { return m_spacing; }
    void setSpacing(qreal spacing) { change(m_spacing, spacing); }
    bool isCentred() const { return m_centred; }
    // Matters only when there is room to spare and the label isn't busy: the spinner is centred
    // either way.
    void setCentred(bool centred) { change(m_centred, centred); }
    bool isBusy() const { return m_busy; }
    // While busy the label also takes its implicit size from the spinner, so a button that follows
    // it may change its width. The text and icon are kept and come back afterwards.
    void setBusy(bool busy) { change(m_busy, busy); }
    qreal spinnerSize() const { return m_spinnerSize; }
    void setSpinnerSize(qreal size) { change(m_spinnerSize, size); }
    qreal spinnerStroke() const { return m_spinnerStroke; }
    void setSpinnerStroke(qreal stroke) { change(m_spinnerStroke, stroke); }

signals:
    void changed();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    // The parts are updated before the signal, so a listener that asks for the implicit size gets
    // the new one. Setting an equal value does nothing.
    template <typename Value> void change(Value &member, const Value &value)
    {
        if (member == value)
            return;
        member = value;
        showParts();
        emit changed();
    }
    void showParts();
    // Expects the items that the current values call for to exist, so after a change of values
    // showParts() has to come first.
    void arrange();

    QString m_text;
    QString m_icon;
    QString m_svgAsset;
    LumoTextStyle m_textStyle;
    // Invalid until set, and that is how an unset colour is told from black.
    QColor m_color;
    QColor m_iconColor;
    qreal m_iconSize = 24;
    qreal m_spacing = 8;
    bool m_centred = true;
    bool m_busy = false;
    qreal m_spinnerSize = 40;
    qreal m_spinnerStroke = 4;

    // Null until first needed, then kept as children of the label.
    LumoText *m_textItem = nullptr;
    LumoIcon *m_iconItem = nullptr;
    LumoCircularProgressIndicator *m_spinner = nullptr;
};
