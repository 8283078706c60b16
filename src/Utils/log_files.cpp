#include "Utils/log_files.h"

#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <climits>
#include <cstring>

namespace Quorin {

void GetExecutableDir(char* buffer, size_t size) {
  std::memset(buffer, 0, size);
  const ssize_t length = readlink("/proc/self/exe", buffer, size - 1);
  if (length <= 0) return;
  const bool mayBeCut = size_t(length) == size - 1;
  if (char* const end = mayBeCut ? buffer : std::strrchr(buffer, '/')) *end = 0;
}

static bool Exists(const std::string& path) {
  struct stat found;
  return !stat(path.c_str(), &found);
}

bool MakeDirectories(const std::string& directory) {
  for (size_t slash = 0; slash != directory.npos && !Exists(directory);) {
    slash = directory.find('/', slash + 1);
    mkdir(directory.substr(0, slash).c_str(), 0755);
  }
  return Exists(directory);
}

static std::string Resolve(const std::string& program, const std::string& relative) {
  std::string resolved = program;
  for (size_t begin = 0, end; begin < relative.size(); begin = end + 1) {
    end = std::min(relative.find('/', begin), relative.size());
    const std::string name = relative.substr(begin, end - begin);
    if (name == "..") {
      if (resolved.empty() || resolved.size() == 2) return program + "/Log";  // "" and "/a" count as having no parent
      resolved.resize(resolved.rfind('/'));
    } else if (!name.empty() && name != ".") {
      resolved += '/' + name;
    }
  }
  return resolved;
}

void ResolveLogPath(const char* path, std::string& directory, std::string& fileName) {
  char program[PATH_MAX];
  GetExecutableDir(program, sizeof program);
  std::string whole = path;
  std::replace(whole.begin(), whole.end(), '\\', '/');

  const size_t slash = whole.rfind('/');
  fileName = whole.substr(slash + 1);  // without a slash, slash + 1 is 0
  directory = slash == whole.npos ? "" : whole.substr(0, slash);
  if (whole[0] != '/' && *program) directory = Resolve(program, directory);
  directory += '/';
  if (MakeDirectories(directory)) return;
  directory = program + std::string("/Log/");
  fileName = "MyLog.log";
  MakeDirectories(directory);
}

}  // namespace Quorin
