// What the records that devices keep have in common.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

// Some devices have other words for two members. A request to one of them says so in its context.
struct RecordKeys : Context {
  enum : uint32_t { Suspects = 1, Ethnicity = 2 };  // "ArgXYF", "CitizenIDEthnicity"

  explicit RecordKeys(uint32_t others) : Context{false, nullptr, &Family<RecordKeys>}, others(others) {}
  uint32_t others;

  static bool isOther(Fields f, uint32_t key) {
    const RecordKeys* keys = f.context().find<RecordKeys>();
    return keys && keys->others & key;
  }
};

void MapYesNo(Fields f, int32_t& r);  // 1 for the number 1, 2 for the number 0, 0 for none

}  // namespace Quorin
