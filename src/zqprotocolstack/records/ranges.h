// The range of values that a device accepts for a setting.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct ValueRange {
  float Max, Min;
  Given32 HasStep;
  float Step;
  Given32 HasDefault;
  float Default;
  uint8_t Reserved[16];
};
static_assert(sizeof(ValueRange) == 40);
void Map(Fields f, ValueRange& r);
void PacketRangeMaxMinDefaultStep(const ValueRange& r, Fields f);  // cuts off the fractions

struct ValueRangeNP {
  int32_t MaxN, MaxP, Min, Step;
  uint8_t Reserved[16];
};
static_assert(sizeof(ValueRangeNP) == 32);
void Map(Fields f, ValueRangeNP& r);

}  // namespace Quorin
