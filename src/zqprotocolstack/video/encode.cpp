#include "zqprotocolstack/video/encode.h"

#include "Texts/resolution.h"

namespace Quorin {

void Map(Fields f, NET_IN_GET_ENCODE_PLAN& r) {
  f("Channel", r.nChannel);
  f("ExpectTime", r.nExpectTime);
  f("Capacity", r.nCapacity);
}
void Map(Fields f, NET_OUT_GET_ENCODE_PLAN& r) {
  f("BitRate", r.nBitRate);
  r.emResolution = ResolutionNameToCode(f["Resolution"].asText());
  const Fields types = f["ResolutionTypes"];
  r.nResolutionTypeNum = types.isArray() ? int32_t(types.size() < 64 ? types.size() : 64) : 0;
  for (int i = 0; i < r.nResolutionTypeNum; ++i) r.emResolutionTypes[i] = ResolutionNameToCode(types[i].asText());
}

void Map(Fields f, NET_IN_GET_ENCODE_PLAN_BY_RESOLUTION& r) {
  f("Channel", r.nChannel);
  f["Resolution"].store(ResolutionCodeToName(r.emResolution));
  f("BitRate", r.nBitRate);
  f("Capacity", r.nCapacity);
}
void Map(Fields f, NET_OUT_GET_ENCODE_PLAN_BY_RESOLUTION& r) { f("ExpectTime", r.nExpectTime); }

static void Map(Fields f, NET_ENCODE_CONFIG_ITEM& r) {
  f("Compression", r.szCompression);
  f("Policy", r.nPolicy);
  f("Enable", r.bEnable);
  f("Width", r.nWidth);
  f("Height", r.nHeight);
  f("FPS", r.fFPS);
}
void Map(Fields f, NET_ENCODE_CONFIG_LIST& r) {
  f("channel", r.nChannel);
  f("config", r.stuConfig, r.nConfigNum);
}

static void Map(Fields f, NET_ENCODE_CAPS_VALUE& r) { Map(f, r.nValue); }
bool Map(Fields f, NET_ENCODE_CAPS_LIST& r) {
  f("caps", r.stuCaps, r.nCapsNum);
  return f.has("caps");
}
void Map(Fields f, NET_ENCODE_CHANNEL_LIST& r) { f("Channels", r.nChannels, r.nChannelNum); }
void Map(Fields f, NET_ENCODE_BITRATE_LIST& r) { f("Bitrate", r.nBitrates, r.nBitrateNum); }

}  // namespace Quorin
