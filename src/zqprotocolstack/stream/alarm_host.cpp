#include "zqprotocolstack/stream/alarm_host.h"

#include "Mapping/device_names.h"
#include "zqprotocolstack/events/device_alarms.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

constexpr Names TriggerModes = ",Net,Keyboard,RemoteControl";

template <class Alarm> static void MapUpload(Fields f, Alarm& r) {
  f("DelayUploadSeq", r.DelayUploadSeq);
  f["FilesInfo"]("VideoCount", r.VideoCount);
  f["FilesInfo"]("PictureCount", r.PictureCount);
}

void Map(Fields f, AlarmAreaInfo& r) {
  f("Name", r.Name);
  f("Index", r.Index);
}

void Map(Fields f, AlarmLocalInfo& r) {
  MapEvent(f, r);
  const Fields handler = EntryOf(f)["EventHandler"];
  if (!handler.isNull()) Map(handler, r.EventHandler);
  f("Count", r.AlarmCount);
  f("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("DefenceAreaType", r.DefenceAreaType, DefenceAreaTypeNames);
  f("GPS", r.GPS);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("SN", r.SN);
  f("ExAlarmIn", r.ExAlarmIn);
  f("Areas", r.Areas, r.AreasNum);
  MapUpload(f, r);
  f("AreaInfo", r.AreaInfo, r.AreaInfoNum);
}

void Map(Fields f, BypassModeInfo& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Alarm,AnalogAlarm");
  f("Extended", r.Extended);
  f("Mode", r.Mode, ",Bypass,Normal,Isolated");
  if (!r.Mode) f("Mode", r.Mode, ",Bypassed,Active");
  f("ID", r.ID);
  f("TriggerMode", r.TriggerMode, AnyCase(TriggerModes));
}

void Map(Fields f, ChassisIntrusionInfo& r) {
  MapEvent(f, r);
  f("ReaderID", r.ReaderID);
  f("SN", r.SN);
  f("DevType", r.DevType, ",Controller,RS485ExpansionModule,MBUSExpansionModule,Keyboard,Siren");
}

void Map(Fields f, EmergencyCallInfo& r) {
  MapEvent(f, r);
  r.Action = r.Action == 1 ? 0 : r.Action == 2 ? 1 : -1;
  f("AlarmType", r.AlarmType, AnyCase(",Fire,Duress,Robber,Medical,Emergency,Panic"));
  f("Mode", r.Mode, AnyCase(",Keyboard,WirelessControl"));
  f("ID", r.ID);
  MapUpload(f, r);
}

void Map(Fields f, ArmModeChangeInfo& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, AnyCase("Disarming,Arming").unknown(-1));
  if (r.Mode < 0) f("Mode", r.Mode, AnyCase("PartArming").from(3).unknown(-1));
  f("Profile", r.Profile, AnyCase(",Outdoor,AtHome,Whole,RightNow"));
  f("ID", r.ID);
  f("TriggerMode", r.TriggerMode, AnyCase(TriggerModes));
  f("NetClientAddr", r.NetClientAddr);
  f("UserCode", r.UserCode);
}

void Map(Fields f, SubSystemStatusInfo& r) {
  MapEvent(f, r);
  f("Status", r.Status, AnyCase("AllArming,AllDisarming,PartArming").from(4));
  f("TriggerMode", r.TriggerMode, TriggerModes);
  f("ID", r.ID);
  f("NetClientAddr", r.NetClientAddr);
}

void Map(Fields f, DefenceArmModeInfo& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, ",Arming,Disarming");
  f("TriggerMode", r.TriggerMode, TriggerModes);
  f("DefenceAreaType", r.DefenceAreaType,
    ",Intime,Delay,Fullday,Follow,MedicalPanic,Fire,FulldaySound,FulldaySlient,Entrance1,Entrance2,Inside,Outside,"
    "PeopleDetect");
  f("ID", r.ID);
  f("AlarmSubSystem", r.AlarmSubSystem);
  f("NetClientAddr", r.NetClientAddr);
}

void Map(Fields f, PowerFaultInfo& r) {
  MapEvent(f, r);
  f("PowerType", r.PowerType, AnyCase("Main,Backup"));
  f("Fault", r.Fault,
    Names("Lost,LostAdapter,LowBattery,LowAdapter,LowAdapterLostBattery,LessAdapterLowBattery,LessAdapterLostBattery,"
          "LostAdapterLostBattery,LowAdapterLowBattery,LessAdapter,LostAdapterLowBattery")
        .unknown(-1));
}

extern const Rows<AlarmType> AlarmHostAlarms = {
    {8565, TypeOf<AlarmLocalInfo>},      {12658, TypeOf<PowerFaultInfo>},      {12659, TypeOf<ChassisIntrusionInfo>},
    {12661, TypeOf<ArmModeChangeInfo>},  {12662, TypeOf<BypassModeInfo>},      {12683, TypeOf<EmergencyCallInfo>},
    {12754, TypeOf<DefenceArmModeInfo>}, {12755, TypeOf<SubSystemStatusInfo>},
};

}  // namespace Quorin::Stream
