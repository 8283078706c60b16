// The logger that LogOpen opens. It can write messages to a file and to the standard output, and pass them to a
// callback.
#pragma once
#include <cstdio>
#include <map>
#include <memory>
#include <mutex>
#include <string>

#include "Utils/log_one.h"

namespace Quorin {

class LogWriter;

class LogOneImpl final : public LogOne {
 public:
  explicit LogOneImpl(int32_t outputMode);
  LogOneImpl(const char* path, int32_t outputMode);
  ~LogOneImpl() override;

  void Print(int level, const char* format, ...) override;
  void PrintV(void* reserved, int level, const char* format, va_list args) override;
  void PrintEx(int level, const wchar_t* format, ...) override;
  void PrintExV(void* reserved, int level, const wchar_t* format, va_list args) override;
  void PrintLoc(int level, int32_t value, const char* file, int line, const char* format, ...) override;
  void PrintExLoc(int level, int32_t value, const char* file, int line, const wchar_t* format, ...) override;
  void PrintAt(int level, int32_t value, const char* file, int line, const char* format, va_list args) override;
  void PrintExAt(int level, int32_t value, const char* file, int line, const wchar_t* format, va_list args) override;
  void PrintHex(int level, const void* data, int32_t length) override;
  void TraceAt(int32_t value, const char* function, int line, bool enter) override;
  void Trace(int32_t value, bool enter) override;
  void Suspend() override;
  bool OpenLogFile() override;
  void SetMaxFileSize(int32_t kilobytes) override;
  void SetFileCount(int32_t count) override;
  void SetLevelThreshold(int32_t level) override;
  void SetLogName(const char* name) override;
  void SetOutputMode(int32_t flags) override;
  void SetVersion(uint32_t version) override;
  void SetCategoryMask(uint32_t mask) override;
  void SetLocation(const char* file, int line, int level) override;
  void SetCategory(int32_t category) override;
  bool StartWriterThread(LogCallback callback, void* user) override;
  bool StopWriterThread() override;
  LogLocation GetLocation() override;

 private:
  LogLocation& GetThreadLocation();
  // Call this before writing a message. It may open the log file, or replace a full one. If it returns false, drop the
  // message.
  bool PrepareOutput();
  bool OpenFile();
  void BeginFile();
  void RotateIfFull();
  const char* MakeHeader(const LogLocation& at);  // returns null when the message must be dropped
  void WriteMessage(const LogLocation& at, const char* format, va_list args);
  void WriteWideMessage(const LogLocation& at, const wchar_t* format, va_list args);
  void WriteTrace(const LogLocation& at, bool enter);
  void ReplaceWriter(std::shared_ptr<LogWriter> writer);

  std::recursive_mutex mutex_;
  bool suspended_ = false;
  bool beginPending_ = true;  // the line "Begin Time:..." is still to be written
  std::string directory_, fileName_;
  std::map<uint64_t, LogLocation> locations_;  // by thread id
  std::FILE* file_ = nullptr;
  int32_t level_ = 3;
  uint32_t categoryMask_ = 0;
  int64_t maxFileSize_ = 5 << 20;
  int32_t fileCount_ = 1;
  int32_t fileIndex_ = 0;  // the last number that RotateIfFull has chosen, such as 2 for "2_MyLog.log"
  int32_t output_;
  uint32_t version_ = 0;
  std::shared_ptr<LogWriter> writer_;
  int32_t sequence_ = 0;
  // Buffers for formatting messages. They are members, so that they needn't be allocated for each message.
  char header_[259], message_[51199];
};

}  // namespace Quorin
