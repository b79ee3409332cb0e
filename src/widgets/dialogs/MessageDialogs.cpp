#include "MessageDialogs.h"

#include "Dialogs.h"
#include "MessageType.h"

#include <QPointer>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickWindow>

namespace {

// Hands a dialog's answer to the view that asked.
class Answer : public QObject
{
    Q_OBJECT
public:
    Answer(QObject *dialog, QQuickItem *asker, const QJSValue &answered)
        : QObject(dialog), m_asker(asker), m_answered(answered)
    {
        // What a page has asked that has gone, with the account perhaps, is nobody else's to answer.
        if (answered.isCallable())
            connect(asker, &QObject::destroyed, dialog, [dialog] { QMetaObject::invokeMethod(dialog, "close"); });
    }

public slots:
    void give(int result)
    {
        if (!m_asker || !m_answered.isCallable())
            return;
        const QJSValue outcome = m_answered.call({result});
        if (outcome.isError())
            qWarning("%s", qPrintable(outcome.toString()));
    }

private:
    QPointer<QQuickItem> m_asker;
    QJSValue m_answered;
};

} // namespace

MessageDialogs::MessageDialogs(QQmlEngine *engine) : QObject(engine), m_engine(engine)
{
}

MessageDialogs *MessageDialogs::create(QQmlEngine *engine, QJSEngine *)
{
    return new MessageDialogs(engine);
}

void MessageDialogs::show(QQuickItem *item, const QVariantMap &properties, const QJSValue &answered)
{
    if (!item)
        return;
    if (!item->window()) {
        // Asked for while the view is being made.
        const auto showThen = [=, this](const QQuickWindow *window) {
            if (window)
                show(item, properties, answered);
        };
        connect(item, &QQuickItem::windowChanged, this, showThen, Qt::SingleShotConnection);
        return;
    }
    if (!m_component)
        m_component = new QQmlComponent(m_engine, QUrl(QStringLiteral("qrc:/Ostrane/Widgets/MessageDialog.qml")), this);

    m_notices.removeIf(
        [](const Notice &notice) { return !notice.dialog || !notice.dialog->property("visible").toBool(); });
    const bool isNotice = !answered.isCallable();
    const auto isSame = [&](const Notice &notice) { return notice.properties == properties; };
    if (isNotice && std::any_of(m_notices.begin(), m_notices.end(), isSame))
        return;
    // It belongs to the window: a row or a menu that asks may be gone before the answer comes.
    QObject *dialog = Dialogs::open(*m_component, *item->window()->contentItem(), properties);
    if (!dialog)
        return;
    if (isNotice)
        m_notices.append({dialog, properties});
    connect(dialog, SIGNAL(answered(int)), new Answer(dialog, item, answered), SLOT(give(int)));
}

#include "MessageDialogs.moc"
