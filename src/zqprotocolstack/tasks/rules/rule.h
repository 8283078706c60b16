// The rules of analysis tasks. A type is a struct that the caller fills, a Map that writes it as the rule's "Config",
// and a row. Those that say the same as the rules of cameras (config/rules/) share their lines.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

const Registry<RuleType>& TaskRuleTypes();

// Writes a rule of any type. Without a structure, or for an unknown type, there is nothing to write.
void PacketTaskRuleByType(Fields config, uint32_t type, const void* rule);

// The name of a code other than 0.
template <class Code> void MapNameIfAny(Fields f, const char* key, Code& code, Names names) {
  if (f.reading() || code) f(key, code, names);
}

template <class Point> struct TaskRuleRegion {  // how many of them begin
  uint8_t Reserved1[4];
  int32_t DetectRegionNum;
  Point DetectRegion[20];
};

struct NET_EXCLUDE_REGION_INFO {
  CountOrNone PointsNum;
  Point16 Points[20];
};
static_assert(sizeof(NET_EXCLUDE_REGION_INFO) == 84);
void Map(Fields f, NET_EXCLUDE_REGION_INFO& r);
inline bool IsEmpty(const NET_EXCLUDE_REGION_INFO& r) { return !uint32_t(r.PointsNum); }

// A list without the empty ones at its end.
template <class T, size_t N, Counter Count> void MapFilled(Fields f, const char* key, T (&items)[N], Count& count) {
  uint32_t n = uint32_t(count) < N ? uint32_t(count) : N;
  while (f.writing() && n && IsEmpty(items[n - 1])) --n;
  f(key, items, n);
  if (f.reading()) count = n;
}

struct BehaviourRegion {
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};

}  // namespace Quorin
