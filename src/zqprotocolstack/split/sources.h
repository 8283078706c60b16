// The source that a window of a split shows: NET_SPLIT_SOURCE_INFO is what the caller sends, SplitSourceReply is what
// the device replies. VideoStream and AudioStream are codes of SplitStreamNames (config/media/split_mode.h).
#pragma once
#include "zqprotocolstack/records/remote_device.h"

namespace Quorin {

inline constexpr Names PushStreamNames = "Auto,HIKVISION,PS,TS,SVAC";

struct NET_CASCADE_AUTH_INFO {
  uint32_t dwSize;
  char UserName[128], PassWord[128], SerialNo[48];
};
static_assert(sizeof(NET_CASCADE_AUTH_INFO) == 308);

// The source is a device that pushes its stream to the decoder (PushMode is 1), a device whose identifier the decoder
// knows (Device), or the device at an address (Address or IP).
struct NET_SPLIT_SOURCE_INFO {
  uint32_t dwSize;
  Bool Enable;
  // These are written in place of empty members: IP for Address and for Name, ShortUserName for UserName, and
  // ShortPassword for Password.
  char IP[16], ShortUserName[8], ShortPassword[8];
  int32_t Port;
  int32_t VideoChannel, VideoStream;
  int32_t Definition;    // 1 high, 2 standard; 0 is not written
  int32_t ProtocolType;  // see MapDeviceProtocol (records/remote_device.h)
  char Name[64];
  int32_t VideoInputChannels, AudioInputChannels;
  int32_t Reserved1;
  // 0 TCP, 1 UDP, 2 multicast, any other number automatic. With PushMode 1: 1 UDP, any other number TCP.
  uint8_t ServiceType;
  uint8_t PushMode;  // 1 if the source pushes its stream to the decoder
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
  int32_t PushStream;  // code of PushStreamNames
  int32_t SRect[4];
  int32_t EncryptLevel;      // code of EncryptLevelNames (records/remote_device_desc.h)
  int32_t EncryptAlgorithm;  // code of EncryptAlgorithmNames
  int32_t EncryptExchange;   // code of EncryptExchangeNames
  int32_t EncryptUnvarnished;
  char EncryptPSK[2056];
  char SerialNo[48], Caption[128];
  // Whether LongMainStreamUrl and LongExtraStreamUrl are written instead of MainStreamUrl and ExtraStreamUrl.
  Bool HasLongUrls;
  char LongMainStreamUrl[1024], LongExtraStreamUrl[1024];
};
static_assert(sizeof(NET_SPLIT_SOURCE_INFO) == 10080);
void Map(Fields f, NET_SPLIT_SOURCE_INFO& r);  // only for writing

struct SplitSourceReply {
  Bool HasDevice;
  Bool Enable;
  int32_t DeviceKind;  // 0 local, 1 remote, 2 unique
  char Device[128];    // the identifier of a remote device
  int32_t MapChannel, VideoChannel, VideoStream, AudioChannel, AudioStream, RemoteChannel;
  RemoteDeviceInfo DeviceInfo;
  Bool HasDeviceInfo;
  int32_t UniqueChannel;
  NET_CASCADE_AUTH_INFO CascadeAuthenticator;
  int32_t ConnectingMethod;  // 0 pulled, 1 pushed over TCP, 2 pushed over UDP
  int32_t Interval;
  int32_t PushStream;  // code of PushStreamNames
  int32_t SRect[4];
};
void Map(Fields f, SplitSourceReply& r);  // only for reading

}  // namespace Quorin
