/*
 * Turns the JSON of five events about passing vehicles into fixed C structs. PassageEvents links
 * the name of an event to its struct, and the Map overload for that struct does the reading. Each
 * of the five overloads first calls a shared mapper such as MapVehicleEvent, then reads what its
 * own event adds. Later reads may replace values from earlier ones, so the order of the calls is
 * part of the result.
 */
#include "zqprotocolstack/events/vehicles/passages.h"

#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

// Not static, because the template MapJunction in the header needs it wherever it is instantiated.
void Map(Fields f, JunctionCard& r) { f("CardNumber", r.CardNumber); }

// The position of a name in the list is its bit, so ["RunRedLight", "TrafficJam"] gives 1 | 16 =
// 17. The mask is cleared first and stays 0 if the field isn't an array. A repeated name sets the
// same bit again and changes nothing. New names belong at the end, or the bits of the others
// shift.
void MapOffences(Fields f, uint32_t& mask) {
  mask = 0;
  for (int i = 0; f.isArray() && i < int(f.size()); ++i) {
    int32_t bit;
    f[i].name(bit,
              AnyCase("RunRedLight,WrongLane,Retrograde,U-Trun,TrafficJam,TrafficIdle,Overline").readUnknownAs(32));
    // An unknown name arrives as 32 and is skipped; shifting a 32-bit value by 32 would be
    // undefined.
    if (bit < 32) mask |= 1u << bit;
  }
}

static void Map(Fields f, DEV_EVENT_TRAFFICCONTROL_INFO& r) {
  MapSceneEvent(f, r);
  f["Custom"]("GPS", r.GPS);
}

using Junction = DEV_EVENT_TRAFFIC_JUNCTION_INFO;

static void MapVehicle(Fields f, Junction& r) {
  const Fields plates = f["PlateInfo"];
  plates("FrontPlateNumber", r.FrontPlate.Number);
  plates("FrontPlateColor", r.FrontPlate.Color, NonMotorPlateColorNames);
  plates("BackPlateNumber", r.BackPlate.Number);
  plates("BackPlateColor", r.BackPlate.Color, NonMotorPlateColorNames);
  f.inRange("VehiclePosture", r.VehiclePosture, 0, 3, 0);
  f("VehicleSignConfidence", r.VehicleSignConfidence);
  f("CategoryConfidence", r.CategoryConfidence);
  f.inRange("CarDrivingDirection", r.CarDrivingDirection, 0, 2, 0);
  f.inRange("VehicleAction", r.VehicleAction, 0, 2, 0);
  // strcasecmp returns 0 for a match, so the extra fields are read only if the type is "Vehicle"
  // in upper or lower case. The test looks at the struct and not at the JSON, so r.Vehicle must be
  // filled before this function is called.
  if (strcasecmp(r.Vehicle.ObjectType, "Vehicle")) return;
  const Fields extra = f["Vehicle"]["VehicleExtra"];
  extra.strict("MuckHide", r.VehicleExtra.MuckHide);
  extra.strict("CarryType", r.VehicleExtra.CarryType);
  extra("HumanNum", r.VehicleExtra.HumanNum);
  extra("Direction", r.VehicleExtra.Direction);
}

// MapJunction must come first: the lines below test or complete what it has put into Class,
// Vehicle and Custom.
void Map(Fields f, Junction& r) {
  MapJunction(f, r);
  r.HasSceneImage = f.has("SceneImage");
  if (f.has("Class") && !r.Class) r.Class = 6;  // an unknown class becomes 6, "Traffic"
  f.ifPresent("Object", r.FullObject);
  // MapJunction has already read "Custom" and the offset and length of the feature into r.Custom;
  // this adds the one part of "CbirFeature" that it leaves out.
  f["CbirFeature"]("FeatureEnc", r.Custom.featureEnc);
  MapVehicle(f, r);
  // The same JSON array is read into two layouts that share one counter, so both reads must keep
  // using the same key.
  f("Objects", r.pstObjects, r.ObjectsNum);
  f("Objects", r.pstuObjectsEx2, r.ObjectsNum);
  CopyPictures(f, r.HeaderPictures, r.HeaderPicturesNum);
  // Without a header, RecordFile and Transfer keep the values they had.
  if (const PictureNotificationHeader* const header = EventOf(f).Header) {
    CopyText(header->RecordFile, r.RecordFile);
    r.Transfer = header->Transfer;
  }
  f["Extension"]("EventLongID", r.EventLongID);
  f("AlarmCompliance", r.AlarmCompliance);
  f("PresetID", r.PresetID);
  f("FeatureVersion", r.FeatureVersion);
  f("DetectMode", r.DetectMode);
  f("SourceID", r.SourceID);
  f("DirectionStatsResult", r.DirectionStatsResult);
  f("EventUUID", r.EventUUID);
}

