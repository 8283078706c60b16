// The kinds of objects that X-ray machines know, in the settings, searches and statistics about them.
#pragma once
#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

inline constexpr Names KnownObjectTypes = XRayObjectTypeNames.all + (sizeof "Unknow" - 1);  // 0 is ""

// The text is for a kind without a number, which is 0 then.
template <size_t N> void MapObjectType(Fields f, const char* key, int32_t& type, char (&text)[N]) {
  if (f.reading() || type) f(key, type, KnownObjectTypes);
  if (!type) f(key, text);
  else if (f.reading()) text[0] = 0;
}

}  // namespace Quorin
