#pragma once

#include <QObject>
#include <QStringList>
#include <QtQml/qqmlregistration.h>

// A code that is being typed into nine boxes, one for each digit: what each holds, and which one comes next.
class CodeBoxes : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QStringList digits READ digits NOTIFY digitsChanged)
    Q_PROPERTY(bool isComplete READ isComplete NOTIFY digitsChanged)
    Q_PROPERTY(bool isEmpty READ isEmpty NOTIFY digitsChanged)
    Q_PROPERTY(bool hasError READ hasError NOTIFY hasErrorChanged)
public:
    using QObject::QObject;

    const QStringList &digits() const { return m_digits; }
    QString code() const { return m_digits.join(QString()); }
    bool isComplete() const;
    bool isEmpty() const { return code().isEmpty(); }
    // What was pasted last is no code.
    bool hasError() const { return m_hasError; }

    // The keyboard goes to the first box.
    Q_INVOKABLE void begin() { moveTo(0); }
    Q_INVOKABLE void enter(int box, const QString &digit);
    // From the system's clipboard, from this box on.
    Q_INVOKABLE void paste(int box);
    // Moves, erases or pastes. False for a key that means nothing special here.
    Q_INVOKABLE bool press(int box, int key, int modifiers);
    // The Enter key.
    Q_INVOKABLE void accept(int box);
    // The code is on its way, and the boxes are empty for the next one.
    Q_INVOKABLE void submit();

signals:
    void digitsChanged();
    void hasErrorChanged();
    // This box gets the focus.
    void moved(int box);
    void submitted(const QString &code);

private:
    void moveTo(int box);
    void erase(int box, int next);
    void setHasError(bool hasError);

    QStringList m_digits = QStringList(9);
    bool m_hasError = false;
};
