// Maps the types of objects that X-ray machines recognise.
#pragma once
#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

// The names in XRayObjectTypeNames, but the code 0 has an empty name instead of "Unknow".
inline constexpr Names KnownObjectTypes = XRayObjectTypeNames.all + (sizeof "Unknow" - 1);

// Maps the name of a type. Reading a name of KnownObjectTypes sets `type` to its code and empties `text`. Reading any
// other name, also "Unknow", sets `type` to 0 and copies the name to `text`. Writing uses `text` only if `type` is 0.
template <size_t N> void MapObjectType(Fields f, const char* key, int32_t& type, char (&text)[N]) {
  if (f.reading() || type) f(key, type, KnownObjectTypes);
  if (!type) f(key, text);
  else if (f.reading()) text[0] = 0;
}

}  // namespace Quorin
