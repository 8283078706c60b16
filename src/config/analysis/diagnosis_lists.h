// The settings of a diagnosis server are lists that the caller keeps: it sets their room before reading, and the number
// of their records before writing.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// "VideoDiagnosisGlobal", "VideoDiagnosisProfile", "VideoDiagnosisProject" and "VideoDiagnosisTask" have a list of the
// records of that name. "VideoDiagnosisTask.x" has a list of one: the task x.
template <class T> struct VideoDiagnosisList {
  int32_t MaxCount, RetCount;
  T* Records;
};

// The members of an object, by name. There has to be room for all, and what is left over is emptied. The records keep
// their names.
template <class T> bool MapNamed(Fields f, VideoDiagnosisList<T>& r) {
  if (!r.Records || (f.reading() && !r.MaxCount)) return false;
  if (f.reading()) {
    const int32_t count = f.isObject() ? int32_t(f.size()) : 0;
    if (count > r.MaxCount) return false;
    r.RetCount = count;
  }
  for (int32_t i = 0; i < r.MaxCount; ++i) {
    T& record = r.Records[i];
    if (f.reading()) f.named(i, record.Name).renew(&record, TypeOf<T>);
    else if (record.Name[0]) Map(f.named(i, record.Name), record);
  }
  return true;
}

}  // namespace Quorin
