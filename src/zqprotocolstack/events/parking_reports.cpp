#include "zqprotocolstack/events/parking_reports.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO::Space& r) {
  f("Status", r.Status);
  f("PlateNumber", r.PlateNumber);
  f("ParkingNo", r.ParkingNo);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO& r) {
  MapVehicleEvent(f, r);
  CorrectGroup(f["TrafficCar"], r.FileInfo);
  f("SerialNo", r.SerialNo);
  f("ParkingInfo", r.ParkingInfo, r.ParkingInfoNum);
  f("SN", r.SN);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO::Area& r) {
  f("Name", r.Name);
  f("Count", r.Count);
  f.inRange("SpaceType", r.SpaceType, 0, 5, -1);
  f("RemainCnt", r.RemainCnt);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO::Space& r) {
  f("ParkNo", r.ParkNo);
  f.inRange("SpaceType", r.SpaceType, 0, 5, -1);
  f("Used", r.Used);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO::Update& r) {
  f.inRange("Type", r.Type, 0, 1, -1);
  f("Name", r.Name);
  f.inRange("BeforeUpdateType", r.BeforeUpdateType, 0, 5, -1);
  f.inRange("AfterUpdateType", r.AfterUpdateType, 0, 5, -1);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO& r) {
  MapEvent(f, r);
  f("AreaModeInfo", r.AreaModeInfo, r.AreaModeInfoNum);
  f("SpaceModeInfo", r.SpaceModeInfo, r.SpaceModeInfoNum);
  f("StatisticsMode", r.StatisticsMode, ",AreaMode,SpaceMode");
  f("UpdateInfo", r.UpdateInfo, r.UpdateInfoNum);
  f("CrossFlag", r.CrossFlag);
  f("CrossNum", r.CrossNum);
  f("CrossDesId", r.CrossDesId, r.CrossDesIdNum);
}

extern const Rows<EventType> ParkingReports = {
    {838, TypeOf<DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO>},
    {859, TypeOf<DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO>},
};

}  // namespace Quorin
