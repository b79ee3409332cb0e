#pragma once

#include <QObject>

// Whether the desktop around the program is dark, and when that changes. What the user chose on the desktop counts; a
// desktop that doesn't say shows it by its colours.
class SystemAppearance : public QObject
{
    Q_OBJECT
public:
    explicit SystemAppearance(QObject *parent = nullptr);

    bool isDark() const { return m_dark; }

signals:
    void changed();

protected:
    bool eventFilter(QObject *watched, QEvent *event) override;

private:
    // As the desktop numbers them.
    enum class Choice { None = 0, Dark = 1, Light = 2 };

    void update();

    Choice m_choice = Choice::None;
    bool m_dark = false;
};
