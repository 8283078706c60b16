// Writes messages to the logger that LogOpen has opened, and changes its settings. Call LogSetLocation on the same
// thread before LogPrint. As long as no logger is open, these functions do nothing.
#pragma once
#include <cstdarg>
#include <cstdint>

namespace Quorin {

enum : int { LogError, LogWarning, LogInfo, LogTrace };

bool LogIsOpen();
void LogSetLocation(const char* file, int line, int level);  // file must stay valid: the logger keeps the pointer
[[gnu::format(printf, 1, 2)]] void LogPrint(const char* format, ...);
[[gnu::format(printf, 2, 3)]] void LogPrintCategory(int32_t category, const char* format, ...);
void LogHexDump(const void* data, int32_t length);  // writes at most the first 256 bytes

// Writes a message with wide characters, but only to the log file. LogOpenParams::categoryMask doesn't apply to it.
// Ignores level: the level is that of LogSetLocation.
void LogPrintWV(int level, const wchar_t* format, va_list args);
// LogPrintAtV does what LogSetLocation and LogPrint do, but its message has the category that the thread used last.
// LogPrintExAtV does what LogSetLocation and LogPrintWV do. Both ignore value.
void LogPrintAtV(int level, int32_t value, const char* file, int line, const char* format, va_list args);
void LogPrintExAtV(int level, int32_t value, const char* file, int line, const wchar_t* format, va_list args);

// These functions change settings that LogOpenParams explains. They ignore a file size or count below 1.
void LogSetMaxFileSize(int32_t kilobytes);
void LogSetFileCount(int32_t count);
void LogSetLevel(int32_t level);  // drops messages with a higher level
// 1 file, 2 standard output, 3 both. Mode 3 doesn't open the log file and doesn't limit its size: for both outputs,
// open the logger with output mode 1 and then set mode 3. After LogOpen with output mode 2, mode 1 writes to MyLog.log
// in the working directory.
void LogSetOutputMode(int32_t flags);

}  // namespace Quorin
