// Arrays of records in the caller's memory. Older records are shorter than T, so such an array can't be used as a T[].
#pragma once
#include <memory>

#include "Mapping/versions.h"

namespace Quorin {

// Gives access to the records of a caller's array, which may be older ones, as if they were of the current type T. The
// dwSize of the first record holds for all of them. Unlike CurrentRecord, this class also works if there are older
// records inside the records.
template <HasDwSize T> class CallersArray {
 public:
  explicit CallersArray(T* first) : first_(first) {}
  // If the records have another size than T, this returns a copy. The next call overwrites the copy.
  T& operator[](uint32_t i) {
    const uint32_t size = first_->dwSize;
    if (!size || size == sizeof(T)) return first_[i];
    if (!copy_) copy_.reset(new T);
    std::memset(static_cast<void*>(copy_.get()), 0, sizeof(T));
    SetSizes(LayoutOf<T>, copy_.get());
    TakeVersion(LayoutOf<T>, reinterpret_cast<const char*>(first_) + size_t(i) * size, copy_.get(), size);
    return *copy_;
  }

 private:
  T* first_;
  std::unique_ptr<T> copy_;
};

// Maps an array with an ArrayCapacity. Reading allocates a new array, from which CopyVersion can fill the caller's
// array. Writing leaves out empty records at the end, but never the first `returned` ones.
template <HasDwSize T> void MapVersions(Fields f, Json::Name key, T*& items, CountOrNone& capacity, int32_t& returned) {
  if (f.reading()) {
    f(key, items, capacity);
    returned = capacity.value;
    return;
  }
  CallersArray<T> list(items);
  CountOrNone used = capacity;
  while (items && used > uint32_t(returned) && Fields::LooksEmpty(&list[used - 1], TypeOf<T>)) --used.value;
  for (uint32_t i = 0; items && i < used; ++i) MapAny<T>(f[key][int(i)], &list[i]);
}

}  // namespace Quorin
