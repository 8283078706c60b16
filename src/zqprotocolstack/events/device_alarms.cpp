/*
 * Maps what a device reports of its inputs, picture and sound into fixed structures, and lists
 * them by event number. Each mapper starts with MapEvent and then reads its own fields; several
 * events need no more than that. Words become numbers by their position in a list, so the order of
 * each list is part of the interface.
 */
#include "zqprotocolstack/events/device_alarms.h"

#include "Mapping/device_names.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_VIDEOMOTION_INFO& r) {
  MapEvent(f, r);
  MapCommInfo(f["CommInfo"], r.CommInfo);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  // Intime is 1 and Robbery 15 in this list, with 0 for no name.
  f("DefenceAreaType", r.DefenceAreaType, DefenceAreaTypeNames);
  f("GPS", r.GPS);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("SN", r.SN);
  f("ExAlarmIn", r.ExAlarmIn);
}

static void Map(Fields f, DEV_EVENT_VIDEOBLIND_INFO::Image& r) {
  f("IndexInData", r.IndexInData, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
  // A type of 2 becomes -1, which keeps it apart from the valid 0.
  f.inRange("Type", r.Type, 0, 1, -1);
}

void Map(Fields f, DEV_EVENT_VIDEOBLIND_INFO& r) {
  MapEvent(f, r);
  // The structure has a Time but no FileInfo, so the time is taken from the event's own file
  // information after MapEvent has run.
  r.Time = EventOf(f).FileInfo.Time;
  f("DriverID", r.DriverID);
  f("GPS", r.GPS);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  // The target is a fixed array of 16, and RelatingVideoInfoNum receives the number used.
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

void Map(Fields f, DEV_EVENT_PROFILEALARMTRANSMIT_INFO& r) {
  MapEvent(f, r);
  // Read only when it is text, since the list can turn just words into numbers. With another kind
  // of value the field stays as it was.
  if (f["SenseMethod"].isString()) f("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("DevSrcType", r.DevSrcType, ",Digit,Analog,SmartLock");
  f("UserID", r.UserID);
  // PreventRemove is 1, LowerPower 2 and AlarmIn 8.
  f("AlarmType", r.AlarmType, ",PreventRemove,LowerPower,Key,Duress,BatteryLost,PSTNBreakLine,EmergencyHelp,AlarmIn");
  const Fields alarm = f["AlarmInfo"];
  alarm["LowerPower"]("Percent", r.Percent);
  // Goes to AlarmInChannel because Channel already holds the channel of the event itself.
  alarm["AlarmIn"]("Channel", r.AlarmInChannel);
  alarm["SensorValue"]("Value", r.Value);
  alarm["SensorValue"]("Unit", r.Unit);
  f("SN", r.SN);
  f("SnapURL", r.SnapURL);
  f("AlarmLevel", r.AlarmLevel);
}

void Map(Fields f, DEV_EVENT_AUDIOABNORMAL_INFO& r) {
  MapEvent(f, r);
  f("Decibel", r.Decibel);
  f("Frequency", r.Frequency);
  f("AlarmType", r.AlarmType);
}

void Map(Fields f, DEV_EVENT_MULTISCENESWITCH_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_VIDEOSTATIC_INFO& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, AnyCase(",Indoor,Outdoor"));
}

void Map(Fields f, DEV_EVENT_VIDEOTIMING_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_VIDEOUNFOCUS_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO& r) {
  MapEvent(f, r);
  // The pieces of text join into one list, so the comma after UnFocus is needed to part it from
  // OverExposure. Loss is 1, UnFocus 15 and SnowNoise 19; a name put in the middle would shift all
  // that follow.
  f("Type", r.Type,
    ",Loss,Cover,Frozen,Light,Dark,SceneChange,Striation,Noise,Unbalance,Blur,Contrast,Motion,Filckering,Color,UnFocus,"
    "OverExposure,DramaticChange,BlackWhite,SnowNoise");
}

void Map(Fields f, DEV_EVENT_IRCUT_MODE_SWITCH_INFO& r) {
  MapEvent(f, r);
  // Day is 2 as a mode but 1 as a state, because Auto comes first in this list.
  f("Mode", r.Mode, ",Auto,Day,Night");
  f("State", r.State, ",Day,Night");
}

// Events 284 and 285 share one structure and mapper, so the structure's type alone does not tell
// them apart.
extern const Rows<EventType> DeviceAlarmEvents = {
    {284, TypeOf<DEV_EVENT_VIDEOMOTION_INFO>},        {285, TypeOf<DEV_EVENT_VIDEOMOTION_INFO>},
    {294, TypeOf<DEV_EVENT_AUDIOABNORMAL_INFO>},      {309, TypeOf<DEV_EVENT_MULTISCENESWITCH_INFO>},
    {339, TypeOf<DEV_EVENT_VIDEOBLIND_INFO>},         {348, TypeOf<DEV_EVENT_PROFILEALARMTRANSMIT_INFO>},
    {349, TypeOf<DEV_EVENT_VIDEOSTATIC_INFO>},        {350, TypeOf<DEV_EVENT_VIDEOTIMING_INFO>},
    {598, TypeOf<DEV_EVENT_VIDEOUNFOCUS_INFO>},       {869, TypeOf<DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO>},
    {1078, TypeOf<DEV_EVENT_IRCUT_MODE_SWITCH_INFO>},
};

}  // namespace Quorin
