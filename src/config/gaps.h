// Lists with gaps, as platform servers send them: each entry keeps its place, and those that say something are counted.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// at(i) is an entry. It counts when it has the member `told`, or without such a name when it is there at all.
template <class T, size_t N, class At> void ReadWithGaps(T (&items)[N], int32_t& count, const char* told, At at) {
  count = 0;
  for (int i = 0; i < int(N); ++i) {
    const Fields entry = at(i);
    MapAny<T>(entry, &items[i]);
    count += told ? entry.has(told) : !entry.isNull();
  }
}

}  // namespace Quorin
