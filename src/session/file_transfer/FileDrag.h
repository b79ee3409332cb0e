#pragma once

#include "FileChoice.h"
#include "FileView.h"

#include <QPointF>

// The files that are being dragged from one pane to the other: those that were selected when the drag began, or else the
// one under the pointer.
class FileDrag : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    QML_UNCREATABLE("The FileManagerModel has it")
    Q_PROPERTY(bool isActive READ isActive NOTIFY changed)
    Q_PROPERTY(int count READ count NOTIFY changed)
    // What the pointer carries, the first one on top. Of many only some.
    Q_PROPERTY(QVariantList shown READ shown NOTIFY changed)
    // Of the pointer, in the window.
    Q_PROPERTY(QPointF position MEMBER m_position NOTIFY moved)
public:
    bool isActive() const { return m_source; }
    int count() const { return int(m_choice.names.size()); }
    const QVariantList &shown() const { return m_shown; }

    Q_INVOKABLE void start(FileView *source, const QString &name);
    Q_INVOKABLE void end();
    // Where the pointer is. Whatever takes them there does so now.
    Q_INVOKABLE void release();

    FileView *source() const { return m_source; }
    // What there still is of them, in the folder that they were taken from.
    QStringList names() const { return m_source ? m_source->remaining(m_choice) : QStringList(); }

signals:
    void changed();
    void moved();
    void released();

private:
    FileView *m_source = nullptr;
    FileChoice m_choice;
    QVariantList m_shown;
    QPointF m_position;
};
