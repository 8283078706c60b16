#include "config/traffic/snapshot_lanes.h"

#include <cstring>

#include "Mapping/fields.h"
#include "Utils/text.h"

namespace Quorin {

static void Map(Fields f, DetectorCoilConfig& r) {
  f("DelayFlashID", r.DelayFlashID);
  f("FlashSerialNum", r.FlashSerialNum);
  f("FlashSerialNum2", r.FlashSerialNum2);
  f("FlashSerialNum3", r.FlashSerialNum3);
  f("RedDirection", r.RedDirection);
  f("TriggerMode", r.TriggerMode);
}
static void Map(Fields f, CoilMapEntry& r) {
  f("PhyCoilID", r.PhyCoilID);
  f("LogicCoilID", r.LogicCoilID);
}

// In the JSON, "DrivingDirection1" has all strings, and "DrivingDirection" has the first one as a number: 0 for
// "Approach", 1 for "Leave" and for any other string. Reading uses this number only if "DrivingDirection1" has no first
// string.
static void MapDrivingDirection(Fields f, char (&texts)[3][256]) {
  const Fields all = f["DrivingDirection1"];
  if (f.writing()) f["DrivingDirection"].store(int32_t(StrNCaseCompare(texts[0], "Approach", sizeof texts[0]) != 0));
  else if (f.has("DrivingDirection")) std::strcpy(texts[0], f["DrivingDirection"].asInt() ? "Leave" : "Approach");
  for (int i = 0; i < 3; ++i)
    if (f.writing() || !all[i].isNull()) Map(all[i], texts[i]);
}

void Map(Fields f, TrafficSnapshotDetector& r) {
  f("Enable", r.Enable);
  f("DetectBreaking", r.DetectBreaking);
  f("MaskRetrograde", r.MaskRetrograde);
  f.all("CoilConfig", r.CoilConfig);
  f("RoadType", r.RoadType);
  f("SnapMode", r.SnapMode);
  f("DelayMode", r.DelayMode);
  f("DelayTime", r.DelayTime);
  f("TriggerMode", r.TriggerMode);
  f("ErrorRange", r.ErrorRange);
  f("SpeedCorrection", r.SpeedCorrection);
  f.exactly("YellowSpeedLimit", r.YellowSpeedLimit);
  const Fields direction = f["Direction"];
  if (f.writing() || direction.size() == 2) {
    direction[0].name(r.Obverse, AnyCase(",Obverse"));
    direction[1].name(r.Reverse, AnyCase(",Reverse"));
  }
  f("RoadwayNumber", r.RoadwayNumber);
  f("CustomParkNo", r.CustomParkNo);
  MapDrivingDirection(f, r.DrivingDirection);
  f("RoadwayDirection", r.RoadwayDirection);
  f("RedLightCardNum", r.RedLightCardNum);
  f("CoilsNumber", r.CoilsNumber);
  f("OperationType", r.OperationType);
  f("CoilsWidth", r.CoilsWidth);
  f.all("CoilsDistance", r.CoilsDistance);
  f("SpeedLimitForSize", r.SpeedLimitForSize);
  f.all("SmallCarSpeedLimit", r.SmallCarSpeedLimit);
  f.all("BigCarSpeedLimit", r.BigCarSpeedLimit);
  f("OverPercentage", r.OverPercentage);
  f("OverSpeedMargin", r.OverSpeedMargin);
  f("BigCarOverSpeedMargin", r.BigCarOverSpeedMargin);
  f("UnderSpeedMargin", r.UnderSpeedMargin);
  f("BigCarUnderSpeedMargin", r.BigCarUnderSpeedMargin);
  f("CoilsMap", r.CoilsMap, r.CoilsMapNum);
}

}  // namespace Quorin
