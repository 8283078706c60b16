// Finds the place of a log file and creates its directory.
#pragma once
#include <cstddef>
#include <string>

namespace Quorin {

// Writes the directory of the running program, without a slash at the end: an empty string if the program lies in "/".
// Also writes an empty string on failure, for example if the buffer is too small.
void GetExecutableDir(char* buffer, size_t size);
bool MakeDirectories(const std::string& directory);  // returns whether a directory or file has that path now

// Splits path into directory and fileName, and creates the directory. `directory` receives a slash at its end.
// Backslashes count as slashes. A relative path usually begins in the directory of the running program. If the
// directory can't be created, uses the path Log/MyLog.log instead.
void ResolveLogPath(const char* path, std::string& directory, std::string& fileName);

}  // namespace Quorin
