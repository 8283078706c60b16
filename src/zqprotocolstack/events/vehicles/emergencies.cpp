#include "zqprotocolstack/events/vehicles/emergencies.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_EMERGENCY_INFO& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("IMEI", r.IMEI);
  f("Distance", r.Distance);
  f("PlateNumber", r.PlateNumber);
  f("ReplyNumber", r.ReplyNumber);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  CopyRelatingVideos(f, r.Videos, r.VideosNum);
}

static void Map(Fields f, DEV_EVENT_MANUAL_ALARM_INFO::ImageRef& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
}

static void Map(Fields f, DEV_EVENT_MANUAL_ALARM_INFO& r) {
  MapEvent(f, r);
  f("Image", r.Image, r.ImageNum);
  f("ACK", r.ACK);
  f("Mark", r.Mark);
  f("FrameSequence", r.FrameSequence);
  f("Lane", r.Lane);
  f("Sequence", r.Sequence);
  f("Vehicle", r.Vehicle);
  f("Object", r.Object);
  f("TrafficCar", r.TrafficCar);
  f("CommInfo", r.CommInfo);
}

constexpr Names AlarmTypeNames =
    ",LimitSpeed,DriveAllow,ForbidDrive,LoadGoods,UploadGoods,FlyAllow,ManualForbidFly,FixedForbidFly,FixedLimitFly";
constexpr Names AlarmDetailNames = ",DriveIn,DriveOut,Overspeed,SpeedClear,FlyNear,FlyLimitAltitude";

static void Map(Fields f, DEV_EVENT_ENCLOSURE_ALARM_INFO& r) {
  MapEvent(f, r);
  f("CurrentTime", r.CurrentTime);
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, AlarmTypeNames);
  f("AlarmDetail", r.AlarmDetail, r.AlarmDetailNum, AlarmDetailNames);
  f("DriverNo", r.DriverNo);
  f("EnclosureID", r.EnclosureID);
  f("LimitSpeed", r.LimitSpeed);
  f("CurrentSpeed", r.CurrentSpeed);
}

extern const Rows<EventType> EmergencyEvents = {
    {"VehicleTurnover", EventOnly<DEV_EVENT_VEHICLETURNOVER_INFO>},
    {"VehicleCollision", EventOnly<DEV_EVENT_VEHICLETURNOVER_INFO>},
    {"SOSAlert", TypeOf<DEV_EVENT_SOS_ALERT_INFO>},
    {"NonWorkingTime", TypeOf<DEV_EVENT_NON_WORKING_TIME_INFO>},
    {"Emergency", TypeOf<DEV_EVENT_EMERGENCY_INFO>},
    {"ManualAlarm", TypeOf<DEV_EVENT_MANUAL_ALARM_INFO>},
    {"EnclosureAlarm", TypeOf<DEV_EVENT_ENCLOSURE_ALARM_INFO>},
};

}  // namespace Quorin
