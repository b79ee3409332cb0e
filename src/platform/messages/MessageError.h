#pragma once

#include <QString>

#include <exception>

// What is wrong with a message or a value in it. The text says what was expected, never what a payload held.
class MessageError : public std::exception
{
public:
    explicit MessageError(const QString &text) : m_text(text), m_bytes(text.toUtf8()) {}

    const QString &text() const { return m_text; }
    const char *what() const noexcept override { return m_bytes.constData(); }

private:
    QString m_text;
    QByteArray m_bytes;
};
