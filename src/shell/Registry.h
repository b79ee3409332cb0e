#pragma once

#include <QHash>
#include <QQmlEngine>

// Objects by their type, each registered once and never removed: what lives as long as its window. A type can be an
// interface that the object implements.
class Registry
{
public:
    template <typename Type> Type &add(Type *object)
    {
        Q_ASSERT_X(!contains<Type>(), "Registry", Q_FUNC_INFO);
        m_objects.insert(key<Type>(), object);
        return *object;
    }

    template <typename Type> bool contains() const { return m_objects.contains(key<Type>()); }

    // Null when there is none.
    template <typename Type> Type *find() const { return static_cast<Type *>(m_objects.value(key<Type>())); }

private:
    // The address of a function-local static is the same wherever the type is asked for.
    template <typename Type> static const void *key()
    {
        static const char unique = 0;
        return &unique;
    }

    QHash<const void *, void *> m_objects;
};

// The window's two registries: its services, and the models that its views share. Only the start-up and the create()
// functions of QML singletons ask them; every other class is handed what it needs.
Registry &services();
Registry &models();

template <typename Service> Service &locate()
{
    Service *service = services().find<Service>();
    Q_ASSERT_X(service, "locate", Q_FUNC_INFO);
    return *service;
}

// For create() of a QML singleton: the window's object, which QML must not delete.
template <typename Model> Model *sharedModel()
{
    Model *model = models().find<Model>();
    if (model)
        QQmlEngine::setObjectOwnership(model, QQmlEngine::CppOwnership);
    return model;
}

template <typename Service> Service *sharedService()
{
    Service *service = services().find<Service>();
    if (service)
        QQmlEngine::setObjectOwnership(service, QQmlEngine::CppOwnership);
    return service;
}
