// Writes to the logger that the application has opened (log_open.h), and changes its settings. A log statement is two
// calls on one thread: where it stands, and what it says. Without a logger they do nothing.
#pragma once
#include <cstdarg>
#include <cstdint>

namespace Quorin {

enum : int { LogError, LogWarning, LogInfo, LogTrace };

bool LogIsOpen();
void LogSetLocation(const char* file, int line, int level);
[[gnu::format(printf, 1, 2)]] void LogPrint(const char* format, ...);
[[gnu::format(printf, 2, 3)]] void LogPrintCategory(int32_t category, const char* format, ...);
void LogHexDump(const void* data, int32_t length);  // 256 bytes at most

void LogPrintWV(int level, const wchar_t* format, va_list args);
void LogPrintAtV(int level, int32_t value, const char* file, int line, const char* format, va_list args);
void LogPrintExAtV(int level, int32_t value, const char* file, int line, const wchar_t* format, va_list args);

// These change the open logger.
void LogSetMaxFileSize(int32_t kilobytes);
void LogSetFileCount(int32_t count);
void LogSetLevel(int32_t level);
void LogSetOutputMode(int32_t flags);

}  // namespace Quorin
