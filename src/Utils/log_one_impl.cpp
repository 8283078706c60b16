#include "Utils/log_one_impl.h"

#include <sys/stat.h>
#include <sys/time.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <ctime>
#include <new>
#include <string_view>
#include <utility>
#include <vector>

#include "Utils/log_files.h"
#include "Utils/log_writer.h"
#include "Utils/wide_text.h"

namespace Quorin {

enum : int32_t { ToFile = 1, ToStandardOutput = 2 };

static void FormatTimeStamp(char* buffer, size_t size) {
  timeval now;
  tm t;
  *buffer = 0;
  if (gettimeofday(&now, nullptr) || !localtime_r(&now.tv_sec, &t)) return;
  const size_t length = std::strftime(buffer, size, "%Y-%m-%dT%H:%M:%S", &t);
  std::snprintf(buffer + length, size - length, ".%03d", int(now.tv_usec / 1000));
}

LogOneImpl::LogOneImpl(int32_t outputMode) : output_(outputMode) {}
LogOneImpl::LogOneImpl(const char* path, int32_t outputMode) : output_(outputMode) {
  ResolveLogPath(path, directory_, fileName_);
}
LogOneImpl::~LogOneImpl() {
  StopWriterThread();
  if (file_) std::fclose(file_);
}

// ---- Opening, renaming and replacing the log file ----

bool LogOneImpl::OpenFile() {
  file_ = std::fopen((directory_ + fileName_).c_str(), "ab+e");
  if (file_) return true;
  fileName_ = "MyLog.log";
  file_ = std::fopen((directory_ + fileName_).c_str(), "ab+e");
  return file_;
}

bool LogOneImpl::OpenLogFile() {
  const std::lock_guard lock(mutex_);
  suspended_ = false;
  const bool exists = !access((directory_ + fileName_).c_str(), F_OK);
  if (output_ != ToFile || (file_ && exists)) return true;
  if (file_) std::fclose(std::exchange(file_, nullptr));
  beginPending_ = exists;
  return OpenFile();
}

void LogOneImpl::BeginFile() {
  if (!beginPending_) return;
  const bool isOpen = file_ || OpenFile();
  beginPending_ = false;
  if (!isOpen) return;
  char now[32];
  FormatTimeStamp(now, sizeof now);
  std::fprintf(file_, "Begin Time:%s\r\n", now);
  std::fflush(file_);
}

void LogOneImpl::RotateIfFull() {
  struct stat file;
  if (fstat(fileno(file_), &file) || file.st_size < maxFileSize_) return;
  const int32_t index = fileIndex_ < fileCount_ ? fileIndex_ + 1 : 1;
  const std::string path = directory_ + fileName_, old = directory_ + std::to_string(index) + "_" + fileName_;
  if (std::fclose(file_)) std::printf("fclose failed code[%d] string[%s]\n", errno, std::strerror(errno));
  file_ = nullptr;
  fileIndex_ = index;
  // Empty the file if it can't be renamed.
  if (std::rename(path.c_str(), old.c_str()) && truncate(path.c_str(), 0))
    std::printf("fclose faild code[%d] string[%s]\n", errno, std::strerror(errno));
  beginPending_ = true;
  BeginFile();
}

bool LogOneImpl::PrepareOutput() try {
  if (suspended_) return false;
  if (output_ != ToFile) return true;
  if (file_ && !beginPending_) RotateIfFull();
  else BeginFile();
  return true;
} catch (const std::bad_alloc&) {  // the next message tries it again
  return false;
}

// ---- Writing messages ----

const char* LogOneImpl::MakeHeader(const LogLocation& at) {
  if (!(output_ & ToFile && file_) && !(output_ & ToStandardOutput) && !writer_) return nullptr;
  const std::string_view file = at.file;
  const std::string_view name = file.substr(file.find_last_of("/\\") + 1);
  char now[32];
  FormatTimeStamp(now, sizeof now);
  if (name.empty() || !*now) return nullptr;
  static constexpr const char* Levels[] = {"error", "warn", "info", "trace"};
  std::snprintf(header_, sizeof header_, "[%s %s Quorin:%u %zu:%zu %s:%d]", now,
                at.level >= 0 && at.level < 4 ? Levels[at.level] : "", version_, size_t(getpid()), size_t(gettid()),
                name.data(), at.line);
  return header_;
}

// Replaces ASCII control characters by spaces. Otherwise, a string from a device could contain a line break and then
// text that looks like another message.
static void MakeOneLine(char* text) {
  for (; *text; ++text)
    if (uint8_t(*text) < ' ' || *text == 127) *text = ' ';
}

void LogOneImpl::WriteMessage(const LogLocation& at, const char* format, va_list args) {
  if (!at.file || at.level > level_) return;
  if (categoryMask_ && !(categoryMask_ & uint32_t(at.category)) && at.level == level_) return;
  std::vsnprintf(message_, sizeof message_, format, args);
  MakeOneLine(message_);
  if (!MakeHeader(at)) return;
  if (file_ && output_ & ToFile) {
    std::fprintf(file_, "%s%s\r\n", header_, message_);
    std::fflush(file_);
  }
  if (output_ & ToStandardOutput) std::printf("%s%s\r\n", header_, message_);
  if (writer_) writer_->Enqueue({++sequence_, std::string(header_) + message_ + "\r\n"});
}

void LogOneImpl::WriteWideMessage(const LogLocation& at, const wchar_t* format, va_list args) {
  if (!at.file || at.level > level_) return;
  std::vector<wchar_t> wide(51200);
  std::vswprintf(wide.data(), wide.size(), format, args);
  wide.back() = 0;
  std::memset(message_, 0, sizeof message_);
  size_t count = sizeof message_ - 1;
  WideToMultiByte(message_, wide.data(), count);
  MakeOneLine(message_);
  if (!MakeHeader(at) || !file_) return;
  std::fprintf(file_, "%s%s\r\n", header_, message_);
  std::fflush(file_);
}

void LogOneImpl::WriteTrace(const LogLocation& at, bool enter) {
  if (!at.file || level_ < 3 || !MakeHeader(at) || !file_ || !(output_ & ToFile)) return;
  std::fprintf(file_, "%s[%s]\r\n", header_, enter ? "Enter" : "Leave");
  std::fflush(file_);
}

LogLocation& LogOneImpl::GetThreadLocation() { return locations_[uint64_t(gettid())]; }

// ---- The other functions of the interface LogOne ----

void LogOneImpl::PrintV(void*, int, const char* format, va_list args) {
  const std::lock_guard lock(mutex_);
  if (format && PrepareOutput()) WriteMessage(GetThreadLocation(), format, args);
}
void LogOneImpl::PrintExV(void*, int, const wchar_t* format, va_list args) {
  const std::lock_guard lock(mutex_);
  if (format && PrepareOutput()) WriteWideMessage(GetThreadLocation(), format, args);
}
void LogOneImpl::PrintAt(int level, int32_t, const char* file, int line, const char* format, va_list args) {
  SetLocation(file, line, level);
  PrintV(nullptr, level, format, args);
}
void LogOneImpl::PrintExAt(int level, int32_t, const char* file, int line, const wchar_t* format, va_list args) {
  SetLocation(file, line, level);
  PrintExV(nullptr, level, format, args);
}

void LogOneImpl::Print(int level, const char* format, ...) {
  va_list args;
  va_start(args, format);
  PrintV(nullptr, level, format, args);
  va_end(args);
}
void LogOneImpl::PrintEx(int level, const wchar_t* format, ...) {
  va_list args;
  va_start(args, format);
  PrintExV(nullptr, level, format, args);
  va_end(args);
}
void LogOneImpl::PrintLoc(int level, int32_t value, const char* file, int line, const char* format, ...) {
  va_list args;
  va_start(args, format);
  PrintAt(level, value, file, line, format, args);
  va_end(args);
}
void LogOneImpl::PrintExLoc(int level, int32_t value, const char* file, int line, const wchar_t* format, ...) {
  va_list args;
  va_start(args, format);
  PrintExAt(level, value, file, line, format, args);
  va_end(args);
}

void LogOneImpl::PrintHex(int level, const void* data, int32_t length) {
  if (!data || length < 1) return;
  char text[256 * 3 + 1];
  for (int32_t i = 0; i < std::min(length, 256); ++i)
    std::snprintf(text + 3 * i, 4, "%02X ", static_cast<const uint8_t*>(data)[i]);
  Print(level, "%s", text);
}

void LogOneImpl::Trace(int32_t, bool enter) {
  const std::lock_guard lock(mutex_);
  if (PrepareOutput()) WriteTrace(GetThreadLocation(), enter);
}
void LogOneImpl::TraceAt(int32_t, const char* function, int line, bool enter) {
  const std::lock_guard lock(mutex_);
  if (function && *function && PrepareOutput()) WriteTrace({line, GetThreadLocation().level, function}, enter);
}

void LogOneImpl::Suspend() {
  const std::lock_guard lock(mutex_);
  suspended_ = true;
}
void LogOneImpl::SetMaxFileSize(int32_t kilobytes) {
  const std::lock_guard lock(mutex_);
  if (kilobytes > 0) maxFileSize_ = int64_t(kilobytes) * 1024;
}
void LogOneImpl::SetFileCount(int32_t count) {
  const std::lock_guard lock(mutex_);
  if (count > 0) fileCount_ = count;
}
void LogOneImpl::SetLevelThreshold(int32_t level) {
  const std::lock_guard lock(mutex_);
  level_ = level;
}
void LogOneImpl::SetLogName(const char*) {}  // the name would be shown nowhere
void LogOneImpl::SetOutputMode(int32_t flags) {
  const std::lock_guard lock(mutex_);
  output_ = flags;
}
void LogOneImpl::SetVersion(uint32_t version) {
  const std::lock_guard lock(mutex_);
  version_ = version;
}
void LogOneImpl::SetCategoryMask(uint32_t mask) {
  const std::lock_guard lock(mutex_);
  categoryMask_ = mask;
}
void LogOneImpl::SetLocation(const char* file, int line, int level) {
  const std::lock_guard lock(mutex_);
  LogLocation& at = GetThreadLocation();
  at.file = file;
  at.line = line;
  at.level = level;
}
void LogOneImpl::SetCategory(int32_t category) {
  const std::lock_guard lock(mutex_);
  GetThreadLocation().category = category;
}
LogLocation LogOneImpl::GetLocation() {
  const std::lock_guard lock(mutex_);
  return GetThreadLocation();
}

// Stops the previous writer after unlocking mutex_: its callback may be about to log, and wait for the mutex.
void LogOneImpl::ReplaceWriter(std::shared_ptr<LogWriter> writer) {
  {
    const std::lock_guard lock(mutex_);
    writer_.swap(writer);
  }
  if (writer) writer->Stop();
}
bool LogOneImpl::StartWriterThread(LogCallback callback, void* user) {
  StopWriterThread();
  std::shared_ptr<LogWriter> writer = LogWriter::Start(callback, user);
  const bool started = writer != nullptr;
  ReplaceWriter(std::move(writer));
  return started;
}
bool LogOneImpl::StopWriterThread() {
  ReplaceWriter(nullptr);
  return true;
}

}  // namespace Quorin
