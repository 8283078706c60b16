#include "zqprotocolstack/events/plain_alarms.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_CO_LOW_ALARM_INFO& r) {
  MapEvent(f, r);
  f("COConcentration", r.COConcentration);
}

void Map(Fields f, DEV_EVENT_WORK_CHECK_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_VIDEO_OUT_SNAP_INFO& r) {
  MapEvent(f, r);
  f("Height", r.Height);
  f("Width", r.Width);
}

void Map(Fields f, DEV_EVENT_COLD_SPOT_WARNING_INFO& r) {
  MapEvent(f, r);
  f("Point", r.Point);
  f("ColdSpotValue", r.ColdSpotValue);
  f("TemperatureUnit", r.TemperatureUnit, ",Centigrade,Fahrenheit");
  f("Threshold", r.Threshold);
}

static void Map(Fields f, DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO::BoxDoor& r) {
  f("Number", r.Number);
  f("Status", r.Status);
}

void Map(Fields f, DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO& r) {
  MapEvent(f, r);
  f("DoorStatus", r.DoorStatus, r.DoorStatusNum);
}

void Map(Fields f, DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO& r) {
  MapEvent(f, r);
  f("BeforeModifyTime", r.BeforeModifyTime);
  f("ModifiedTime", r.ModifiedTime);
  f("SN", r.SN);
}

void Map(Fields f, EventImageInfo& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f.inRange("Type", r.Type, 0, 5, -1);
}

void Map(Fields f, DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO& r) {
  MapEvent(f, r);
  f("CitizenName", r.CitizenName);
  f("CitizenIDNo", r.CitizenIDNo);
  f("PatientIdentity", r.PatientIdentity);
  f("Mode", r.Mode);
  f("Status", r.Status);
  f("CardType", r.CardType);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

extern const Rows<EventType> PlainAlarms = {
    {1101, TypeOf<DEV_EVENT_CO_LOW_ALARM_INFO>},
    {1102, TypeOf<DEV_EVENT_CO_HIGH_ALARM_INFO>},
    {1103, TypeOf<DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO>},
    {1106, TypeOf<DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO>},
    {1109, TypeOf<DEV_EVENT_COLD_SPOT_WARNING_INFO>},
    {1114, TypeOf<DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO>},
    {1132, TypeOf<DEV_EVENT_WORK_CHECK_INFO>},
    {1133, TypeOf<DEV_EVENT_PERSON_PECCANCY_INFO>},
    {1153, TypeOf<DEV_EVENT_VIDEO_OUT_SNAP_INFO>},
};

}  // namespace Quorin
