#pragma once

#include <QObject>
#include <QtQml/qqmlregistration.h>

// A code that is typed into one field, which groups its digits by three.
class CodeField : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString text READ text NOTIFY textChanged)
    Q_PROPERTY(int cursor READ cursor NOTIFY textChanged)
    Q_PROPERTY(bool hasError READ hasError NOTIFY hasErrorChanged)
    // Which keys a touch screen offers. QML would be slow to look up the first name of Qt's own.
    Q_PROPERTY(int inputMethodHints READ inputMethodHints CONSTANT)
public:
    using QObject::QObject;

    const QString &text() const { return m_text; }
    int cursor() const { return m_cursor; }
    // Somebody tried to connect by what is no code.
    bool hasError() const { return m_hasError; }
    int inputMethodHints() const { return Qt::ImhPreferNumbers; }

    // What the user's edit has left in the field, and where its cursor stands.
    Q_INVOKABLE void edit(const QString &text, int cursor);
    Q_INVOKABLE void submit();

signals:
    void textChanged();
    void hasErrorChanged();
    // The nine digits. The field is empty again by then.
    void submitted(const QString &code);

private:
    void setHasError(bool hasError);

    QString m_text;
    int m_cursor = 0;
    bool m_hasError = false;
    bool m_isSent = false;
};
