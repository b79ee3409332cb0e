#pragma once

#include <QColor>
#include <QObject>

#include <vector>

// A set of named colours with a light and a dark value each, showing one of them or a mixture while the theme changes.
// The colours themselves announce nothing: whoever reads one goes through the theme, which tells of every change.
class Palette : public QObject
{
    Q_OBJECT
public:
    using QObject::QObject;

    // 0 shows the light colours, 1 the dark ones.
    void show(qreal darkness);

protected:
    void add(QColor &shown, QRgb light, QRgb dark) { m_entries.push_back({&shown, light, dark}); }

private:
    struct Entry
    {
        QColor *shown;
        QRgb light;
        QRgb dark;
    };
    std::vector<Entry> m_entries;
};
