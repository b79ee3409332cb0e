#include "WidgetStateInspector.h"

#include "WidgetTree.h"

#include <QLocale>
#include <QPointF>
#include <QQmlProperty>
#include <QQuickItem>
#include <QTextDocumentFragment>

// Whether anybody has ever enabled or disabled a field.
#include <private/qqmlproperty_p.h>
#include <private/qquickitem_p.h>

#include <cmath>

namespace {

bool isReadOnly(const QQuickItem &item)
{
    return item.property("readOnly").toBool();
}

// A text of several lines that can't be edited is there for selecting, not a field.
bool isTextField(const QQuickItem &item)
{
    return item.inherits("QQuickTextInput") || (item.inherits("QQuickTextEdit") && !isReadOnly(item));
}

// Logs of tests keep what is told here: of a hidden text no more than its length.
QString visibleText(const QQuickItem &field)
{
    const QString text = field.property("text").toString();
    return field.property("echoMode").toInt() == 0 ? text : QString(text.size(), u'•');
}

bool hasDecoration(const QQuickItem &item)
{
    const QMetaObject *type = item.metaObject();
    return type->indexOfProperty("hintText") >= 0 && type->indexOfProperty("errorText") >= 0;
}

bool hasText(const QQuickItem &item)
{
    return item.inherits("QQuickText") && !item.property("text").toString().isEmpty();
}

// A field that nobody has ever enabled or disabled says nothing about it.
bool isExplicitlyEnabled(QQuickItem &field)
{
    const QQmlProperty enabled(&field, QStringLiteral("enabled"));
    return QQuickItemPrivate::get(&field)->explicitEnable && QQmlPropertyPrivate::binding(enabled);
}

QString number(double value)
{
    const QString shortest = QString::number(value, 'f', QLocale::FloatingPointShortest);
    return shortest.contains(u'.') ? shortest : shortest + QStringLiteral(".0");
}

} // namespace

QString WidgetStateInspector::report() const
{
    QString lines;
    const auto add = [&lines](const char *name, const QString &value) {
        lines += QLatin1StringView(name) + u' ' + value + u'\n';
    };
    const auto onOff = [](bool on) { return on ? QStringLiteral("1") : QStringLiteral("0"); };

    const QPointF centre = m_widget.mapToScene({m_widget.width() / 2, m_widget.height() / 2});
    add("shown", onOff(true));
    add("enabled", onOff(isInteractable()));
    add("pos", QStringLiteral("%1, %2").arg(int(centre.x())).arg(int(centre.y())));
    add("size", number(m_widget.width()) + QStringLiteral(", ") + number(m_widget.height()));

    if (const QQuickItem *field = WidgetTree::firstFrom(m_widget, isTextField))
        add("text", visibleText(*field));
    if (const QString text = label(); !text.isEmpty())
        add("label", text);
    if (const QQuickItem *decorated = WidgetTree::firstFrom(m_widget, hasDecoration)) {
        for (const char *name : {"hintText", "errorText"}) {
            if (const QString text = decorated->property(name).toString(); !text.isEmpty())
                add(name, text);
        }
    }
    const QVariant value = m_widget.property("value");
    if (value.typeId() == QMetaType::Bool)
        add("value", onOff(value.toBool()));
    return lines;
}

bool WidgetStateInspector::isInteractable() const
{
    if (isTextField(m_widget) || hasDecoration(m_widget))
        return isExplicitlyEnabled(m_widget);
    return !m_widget.inherits("QQuickAbstractButton") || m_widget.isEnabled();
}

QString WidgetStateInspector::label() const
{
    const QQuickItem *item = WidgetTree::firstFrom(m_widget, hasText);
    if (!item)
        return {};
    const QString text = item->property("text").toString();
    const int format = item->property("textFormat").toInt();
    const bool isRich = format == Qt::AutoText ? Qt::mightBeRichText(text) : format != Qt::PlainText;
    return isRich ? QTextDocumentFragment::fromHtml(text).toPlainText() : text;
}

QQuickItem *WidgetStateInspector::editableText() const
{
    return WidgetTree::firstFrom(
        m_widget, [](const QQuickItem &item) { return isTextField(item) && !isReadOnly(item) && item.isEnabled(); });
}
