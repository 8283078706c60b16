#include "config/analysis/sources.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoAnalyseSourceInfo& r) {
  f("Enable", r.Enable);
  f("Channel", r.Channel);
  f("Stream", r.Stream, AnyCase("Snapshot,Main,Extra1,Extra2,Extra3,Object").omitUnnamed());
  f("Device", r.Device);
  MapAny<CFG_REMOTE_DEVICE_INFO>(f.in("DeviceInfo", r.HasDeviceInfo), &r.DeviceInfo);
  f("SourceType", r.SourceType, AnyCase("RealStream,FileStream").omitUnnamed());
  if (f.writing() && r.SourceType != 1) return;
  const Fields file = f["FileStreamInfo"];
  file("FilePath", r.FilePath);
  file("FileStreamType", r.FileStreamType, AnyCase("Record,Picture").from(1).omitUnnamed());
}

static void Map(Fields f, RainBrushInfo& r) {
  f("Enable", r.Enable);
  f("SpeedRate", r.SpeedRate);
  f("Interval", r.Interval);
  f("ProtectEnable", r.ProtectEnable);
  f("ProtectTime", r.ProtectTime);
  f["RainBrushTour"]("Times", r.TourTimes);
  f["RainBrushTour"]("Period", r.TourPeriod);
  f.all("TimeSchedule", r.TimeSchedule);
  const Fields cycle = f["RainBrushCycle"];
  cycle("Unit", r.CycleUnit);
  cycle("CycleLength", r.CycleLength);
  cycle("RunTime", r.CycleRunTime);
  cycle("CycleInterval", r.CycleInterval);
  cycle("SelfCleanTimes", r.CycleSelfCleanTimes);
  f("SelfCleanRunTime", r.SelfCleanRunTime);
}

static void Map(Fields f, SnapSourceInfo& r) {
  f("Enable", r.Enable);
  f("Device", r.Device);
  f("Channel", r.Channel);
  f("LinkVideoChannel", r.LinkVideoChannel);
}
// Writes a single source as an object, and several sources as an array. Reading accepts both.
static bool Map(Fields f, SnapSourceList& r) {
  if (f.writing() && uint32_t(r.SourceNum) > 256) return false;
  const bool isList = f.reading() ? f.isArray() : r.SourceNum != 1;
  if (isList) {
    f.list(r.Sources, r.SourceNum);
    return true;
  }
  Map(f, r.Sources[0]);
  if (f.reading()) r.SourceNum = 1;
  return true;
}

static void Map(Fields f, VideoAnalyseDeviceChannels& r) {
  if (f.reading() && f["result"].isInt()) r.Channels = f["result"].asInt();
  f["params"].ifPresent("channels", r.Channels);
}

static void Map(Fields f, RemoteDeviceStatus& r) {
  f("Online", r.Online);
  f("Device", r.Device);
}
static bool Map(Fields f, RemoteDeviceStatusList& r) {
  f.list(r.Devices, r.DeviceNum);
  for (int32_t i = 0; f.reading() && i < r.DeviceNum; ++i)
    if (!f[i].has("Online") || !f[i].has("Device")) return false;
  return true;
}

extern const Rows<Command> SourceCommands = {
    Row<VideoAnalyseSourceInfo>("VideoAnalyseSource", OneOrEmpty.withCallersMembers().withAnyResult(), {}),
    Row<RainBrushInfo>("RainBrush", OneOrEmpty.withAnyResult().withoutLength(), {}),
    Row<SnapSourceList>("SnapSource", OneOrEmpty.withAnyResult().withoutLength(), {}),
    ReadRow<VideoAnalyseDeviceChannels>("intelli.getVideoAnalyseDeviceChannels",
                                        WholeReply.withOptionalResult().withoutLength()),
    ReadRow<VideoAnalyseDeviceChannels>("devVideoAnalyse.factory.getCollect",
                                        WholeReply.withOptionalResult().withoutLength()),
    ReadRow<RemoteDeviceStatusList>("netApp.getRemoteDeviceStatus",
                                    OneOrEmpty.withOptionalResult().withoutLength().withTable("status")),
};

}  // namespace Quorin
