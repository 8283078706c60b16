// An event type that devices tell by its name.
#pragma once
#include "Mapping/fields.h"
#include "Texts/dictionary.h"

namespace Quorin {

struct EventTypeCode {
  uint32_t value;  // 0 for a type that is not known
};
inline void Map(Fields f, EventTypeCode& r) {
  if (f.reading()) r.value = EventTypeNameToCode(f.asText());
  else f.store(EventTypeCodeToName(r.value));
}

}  // namespace Quorin
