#pragma once

#include "platform/link/MethodChannel.h"
#include "platform/window/Shared.h"
#include "session/controls/Choice.h"

#include <QColor>
#include <QQmlEngine>

// The pen with which people draw on the remote screen. The host draws; it says what its pen is like, and hears what the
// person wants of it.
class AnnotationModel : public QObject, public Shared<AnnotationModel>
{
    Q_OBJECT
    QML_ELEMENT
    QML_SINGLETON
    Q_PROPERTY(bool allowed READ allowed NOTIFY changed)
    Q_PROPERTY(bool enabled READ enabled NOTIFY changed)
    Q_PROPERTY(QColor color READ color NOTIFY changed)
    Q_PROPERTY(int size READ size NOTIFY changed)
    // Strokes go by themselves after a moment.
    Q_PROPERTY(bool clearsItself READ clearsItself NOTIFY changed)
    // To choose from. The last one may be the host's.
    Q_PROPERTY(QList<QColor> colors READ colors NOTIFY colorsChanged)
public:
    explicit AnnotationModel(BinaryMessenger &host);

    bool allowed() const { return m_allowed; }
    bool enabled() const { return m_enabled; }
    QColor color() const { return m_color; }
    int size() const { return m_size.shown(); }
    bool clearsItself() const;
    QList<QColor> colors() const;

    // These two happen when the host says so.
    Q_INVOKABLE void toggle() { order("setEnabled", !m_enabled); }
    Q_INVOKABLE void setPenColor(const QColor &color) { order("setPenColor", qint64(color.rgba())); }
    // These two show at once.
    Q_INVOKABLE void setSize(int size);
    Q_INVOKABLE void setClearsItself(bool clears);
    Q_INVOKABLE void clear();

signals:
    void changed();
    void colorsChanged();

private:
    void order(const char *method, const QVariant &argument, const MethodChannel::Waiting &answer = {});

    MethodChannel m_channel;
    bool m_allowed = false;
    bool m_enabled = false;
    QColor m_color;
    QColor m_defaultPenColor;
    Choice<int> m_size{[this] { emit changed(); }};
    // In milliseconds.
    Choice<int> m_duration{[this] { emit changed(); }};
};
