#pragma once

#include <dlfcn.h>

// The function of a library that one of ours with the same name stands in front of.
template <typename Function> Function *original(const char *name)
{
    return reinterpret_cast<Function *>(dlsym(RTLD_NEXT, name));
}
