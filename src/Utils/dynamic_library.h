#pragma once

namespace Quorin {

// These functions return null or false on failure, and also when path or library is null.
void* OpenLibrary(const char* path);
void* GetLibrarySymbol(void* library, const char* name);
bool CloseLibrary(void* library);

}  // namespace Quorin
