#include "zqprotocolstack/stream/event_handler.h"

#include <algorithm>

namespace Quorin::Stream {

static void MapBit(Fields f, const char* key, uint32_t& mask, uint32_t bit) {
  if (f[key].isBool()) mask = f[key].asBool() ? mask | bit : mask & ~bit;
}

// Reads a number, and divides it by `unit`. A result above 255 becomes 255, and a negative one 0.
static void MapCapped(Fields f, uint8_t& number, int64_t unit = 1) {
  number = uint8_t(std::clamp<int64_t>(f.asInt64() / unit, 0, 255));
}

static void MapChannels(Fields f, uint8_t (&channels)[32]) {
  std::memset(channels, 0, sizeof channels);
  for (uint32_t i = 0; f.isArray() && i < f.size(); ++i) {
    const int32_t channel = f[int(i)].asInt();
    if (channel >= 0 && channel < 32) channels[channel] = 1;
  }
}

// Reads entries like ["Preset", 5, 0, 0, 2]: the type, its value, two elements that are ignored, and the channel. If an
// entry lacks the type, the value or the channel, the one of the previous entry applies.
static void MapPtzLinks(Fields f, EventHandlerInfo::PtzLink (&links)[32]) {
  std::memset(links, 0, sizeof links);
  EventHandlerInfo::PtzLink link = {};
  int32_t channel = 0;
  for (uint32_t i = 0; f.isArray() && i < f.size(); ++i) {
    const Fields entry = f[int(i)];
    if (!entry.isArray()) continue;
    if (entry[0].isString()) entry[0].name(link.Type, "None,Preset,Tour,Pattern");
    if (entry[1].isInt()) link.Value = entry[1].asInt();
    if (entry[4].isInt()) channel = entry[4].asInt();
    if (channel >= 0 && channel < 32) links[channel] = link;
  }
}

void Map(Fields f, EventHandlerInfo& r) {
  r.ActionMask = 0xFB;
  MapBit(f, "RecordEnable", r.EnableMask, 0x2);
  MapChannels(f["RecordChannels"], r.RecordChannels);
  f("RecordLatch", r.RecordLatch);
  f("Dejitter", r.Dejitter);
  MapBit(f, "AlarmOutEnable", r.EnableMask, 0x40);
  MapChannels(f["AlarmOutChannels"], r.AlarmOutChannels);
  f("AlarmOutLatch", r.AlarmOutLatch);
  MapBit(f, "PtzLinkEnable", r.EnableMask, 0x4);
  MapPtzLinks(f["PtzLink"], r.PtzLinks);
  MapBit(f, "SnapshotEnable", r.EnableMask, 0x400);
  MapChannels(f["SnapshotChannels"], r.SnapshotChannels);
  MapCapped(f["SnapshotPeriod"], r.SnapshotPeriod);
  MapBit(f, "TipEnable", r.EnableMask, 0x20);
  MapBit(f, "MailEnable", r.EnableMask, 0x8);
  const Fields mail = f["MailDetail"];
  mail.ifPresent("AttachmentType", r.AttachmentType, AnyCase("picture,video").ignoreUnknown());
  MapCapped(mail["MaxSize"], r.MaxSize, 1024);
  MapCapped(mail["MaxTimeLength"], r.MaxTimeLength);
  f.strict("MessageEnable", r.MessageEnable);
  MapBit(f, "BeepEnable", r.EnableMask, 0x100);
  MapBit(f, "VoiceEnable", r.EnableMask, 0x200);
  f.strict("LogEnable", r.LogEnable);
  f.strict("MMSEnable", r.MMSEnable);
  if (f["MonitorTour"].isArray()) {
    const Fields tour = f["MonitorTour"][0];
    MapBit(tour, "Enable", r.EnableMask, 0x10);
    MapChannels(tour["Channels"], r.TourChannels);
  }
  f.strict("MatrixEnable", r.MatrixEnable);
}

}  // namespace Quorin::Stream
