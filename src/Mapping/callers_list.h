// Lists of records that callers hand over, whose size words may tell of an older layout.
#pragma once
#include <memory>

#include "Mapping/versions.h"

namespace Quorin {

// Gives each record in the current layout. All are as long as the first one says; 0 stands for that layout.
template <SizeWorded T> class CallersList {
 public:
  explicit CallersList(T* first) : first_(first) {}
  T& operator[](uint32_t i) {  // until the next one is asked for
    if (!first_->dwSize || first_->dwSize == sizeof(T)) return first_[i];
    if (!copy_) copy_.reset(new T);
    std::memset(static_cast<void*>(copy_.get()), 0, sizeof(T));
    SetSizes(LayoutOf<T>, copy_.get());
    TakeVersion(LayoutOf<T>, reinterpret_cast<const char*>(first_) + size_t(i) * first_->dwSize, copy_.get());
    return *copy_;
  }

 private:
  T* first_;
  std::unique_ptr<T> copy_;
};

// As f(key, items, count), but writes records of any layout.
template <SizeWorded T> void MapVersions(Fields f, Json::Name key, T*& items, CountOrNone& count) {
  if (f.reading()) return f(key, items, count);
  CallersList<T> list(items);
  for (uint32_t i = 0; items && i < count; ++i) MapAny<T>(f[key][int(i)], &list[i]);
}
// The same for a list with room for more than was returned: what the caller adds behind that is written, too.
template <SizeWorded T> void MapVersions(Fields f, Json::Name key, T*& items, CountOrNone& room, int32_t& returned) {
  if (f.reading()) return MapVersions(f, key, items, room), void(returned = room.value);
  CallersList<T> list(items);
  CountOrNone used = room;
  while (items && used > uint32_t(returned) && Fields::SaysNothing(&list[used - 1], TypeOf<T>)) --used.value;
  MapVersions(f, key, items, used);
}

}  // namespace Quorin
