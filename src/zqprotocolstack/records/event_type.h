// The code of an event type. The JSON has the name of the type.
#pragma once
#include "Mapping/fields.h"
#include "Texts/dictionary.h"

namespace Quorin {

struct EventTypeCode {
  uint32_t value;  // 0 for an unknown type
};
inline void Map(Fields f, EventTypeCode& r) {
  if (f.reading()) r.value = EventTypeNameToCode(f.asText());
  else f.store(EventTypeCodeToName(r.value));
}

}  // namespace Quorin
