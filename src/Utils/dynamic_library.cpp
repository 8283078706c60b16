#include "Utils/dynamic_library.h"

#include <dlfcn.h>

namespace Quorin {

// Refuse a null path here: dlopen would return a handle of the program itself.
void* OpenLibrary(const char* path) { return path ? dlopen(path, RTLD_LAZY | RTLD_LOCAL) : nullptr; }
void* GetLibrarySymbol(void* library, const char* name) { return dlsym(library, name); }
bool CloseLibrary(void* library) { return !dlclose(library); }

}  // namespace Quorin
