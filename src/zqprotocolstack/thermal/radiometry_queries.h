// The current or recorded temperatures of a rule, a point or a region, and the capabilities of a thermal camera. The
// library has no request classes for these records; applications define their own classes (zqprotocolstack/request.h).
//
// Type is a code of MeterTypeNames, and TemperatureUnit a code of TemperatureUnitNames (config/media/thermometry.h),
// unless a comment lists the values.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/records/ranges.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct RadiometryTemperInfo {
  int32_t Type, TemperatureUnit;
  float TemperAver, TemperMax, TemperMin, TemperMid, TemperStd;
  PointU16 TemperMaxPoint, TemperMinPoint;
};
static_assert(sizeof(RadiometryTemperInfo) == 36);
void Map(Fields f, RadiometryTemperInfo& r);
template <Key key> struct RadiometryTemperReply {
  uint32_t dwSize;
  RadiometryTemperInfo Info;
};
template <Key key> void Map(Fields f, RadiometryTemperReply<key>& r) { f(key.name, r.Info); }
using PointTempInfoReply = RadiometryTemperReply<"pointTempInfo">;
using TempInfoReply = RadiometryTemperReply<"TempInfo">;

struct RadiometryQueryCondition {
  int32_t PresetId, RuleId, Type;
  char Name[64];
  int32_t channel;
};
static_assert(sizeof(RadiometryQueryCondition) == 80);
struct RadiometryTemperQuery {
  uint32_t dwSize;
  RadiometryQueryCondition condition;
};
void Map(Fields f, RadiometryTemperQuery& r);
struct RadiometryPointQuery {
  uint32_t dwSize;
  int32_t Reserved;
  Point16 coordinate;
};
void Map(Fields f, RadiometryPointQuery& r);

struct RadiometryRegionQuery {
  uint32_t dwSize;
  int32_t Channel, PolygonNum;
  Point16 Polygon[8];
};
void Map(Fields f, RadiometryRegionQuery& r);
struct RegionTempInfo {
  uint32_t dwSize;
  int32_t TemperatureUnit;  // 0 centigrade, 1 fahrenheit; -1 any other or missing
  int32_t TemperAver, TemperMax, TemperMin;
  uint16_t TemperMaxPoint[2], TemperMinPoint[2];
};
void Map(Fields f, RegionTempInfo& r);

struct RadiometryCaps {
  uint32_t dwSize;
  uint32_t MaxNum, Spots, Lines, MaxAreas;
  uint8_t Reserved[32];
  uint32_t MaxPresets;
  uint32_t MeterTypes;  // bit 0 other types, bit 1 spots, bit 2 lines, bit 3 areas
  ValueRange ObjectEmissivity, ObjectDistanceMeter, ReflectedTemperature, RelativeHumidity, AtmosphericTemperature;
  int32_t MinPeriod;
  float MaxTemp, MinTemp;
};
static_assert(sizeof(RadiometryCaps) == 272);
void Map(Fields f, RadiometryCaps& r);
struct RadiometryCapsName {};  // requests all capabilities
void Map(Fields f, RadiometryCapsName& r);

// A search for recorded temperatures has three steps: start, read a page, stop. The token identifies the search.
struct TemperStatFindCondition {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  int32_t Type, channel, Period;
};
void Map(Fields f, TemperStatFindCondition& r);
using TemperFindStart = SizedStartedSearch<int32_t>;
struct TemperFindNext {
  uint32_t dwSize;
  int32_t token, beginNumber, count;
};
void Map(Fields f, TemperFindNext& r);
struct TemperFindToken {
  uint32_t dwSize;
  int32_t token;
};
void Map(Fields f, TemperFindToken& r);

struct TemperQueryItem {
  DateTime Time;
  int32_t PresetId, RuleId;
  char Name[64];
  Point16 FirstCoordinate;
  int32_t channel, Type, TemperatureUnit;
  float TemperAve, TemperMax, TemperMin;
  uint8_t Reserved1[72];
  Point16 Coordinate[8];
  int32_t CoordinateNum;
  uint8_t Reserved2[220];
};
static_assert(sizeof(TemperQueryItem) == 452);
struct TemperFindReply {
  uint32_t dwSize;
  int32_t found;  // the count that the device sends; it may be more than 32
  TemperQueryItem info[32];
};
void Map(Fields f, TemperFindReply& r);
struct TemperQueryItemB {
  DateTime Time;
  int32_t PresetId, RuleId;
  int32_t Type;  // 1 spot, 2 area, 3 line
  char Name[64];
  Point16 Coordinate[8];
  int32_t channel, TemperatureUnit;
  float TemperAve, TemperMax, TemperMin;
  uint8_t Reserved[384];
};
static_assert(sizeof(TemperQueryItemB) == 536);
struct TemperQueryInfoList {
  int32_t infoNum;
  TemperQueryItemB info[32];
};
void Map(Fields f, TemperQueryInfoList& r);

}  // namespace Quorin
