// The rules of analysis tasks. Each type of rule has a record that the caller fills, a Map that writes the record as
// the rule's member "Config", and a row in a table such as TaskPeopleRules. Some records and functions are shared with
// the rules of cameras, and are in config/rules/.
#pragma once
#include "config/rules/region_rule.h"

namespace Quorin {

const Registry<RuleType>& TaskRuleTypes();

// Writes the record `rule`. `type` is the code of the event type that the rule detects. Writes nothing if `rule` is
// null or if TaskRuleTypes() lacks this code.
void PacketTaskRuleByType(Fields config, uint32_t type, const void* rule);

// Maps a code that is sent by name. Doesn't write the code 0.
template <class Code> void MapNameIfAny(Fields f, const char* key, Code& code, Names names) {
  if (f.reading() || code) f(key, code, names);
}

template <class Point> struct TaskRuleRegion {  // the first members of many rules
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

// Maps an array. Writing leaves out the empty elements at its end.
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
