// Writes messages to the logger that LogOpen has opened, and changes its settings. A message takes two calls on the
// same thread: LogSetLocation, then LogPrint. As long as no logger is open, these functions do nothing.
#pragma once
#include <cstdarg>
#include <cstdint>

namespace Quorin {

enum : int { LogError, LogWarning, LogInfo, LogTrace };

bool LogIsOpen();
void LogSetLocation(const char* file, int line, int level);  // file must stay valid: the logger keeps the pointer
[[gnu::format(printf, 1, 2)]] void LogPrint(const char* format, ...);
[[gnu::format(printf, 2, 3)]] void LogPrintCategory(int32_t category, const char* format, ...);
void LogHexDump(const void* data, int32_t length);  // at most the first 256 bytes

// LogPrint with wide characters. It ignores level: the level is that of LogSetLocation.
void LogPrintWV(int level, const wchar_t* format, va_list args);
// LogSetLocation and LogPrint in one call, with narrow or wide characters. They ignore value.
void LogPrintAtV(int level, int32_t value, const char* file, int line, const char* format, va_list args);
void LogPrintExAtV(int level, int32_t value, const char* file, int line, const wchar_t* format, va_list args);

// These functions change settings that LogOpenParams explains.
void LogSetMaxFileSize(int32_t kilobytes);
void LogSetFileCount(int32_t count);
void LogSetLevel(int32_t level);
void LogSetOutputMode(int32_t flags);  // 1 file, 2 standard output, 3 both, but then maxFileSize has no effect

}  // namespace Quorin
