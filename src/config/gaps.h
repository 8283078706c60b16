// Reads arrays that may have gaps: each element keeps its index, and missing elements aren't counted.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// Reads at(i) into items[i], for each index of `items`. Sets `count` to the number of these values that have the member
// `required`. If `required` is null, counts the values that aren't null.
template <class T, size_t N, class At> void ReadWithGaps(T (&items)[N], int32_t& count, const char* required, At at) {
  count = 0;
  for (int i = 0; i < int(N); ++i) {
    const Fields entry = at(i);
    MapAny<T>(entry, &items[i]);
    count += required ? entry.has(required) : !entry.isNull();
  }
}

}  // namespace Quorin