static void Map(Fields f, DEV_EVENT_TRAFFICGATE_INFO::Card& r) { f("CardNumber", r.CardNumber); }

// Works like MapOffences but with another order of bits: "RunRedLight" is bit 4 here and bit 0
// there, so the two masks can't be compared. For example, ["Overspeed", "UnderSpeed"] gives 4 | 8
// = 12, as the second name moves from 9 to bit 3.
static uint32_t BreakingOf(Fields f) {
  uint32_t mask = 0;
  for (int i = 0; f.isArray() && i < int(f.size()); ++i) {
    int32_t bit;
    f[i].name(bit, AnyCase("Retrograde,Overline,Overspeed,Underpeed,RunRedLight,Passing,OverYellowLine,"
                           "WrongRunningRoute,YellowVehicleInRoute,UnderSpeed")
                       .readUnknownAs(32));
    if (bit == 9) bit = 3;  // "UnderSpeed" means the same as "Underpeed"
    if (bit < 32) mask |= 1u << bit;
  }
  return mask;
}

// Here f is the object "TrafficCar". The plate, the limits and the lane may already have values
// from the event itself, so they are replaced only if the key is present.
static void MapCar(Fields f, DEV_EVENT_TRAFFICGATE_INFO& r) {
  f("RoadwayNo", r.RoadwayNo);
  f("ViolationDesc", r.ViolationDesc);
  f.all("DrivingDirection", r.DrivingDirection);
  f("SnapshotMode", r.SnapshotMode);
  f("ViolationCode", r.ViolationCode);
  f("VehicleLength", r.VehicleLength);
  // Without a size of its own, the vehicle gets its category as the size, so r.Vehicle must be
  // filled by now.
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
  // The default has to be set before the read, which leaves it alone if the key is missing.
  r.Direction = 8;
  f.ifPresent("Direction", r.Direction);
  f("DefendCode", r.DefendCode);
  f("TrafficBlackListID", r.TrafficBlackListID);
}

static void Map(Fields f, DEV_EVENT_TRAFFICGATE_INFO& r) {
  MapVehicleEvent(f, r);
  // The name table writes a signed code, so a local variable takes it before the cast to the
  // unsigned field.
  int32_t barrier = 0;
  f("OpenStrobeState", barrier, StrobeStateNames);
  r.Common.Barrier = uint32_t(barrier);
  f("LightState", r.LightState);
  // Comes before MapCar, whose "LowerSpeedLimit" and "UpperSpeedLimit" take precedence over this
  // pair.
  MapSpeedLimit(f["SpeedLimit"], r.LowerSpeedLimit, r.UpperSpeedLimit);
  r.Breaking = BreakingOf(f["Breaking"]);
  f["ManualSnap"]("SerialNo", r.SerialNo);
  f.ifPresent("SnapTimes", r.FileInfo.CountInGroup);
  f("SnapFlag", r.SnapFlag);
  f("RedLightMargin", r.RedLightMargin);
  f("SpeedingPercentage", r.SpeedingPercentage);
  f("UnderSpeedingPercentage", r.UnderSpeedingPercentage);
  f.ifPresent("RedLightUTC", r.RedLightUTC);
  f.ifPresent("RedLightUTCMS", r.RedLightUTC.Millisecond);
  if (f.has("TrafficCar")) MapCar(f["TrafficCar"], r);
  f("CardInfo", r.CardInfo, r.CardInfoNum);
  f("VehicleDirection", r.VehicleDirection, ",Head,Tail,VehBodySide");
  // The path comes from the event that carries the JSON, not from a JSON field.
  CopyText(EventOf(f).FilePath, r.FilePath);
}

