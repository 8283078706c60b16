// Access to records in the caller's memory that may be older ones, for code that needs more than a Map function.
// versions.h lists the other ways to work with such records.
#pragma once
#include <memory>

#include "Mapping/record.h"

namespace Quorin {

// Gives access to a caller's record as if it were a current one. If it is older, get() returns a copy. In this copy,
// the members that the caller's record lacks are 0, and dwSize is the size of the caller's record. Call giveBack()
// after changing the copy.
//
// Records inside the caller's record must have their current sizes. If they may be older, too, use TakeVersion.
class CurrentVersion {
 public:
  // `records` points to the record, or to an array with the record at `index`. The dwSize of the first element is the
  // size of all elements. If it is missing, 0 or larger than the current size, the elements have the current size.
  CurrentVersion(void* records, const RecordType& type, size_t index);
  void* get() const { return copy_ ? copy_.get() : record_; }
  // If get() returns a copy, copies its members back to the caller's record, as far as the caller's record has them.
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
