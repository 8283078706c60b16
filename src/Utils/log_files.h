// Finds the place of a log file and creates its directory.
#pragma once
#include <cstddef>
#include <string>

namespace Quorin {

// Writes the directory of the running program, without a slash at the end: an empty string if the program lies in "/".
// Also writes an empty string on failure, for example if the buffer is too small.
void GetExecutableDir(char* buffer, size_t size);
bool MakeDirectories(const std::string& directory);  // returns whether a directory or file has that path now

// Splits path into directory, which gets a slash at its end, and fileName. Creates the directory. Backslashes count as
// slashes. A relative path begins in the directory of the running program. But if GetExecutableDir writes an empty
// string, a path with a slash begins in the working directory, and one without a slash in "/". If the directory can't
// be created, the result is Log/MyLog.log in the directory of the running program. If ".." in a relative path leads to
// "/" or above, `directory` may become Log in the directory of the running program.
void ResolveLogPath(const char* path, std::string& directory, std::string& fileName);

}  // namespace Quorin
