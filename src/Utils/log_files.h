// Where log files go.
#pragma once
#include <cstddef>
#include <string>

namespace Quorin {

void GetExecutableDir(char* buffer, size_t size);  // without a slash at its end
bool MakeDirectories(const std::string& directory);

// Splits a path, in which a backslash is a slash too, and creates its directory: relative to the program's. Where that
// fails, the file is MyLog.log in the folder Log beside the program. The directory ends with a slash.
void ResolveLogPath(const char* path, std::string& directory, std::string& fileName);

}  // namespace Quorin
