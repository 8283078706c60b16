// Requests about the encoders and decoders of a device, and the range of its virtual channels.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct DeviceEncoder {
  int32_t channel;
  uint32_t stream;  // code of StreamTypeNames (Texts/device_names.h)
};
void Map(Fields f, DeviceEncoder& r);

struct NET_IN_SET_ENCODE_DELAY {
  uint32_t dwSize, Reserved[2];
  int32_t nDelay;
};
static_assert(sizeof(NET_IN_SET_ENCODE_DELAY) == 16);
void Map(Fields f, NET_IN_SET_ENCODE_DELAY& r);

struct NET_OUT_GET_ENCODE_BITRATE {
  uint32_t dwSize, nBitrate;
};
static_assert(sizeof(NET_OUT_GET_ENCODE_BITRATE) == 8);
void Map(Fields f, NET_OUT_GET_ENCODE_BITRATE& r);

struct NET_DECODE_VIDEO_INFO {
  Bool bEnable;
  int32_t emState;  // 1 idle, 2 playing, 3 monitoring, 4 touring
  int32_t nNetflow, nBitrate, nFrame;
  int32_t emResolution;  // code of ResolutionNameToCode (Texts/resolution.h)
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_DECODE_VIDEO_INFO) == 536);
struct NET_OUT_DECODE_VIDEO_INFO {
  uint32_t dwSize;
  uint32_t nMaxInfoNum;
  NET_DECODE_VIDEO_INFO* pstuInfo;  // the caller's array, with `nMaxInfoNum` elements
  int32_t nRetInfoNum;
};
bool Map(Fields f, NET_OUT_DECODE_VIDEO_INFO& r);

struct VirtualChannelRange {
  uint32_t first, last;
};
void Map(Fields f, VirtualChannelRange& r);

struct CReqDevVideoEncodeInstance : Instance<"devVideoEncode.factory.instance", DeviceEncoder> {};
struct CReqDevVideoEncodeDestroy : Order<"devVideoEncode.destroy"> {};
struct CReqDevVideoEncodeSetEncodeDelay : Order<"devVideoEncode.setEncodeDelay", NET_IN_SET_ENCODE_DELAY> {};
struct CReqDevVideoEncodeGetEncodeBitrate : Request<"devVideoEncode.getBitrate", NoRecord, NET_OUT_GET_ENCODE_BITRATE> {
};
struct CReqDecodeManager
    : NeedsParams<"decodeManager.getVideoInfo", NoRecord, CallersRecord<NET_OUT_DECODE_VIDEO_INFO>> {};
struct CReqGetVirtuanChannelRange : Request<"ChannelManager.getVirtualChannels", NoRecord, VirtualChannelRange> {};

}  // namespace Quorin
