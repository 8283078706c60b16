// The interface of loggers, the registry that owns them, and a class that logs when a function is entered and left. To
// write a message, log_print.h is enough.
#pragma once
#include <cstdarg>
#include <cstdint>
#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "Utils/log_open.h"

namespace Quorin {

// The source file, line, level and category of the next message that a thread writes.
struct LogLocation {
  int32_t line = 0, level = 2;
  const char* file = nullptr;
  int32_t category = 0;
};

// A message has the file, line and level that the calling thread has set with SetLocation: call it before the first
// message. The functions with a parameter `file` call it themselves. The other Print functions ignore their parameter
// `level`. The parameters `reserved` and `value` are always ignored.
//
// Where messages go:
// - to the callback and, depending on SetOutputMode, to the file and the standard output: Print, PrintV, PrintLoc,
//   PrintAt and PrintHex
// - only to the file: the functions for wide characters, and the Trace functions
//
// The Trace functions write "[Enter]" or "[Leave]", and only when the level threshold is at least 3. TraceAt writes its
// parameters `function` and `line` in place of the file and line.
//
// All functions can be called on any thread.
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
  virtual void Suspend() = 0;  // drops all new messages until OpenLogFile is called
  // Ends Suspend. In output mode 1, also opens the log file if it isn't open or was deleted, and returns false when
  // that fails.
  virtual bool OpenLogFile() = 0;
  virtual void SetMaxFileSize(int32_t kilobytes) = 0;  // ignores numbers below 1
  virtual void SetFileCount(int32_t count) = 0;        // ignores numbers below 1
  virtual void SetLevelThreshold(int32_t level) = 0;
  virtual void SetLogName(const char* name) = 0;  // has no effect
  virtual void SetOutputMode(int32_t flags) = 0;  // see LogSetOutputMode (log_print.h)
  virtual void SetVersion(uint32_t version) = 0;
  virtual void SetCategoryMask(uint32_t mask) = 0;                      // see LogOpenParams
  virtual void SetLocation(const char* file, int line, int level) = 0;  // file must stay valid: the pointer is kept
  virtual void SetCategory(int32_t category) = 0;
  virtual bool StartWriterThread(LogCallback callback, void* user) = 0;
  virtual bool StopWriterThread() = 0;  // drops the messages that are still waiting for the callback
  virtual LogLocation GetLocation() = 0;
};

// Owns the loggers, each with a name and an id.
//
// The Remove functions return the logger. The caller must unlock all its mutexes before it releases the logger: the
// release may wait until the logger's callback has returned, and the callback may be waiting for one of these mutexes.
// Don't remove the logger that LogOpen has opened, since LogPrint would still use it: call LogClose. All functions can
// be called on any thread.
class LoggerRegistry {
 public:
  // Takes ownership of `logger` and returns its id. If another logger already has the name, deletes `logger` and
  // returns the id of the other one.
  int32_t Add(const wchar_t* name, LogOne* logger);
  // The Find functions, Hold and the Remove functions return null when there is no such logger; FindByName sets id to
  // -1 then.
  LogOne* FindByName(const wchar_t* name, int32_t& id) const;
  LogOne* FindById(int32_t id) const;
  std::shared_ptr<LogOne> Hold(int32_t id) const;        // the returned pointer keeps the logger alive
  std::shared_ptr<LogOne> Remove(const LogOne* logger);  // also sets the current logger to null, whichever it is
  std::shared_ptr<LogOne> RemoveById(int32_t id);
  std::shared_ptr<LogOne> RemoveByName(const wchar_t* name);
  bool Contains(const wchar_t* name) const;

  // These functions are for applications. LogPrint ignores which logger is the current one.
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
  template <class Predicate> const LoggerEntry* Find(Predicate matches) const;
  template <class Predicate> std::shared_ptr<LogOne> Take(Predicate matches);

  mutable std::recursive_mutex mutex_;
  std::vector<LoggerEntry> entries_;
  int32_t uses_ = 0, lastId_ = 0;
  LogOne* current_ = nullptr;
};
LoggerRegistry& GetLoggerRegistry();

// Writes a message when a function is entered and another when it is left: create a FunctionTrace at the beginning of
// the function. The messages go only to the log file, and only when the logger's level threshold is at least 3.
// `logger` and `*logger` may be null.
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
