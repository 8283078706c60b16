// Opens and closes the logger. Only one logger can be open at a time.
#pragma once
#include <cstdint>

namespace Quorin {

// Receives messages on a separate thread, but none with wide characters and none of FunctionTrace. `text` has `length`
// characters and a terminator; `user` is the pointer that was set together with the callback. When 100 messages are
// waiting, further ones are dropped, and sequence skips their numbers. Closing the logger may drop messages that are
// still waiting.
using LogCallback = void (*)(int32_t sequence, const char* text, int32_t length, void* user);

struct LogOpenParams {
  // The log file. A relative path usually begins in the program's folder, not in the working directory. An empty path
  // means "./sdk_log/sdk_log.log". If the logger can't open the file, it tries MyLog.log instead, in the same folder or
  // in the folder Log beside the program.
  char path[260];
  int32_t maxFileSize;   // in KiB; 0 means 10240
  int32_t fileCount;     // how many full files to keep beside the current one; 0 means 10
  int32_t outputMode;    // 2 standard output, any other the file
  int32_t version;       // shown in every message
  LogCallback callback;  // may be null; with a callback, LogOpen succeeds even if the file can't be written
  void* user;
  int32_t level;  // 0 only errors, 1 also warnings, 2 also information, 3 also traces; any other means 2
  // A filter for the messages of the highest level that is written, such as warnings if `level` is 1. 0 lets them all
  // pass. Any other mask lets a message pass only if its category has a bit in common with the mask. LogPrintCategory
  // sets the category; the messages of LogPrint have none.
  uint32_t categoryMask;
};

// Closes the open logger, if there is one, and opens another. Returns 0, or below 0 on failure: -1 when params is null
// (nothing is closed then), -2 when a logger with default settings was opened instead, -3 when that failed, too.
int32_t LogOpen(const LogOpenParams* params);
int32_t LogClose();  // returns 0; the callback may call it

// These functions close the open logger, whatever its name, and remove the logger `name` from the registry (log_one.h).
// They do nothing if `name` is null or empty. LogOpen names a logger after its path.
void LogCloseByName(const char* name);
void LogCloseByNameW(const wchar_t* name);

}  // namespace Quorin
