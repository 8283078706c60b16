#pragma once

namespace Quorin {

// Return null or false on failure, also when the library is null.
void* OpenLibrary(const char* path);
void* GetLibrarySymbol(void* library, const char* name);
bool CloseLibrary(void* library);

}  // namespace Quorin
