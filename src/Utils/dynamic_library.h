#pragma once

namespace Quorin {

void* OpenLibrary(const char* path);  // null on failure, here and below
void* GetLibrarySymbol(void* library, const char* name);
bool CloseLibrary(void* library);

}  // namespace Quorin
