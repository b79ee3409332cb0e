#include "support/QmlScene.h"

#include "shell/window/MeantInput.h"

#include <QElapsedTimer>
#include <QInputMethodEvent>
#include <QQmlComponent>
#include <QQmlExpression>
#include <QQuickRenderControl>
#include <QTest>
#include <QtGui/qtestsupport_gui.h>
#include <private/qquickwindow_p.h>

namespace {

// A popup's name stands on the popup, which is no item: it is the parent object of the item that shows it.
QString nameOf(const QQuickItem *item)
{
    if (!item->objectName().isEmpty())
        return item->objectName();
    const QObject *owner = item->parent();
    return item->inherits("QQuickPopupItem") && owner ? owner->objectName() : QString();
}

QQuickItem *findBelow(QQuickItem *from, const QStringList &path, int depth = 0)
{
    for (QQuickItem *child : from->childItems()) {
        if (!child->isVisible())
            continue;
        int reached = depth;
        if (nameOf(child) == path.at(depth) && ++reached == path.size())
            return child;
        if (QQuickItem *found = findBelow(child, path, reached))
            return found;
    }
    return nullptr;
}

QPointingDevice *touchScreen()
{
    static QPointingDevice *device = QTest::createTouchDevice();
    return device;
}

} // namespace

QmlScene::QmlScene(const QByteArray &qml, QSize size, const QVariantMap &initialProperties)
{
    m_engine.addImportPath(QStringLiteral("qrc:/"));
    QObject::connect(&m_engine, &QQmlEngine::warnings, &m_engine, [this](const QList<QQmlError> &errors) {
        for (const QQmlError &error : errors)
            m_warnings += error.toString();
    });

    QQmlComponent component(&m_engine);
    component.setData("import QtQuick\n" + qml, QUrl(QStringLiteral("qrc:/test/Scene.qml")));
    if (component.isReady())
        m_root.reset(component.createWithInitialProperties(initialProperties));
    if (!m_root)
        qFatal("The piece of QML can't be loaded: %s", qPrintable(component.errorString()));

    m_window = qobject_cast<QQuickWindow *>(m_root.get());
    if (!m_window) {
        // Popups need a window that has an overlay.
        QQmlComponent frame(&m_engine);
        frame.setData("import QtQuick.Templates\nApplicationWindow {}", QUrl());
        m_ownWindow.reset(qobject_cast<QQuickWindow *>(frame.create()));
        m_window = m_ownWindow.get();
        m_window->resize(size);
        new MeantInput(*m_window);
        m_focusManager.emplace(m_windowManager, *m_window);
        // An application window has a content item of its own, which keeps the focus while a popup has it.
        const QVariant content = m_window->property("contentItem");
        if (auto *item = qobject_cast<QQuickItem *>(m_root.get()))
            item->setParentItem(content.value<QQuickItem *>());
        else
            m_root->setProperty("parent", content);
    }
    m_window->setVisible(true);
    m_window->requestActivate();
    if (!QTest::qWaitForWindowExposed(m_window) || !QTest::qWaitForWindowActive(m_window))
        qFatal("The window doesn't appear");
    // What its coming to the front has left to do.
    QCoreApplication::sendPostedEvents();
}

QmlScene::~QmlScene()
{
    m_window->setVisible(false);
    m_root.reset();
}

QQuickItem *QmlScene::find(const QString &name) const
{
    return findBelow(m_window->contentItem(), name.split(u'.'));
}

QQuickItem &QmlScene::item(const QString &name) const
{
    QQuickItem *found = nullptr;
    if (!QTest::qWaitFor([&] { return (found = find(name)) != nullptr; }, 1000))
        qFatal("Nothing visible is called %s", qPrintable(name));
    return *found;
}

QVariant QmlScene::evaluate(const QString &name, const QString &expression) const
{
    QQuickItem &subject = item(name);
    QQmlExpression reader(qmlContext(&subject), &subject, expression);
    const QVariant value = reader.evaluate();
    if (reader.hasError())
        qFatal("%s", qPrintable(reader.error().toString()));
    return value;
}

QPoint QmlScene::centre(const QString &name) const
{
    const QQuickItem &subject = item(name);
    // Rows, columns and lists place what is in them for the next frame, which is late on a busy machine.
    QQuickWindowPrivate::get(m_window)->polishItems();
    return subject.mapToScene(subject.boundingRect().center()).toPoint();
}

void QmlScene::press(QPoint point, Qt::MouseButton button)
{
    QTest::mousePress(m_window, button, Qt::NoModifier, point);
}

void QmlScene::release(QPoint point, Qt::MouseButton button)
{
    QTest::mouseRelease(m_window, button, Qt::NoModifier, point);
}

void QmlScene::clickAt(QPoint point, Qt::MouseButton button)
{
    QTest::mouseClick(m_window, button, Qt::NoModifier, point);
}

void QmlScene::click(const QString &name, Qt::MouseButton button)
{
    clickAt(centre(name), button);
}

void QmlScene::doubleClick(const QString &name)
{
    QTest::mouseDClick(m_window, Qt::LeftButton, Qt::NoModifier, centre(name));
}

void QmlScene::touch(const QString &name)
{
    const QPointF at = centre(name);
    const auto send = [&](QEventPoint::State state) {
        const QPointF global = m_window->mapToGlobal(at);
        qt_handleTouchEventv2(m_window, touchScreen(), {QEventPoint(0, state, at, global)}, Qt::NoModifier);
        QCoreApplication::processEvents();
    };
    send(QEventPoint::Pressed);
    send(QEventPoint::Released);
}

void QmlScene::hover(const QString &name)
{
    moveTo(centre(name));
}

void QmlScene::moveTo(QPoint point)
{
    QTest::mouseMove(m_window, point);
    QCoreApplication::processEvents();
}

void QmlScene::key(Qt::Key key, Qt::KeyboardModifiers modifiers)
{
    QTest::keyClick(m_window, key, modifiers);
}

void QmlScene::type(const QString &text)
{
    for (const QChar c : text)
        QTest::sendKeyEvent(QTest::Click, m_window, Qt::Key_unknown, c, Qt::NoModifier);
}

void QmlScene::enter(const QString &name, const QString &text)
{
    QQuickItem &field = item(name);
    QInputMethodEvent event;
    const int length = field.property("text").toString().size();
    const int cursor = field.property("cursorPosition").toInt();
    event.setCommitString(text, -cursor, length);
    QCoreApplication::sendEvent(&field, &event);
}

QString QmlScene::focused() const
{
    const QQuickItem *item = m_window->activeFocusItem();
    return item ? nameOf(item) : QString();
}

void QmlScene::settle()
{
    // Some things never rest, so there is an end to the waiting.
    constexpr int quiet = 60;
    constexpr int patience = 2000;
    QElapsedTimer whole;
    QElapsedTimer sinceFrame;
    whole.start();
    sinceFrame.start();
    const auto connection =
        QObject::connect(m_window, &QQuickWindow::frameSwapped, m_window, [&] { sinceFrame.restart(); });
    while (sinceFrame.elapsed() < quiet && whole.elapsed() < patience)
        QTest::qWait(10);
    QObject::disconnect(connection);
}

QImage QmlScene::picture()
{
    settle();
    return m_window->grabWindow();
}

QStringList QmlScene::warnings()
{
    return std::exchange(m_warnings, {});
}
