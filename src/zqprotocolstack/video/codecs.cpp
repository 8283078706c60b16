/*
 * Maps the records of encoder and decoder requests, and reads a range of virtual channels from a
 * two-element list.
 */
#include "zqprotocolstack/video/codecs.h"

#include "Texts/device_names.h"
#include "Texts/resolution.h"

namespace Quorin {

void Map(Fields f, DeviceEncoder& r) {
  f("channel", r.channel);
  // DeviceEncoder has no group, so the request sends 0 for it.
  f["group"].store(0);
  f("stream", r.stream, StreamTypeNames);
}
void Map(Fields f, NET_IN_SET_ENCODE_DELAY& r) { f("delay", r.nDelay); }
void Map(Fields f, NET_OUT_GET_ENCODE_BITRATE& r) { f("bitrate", r.nBitrate); }

static void Map(Fields f, NET_DECODE_VIDEO_INFO& r) {
  f("Enable", r.bEnable);
  f("State", r.emState, ",Idle,Play,Monitor,Tour");
  f("Netflow", r.nNetflow);
  f("Bitrate", r.nBitrate);
  f("Frame", r.nFrame);
  // This works for reading only: the name is turned into a code, and nothing writes it back.
  r.emResolution = ResolutionNameToCode(f["Resolution"].asText());
}
bool Map(Fields f, NET_OUT_DECODE_VIDEO_INFO& r) {
  f.callersArray("info", r.pstuInfo, r.nMaxInfoNum, r.nRetInfoNum);
  // Both a null array and a capacity of 0 make the result false.
  return r.pstuInfo && r.nMaxInfoNum;
}

void Map(Fields f, VirtualChannelRange& r) {
  r.first = f["Channels"][0].asUInt();
  r.last = f["Channels"][1].asUInt();
}

}  // namespace Quorin
