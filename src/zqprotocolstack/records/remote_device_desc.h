// A remote device as callers describe it, and as they are told about it.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

class Arena;
struct RemoteDeviceInfo;

// How a stream is encrypted.
inline constexpr Names EncryptLevelNames = ",None,IFrame256,IFrameWhole,IAXFrame";
inline constexpr Names EncryptAlgorithmNames = ",AES,DES,3DES";
inline constexpr Names EncryptExchangeNames = ",Mikey,PSK,PK,DH";

struct RemoteVideoInputDesc {
  uint32_t dwSize;
  char Name[64];
  NumberBool Enable;
  char ControlID[128], MainStreamUrl[260], ExtraStreamUrl[260];
  int32_t OptionalMainUrlNum;
  char OptionalMainUrls[8][260];
  int32_t OptionalExtraUrlNum;
  char OptionalExtraUrls[8][260];
  char Caption[32];
  int32_t ServiceType;                                      // 1 TCP, 2 UDP, 3 multicast, 4 automatic, -1 another
  int32_t EncryptLevel, EncryptAlgorithm, EncryptExchange;  // of the three lists of names above
  Bool EncryptUnvarnished;
  char EncryptPSK[1032];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RemoteVideoInputDesc) == 6996);

// Where the fields of the description are too short. While its flag is set a text counts, even when it is empty;
// the address only while the description has none.
struct RemoteDeviceCredentialEx {
  static constexpr bool IsSingle = true;
  char Password[128];
  ExactBool HasPassword;
  char Address[64];
  ExactBool HasAddress;
  uint8_t Reserved[952];
};
static_assert(sizeof(RemoteDeviceCredentialEx) == 1152);

struct RemoteDeviceDesc {
  uint32_t dwSize;
  Bool Enable;
  char Address[16], ShortUserName[8], ShortPassword[8];  // the short ones count when there are no long ones
  int32_t Port;
  int32_t Definition;    // 0 standard, 1 high, -1 neither
  int32_t ProtocolType;  // see MapDeviceProtocol
  char Name[64];
  int32_t VideoInputChannels, AudioInputChannels;
  char DeviceClass[32], DeviceType[32];
  int32_t HttpPort;
  ListRoom VideoInputCapacity;
  CountOrNone VideoInputNum;
  RemoteVideoInputDesc* VideoInputs;  // the caller's, with its capacity; without one, the arena's
  char MachineAddress[256], SerialNo[48];
  int32_t RtspPort;
  char UserName[32], Password[32], VendorAbbr[32], SoftwareVersion[64];
  DateTime ActivationTime;
  char Mac[20];
  int32_t HttpsPort;
  RemoteDeviceCredentialEx* CredentialEx;  // the caller's, or null
};
static_assert(sizeof(RemoteDeviceDesc) == 736 && offsetof(RemoteDeviceDesc, VideoInputs) == 200);
void Map(Fields f, RemoteDeviceDesc& r);
// The same as an entry of a device's own table of devices. Reading makes the list of video inputs and the longer
// credentials, too.
void MapTableEntry(Fields f, RemoteDeviceDesc& r);

// Between the two forms of a device. The first fills a caller's list of video inputs as far as it reaches; the second
// takes the memory for them from the arena.
void ConvertRemoteDeviceToNet(const RemoteDeviceInfo& from, RemoteDeviceDesc& to);
void ConvertRemoteDeviceFromNet(const RemoteDeviceDesc& from, RemoteDeviceInfo& to, Arena& arena);

}  // namespace Quorin
