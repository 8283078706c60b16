/*
 * Fills the event of a vehicle at a gas station, listed under code 643. The shared scene mapper
 * runs first, then the vehicle and the plate go through the two local Map overloads. The scene
 * image, the candidates, the fuel record and the oil gun color follow.
 */
#include "zqprotocolstack/events/gas_station.h"

#include "config/rules/filters.h"

namespace Quorin {

static void Map(Fields f, GasStationVehicle& r) {
  f("Action", r.Action, ",Appear,Disappear,Stay");
  f("ObjectID", r.ObjectID);
  // Offset and Length lie inside Image in the message but are plain members of the struct.
  f["Image"]("Offset", r.ImageOffset);
  f["Image"]("Length", r.ImageLength);
  f("MainColor", r.MainColor);
  // Stored as a place in the table, so reordering the table changes the numbers that callers get.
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

void Map(Fields f, DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Vehicle", r.Vehicle);
  f("Plate", r.Plate);
  f("IsGlobalScene", r.IsGlobalScene);
  // The flag must be read before this test, since it decides whether the offset and length are
  // read.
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

extern const Rows<EventType> GasStationEvents = {{643, TypeOf<DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO>}};

}  // namespace Quorin
