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
    {"DelayUploadKeepLive", EventOnly<DelayUploadKeepLive>},
    {"AlarmPeriodicTest", EventOnly<AlarmPeriodicTest>},
    {"PSTNReportFailure", EventOnly<PSTNReportFailure>},
    {"NoGSMField", TypeOf<NoGSMField>},
    {"PSTNBreakLine", EventOnly<PSTNBreakLine>},
    {"RFJamming", EventOnly<RFJamming>},
    {"UserModified", TypeOf<UserModified>},
    {"ManualTest", TypeOf<ManualTest>},
    {"DeviceModified", TypeOf<DeviceModified>},
    {"ATSFault", EventOnly<ATSFault>},
    {"ARCOffline", TypeOf<ARCOffline>},
    {"WifiFailure", TypeOf<WifiFailure>},
    {"OverTemperatureAlarm", TypeOf<OverTemperatureAlarm>},
    {"PSTNPeriodicTest", EventOnly<PSTNPeriodicTest>},
};

}  // namespace Quorin::Stream
