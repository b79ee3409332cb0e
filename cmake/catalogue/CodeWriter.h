#pragma once

#include "Catalogue.h"

// Writes the catalogue as C++: a plain text becomes a constant, a message with arguments a method that joins it.
class CodeWriter
{
public:
    explicit CodeWriter(const Catalogue &catalogue) : m_catalogue(catalogue) {}

    // The abstract catalogue, an accessor a key.
    QString base() const;
    // One language's texts.
    QString language(const Language &language) const;
    // All languages together.
    QString languages() const;
    // What QML sees: the same keys, each announced when the language changes.
    QString qmlType() const;

    static QString className(const Language &language);

private:
    const Catalogue &m_catalogue;
};
