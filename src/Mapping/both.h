// Some members have two copies in a record: one in a short field, and the whole one in a longer field that came later,
// with a flag that says which is written. Reading fills both. Callers who know only the short one can change it; while
// it is as it was read the whole one is written, so that nothing is lost.
#pragma once
#include <algorithm>

#include "Mapping/fields.h"
#include "Utils/text.h"

namespace Quorin {

// Tells whether the short copy was changed. Reading leaves a sum of it near the end of the whole one, where that is not
// in use. The short one also tells nothing new when it is the beginning of the whole one.
class ShortCopy {
 public:
  template <size_t N, size_t M> ShortCopy(const char (&text)[N], const char (&whole)[M])
      : place_(strnlen(whole, M) + sizeof sum_ + 1 < M ? whole + M - 1 - sizeof sum_ : nullptr) {
    char beginning[N];
    CopyText(whole, beginning);
    Add(text, strnlen(text, N), sum_), Add(beginning, std::strlen(beginning), beginning_);
  }
  template <class T, size_t N, class Whole>
  ShortCopy(const T (&items)[N], uint32_t count, const Whole* wholes, uint32_t wholeCount, uint32_t room = 0)
      : place_(wholeCount * sizeof(Whole) + sizeof sum_ <= room * sizeof(Whole)
                   ? reinterpret_cast<const char*>(wholes + room) - sizeof sum_
                   : nullptr) {
    Add(items, std::min<size_t>(count, N) * sizeof(T), sum_);
    for (uint32_t i = 0; i < wholeCount && i < N; ++i)
      if constexpr (__is_same(T, Whole)) {
        Add(&wholes[i], sizeof(T), beginning_);
      } else {
        T cut;
        CopyText(wholes[i], cut);
        Add(cut, sizeof cut, beginning_);
      }
  }

  void remember() const {
    if (place_) std::memcpy(const_cast<char*>(place_), &sum_, sizeof sum_);
  }
  uint32_t remembered() const {  // 0 when there is none
    uint32_t sum = 0;
    if (place_) std::memcpy(&sum, place_, sizeof sum);
    return sum;
  }
  bool isAsRemembered() const { return !remembered() || sum_ == remembered(); }
  bool isAsRead() const { return sum_ == beginning_ || sum_ == remembered(); }
  bool wasChanged() const { return remembered() && !isAsRead(); }  // since it was read

 private:
  static void Add(const void* bytes, size_t size, uint32_t& sum) {
    for (size_t i = 0; i < size; ++i) sum = (sum ^ static_cast<const uint8_t*>(bytes)[i]) * 16777619;
  }

  uint32_t sum_ = 2166136261, beginning_ = 2166136261;
  const char* place_;  // of the sum that is left behind
};

template <size_t N, size_t M>
void MapBoth(Fields f, Json::Name key, char (&text)[N], char (&whole)[M], bool writesWhole) {
  if (f.reading()) f(key, text), f(key, whole), ShortCopy(text, whole).remember();
  else if (!f.isUnknown(whole) && (writesWhole || ShortCopy(text, whole).isAsRead())) f(key, whole);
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
  if (f.reading()) f(key, items, count, names...), f(key, wholes, wholeCount, names...);
  const ShortCopy copy(items, uint32_t(count), wholes, uint32_t(wholeCount), M);
  if (f.reading()) return copy.remember();
  writesWhole = writesWhole || copy.isAsRead();
  if (writesWhole || (uint32_t(count) >= N && uint32_t(wholeCount) > N)) f(key, wholes, wholeCount, names...);
  if (!writesWhole) f(key, items, count, names...);
}

// The same where reading sets the flag, which then tells something only of a record that was not read. That may have a
// whole text from one that was.
template <class Flag, size_t N, size_t M>
void MapEither(Fields f, Json::Name key, char (&text)[N], char (&whole)[M], Flag& isWhole) {
  MapBoth(f, key, text, whole, isWhole && (!text[0] || !ShortCopy(text, whole).remembered()));
  if (f.reading()) isWhole = true;
}
template <class Flag, class T, size_t N, Counter Count, class Whole, size_t M, Counter WholeCount, class... AndNames>
void MapEither(Fields f, Json::Name key, T (&items)[N], Count& count, Whole (&wholes)[M], WholeCount& wholeCount,
               Flag& isWhole, AndNames... names) {
  const ShortCopy copy(items, uint32_t(count), wholes, uint32_t(wholeCount), M);
  MapBoth(f, key, items, count, wholes, wholeCount, isWhole && !copy.remembered(), names...);
  if (f.reading()) isWhole = true;
}

}  // namespace Quorin
