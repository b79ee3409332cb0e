/*
 * Creates a window from QML and draws it on demand, by sending it directly the UpdateRequest that
 * Qt would deliver later.
 */
#include "DrawnWindow.h"

#include <QCoreApplication>
#include <QQmlComponent>
#include <QQuickItem>

void DrawnWindow::load(const QByteArray &qml)
{
    m_engine.addImportPath("qrc:/");
    QQmlComponent component(&m_engine);
    component.setData(qml, {});
    // Null if the QML fails or its root isn't a window.
    m_view.reset(qobject_cast<QQuickWindow *>(component.create()));
    if (!m_view)
        qFatal("%s", qPrintable(component.errorString()));
    m_view->setVisible(true);
    QCoreApplication::processEvents();
    draw();
}

void DrawnWindow::draw()
{
    QEvent request(QEvent::UpdateRequest);
    QCoreApplication::sendEvent(m_view.get(), &request);
}

QQuickItem &DrawnWindow::longest() const
{
    // Items without a contentHeight count as 0, because an invalid QVariant converts to that.
    const QList<QQuickItem *> items = m_view->findChildren<QQuickItem *>();
    return **std::max_element(items.begin(), items.end(), [](const QQuickItem *one, const QQuickItem *other) {
        return one->property("contentHeight").toReal() < other->property("contentHeight").toReal();
    });
}
