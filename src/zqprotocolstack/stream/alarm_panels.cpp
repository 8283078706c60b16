#include "zqprotocolstack/stream/alarm_panels.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ZoneModeChange::Zone& r) {
  f("Index", r.Index);
  f("Areas", r.Areas, r.AreasNum);
  f("Mode", r.Mode);
}
void Map(Fields f, ZoneModeChange& r) {
  MapEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",Keypad,RemoteControl,User,Local,Timer,Key,Remote,QMS,ZAZAVE,TAVI");
  f("User", r.User);
  f("ID", r.ID);
  f("UserCode", r.UserCode);
  f("Status", r.Status, r.StatusNum);
}

void Map(Fields f, PSTNPeriodicTest& r) { MapEvent(f, r); }

void Map(Fields f, ARCOffline& r) {
  MapEvent(f, r);
  f("Detail", r.Detail);
}

void Map(Fields f, RFJamming& r) { MapEvent(f, r); }

void Map(Fields f, ArmingFailure& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, ",T,p1,p2,P,t,D");
}

void Map(Fields f, WifiFailure& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("ErrorCode", r.ErrorCode);
  f("AreaInfo", r.AreaInfo, r.AreaInfoNum);
}

void Map(Fields f, OverTemperatureAlarm& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("Type", r.Type);
  f("AreaInfo", r.AreaInfo, r.AreaInfoNum);
}

void Map(Fields f, PhoneCalling& r) {
  MapEvent(f, r);
  f("NetcardName", r.NetcardName);
  f("Phonenum", r.Phonenum);
}

static void Map(Fields f, ManualTest::AreaInfo& r) {
  f("Name", r.Name);
  f("Index", r.Index);
}
static void Map(Fields f, ManualTest::FilesInfo& r) {
  f("PictureCount", r.PictureCount);
  f("VideoCount", r.VideoCount);
}
void Map(Fields f, ManualTest& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("AreaName", r.AreaName);
  f("MachineName", r.MachineName);
  f("AlarmId", r.AlarmId);
  f("FilePath", r.FilePath);
  f("DelayUploadSeq", r.DelayUploadSeq);
  f("Model", r.Model);
  f("DevType", r.DevType);
  f("SenseMethod", r.SenseMethod);
  f("FileType", r.FileType);
  f.ifPresent("AreaInfo", r.pstuAreaInfo);
  f.ifPresent("FilesInfo", r.pstuFilesInfo);
}

void Map(Fields f, DeviceModified& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Type", r.Type, ",Add,Delete,Modify");
  f("DeviceType", r.DeviceType, ",Card");
}

void Map(Fields f, UserModified& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Type", r.Type, ",Add,Delete,Modify");
  f("UserType", r.UserType, ",Keypad");
}

extern const Rows<AlarmType> AlarmPanelAlarms = {
    {13504, TypeOf<RFJamming>},      {13505, TypeOf<ArmingFailure>},    {13506, TypeOf<UserModified>},
    {13507, TypeOf<ManualTest>},     {13508, TypeOf<DeviceModified>},   {13509, TypeOf<ATSFault>},
    {13510, TypeOf<ARCOffline>},     {13511, TypeOf<WifiFailure>},      {13512, TypeOf<OverTemperatureAlarm>},
    {13522, TypeOf<ZoneModeChange>}, {13523, TypeOf<PSTNPeriodicTest>}, {13524, TypeOf<PhoneCalling>},
};

}  // namespace Quorin::Stream
