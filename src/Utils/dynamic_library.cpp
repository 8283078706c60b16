#include "Utils/dynamic_library.h"

#include <dlfcn.h>

namespace Quorin {

// A null path or library never reaches the functions of the system: dlopen would return a handle of the program itself,
// dlsym would search the program, and dlclose would crash.
void* OpenLibrary(const char* path) { return path ? dlopen(path, RTLD_LAZY | RTLD_LOCAL) : nullptr; }
void* GetLibrarySymbol(void* library, const char* name) { return library ? dlsym(library, name) : nullptr; }
bool CloseLibrary(void* library) { return library && !dlclose(library); }

}  // namespace Quorin
