// A remote device as some requests and replies contain it, and its conversion from and to a RemoteDeviceInfo
// (remote_device.h), which others contain.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

class Arena;
struct RemoteDeviceInfo;

// The encryption of a stream.
inline constexpr Names EncryptLevelNames = ",None,IFrame256,IFrameWhole,IAXFrame";
inline constexpr Names EncryptAlgorithmNames = ",AES,DES,3DES";
inline constexpr Names EncryptExchangeNames = ",Mikey,PSK,PK,DH";

struct RemoteVideoInputDesc {
  uint32_t dwSize;
  char Name[64];
  ExactIntBool Enable;
  char ControlID[128], MainStreamUrl[260], ExtraStreamUrl[260];
  int32_t OptionalMainUrlNum;
  char OptionalMainUrls[8][260];
  int32_t OptionalExtraUrlNum;
  char OptionalExtraUrls[8][260];
  char Caption[32];
  int32_t ServiceType;       // 1 TCP, 2 UDP, 3 multicast, 4 automatic, -1 any other; 0 or -1 if missing
  int32_t EncryptLevel;      // code of EncryptLevelNames
  int32_t EncryptAlgorithm;  // code of EncryptAlgorithmNames
  int32_t EncryptExchange;   // code of EncryptExchangeNames
  Bool EncryptUnvarnished;
  char EncryptPSK[1032];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RemoteVideoInputDesc) == 6996);

// A longer password and address for a RemoteDeviceDesc.
//
// To use Password instead of the passwords in the RemoteDeviceDesc, set HasPassword. To use Address, set HasAddress and
// leave the address in the RemoteDeviceDesc empty. The library may set these flags: after changing the password or the
// address in the RemoteDeviceDesc, clear the flag for it.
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
  char Address[16];
  char ShortUserName[8], ShortPassword[8];  // only written if the longer UserName or Password is empty
  int32_t Port;
  int32_t Definition;    // 0 standard, 1 high; -1 any other or missing
  int32_t ProtocolType;  // see MapDeviceProtocol (remote_device.h)
  char Name[64];
  int32_t VideoInputChannels, AudioInputChannels;
  char DeviceClass[32], DeviceType[32];
  int32_t HttpPort;
  ArrayCapacity VideoInputCapacity;
  CountOrNone VideoInputNum;
  // The caller's array if VideoInputCapacity is above 0. Otherwise, and always with MapTableEntry, reading allocates
  // it.
  RemoteVideoInputDesc* VideoInputs;
  char MachineAddress[256], SerialNo[48];
  int32_t RtspPort;
  char UserName[32], Password[32], VendorAbbr[32], SoftwareVersion[64];
  DateTime ActivationTime;
  char Mac[20];
  int32_t HttpsPort;
  RemoteDeviceCredentialEx* CredentialEx;  // the caller's record, or null; reading with MapTableEntry allocates it
};
static_assert(sizeof(RemoteDeviceDesc) == 736 && offsetof(RemoteDeviceDesc, VideoInputs) == 200);
void Map(Fields f, RemoteDeviceDesc& r);

// Like Map, but for the JSON of a RemoteDeviceInfo (remote_device.h). Reading allocates VideoInputs and CredentialEx.
void MapTableEntry(Fields f, RemoteDeviceDesc& r);

// ConvertRemoteDeviceToNet fills the caller's array VideoInputs up to its capacity. ConvertRemoteDeviceFromNet
// allocates the video inputs in `arena`.
void ConvertRemoteDeviceToNet(const RemoteDeviceInfo& from, RemoteDeviceDesc& to);
void ConvertRemoteDeviceFromNet(const RemoteDeviceDesc& from, RemoteDeviceInfo& to, Arena& arena);

}  // namespace Quorin
