/*
 * Holds the source and the names of a drag from its start to its end, and tells QML of both.
 */
#include "FileDrag.h"

void FileDrag::start(FileView *source, const QString &name)
{
    constexpr qsizetype mostShown = 5;
    if (!source->find(name))
        return;
    m_source = source;
    m_choice = source->selection();
    if (m_choice.names.isEmpty())
        m_choice.names.append(name);
    m_shown.clear();
    for (const QString &dragged : m_choice.names.first(std::min(mostShown, m_choice.names.size())))
        m_shown.append(QVariantMap{{"name", dragged}, {"isDirectory", source->find(dragged)->isDirectory}});
    // The selection has been copied by now, so clearing it doesn't change what is dragged.
    source->clearSelection();
    emit changed();
}

void FileDrag::end()
{
    m_source = nullptr;
    m_choice = {};
    m_shown.clear();
    emit changed();
}

void FileDrag::release()
{
    // Receivers ask for the source and the names during this signal, and end() forgets both.
    emit released();
    end();
}
