#include "zqprotocolstack/stream/devices/alarm_lines.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, NoGSMField& r) {
  MapEvent(f, r);
  f("FaultType", r.FaultType, ",GSMModule,SIMCard");
}

static void Map(Fields f, UserModified& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Type", r.Type, ",Add,Delete,Modify");
  f("UserType", r.UserType, ",Keypad");
}

static void Map(Fields f, ManualTest::AreaInfo& r) {
  f("Name", r.Name);
  f("Index", r.Index);
}
static void Map(Fields f, ManualTest::FilesInfo& r) {
  f("PictureCount", r.PictureCount);
  f("VideoCount", r.VideoCount);
}
static void Map(Fields f, ManualTest& r) {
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

static void Map(Fields f, DeviceModified& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Type", r.Type, ",Add,Delete,Modify");
  f("DeviceType", r.DeviceType, ",Card");
}

static void Map(Fields f, ARCOffline& r) {
  MapEvent(f, r);
  f("Detail", r.Detail);
}

static void Map(Fields f, WifiFailure& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("ErrorCode", r.ErrorCode);
  f("AreaInfo", r.AreaInfo, r.AreaInfoNum);
}

static void Map(Fields f, OverTemperatureAlarm& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("Type", r.Type);
  f("AreaInfo", r.AreaInfo, r.AreaInfoNum);
}

extern const Rows<AlarmType> AlarmLineAlarms = {
    {8625, EventOnly<DelayUploadKeepLive>},
    {8630, EventOnly<AlarmPeriodicTest>},
    {12307, EventOnly<PSTNReportFailure>},
    {12308, TypeOf<NoGSMField>},
    {12694, EventOnly<PSTNBreakLine>},
    {13504, EventOnly<RFJamming>},
    {13506, TypeOf<UserModified>},
    {13507, TypeOf<ManualTest>},
    {13508, TypeOf<DeviceModified>},
    {13509, EventOnly<ATSFault>},
    {13510, TypeOf<ARCOffline>},
    {13511, TypeOf<WifiFailure>},
    {13512, TypeOf<OverTemperatureAlarm>},
    {13523, EventOnly<PSTNPeriodicTest>},
};

}  // namespace Quorin::Stream
