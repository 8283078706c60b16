#include "zqprotocolstack/video/small_services.h"

namespace Quorin {

void Map(Fields f, RtspUrlQuery& r) { f["channels"][0].store(r.channel); }

void Map(Fields f, RtspUrlList& r) {
  const Fields first = f["channels"][0];
  first("channel", r.channel);
  first("URLList", r.URLList, r.URLNum);
}

void Map(Fields f, MediaModeInput& r) { f("mode", r.mode, Names("Snap,Record,Live").omitUnnamed()); }

void Map(Fields f, PreviewChannelInput& r) {
  f("Channel", r.Channel);
  f("Point", r.Point);
}

void Map(Fields f, SnapshotInput& r) {
  const Fields condition = f["condition"];
  condition("Channel", r.Channel);
  condition("StreamType", r.StreamType, Names("main,extra1").writeUnnamedAs(0));
  condition("Time", r.Time);
}

void Map(Fields f, SrcCollectionInfo& r) {
  f("Width", r.Width);
  f("Height", r.Height);
  f("Fps", r.Fps);
  f("Scanformat", r.Scanformat);
  f("Lock", r.Lock);
  f("PixelClock", r.PixelClock);
  f("Htotal", r.Htotal);
  f("Hactive", r.Hactive);
  f("Hfp", r.Hfp);
  f("Hsw", r.Hsw);
  f("Hbp", r.Hbp);
  f("Vtotal", r.Vtotal);
  f("Vactive", r.Vactive);
  f("Vfp", r.Vfp);
  f("Vsw", r.Vsw);
  f("Vbp", r.Vbp);
  f("Hspol", r.Hspol);
  f("Vspol", r.Vspol);
  f("CropWidth", r.CropWidth);
  f("CropHeight", r.CropHeight);
  f("SignalType", r.SignalType);
  f("Channel", r.Channel);
}

}  // namespace Quorin
