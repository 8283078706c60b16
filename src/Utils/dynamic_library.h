#pragma once

namespace Quorin {

void* OpenLibrary(const char* path);                      // null on failure
void* GetLibrarySymbol(void* library, const char* name);  // null on failure
bool CloseLibrary(void* library);

}  // namespace Quorin
