/*
 * Turns the JSON of filling station and gas events into the fixed records of gas.h. GasEvents
 * links the name of an event to its record type. The rows with TypeOf have a Map function here,
 * which first lets MapEvent or MapSceneEvent read the members that events share and then adds its
 * own. The row with SceneOnly needs no function of its own. Steps that test or copy shared members
 * must therefore stay behind that first call.
 */
#include "zqprotocolstack/events/works/gas.h"

#include "config/rules/filters.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFIC_FCC_INFO& r) {
  MapEvent(f, r);
  f("TriggerID", r.Common.TriggerID);
  f("Num", r.Num);
  f("Litre", r.Litre);
  // The position in the list is the code, with 0 for the empty name, so "95#" gives 3 and "-10#"
  // gives 9. The order must match the list at Type in gas.h.
  f("Type", r.Type, AnyCase(",98#,97#,95#,93#,90#,10#,5#,0#,-10#,-20#,-35#,-50#"));
  f("Money", r.Money);
  f("Text", r.Text);
  f("Time", r.Time);
  // The record has no object member, so just the position and size of the picture are taken out of
  // the nested "Object".
  const Fields image = f["Object"]["Image"];
  image("Offset", r.ImageOffset);
  image("Length", r.ImageLength);
  image("Width", r.ImageWidth);
  image("Height", r.ImageHeight);
}

static void Map(Fields f, GasStationVehicle& r) {
  f("Action", r.Action, ",Appear,Disappear,Stay");
  f("ObjectID", r.ObjectID);
  f["Image"]("Offset", r.ImageOffset);
  f["Image"]("Length", r.ImageLength);
  f("MainColor", r.MainColor);
  f("Category", r.Category, VehicleTypeNameTable);
  f("FrameSequence", r.FrameSequence);
  f("CarLogoIndex", r.CarLogoIndex);
  f("SubBrand", r.SubBrand);
  f("BrandYear", r.BrandYear);
  f("Confidence", r.Confidence);
  f("BoundingBox", r.BoundingBox);
  f("Text", r.Text);
  f("Speed", r.Speed);
  f("Direction", r.Direction);
  f("RegionName", r.RegionName);
}

static void Map(Fields f, GasStationPlate& r) {
  f("ObjectID", r.ObjectID);
  f("RelativeID", r.RelativeID);
  f["Image"]("Offset", r.ImageOffset);
  f["Image"]("Length", r.ImageLength);
  f("Category", r.Category, PlateTypeNames);
  f("Color", r.Color, PlateColorNames);
  f("Confidence", r.Confidence);
  f("Country", r.Country);
  f("Text", r.Text);
}

static void Map(Fields f, DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Vehicle and Plate are nested records, whose members are read by the two Map functions above.
  f("Vehicle", r.Vehicle);
  f("Plate", r.Plate);
  f("IsGlobalScene", r.IsGlobalScene);
  // The flag has to be read before this test. If it is false, offset and length are not read, even
  // if the JSON has a "GlobalScene".
  if (r.IsGlobalScene) {
    f["GlobalScene"]("Offset", r.GlobalSceneOffset);
    f["GlobalScene"]("Length", r.GlobalSceneLength);
  }
  f("CarCandidate", r.CarCandidate, r.CarCandidateNum);
  const Fields fuel = f["FuelDispenser"];
  fuel("FuelingStartTime", r.FuelDispenser.FuelingStartTime);
  fuel("FuelingEndTime", r.FuelDispenser.FuelingEndTime);
  fuel("Money", r.FuelDispenser.Money);
  fuel("Litre", r.FuelDispenser.Litre);
  fuel("OilType", r.FuelDispenser.OilType);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f["OilGun"]("OilGunColor", r.OilGunColor);
}

static void Map(Fields f, DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO& r) {
  MapSceneEvent(f, r);
  f("UpstairsLine", r.UpstairsLine, r.UpstairsLineNum);
  f("DownstairsLine", r.DownstairsLine, r.DownstairsLineNum);
}

static void Map(Fields f, DEV_EVENT_LEAKAGE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Ratio", r.Ratio);
  f("Image", r.Image, r.ImageNum);
}

static void Map(Fields f, DEV_EVENT_GAS_TANK_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Completes whichever of the two forms is missing, after MapSceneEvent has read the other. With
  // just "Objects", Object becomes a copy of the first element. With just "Object", Objects gets
  // that one element and the count 1. With both, nothing changes. With neither, the first branch
  // runs and ObjectsNum is not raised.
  if (!f.has("Object")) {
    r.Object = r.Objects[0];
  } else if (!f.has("Objects")) {
    r.Objects[0] = r.Object;
    r.ObjectsNum = 1;
  }
  // 0 is a valid level, so the fallback is -1: a 2 is kept, while a 3 or a missing number gives
  // -1.
  f.inRange("Level", r.Level, 0, 2, -1);
}

static void Map(Fields f, DEV_EVENT_REFUELING_GUN_PERSON_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f("Type", r.Type);
  f("Sex", r.Sex);
  f("AgeSeg", r.AgeSeg);
}

static void Map(Fields f, DEV_EVENT_GAS_CLOUD_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
}

// A const object at namespace scope is visible in its own source file alone unless it is declared
// extern, so the keyword is needed for other files to link to the table.
extern const Rows<EventType> GasEvents = {
    {"TrafficFcc", TypeOf<DEV_EVENT_TRAFFIC_FCC_INFO>},
    {"GasStationVehicleDetection", TypeOf<DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO>},
    {"TouchElectrostaticBall", TypeOf<DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO>},
    {"OxygenCylinderDetection", SceneOnly<DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO>},
    {"LeakageDetection", TypeOf<DEV_EVENT_LEAKAGE_DETECTION_INFO>},
    {"GasTankDetection", TypeOf<DEV_EVENT_GAS_TANK_DETECTION_INFO>},
    {"RefuelingGunPerson", TypeOf<DEV_EVENT_REFUELING_GUN_PERSON_INFO>},
    {"GasCloudDetection", TypeOf<DEV_EVENT_GAS_CLOUD_DETECTION_INFO>},
};

}  // namespace Quorin
