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

static void Map(Fields f, VideoAnalyseDeviceChannels& r) {
  if (f.reading() && f["result"].isInt()) r.Channels = f["result"].asInt();
  f["params"].ifPresent("channels", r.Channels);
}

extern const Rows<Command> SourceCommands = {
    Row<VideoAnalyseSourceInfo>("VideoAnalyseSource", OneOrEmpty.withCallersMembers().withAnyResult(), {}),
    ReadRow<VideoAnalyseDeviceChannels>("intelli.getVideoAnalyseDeviceChannels",
                                        WholeReply.withOptionalResult().withoutLength()),
    ReadRow<VideoAnalyseDeviceChannels>("devVideoAnalyse.factory.getCollect",
                                        WholeReply.withOptionalResult().withoutLength()),
};

}  // namespace Quorin
