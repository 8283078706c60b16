// The settings of a diagnosis server are lists that the caller keeps: it sets their room before reading, and the number
// of their records before writing.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

template <class T> struct VideoDiagnosisList {
  int32_t MaxCount, RetCount;
  T* Records;
};

// The members of an object, by name. There has to be room for all.
template <class T> bool MapNamed(Fields f, VideoDiagnosisList<T>& r) {
  if (!r.Records || (f.reading() && !r.MaxCount)) return false;
  if (f.reading()) r.RetCount = 0;
  const int32_t count = f.writing() ? r.MaxCount : f.isObject() ? int32_t(f.size()) : 0;
  if (count > r.MaxCount) return false;
  if (f.reading()) r.RetCount = count;
  for (int32_t i = 0; i < count; ++i)
    if (f.reading() || r.Records[i].Name[0]) Map(f.named(i, r.Records[i].Name), r.Records[i]);
  return true;
}

}  // namespace Quorin
