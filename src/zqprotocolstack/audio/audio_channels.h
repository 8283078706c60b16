// The audio inputs and outputs of a device: how many there are, and for an output also its capabilities, its volume,
// whether it is on, and what it plays.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_AUDIO_CHANNEL_COUNT {
  uint32_t dwSize, nChannels;
};
static_assert(sizeof(NET_OUT_AUDIO_CHANNEL_COUNT) == 8);
void Map(Fields f, NET_OUT_AUDIO_CHANNEL_COUNT& r);

struct NET_IN_SET_AUDIO_VOLUME {
  uint32_t dwSize;
  int32_t nChannel, nVolume;
};
static_assert(sizeof(NET_IN_SET_AUDIO_VOLUME) == 12);
void Map(Fields f, NET_IN_SET_AUDIO_VOLUME& r);

struct NET_IN_SET_AUDIO_OUTPUT {
  uint32_t dwSize;
  int32_t nChannel;
  Bool bEnable;
};
static_assert(sizeof(NET_IN_SET_AUDIO_OUTPUT) == 12);
void Map(Fields f, NET_IN_SET_AUDIO_OUTPUT& r);

// ---- the video source whose sound an output plays ----

struct NET_IN_BIND_AUDIO_SOURCE_DEVICE_ID {
  uint32_t dwSize;
  int32_t nChannel;
  char szDevice[32];
  int32_t emVideoStream;  // 1 main, 2 to 4 extra streams 1 to 3, 5 auto, 6 preview, 7 none
  uint32_t nVideoChannel;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_IN_BIND_AUDIO_SOURCE_DEVICE_ID) == 1068);
void Map(Fields f, NET_IN_BIND_AUDIO_SOURCE_DEVICE_ID& r);

struct NET_AUDIO_SOURCE_VIDEO_INPUT {
  char szName[32], szCaption[32], szControlID[64], szMainStreamUrl[256], szExtraStreamUrl[256];
  char szOptionalMainUrls[8][256];
  int32_t nOptionalMainUrlsNum;
  char szOptionalExtraUrls[8][256];
  int32_t nOptionalExtraUrlsNum;
  int32_t emEncryptLevel;      // code of EncryptLevelNames (records/remote_device_desc.h)
  int32_t emEncryptAlgorithm;  // code of EncryptAlgorithmNames (records/remote_device_desc.h)
  int32_t emEncryptExchange;   // code of EncryptExchangeNames (records/remote_device_desc.h)
  Bool bEncryptUnvarnished;
  char szEncryptPSK[2056];
  int32_t emServiceType;  // 1 TCP, 2 UDP, 3 multicast, 4 automatic
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_AUDIO_SOURCE_VIDEO_INPUT) == 7840);
struct NET_AUDIO_SOURCE_DEVICE_INFO {
  Bool bEnable;
  int32_t emDefinition;    // 1 standard, 2 high
  int32_t emProtocolType;  // 1 "Tarvo", 2 "Tarvo2", 3 "Tarvo3", 4 private, 5 general
  uint32_t nPort;
  char szAddress[40], szUserName[64], szPassword[64], szName[128];
  uint32_t nVideoInputChannels, nAudioInputChannels, nHttpPort, nRtspPort;
  char szDeviceClass[32], szDeviceType[32], szHint[32];
  NET_AUDIO_SOURCE_VIDEO_INPUT* pstuVideoInputs;  // the caller's array, with `nVideoInputsNum` elements
  CountOrNone nVideoInputsNum;
};
struct NET_IN_BIND_AUDIO_SOURCE_DEVICE {
  uint32_t dwSize;
  int32_t nChannel;
  Bool bEnable;
  int32_t emVideoStream;  // 1 main, 2 to 4 extra streams 1 to 3, 5 auto, 6 preview, 7 none
  uint32_t nVideoChannel, nInterval;
  NET_AUDIO_SOURCE_DEVICE_INFO stuDeviceInfo;
  uint8_t Reserved[2040];
};
static_assert(sizeof(NET_IN_BIND_AUDIO_SOURCE_DEVICE) == 2504);
void Map(Fields f, NET_IN_BIND_AUDIO_SOURCE_DEVICE& r);

struct NET_IN_CLEAR_AUDIO_SOURCE {
  uint32_t dwSize;
  int32_t nChannel;
};
static_assert(sizeof(NET_IN_CLEAR_AUDIO_SOURCE) == 8);
void Map(Fields f, NET_IN_CLEAR_AUDIO_SOURCE& r);

struct CReqGetAudioInputChannel
    : NeedsParams<"devAudioInput.factory.getCollect", NoRecord, NET_OUT_AUDIO_CHANNEL_COUNT> {};
struct CReqGetAudioOutputChannel
    : NeedsParams<"devAudioOutput.factory.getCollect", NoRecord, NET_OUT_AUDIO_CHANNEL_COUNT> {};
struct CReqSetChannelAudioVolume : Order<"devAudioOutput.setVolume", NET_IN_SET_AUDIO_VOLUME> {};
struct CReqSetChannelAudioEnable : Order<"devAudioOutput.setAudioOutput", NET_IN_SET_AUDIO_OUTPUT> {};
struct CReqBindAudioSourceDevIDInfo : Order<"devAudioOutput.bindSource", NET_IN_BIND_AUDIO_SOURCE_DEVICE_ID> {};
struct CReqBindAudioSourceDeviceInfo : Order<"devAudioOutput.bindSource", NET_IN_BIND_AUDIO_SOURCE_DEVICE> {};
struct CReqClearBindAudioSourceDevInfo : Order<"devAudioOutput.bindSource", NET_IN_CLEAR_AUDIO_SOURCE> {};

namespace devAudioOutput {

struct NET_IN_AUDIO_OUTPUT_CAPS {
  uint32_t dwSize;
  int32_t nChannel;
};
void Map(Fields f, NET_IN_AUDIO_OUTPUT_CAPS& r);

struct NET_OUT_AUDIO_OUTPUT_CAPS {
  uint32_t dwSize, nLineOut, nSpeaker;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_OUT_AUDIO_OUTPUT_CAPS) == 1028);
bool Map(Fields f, NET_OUT_AUDIO_OUTPUT_CAPS& r);

struct CReqGetCaps : Request<"devAudioOutput.getCaps", NET_IN_AUDIO_OUTPUT_CAPS, NET_OUT_AUDIO_OUTPUT_CAPS> {};

}  // namespace devAudioOutput

struct AudioInputCaps {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t Mic, LineIn;  // how many microphones and line inputs there are
};
void Map(Fields f, AudioInputCaps& r);

}  // namespace Quorin
