// Some members have two copies in a record: one in a short field, and the whole one in a longer field that came later,
// with a flag that says that the whole one counts. Reading fills both. Without the flag, too, the whole one is written
// while the short one is just its beginning: so a record that was read loses nothing.
#pragma once
#include <algorithm>
#include <cstring>

#include "Mapping/fields.h"
#include "Utils/text.h"

namespace Quorin {

template <size_t N, size_t M> bool IsBeginning(const char (&text)[N], const char (&whole)[M]) {
  char beginning[N];
  CopyText(whole, beginning);
  return std::strncmp(text, beginning, N) == 0;
}
template <class T, size_t N, class Whole>
bool IsBeginning(const T (&items)[N], uint32_t count, const Whole* wholes, uint32_t wholeCount) {
  if (count != std::min<uint32_t>(wholeCount, N)) return false;
  if constexpr (__is_same(T, Whole)) return std::memcmp(items, wholes, count * sizeof(T)) == 0;
  else
    return std::equal(items, items + count, wholes, [](auto& item, auto& whole) { return IsBeginning(item, whole); });
}

template <size_t N, size_t M>
void MapBoth(Fields f, Json::Name key, char (&text)[N], char (&whole)[M], bool writesWhole) {
  if (f.reading()) f(key, text), f(key, whole);
  else if (!f.isUnknown(whole) && (writesWhole || IsBeginning(text, whole))) f(key, whole);
  else f(key, text);
}
// Before a short list is written over the beginning of the whole one: nothing of that stays.
inline void ClearFirst(Fields f, uint32_t count) {
  for (uint32_t i = 0; i < count; ++i) f[int(i)].storeNull();
}
// What the whole list has beyond a full short one stays.
template <class T, size_t N, Counter Count, class Whole, size_t M, Counter WholeCount, class... AndNames>
void MapBoth(Fields f, Json::Name key, T (&items)[N], Count& count, Whole (&wholes)[M], WholeCount& wholeCount,
             bool writesWhole, AndNames... names) {
  if (f.reading()) return f(key, items, count, names...), f(key, wholes, wholeCount, names...);
  writesWhole = writesWhole || IsBeginning(items, uint32_t(count), wholes, uint32_t(wholeCount));
  if (writesWhole || (uint32_t(count) >= N && uint32_t(wholeCount) > N)) f(key, wholes, wholeCount, names...);
  if (writesWhole) return;
  f(key, items, count, names...);
  if constexpr (!__is_same(T, Whole)) {  // an entry that is just the beginning of a whole one is that one
    const uint32_t all = std::min(uint32_t(wholeCount), uint32_t(M));
    for (uint32_t i = 0; i < std::min(uint32_t(count), uint32_t(N)); ++i) {
      const auto isThis = [&](const Whole& whole) { return IsBeginning(items[i], whole); };
      auto* const whole = i < all && isThis(wholes[i]) ? &wholes[i] : std::find_if(wholes, wholes + all, isThis);
      if (whole != wholes + all) Map(f[key][int(i)], *whole);
    }
  }
}

// The same where reading sets the flag, if there is something to read.
template <class Flag, size_t N, size_t M>
void MapEither(Fields f, Json::Name key, char (&text)[N], char (&whole)[M], Flag& isWhole) {
  MapBoth(f, key, text, whole, isWhole);
  if (f.reading() && f.has(key)) isWhole = true;
}
template <class Flag, class T, size_t N, Counter Count, class Whole, size_t M, Counter WholeCount, class... AndNames>
void MapEither(Fields f, Json::Name key, T (&items)[N], Count& count, Whole (&wholes)[M], WholeCount& wholeCount,
               Flag& isWhole, AndNames... names) {
  MapBoth(f, key, items, count, wholes, wholeCount, isWhole, names...);
  if (f.reading() && f.has(key)) isWhole = true;
}

}  // namespace Quorin
