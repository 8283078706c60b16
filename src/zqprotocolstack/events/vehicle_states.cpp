/*
 * Fills the records of eight events about a vehicle's driver, surroundings, movement, load and
 * fuel, and gives their event codes. Control enters at the Map for the record's type, goes to
 * MapEvent for the shared fields and comes back to read the event's own, with lists stored as an
 * array and a count. Several numbers pass a range check on the way, so that a reader finds 0 or -1
 * in place of a value outside the range.
 */
#include "zqprotocolstack/events/vehicle_states.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("HandsOffState", r.HandsOffState);
  f("AlarmFlag", r.AlarmFlag);
  f("ReportFlag", r.ReportFlag);
  f("PhoneAlarmFlag", r.PhoneAlarmFlag);
  f("PhoneReportFlag", r.PhoneReportFlag);
  f("NobeltFlag", r.NobeltFlag);
  f("NobeltReportFlag", r.NobeltReportFlag);
  f("PhoneLocalFlag", r.PhoneLocalFlag);
  f("Image", r.Image);
  f("ImageOther", r.ImageOther, r.ImageOtherNum);
  CopyRelatingVideos(f, r.Videos, r.VideosNum);
  // GPS is a pointer in this record, unlike in the others here, so a reader has to go through it.
  f("GPS", r.GPS);
}

static void Map(Fields f, DEV_EVENT_BLIND_SPOT_DETECTION_INFO::Neighbour& r) {
  f("LateralDistance", r.LateralDistance);
  // A neighbour may come with a distance alone; its Object is then left as it was.
  f.ifPresent("Object", r.Object);
}

void Map(Fields f, DEV_EVENT_BLIND_SPOT_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("ObjectInfo", r.ObjectInfo, r.ObjectInfoNum);
  f("GPS", r.GPS);
  // Sent as a number of its own and not derived from ObjectInfoNum, so the two need not agree.
  f("TargetCount", r.TargetCount);
  f("EventType", r.EventType);
}

void Map(Fields f, DEV_EVENT_BLIND_ALARM_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_VEHICLE_STATE_INFO& r) {
  MapEvent(f, r);
  f("ACK", r.ACK);
  f("Status", r.Status);
  f("TaskID", r.TaskID);
  f("OilTankage", r.OilTankage);
  f("CurrentFuel", r.CurrentFuel);
  f("ConsumptionOil", r.ConsumptionOil);
  f("TotalUsedFuel", r.TotalUsedFuel);
  f("TotalDistance", r.TotalDistance);
  f("ServiceDistance", r.ServiceDistance);
  // Without the test for the field, one that was not sent could not be told from a wrong one. As
  // it is, a 5 becomes -1, while a missing field leaves the record's value alone.
  if (f.has("AlarmFlag")) f.inRange("AlarmFlag", r.AlarmFlag, 0, 2, -1);
  // The default is -1 and not 0, so that a gear sent as 0 can be told from no gear sent.
  f("CurrentGear", r.CurrentGear, -1);
  f("Speed", r.Speed);
  // 0 is kept for a state that is not known: 1 and 2 pass, a 3 becomes 0. The next two work alike.
  f.inRange("CoverStatus", r.CoverStatus, 1, 2, 0);
  f.inRange("LiftStatus", r.LiftStatus, 1, 2, 0);
  f.inRange("LoadStatus", r.LoadStatus, 1, 2, 0);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_UNATTENDED_DETENTION_INFO& r) {
  MapEvent(f, r);
  f("PlateNumber", r.PlateNumber);
  f("SN", r.SN);
}

void Map(Fields f, DEV_EVENT_ILLEGAL_CARRIAGE_INFO& r) {
  MapEvent(f, r);
  f("Vehicle", r.Vehicle, r.VehicleNum);
  f("Object", r.Object, r.ObjectNum);
  f("SceneImage", r.SceneImage);
  f("BusDoorStatus", r.BusDoorStatus);
  f("IsTrunk", r.IsTrunk);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

// The empty first name keeps 0 free, so LimitSpeed is 1 and FixedLimitFly 9. The nine names match
// the nine places of AlarmType in the record; a longer list here calls for a longer array there.
constexpr Names AlarmTypeNames =
    ",LimitSpeed,DriveAllow,ForbidDrive,LoadGoods,UploadGoods,FlyAllow,ManualForbidFly,FixedForbidFly,FixedLimitFly";
// Counted in the same way, from DriveIn as 1 to FlyLimitAltitude as 6, with six places in
// AlarmDetail.
constexpr Names AlarmDetailNames = ",DriveIn,DriveOut,Overspeed,SpeedClear,FlyNear,FlyLimitAltitude";

void Map(Fields f, DEV_EVENT_ENCLOSURE_ALARM_INFO& r) {
  MapEvent(f, r);
  f("CurrentTime", r.CurrentTime);
  // One event can carry several types and several details, so both are lists with their counts.
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, AlarmTypeNames);
  f("AlarmDetail", r.AlarmDetail, r.AlarmDetailNum, AlarmDetailNames);
  f("DriverNo", r.DriverNo);
  f("EnclosureID", r.EnclosureID);
  f("LimitSpeed", r.LimitSpeed);
  f("CurrentSpeed", r.CurrentSpeed);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_STEAL_OIL_INFO& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  // Realtime is stored as 1 and History as 2, which leaves 0 for neither.
  f("DataType", r.DataType, ",Realtime,History");
  f("CarNo", r.CarNo);
  f("CurOil", r.CurOil);
  f("GPS", r.GPS);
  f("OilTankage", r.OilTankage);
  f("OilDecreased", r.OilDecreased);
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

extern const Rows<EventType> VehicleStateEvents = {
    {835, TypeOf<DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO>},
    {836, TypeOf<DEV_EVENT_BLIND_SPOT_DETECTION_INFO>},
    {1027, TypeOf<DEV_EVENT_BLIND_ALARM_INFO>},
    {1058, TypeOf<DEV_EVENT_VEHICLE_STATE_INFO>},
    {1064, TypeOf<DEV_EVENT_UNATTENDED_DETENTION_INFO>},
    {1071, TypeOf<DEV_EVENT_ILLEGAL_CARRIAGE_INFO>},
    {1183, TypeOf<DEV_EVENT_ENCLOSURE_ALARM_INFO>},
    {1209, TypeOf<DEV_EVENT_STEAL_OIL_INFO>},
};

}  // namespace Quorin
