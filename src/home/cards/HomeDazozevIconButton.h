#pragma once

#include <QQuickItem>

class LumoCircularProgressIndicator;
class LumoRoundFilledIconButton;

// Connects. While that is being asked for there is a ring in its place.
class HomeDazozevIconButton : public QQuickItem
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString key READ key WRITE setKey NOTIFY changed)
    Q_PROPERTY(bool isLoading READ isLoading WRITE setLoading NOTIFY changed)
public:
    explicit HomeDazozevIconButton(QQuickItem *parent = nullptr);

    // What the button itself is called.
    const QString &key() const { return m_key; }
    void setKey(const QString &key);
    bool isLoading() const { return m_isLoading; }
    void setLoading(bool isLoading);

signals:
    void changed();
    void pressed();

protected:
    void componentComplete() override;
    void geometryChange(const QRectF &now, const QRectF &before) override;

private:
    void showKeys();
    void showRing();
    void arrange();

    QString m_key;
    bool m_isLoading = false;
    LumoRoundFilledIconButton *m_button = nullptr;
    LumoCircularProgressIndicator *m_ring = nullptr;
};
