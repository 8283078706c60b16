// Some members have two copies in a record: one in a short field, and the whole one in a longer field that came later,
// with a flag that says which is written. Reading fills both. The whole one is written also while the short one is what
// was cut from it: so a record that was read loses nothing, and callers who know only the short field can change it.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

template <size_t N, size_t M> bool IsCutFrom(const char (&text)[N], const char (&whole)[M]) {
  const size_t length = strnlen(whole, M) < N - 1 ? strnlen(whole, M) : N - 1;
  return strnlen(text, N) == length && std::memcmp(text, whole, length) == 0;
}
template <class T> bool IsCutFrom(const T& item, const T& whole) {
  return std::memcmp(&item, &whole, sizeof item) == 0;
}
template <class T, size_t N, class Whole>
bool IsCutFrom(const T (&items)[N], uint32_t count, const Whole* wholes, uint32_t wholeCount) {
  if (count != (wholeCount < N ? wholeCount : N)) return false;
  for (uint32_t i = 0; i < count; ++i)
    if (!IsCutFrom(items[i], wholes[i])) return false;
  return true;
}

template <size_t N, size_t M>
void MapBoth(Fields f, Json::Name key, char (&text)[N], char (&whole)[M], bool writesWhole) {
  writesWhole = writesWhole || IsCutFrom(text, whole);
  if (f.reading() || writesWhole) f(key, whole);
  if (f.reading() || !writesWhole) f(key, text);
}
template <class T, size_t N, Counter Count, class Whole, size_t M, Counter WholeCount, class... AndNames>
void MapBoth(Fields f, Json::Name key, T (&items)[N], Count& count, Whole (&wholes)[M], WholeCount& wholeCount,
             bool writesWhole, AndNames... names) {
  writesWhole = writesWhole || (f.writing() && IsCutFrom(items, uint32_t(count), wholes, uint32_t(wholeCount)));
  if (f.reading() || writesWhole) f(key, wholes, wholeCount, names...);
  if (f.reading() || !writesWhole) f(key, items, count, names...);
}

}  // namespace Quorin
