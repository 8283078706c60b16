// The code of an event type, for which the JSON has the name.
#pragma once
#include "Mapping/fields.h"
#include "Texts/dictionary.h"

namespace Quorin {

struct EventTypeCode {
  uint32_t value;  // 0 for an unknown name; 0 is written as "All"
};
inline void Map(Fields f, EventTypeCode& r) {
  if (f.reading()) r.value = EventTypeNameToCode(f.asText());
  else f.store(EventTypeCodeToName(r.value));
}

}  // namespace Quorin
