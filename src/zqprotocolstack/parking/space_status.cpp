#include "zqprotocolstack/parking/space_status.h"

namespace Quorin {

static void Map(Fields f, NET_PARKING_SPACE_STATUS_INFO& r) {
  f("Lane", r.Lane);
  f("Status", r.Status, ",Park,NoPark");
  f("CustomParkNo", r.CustomParkNo);
  f.inRange("SpaceType", r.SpaceType, 0, 1, -1);
  f("Plate", r.Plate);
  f("Enable", r.Enable);
  f("Time", r.Time);
}

static void Map(Fields f, NET_PARKING_AREA_STATUS_INFO& r) {
  f("Name", r.Name);
  f("Count", r.Count);
  f.inRange("SpaceType", r.SpaceType, 0, 1, -1);
  f("RemainCnt", r.RemainCnt);
}

void Map(Fields f, NET_OUT_GET_ALL_PARKING_SPACE_STATUS& r) {
  f.callersArray("status", r.pStatus, r.nMaxCount, r.nRetCount);
  f("sceneType", r.sceneType, ",ParkingSpace,ParkingStatistics");
  f("statisticsMode", r.statisticsMode, ",AreaMode,SpaceMode");
  f("areaStatus", r.areas, r.nAreaCount);
}

void Map(Fields f, ParkingSpaceStatus& r) {
  f("channel", r.channel);
  f("ParkingNum", r.ParkingNum);
  f("PresetNum", r.PresetNum);
  f("HaveCar", r.HaveCar);
  f("ParkingFault", r.ParkingFault);
  f("SnapTimes", r.SnapTimes);
  f("SnapInterval", r.SnapInterval);
}

}  // namespace Quorin
