// What a window of a split shows: as callers ask for it, and as devices tell it. Streams are those of SplitStreamNames.
#pragma once
#include "zqprotocolstack/records/remote_device.h"

namespace Quorin {

inline constexpr Names PushStreamNames = "Auto,HIKVISION,PS,TS,SVAC";

struct NET_CASCADE_AUTH_INFO {
  uint32_t dwSize;
  char UserName[128], PassWord[128], SerialNo[48];
};
static_assert(sizeof(NET_CASCADE_AUTH_INFO) == 308);

// A device that pushes its stream here, one that the decoder knows by its identifier, or one at an address.
struct NET_SPLIT_SOURCE_INFO {
  uint32_t dwSize;
  Bool Enable;
  char IP[16], ShortUserName[8], ShortPassword[8];  // these count when the longer ones are empty
  int32_t Port;
  int32_t VideoChannel, VideoStream;
  int32_t Definition;    // 1 high
  int32_t ProtocolType;  // see MapDeviceProtocol
  char Name[64];
  int32_t VideoInputChannels, AudioInputChannels;
  int32_t Reserved1;
  uint8_t ServiceType;  // 0 TCP, 1 UDP, 2 multicast, any other automatic; a pushed stream comes by 0 or 1
  uint8_t PushMode;     // 1: it is pushed
  uint16_t Reserved2;
  char Address[64];
  uint8_t Reserved3[4];
  uint32_t HttpPort, RtspPort;
  char ChannelName[64];
  char Reserved4[16];
  char Device[128];
  int32_t Reserved5[2];
  char DeviceClass[32], DeviceType[32], MainStreamUrl[260], ExtraStreamUrl[260];
  int32_t Reserved6;
  NET_CASCADE_AUTH_INFO CascadeAuthenticator;
  int32_t Hint;  // 0 normal, 1 alarm
  int32_t OptionalMainUrlNum;
  char OptionalMainUrls[8][260];
  int32_t OptionalExtraUrlNum;
  char OptionalExtraUrls[8][260];
  int32_t Interval;
  char UserName[128], Password[128];
  int32_t PushStream;  // of PushStreamNames
  int32_t SRect[4];
  int32_t EncryptLevel;      // 1 none, 2 the first 256 bytes of I-frames, 3 whole I-frames, 4 "IAXFrame"
  int32_t EncryptAlgorithm;  // of EncryptAlgorithmNames
  int32_t EncryptExchange;   // of EncryptExchangeNames
  int32_t EncryptUnvarnished;
  char EncryptPSK[2056];
  char SerialNo[48], Caption[128];
  Bool HasLongUrls;  // they count then
  char LongMainStreamUrl[1024], LongExtraStreamUrl[1024];
};
static_assert(sizeof(NET_SPLIT_SOURCE_INFO) == 10080);
void Map(Fields f, NET_SPLIT_SOURCE_INFO& r);  // for writing

struct SplitSourceReply {
  Bool HasDevice;
  Bool Enable;
  int32_t DeviceKind;  // 0 local, 1 remote, 2 unique
  char Device[128];    // the identifier of a remote one
  int32_t MapChannel, VideoChannel, VideoStream, AudioChannel, AudioStream, RemoteChannel;
  RemoteDeviceInfo DeviceInfo;
  Bool HasDeviceInfo;
  int32_t UniqueChannel;
  NET_CASCADE_AUTH_INFO CascadeAuthenticator;
  int32_t ConnectingMethod;  // 0 pull, 1 pushed over TCP, 2 over UDP
  int32_t Interval;
  int32_t PushStream;  // of PushStreamNames
  int32_t SRect[4];
};
void Map(Fields f, SplitSourceReply& r);  // for reading

}  // namespace Quorin
