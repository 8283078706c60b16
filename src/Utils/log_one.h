// What a logger is, and the loggers that there are. Log statements need log_print.h only.
#pragma once
#include <cstdarg>
#include <cstdint>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "Utils/log_open.h"

namespace Quorin {

// Where the statement stands that a thread is about to print.
struct LogLocation {
  int32_t line = 0, level = 2;
  const char* file = nullptr;
  int32_t category = 0;
};

// Records take place and level from the calling thread's location, and have none before SetLocation. Where an operation
// has a level of its own, only those with a file and a line use it; the values are for other loggers.
class LogOne {
 public:
  [[gnu::format(printf, 3, 4)]] virtual void Print(int level, const char* format, ...) = 0;
  virtual void PrintV(void* reserved, int level, const char* format, va_list args) = 0;
  virtual void PrintEx(int level, const wchar_t* format, ...) = 0;
  virtual void PrintExV(void* reserved, int level, const wchar_t* format, va_list args) = 0;
  [[gnu::format(printf, 6, 7)]] virtual void PrintLoc(int level, int32_t value, const char* file, int line,
                                                      const char* format, ...) = 0;
  virtual void PrintExLoc(int level, int32_t value, const char* file, int line, const wchar_t* format, ...) = 0;
  virtual void PrintAt(int level, int32_t value, const char* file, int line, const char* format, va_list args) = 0;
  virtual void PrintExAt(int level, int32_t value, const char* file, int line, const wchar_t* format, va_list args) = 0;
  virtual void PrintHex(int level, const void* data, int32_t length) = 0;
  virtual void TraceAt(int32_t value, const char* function, int line, bool enter) = 0;
  virtual void Trace(int32_t value, bool enter) = 0;
  virtual ~LogOne() = default;
  virtual void Suspend() = 0;      // prints nothing until OpenLogFile
  virtual bool OpenLogFile() = 0;  // also after somebody has removed the file. False when it can't be written
  virtual void SetMaxFileSize(int32_t kilobytes) = 0;
  virtual void SetFileCount(int32_t count) = 0;
  virtual void SetLevelThreshold(int32_t level) = 0;
  virtual void SetLogName(const char* name) = 0;
  virtual void SetOutputMode(int32_t flags) = 0;  // 1 file, 2 standard output
  virtual void SetVersion(uint32_t version) = 0;
  virtual void SetCategoryMask(uint32_t mask) = 0;                      // of the least severe level, only these; 0 all
  virtual void SetLocation(const char* file, int line, int level) = 0;  // keeps the pointer
  virtual void SetCategory(int32_t category) = 0;
  virtual bool StartWriterThread(LogCallback callback, void* user) = 0;
  virtual bool StopWriterThread() = 0;  // what still waits is dropped
  virtual LogLocation GetLocation() = 0;
};

// Owns the loggers, by name and by number. Removing gives the logger, which is gone with the last who holds it: so it
// can end outside of all locks, for its callback may log.
class LoggerRegistry {
 public:
  int32_t Add(const wchar_t* name, LogOne* logger);  // the number; where the name is taken, that of its logger
  LogOne* FindByName(const wchar_t* name, int32_t& id) const;
  LogOne* FindById(int32_t id) const;
  std::shared_ptr<LogOne> Hold(int32_t id) const;
  std::shared_ptr<LogOne> Remove(const LogOne* logger);
  std::shared_ptr<LogOne> RemoveById(int32_t id);
  std::shared_ptr<LogOne> RemoveByName(const wchar_t* name);
  bool Contains(const wchar_t* name) const;

  void Select(int32_t id);
  void SetCurrent(LogOne* logger);
  LogOne* GetCurrent() const;
  void AddUse();
  void ReleaseUse();

 private:
  struct LoggerEntry {
    int32_t id;
    std::shared_ptr<LogOne> logger;
    std::wstring name;
  };
  template <class Is> const LoggerEntry* Find(Is is) const;
  template <class Is> std::shared_ptr<LogOne> Take(Is is);

  mutable std::recursive_mutex mutex_;
  std::vector<LoggerEntry> entries_;
  int32_t uses_ = 0, lastId_ = 0;
  LogOne* current_ = nullptr;
};
LoggerRegistry& GetLoggerRegistry();

// Writes when a function is entered and left.
class FunctionTrace {
 public:
  FunctionTrace(LogOne** logger, const char* function, int32_t line);
  FunctionTrace(const FunctionTrace&) = delete;
  virtual ~FunctionTrace();

 private:
  void Write(bool enter) const;

  LogOne** const logger_;
  const std::string function_;
  const int32_t line_;
};

}  // namespace Quorin
