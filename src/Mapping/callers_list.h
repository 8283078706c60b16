// Lists of records that callers hand over, whose size words may tell of an older layout.
#pragma once
#include <memory>

#include "Mapping/versions.h"

namespace Quorin {

// Gives each record in the current layout. All are as long as the first one says, which may also say 0 for that.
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
template <SizeWorded T> void MapVersions(Fields f, Json::Name key, T*& items, CountOrNone& count, int32_t& returned) {
  MapVersions(f, key, items, count);
  if (f.reading()) returned = count.value;
}

}  // namespace Quorin
