// Opens and closes the logger. At most one logger is open: LogOpen closes the previous one.
#pragma once
#include <cstdint>

namespace Quorin {

// Receives the messages on a thread of its own, but no messages with wide characters and none of FunctionTrace. `text`
// has `length` characters and a terminator; `user` is LogOpenParams::user. When 100 messages are waiting, further ones
// are dropped, which leaves a gap in sequence. Closing the logger drops those that are still waiting.
using LogCallback = void (*)(int32_t sequence, const char* text, int32_t length, void* user);

struct LogOpenParams {
  // The log file. A relative path begins in the program's folder. But if that folder is "/", a path with a slash begins
  // in the working directory. An empty path is "./sdk_log/sdk_log.log". If the file's folder can't be created, the file
  // is Log/MyLog.log in the program's folder. If the file can't be opened, it is MyLog.log in the same folder.
  char path[260];
  int32_t maxFileSize;   // in KiB; 0 means 10240
  int32_t fileCount;     // how many full files are kept beside the current one; 0 means 10
  int32_t outputMode;    // 2 standard output, any other the file
  int32_t version;       // shown in every message
  LogCallback callback;  // may be null; with a callback, LogOpen succeeds even if the file can't be written
  void* user;
  int32_t level;  // 0 only errors, 1 also warnings, 2 also information, 3 also traces; any other means 2
  // If not 0, messages of the last kind that `level` allows, such as warnings for 1, are written only if their category
  // shares a bit with this mask. That doesn't apply to messages with wide characters.
  uint32_t categoryMask;
};

// Returns 0, or below 0 on failure: -1 when params is null (an open logger stays open then), -2 when a logger with
// default settings was opened instead, -3 when that failed, too.
int32_t LogOpen(const LogOpenParams* params);
int32_t LogClose();  // returns 0; the callback may call it

// Closes the open logger, whatever its name, and removes the logger `name` from the registry (log_one.h). The name of a
// logger that LogOpen has opened is its path. If `name` is null or empty, these functions do nothing.
void LogCloseByName(const char* name);
void LogCloseByNameW(const wchar_t* name);

}  // namespace Quorin
