// Code that several record sets share.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

// Two JSON members have another name on some devices. `others` selects the members that are written with their other
// name.
struct RecordKeys : Context {
  enum : uint32_t { Suspects = 1, Ethnicity = 2 };  // the other names are "ArgXYF" and "CitizenIDEthnicity"

  explicit RecordKeys(uint32_t others) : Context{false, nullptr, &Family<RecordKeys>}, others(others) {}
  uint32_t others;

  static bool isOther(Fields f, uint32_t key) {
    const RecordKeys* keys = f.context().find<RecordKeys>();
    return keys && keys->others & key;
  }
};

// In the record, 1 is yes and 2 is no. In the JSON, 1 is yes and 0 is no. Any other JSON value reads as 0. Any other
// number in the record is not written.
void MapYesNo(Fields f, int32_t& r);

}  // namespace Quorin