using CarWay = DEV_EVENT_TRAFFICSNAPSHOT_INFO::CarWay;

static void Map(Fields f, CarWay::Signal& r) {
  f("Speed", r.Speed);
  f("CarLength", r.CarLength);
  f("RedTime", r.RedTime);
  f("CapTime", r.CapTime);
  f("SigSequence", r.SigSequence);
  f("Type", r.Type);
  f("Direction", r.Direction);
  f("LightColor", r.LightColor);
  f("SnapFlag", r.SnapFlag);
}

// Keeps only lanes that have a signal and packs them together. If just lanes 0 and 5 have signals,
// they land in elements 0 and 1 with Lane 0 and 5, and CarWayNum is 2. The counter is only
// incremented here, so it must be 0 at the start.
static void Map(Fields f, DEV_EVENT_TRAFFICSNAPSHOT_INFO& r) {
  MapEvent(f, r);
  MapCommInfo(f["CommInfo"], r.CommInfo);
  const Fields lanes = f["CarWayInfo"];
  // The limits 8 and 3 are the sizes of CarWayInfo and SigInfo; further elements in the JSON are
  // ignored.
  for (int i = 0; i < 8 && lanes.isArray() && i < int(lanes.size()); ++i) {
    const Fields signals = lanes[i]["SigInfo"];
    // Sets Lane and zeroes the rest, so no signal carries over from the lane before.
    CarWay lane = {uint8_t(i)};
    for (int j = 0; j < 3 && signals.isArray() && j < int(signals.size()); ++j) {
      // A null keeps its place: [a, null, b] fills elements 0 and 2, and SigNum becomes 2.
      if (signals[j].isNull()) continue;
      Map(signals[j], lane.SigInfo[j]);
      ++lane.SigNum;
    }
    if (lane.SigNum) r.CarWayInfo[r.CarWayNum++] = lane;
  }
}

static void Map(Fields f, DEV_EVENT_TRAFFICMANUALSNAP_INFO::Parking& r) {
  f("Channel", r.Channel, -1);
  f("Status", r.Status);
  f("PlateNumber", r.PlateNumber);
  f("ParkingNo", r.ParkingNo);
}

static void Map(Fields f, DEV_EVENT_TRAFFICMANUALSNAP_INFO& r) {
  MapVehicleEvent(f, r);
  f("SerialNo", r.SerialNo);
  f.ifPresent("Object", r.FullObject);
  f("OpenStrobeState", r.OpenStrobeState, StrobeStateNames);
  // "Unknow" takes position 0, so the other names get the codes 1 to 3, as in "TrafficGate".
  f("VehicleDirection", r.VehicleDirection, "Unknow,Head,Tail,VehBodySide");
  const Fields weight = f["Custom"]["WeighInfo"];
  weight("Rough", r.WeighInfo.Rough);
  weight("Tare", r.WeighInfo.Tare);
  weight("Net", r.WeighInfo.Net);
  f("ParkingInfo", r.ParkingInfo, r.ParkingInfoNum);
}

// A const object at namespace scope is local to its source file by default; extern makes the table
// visible to others.
extern const Rows<EventType> PassageEvents = {
    {"TrafficControl", TypeOf<DEV_EVENT_TRAFFICCONTROL_INFO>},
    {"TrafficJunction", TypeOf<DEV_EVENT_TRAFFIC_JUNCTION_INFO>},
    {"TrafficGate", TypeOf<DEV_EVENT_TRAFFICGATE_INFO>},
    {"TrafficSnapshot", TypeOf<DEV_EVENT_TRAFFICSNAPSHOT_INFO>},
    {"TrafficManualSnap", TypeOf<DEV_EVENT_TRAFFICMANUALSNAP_INFO>},
};

}  // namespace Quorin
