// Opens and closes the logger. At most one is open: opening another closes it.
#pragma once
#include <cstdint>

namespace Quorin {

// Gets every record, on a thread of its own: its number, its text and length, and the user value. Records are dropped
// when more than a hundred are waiting, which shows in the numbers, and when the log is closed.
using LogCallback = void (*)(int32_t sequence, const char* text, int32_t length, void* user);

struct LogOpenParams {
  // Relative to the program's folder; empty: "./sdk_log/sdk_log.log". "./Log/MyLog.log" when its folder can't be made.
  char path[260];
  int32_t maxFileSize;   // in KiB, 0: 10240
  int32_t fileCount;     // full files that are kept beside the current one, 0: 10
  int32_t outputMode;    // 1 file, 2 standard output
  int32_t version;       // shown in every record
  LogCallback callback;  // may be null; with one, a file that can't be written is no failure
  void* user;
  int32_t level;          // the least severe that is written: 0 errors, 1 warnings, 2 information, 3 all
  uint32_t categoryMask;  // of that level only these; 0: all
};

int32_t LogOpen(const LogOpenParams* params);  // 0, -2 when only the default settings worked, -3 when none did
int32_t LogClose();                            // 0; the callback may call it too
void LogCloseByName(const char* name);         // the path it was opened with; whichever is open is closed, too
void LogCloseByNameW(const wchar_t* name);

}  // namespace Quorin
