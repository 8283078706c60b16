#include "zqprotocolstack/events/parking_lot.h"

#include "config/rules/rule.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PARKING_SPACE_STATUS_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("Source", r.Source);
  f("Mark", r.Mark);
  r.ParkingSpaceStatus = int32_t(uint32_t(f["ParkingSpaceStatus"].asInt()) + 1);
  f("ParkingNum", r.ParkingNum);
  f("Text", r.Text);
  f.upTo("CarDoorState", r.CarDoorState, 2);
  f("WorkerNum", r.WorkerNum, -1);
  f("BoxcarDetectRegion", r.BoxcarDetectRegion, r.BoxcarDetectRegionNum);
  f("LoadingRate", r.LoadingRate);
  f("UnLoadLength", r.UnLoadLength);
  f.inRange("PersonIntrudeStatus", r.PersonIntrudeStatus, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_CONGESTION_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("AlarmMask", r.AlarmMask);
  f("VehicleQuantity", r.VehicleQuantity);
  f("QueueLength", r.QueueLength);
  f("CrowdRankResult", r.CrowdRankResult);
}

static void Map(Fields f, ParkingSpaceUpdate& r) {
  f.inRange("Type", r.Type, 0, 2, -1);
  f("Name", r.Name);
  f.inRange("BeforeUpdateType", r.BeforeUpdateType, 0, 5, -1);
  f.inRange("AfterUpdateType", r.AfterUpdateType, 0, 5, -1);
}

void Map(Fields f, DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("VehicleQuantity", r.VehicleQuantity);
  f.inRange("SpaceType", r.SpaceType, 0, 5, -1);
  f("UpdateInfo", r.UpdateInfo, r.UpdateInfoNum);
}

template <class T> static void MapStatus(Fields f, T& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("ParkedNumber", r.ParkedNumber);
  f.inRange("ChangeStatus", r.ChangeStatus, 0, 2, -1);
}
static void Map(Fields f, ParkingLotStatus& r) { MapStatus(f, r); }
static void Map(Fields f, ParkingLimitStatus& r) { MapStatus(f, r); }

void Map(Fields f, DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ParkingStatus", r.ParkingStatus, r.ParkingStatusNum);
}

void Map(Fields f, DEV_EVENT_PARKING_LIMIT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("ParkingStatus", r.ParkingStatus, r.ParkingStatusNum);
}

extern const Rows<EventType> ParkingLotEvents = {
    {636, TypeOf<DEV_EVENT_PARKING_SPACE_STATUS_INFO>},
    {644, TypeOf<DEV_EVENT_CONGESTION_DETECTION_INFO>},
    {645, TypeOf<DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO>},
    {663, TypeOf<DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO>},
    {879, TypeOf<DEV_EVENT_PARKING_LIMIT_DETECTION_INFO>},
    {880, TypeOf<DEV_EVENT_PARKING_STATUS_CHANGE_DETECTION_INFO>},
};

}  // namespace Quorin
