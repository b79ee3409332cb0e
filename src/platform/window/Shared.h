#pragma once

#include <QQmlEngine>

#include <type_traits>

// The base of what a window has one of. Such an object lives as long as its window; the start-up makes it, and others
// get it through their constructors. Only what nobody constructs, such as a logger, looks it up with locate(), and QML as
// its singleton.
template <typename Type> class Shared
{
public:
    Q_DISABLE_COPY_MOVE(Shared)

    // Null in a window that has none.
    static Type *object() { return static_cast<Type *>(s_object); }

    // QML's way to its singleton, which it must not delete.
    static Type *create(QQmlEngine *, QJSEngine *)
    {
        if (s_object)
            QJSEngine::setObjectOwnership(object(), QJSEngine::CppOwnership);
        return object();
    }

protected:
    // The first one stays the window's: tests make others beside it.
    Shared()
    {
        static_assert(!std::is_default_constructible_v<Type>, "QML would make an instance of its own");
        if (!s_object)
            s_object = this;
    }
    ~Shared()
    {
        if (s_object == this)
            s_object = nullptr;
    }

private:
    // Without a type while Type is still being made.
    static inline Shared *s_object = nullptr;
};

template <typename Type> Type &locate()
{
    Type *object = Shared<Type>::object();
    Q_ASSERT_X(object, "locate", Q_FUNC_INFO);
    return *object;
}
