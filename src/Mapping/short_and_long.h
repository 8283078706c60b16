// Some records hold a string or an array twice: in a short field, where it may be cut, and in a longer one. Mostly
// there is also a flag: the caller sets it after changing the long field, and clears it after changing the short one.
//
// Reading fills both fields. Writing takes the long field if `writesLong` (mostly the flag) is true, or if the short
// field still is the beginning of the long one. Otherwise, and for an older record without the long field, writing
// takes the short field.
#pragma once
#include <algorithm>
#include <cstring>

#include "Mapping/fields.h"
#include "Utils/text.h"

namespace Quorin {

// Returns whether the short string is the long one, cut by CopyText if necessary.
template <size_t N, size_t M> bool IsBeginningOf(const char (&string)[N], const char (&longString)[M]) {
  char beginning[N];
  CopyText(longString, beginning);
  return std::strncmp(string, beginning, N) == 0;
}
// Returns whether the short array is the long one, cut if necessary.
template <class T, size_t N, class Long>
bool IsBeginningOf(const T (&items)[N], uint32_t count, const Long* longItems, uint32_t longCount) {
  if (count != std::min<uint32_t>(longCount, N)) return false;
  if constexpr (__is_same(T, Long)) {
    return std::memcmp(items, longItems, count * sizeof(T)) == 0;
  } else {
    return std::equal(items, items + count, longItems,
                      [](auto& item, auto& longItem) { return IsBeginningOf(item, longItem); });
  }
}

// Maps a string.
template <size_t N, size_t M>
void MapShortAndLong(Fields f, Json::Name key, char (&string)[N], char (&longString)[M], bool writesLong) {
  if (f.reading()) {
    f(key, string);
    f(key, longString);
  } else if (!f.isBeyondRecord(longString) && (writesLong || IsBeginningOf(string, longString))) {
    f(key, longString);
  } else {
    f(key, string);
  }
}

// Maps an array. If the short array is written and is full, the rest of the long array is written behind it.
template <class T, size_t N, Counter Count, class Long, size_t M, Counter LongCount, class... AndNames>
void MapShortAndLong(Fields f, Json::Name key, T (&items)[N], Count& count, Long (&longItems)[M], LongCount& longCount,
                     bool writesLong, AndNames... names) {
  if (f.reading()) {
    f(key, items, count, names...);
    f(key, longItems, longCount, names...);
    return;
  }
  writesLong = writesLong || IsBeginningOf(items, uint32_t(count), longItems, uint32_t(longCount));
  const bool hasMore = uint32_t(count) >= N && uint32_t(longCount) > N;
  if (writesLong || hasMore) f(key, longItems, longCount, names...);
  if (writesLong) return;
  f(key, items, count, names...);
  if constexpr (!__is_same(T, Long)) {
    // The strings in the short array may be cut. If the long array has a string that would be cut to the same one,
    // write that whole string instead.
    const uint32_t all = std::min(uint32_t(longCount), uint32_t(M));
    for (uint32_t i = 0; i < std::min(uint32_t(count), uint32_t(N)); ++i) {
      const auto isOfThis = [&](const Long& longItem) { return IsBeginningOf(items[i], longItem); };
      const bool isAtSameIndex = i < all && isOfThis(longItems[i]);
      auto* const found = isAtSameIndex ? &longItems[i] : std::find_if(longItems, longItems + all, isOfThis);
      if (found != longItems + all) Map(f[key][int(i)], *found);
    }
  }
}

// These functions do what MapShortAndLong does. Reading also sets `isLong`, unless the member is missing or null.
template <class Flag, size_t N, size_t M>
void MapShortAndLongFlagged(Fields f, Json::Name key, char (&string)[N], char (&longString)[M], Flag& isLong) {
  MapShortAndLong(f, key, string, longString, isLong);
  if (f.reading() && f.has(key)) isLong = true;
}
template <class Flag, class T, size_t N, Counter Count, class Long, size_t M, Counter LongCount, class... AndNames>
void MapShortAndLongFlagged(Fields f, Json::Name key, T (&items)[N], Count& count, Long (&longItems)[M],
                            LongCount& longCount, Flag& isLong, AndNames... names) {
  MapShortAndLong(f, key, items, count, longItems, longCount, isLong, names...);
  if (f.reading() && f.has(key)) isLong = true;
}

// Sets the first elements of an array to null. Call it before writing a short array of records over the beginning of
// the long array. Otherwise a member that is left out now would keep its value from the long array.
inline void StoreNulls(Fields f, uint32_t count) {
  for (uint32_t i = 0; i < count; ++i) f[int(i)].storeNull();
}

}  // namespace Quorin
