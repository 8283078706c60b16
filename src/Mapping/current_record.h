// Access to records in the caller's memory that may be older ones, for code that needs more than a Map function.
#pragma once
#include <memory>

#include "Mapping/record.h"

namespace Quorin {

// Gives access to a caller's record as a current one. If it is an older record, this is a copy, in which the new
// members are 0. Call giveBack() after changing it.
class CurrentVersion {
 public:
  // `records` points to the record, or to an array with the record at `index`. The dwSize of the first element is the
  // distance between the elements, unless it is larger than the current size.
  CurrentVersion(void* records, const RecordType& type, size_t index);
  void* get() const { return copy_ ? copy_.get() : record_; }
  // Copies the members that the caller's record has back to it. Does nothing if the record is a current one.
  void giveBack() const;

 private:
  char* record_;
  uint32_t size_;  // of the caller's record
  std::unique_ptr<char[]> copy_;
};
template <HasDwSize T> struct CurrentRecord : CurrentVersion {
  explicit CurrentRecord(const T* records, size_t index = 0)
      : CurrentVersion(const_cast<T*>(records), {sizeof(T), true, nullptr}, index) {}
  T& operator*() const { return *static_cast<T*>(get()); }
  T* operator->() const { return static_cast<T*>(get()); }
};

}  // namespace Quorin
