/*
 * Fills the records of four vehicle alarms from the named fields of a message and ties each record
 * type to its event code. A Map first leaves the shared fields to MapEvent and then reads its own;
 * where it reads a list, the count goes in beside the array. The table at the end leads from a
 * number such as 871 to the type to fill.
 */
#include "zqprotocolstack/events/vehicle_alarms.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_EMERGENCY_INFO& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("GPS", r.GPS);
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

void Map(Fields f, DEV_EVENT_MANUAL_ALARM_INFO& r) {
  MapEvent(f, r);
  f("Image", r.Image, r.ImageNum);
  f("GPS", r.GPS);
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

void Map(Fields f, DEV_EVENT_DOOR_NOT_CLOSED_INFO& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("OpenTimeOut", r.OpenTimeOut);
  f("ACK", r.ACK);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  // The empty name before the comma holds place 0, so CAN is stored as 1.
  f("PeripheralType", r.PeripheralType, ",CAN");
  // A number outside 1 to 7 is stored as 0, so an 8 comes out as 0.
  f.inRange("AlarmType", r.AlarmType, 1, 7, 0);
  f("Speed", r.Speed);
  f("Distance", r.Distance);
}

extern const Rows<EventType> VehicleAlarms = {
    {858, TypeOf<DEV_EVENT_EMERGENCY_INFO>},
    {871, TypeOf<DEV_EVENT_MANUAL_ALARM_INFO>},
    {877, TypeOf<DEV_EVENT_DOOR_NOT_CLOSED_INFO>},
    {878, TypeOf<DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO>},
};

}  // namespace Quorin
