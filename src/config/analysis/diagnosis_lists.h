// Lists of the settings of a video diagnosis server. The caller provides their arrays.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// The record of the commands "VideoDiagnosisGlobal", "VideoDiagnosisProfile", "VideoDiagnosisProject" and
// "VideoDiagnosisTask", where T is the struct with the name of the command. The command "VideoDiagnosisTask.x" (this is
// its whole name) also has a list of VideoDiagnosisTask, but reads and writes a single task: writing fails unless
// MaxCount is 1. A task has a list, too: its Sources.
template <class T> struct VideoDiagnosisList {
  int32_t MaxCount;  // capacity of Records, set by the caller
  int32_t RetCount;  // how many records were read
  T* Records;        // the caller's array, with `MaxCount` elements
};

// Converts between the list and an object that has a member for each record. The name of the member is the name of the
// record. Reading fails if the object has more than MaxCount members, or if MaxCount is 0. Writing skips records
// without a name, and ignores RetCount. Returns false on failure, also if Records is null.
template <class T> bool MapNamed(Fields f, VideoDiagnosisList<T>& r) {
  if (!r.Records || (f.reading() && !r.MaxCount)) return false;
  if (f.reading()) {
    const int32_t count = f.isObject() ? int32_t(f.size()) : 0;
    if (count > r.MaxCount) return false;
    r.RetCount = count;
  }
  for (int32_t i = 0; i < r.MaxCount; ++i) {
    T& record = r.Records[i];
    if (f.reading()) f.memberAt(i, record.Name).readInto(&record, TypeOf<T>);
    else if (record.Name[0]) Map(f.memberAt(i, record.Name), record);
  }
  return true;
}

}  // namespace Quorin
