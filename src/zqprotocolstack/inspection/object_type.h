// Maps the types of objects that X-ray machines recognise.
#pragma once
#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

// XRayObjectTypeNames with an empty name instead of "Unknow" for 0.
inline constexpr Names KnownObjectTypes = XRayObjectTypeNames.all + (sizeof "Unknow" - 1);

// Maps the name of a type. `type` is its code in XRayObjectTypeNames. If the name has no code, `type` is 0 and `text`
// contains the name; otherwise `text` is empty.
template <size_t N> void MapObjectType(Fields f, const char* key, int32_t& type, char (&text)[N]) {
  if (f.reading() || type) f(key, type, KnownObjectTypes);
  if (!type) f(key, text);
  else if (f.reading()) text[0] = 0;
}

}  // namespace Quorin
