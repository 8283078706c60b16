/*
 * Fills the gate record from the fields of a message and enters its type in an event table under
 * number 24. Map lets MapVehicleEvent do the common part first, then lays the gate's own fields
 * over the result and hands the TrafficCar part to MapCar. The order counts: MapCar falls back on
 * what is already in Vehicle, and the limits and lane it finds replace those set before.
 */
#include "zqprotocolstack/events/traffic_gate.h"

#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFICGATE_INFO::Card& r) { f("CardNumber", r.CardNumber); }

// The bit is the name's place in the list, counted from 0: Overspeed and UnderSpeed give bits 2
// and 3, so 4 | 8 = 12. A field that is no array gives 0, and a repeated name changes nothing.
static uint32_t BreakingOf(Fields f) {
  uint32_t mask = 0;
  for (int i = 0; f.isArray() && i < int(f.size()); ++i) {
    int32_t bit;
    f[i].name(bit, AnyCase("Retrograde,Overline,Overspeed,Underpeed,RunRedLight,Passing,OverYellowLine,"
                           "WrongRunningRoute,YellowVehicleInRoute,UnderSpeed")
                       .unknown(32));
    // Place 9 is a second spelling of place 3, so both end in the same bit.
    if (bit == 9) bit = 3;
    // An unknown name comes out as 32. Shifting a 32-bit value that far is undefined, so it is
    // left out of the mask.
    if (bit < 32) mask |= 1u << bit;
  }
  return mask;
}

static void MapCar(Fields f, DEV_EVENT_TRAFFICGATE_INFO& r) {
  f("RoadwayNo", r.RoadwayNo);
  f("ViolationDesc", r.ViolationDesc);
  f.all("DrivingDirection", r.DrivingDirection);
  f("SnapshotMode", r.SnapshotMode);
  f("ViolationCode", r.ViolationCode);
  f("VehicleLength", r.VehicleLength);
  // The fallback needs Vehicle.Category, so MapVehicleEvent must have run before.
  if (f.has("VehicleSize")) f("VehicleSize", r.VehicleSize);
  else CopyText(r.Vehicle.Category, r.VehicleSize);
  f.ifPresent("PlateNumber", r.Object.Text);
  f.ifPresent("PlateType", r.Object.Category);
  MapColorName(f["PlateColor"], r.Object.MainColor, r.Object.HasMainColor);
  MapColorName(f["VehicleColor"], r.Vehicle.MainColor, r.Vehicle.HasMainColor);
  CorrectGroup(f, r.FileInfo);
  f.ifPresent("LowerSpeedLimit", r.LowerSpeedLimit);
  f.ifPresent("UpperSpeedLimit", r.UpperSpeedLimit);
  f.ifPresent("Lane", r.Lane);
  f("OverSpeedMargin", r.OverSpeedMargin);
  f("UnderSpeedMargin", r.UnderSpeedMargin);
  f("MachineName", r.MachineName);
  f("MachineAddress", r.MachineAddress);
  f("MachineGroup", r.MachineGroup);
  f.all("Redundance", r.Redundance);
  f("DeviceAddress", r.DeviceAddress);
  f("ActualShutter", r.ActualShutter);
  f("ActualGain", r.ActualGain);
  // Set before the read, since ifPresent leaves the value alone when the field is absent.
  r.Direction = 8;
  f.ifPresent("Direction", r.Direction);
  f("DefendCode", r.DefendCode);
  f("TrafficBlackListID", r.TrafficBlackListID);
}

void Map(Fields f, DEV_EVENT_TRAFFICGATE_INFO& r) {
  MapVehicleEvent(f, r);
  int32_t barrier = 0;
  f("OpenStrobeState", barrier, StrobeStateNames);
  r.Common.Barrier = uint32_t(barrier);
  f("LightState", r.LightState);
  // A list shorter than two leaves the limits as they were. With [40, 80] here and an
  // UpperSpeedLimit of 60 in TrafficCar, the record ends with 40 and 60.
  if (const Fields limit = f["SpeedLimit"]; limit.isArray() && limit.size() > 1) {
    r.LowerSpeedLimit = limit[0].asInt();
    r.UpperSpeedLimit = limit[1].asInt();
  }
  r.Breaking = BreakingOf(f["Breaking"]);
  f["ManualSnap"]("SerialNo", r.SerialNo);
  f.ifPresent("SnapTimes", r.FileInfo.CountInGroup);
  f("SnapFlag", r.SnapFlag);
  f("RedLightMargin", r.RedLightMargin);
  f("SpeedingPercentage", r.SpeedingPercentage);
  f("UnderSpeedingPercentage", r.UnderSpeedingPercentage);
  f.ifPresent("RedLightUTC", r.RedLightUTC);
  // Goes into the struct that the line above fills, so it has to come second.
  f.ifPresent("RedLightUTCMS", r.RedLightUTC.Millisecond);
  if (f.has("TrafficCar")) MapCar(f["TrafficCar"], r);
  f("CardInfo", r.CardInfo, r.CardInfoNum);
  f("VehicleDirection", r.VehicleDirection, ",Head,Tail,VehBodySide");
  CopyText(EventOf(f).FilePath, r.FilePath);
}

extern const Rows<EventType> TrafficGateEvents = {{24, TypeOf<DEV_EVENT_TRAFFICGATE_INFO>}};

}  // namespace Quorin
