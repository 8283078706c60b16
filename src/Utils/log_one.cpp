#include "Utils/log_one.h"

#include <algorithm>

namespace Quorin {

template <class Predicate> const LoggerRegistry::LoggerEntry* LoggerRegistry::Find(Predicate matches) const {
  const auto found = std::find_if(entries_.begin(), entries_.end(), matches);
  return found == entries_.end() ? nullptr : &*found;
}
static auto HasName(const wchar_t* name) {
  return [name](const auto& entry) { return entry.name == name; };
}
static auto HasId(int32_t id) {
  return [id](const auto& entry) { return entry.id == id; };
}

int32_t LoggerRegistry::Add(const wchar_t* name, LogOne* logger) {
  std::shared_ptr<LogOne> owned(logger);
  const std::lock_guard lock(mutex_);
  if (const LoggerEntry* entry = Find(HasName(name))) return entry->id;
  entries_.push_back({++lastId_, std::move(owned), name});
  return lastId_;
}

LogOne* LoggerRegistry::FindByName(const wchar_t* name, int32_t& id) const {
  const std::lock_guard lock(mutex_);
  const LoggerEntry* entry = Find(HasName(name));
  id = entry ? entry->id : -1;
  return entry ? entry->logger.get() : nullptr;
}
LogOne* LoggerRegistry::FindById(int32_t id) const { return Hold(id).get(); }
std::shared_ptr<LogOne> LoggerRegistry::Hold(int32_t id) const {
  const std::lock_guard lock(mutex_);
  const LoggerEntry* entry = Find(HasId(id));
  return entry ? entry->logger : nullptr;
}
bool LoggerRegistry::Contains(const wchar_t* name) const {
  int32_t id;
  return FindByName(name, id);
}

template <class Predicate> std::shared_ptr<LogOne> LoggerRegistry::Take(Predicate matches) {
  const std::lock_guard lock(mutex_);
  const auto found = std::find_if(entries_.begin(), entries_.end(), matches);
  if (found == entries_.end()) return nullptr;
  const std::shared_ptr<LogOne> logger = std::move(found->logger);
  entries_.erase(found);
  if (current_ == logger.get()) current_ = nullptr;
  return logger;
}
std::shared_ptr<LogOne> LoggerRegistry::Remove(const LogOne* logger) {
  SetCurrent(nullptr);
  return Take([logger](const LoggerEntry& entry) { return entry.logger.get() == logger; });
}
std::shared_ptr<LogOne> LoggerRegistry::RemoveById(int32_t id) { return Take(HasId(id)); }
std::shared_ptr<LogOne> LoggerRegistry::RemoveByName(const wchar_t* name) { return Take(HasName(name)); }

void LoggerRegistry::Select(int32_t id) { SetCurrent(FindById(id)); }
void LoggerRegistry::SetCurrent(LogOne* logger) {
  const std::lock_guard lock(mutex_);
  current_ = logger;
}
LogOne* LoggerRegistry::GetCurrent() const {
  const std::lock_guard lock(mutex_);
  return current_;
}
void LoggerRegistry::AddUse() {
  const std::lock_guard lock(mutex_);
  ++uses_;
}
void LoggerRegistry::ReleaseUse() {
  const std::lock_guard lock(mutex_);
  --uses_;
}

}  // namespace Quorin
