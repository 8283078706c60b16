// A camera or recorder whose video another device receives.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct ZQRemoteDeviceVideoInput {
  ExactIntBool Enable;
  char Name[64], ControlID[128], MainStreamUrl[260], ExtraStreamUrl[260];
  int32_t ServiceType;  // -1 automatic, 0 TCP, 1 UDP, 2 multicast; -2 any other or missing
  int32_t OptionalMainUrlCount;
  char OptionalMainUrls[8][260];
  int32_t OptionalExtraUrlCount;
  char OptionalExtraUrls[8][260];
};

struct RemoteDeviceInfo {
  char ID[128];  // Map doesn't set it, since the JSON has the ID outside of the device's object
  char Name[64];
  ExactBool Enable;
  int32_t Reserved1;
  int32_t Definition;    // 0 standard, 1 high; -1 any other or missing
  int32_t ProtocolType;  // see MapDeviceProtocol
  int32_t VideoInputChannels, AudioInputChannels;
  char Address[64];
  int32_t Port;
  char UserName[128], Password[128], DeviceClass[32], DeviceType[32];
  uint32_t HttpPort, RtspPort;
  char MachineAddress[260], SerialNo[128], VendorAbbr[32], SoftwareVersion[64];
  DateTime ActivationTime;
  int32_t Vendor;  // 0 "Tarvo", above 0 a code of DeviceProtocolNameToCode; -1 any other or missing
  int32_t Hint;    // 0 normal, 1 alarm; -1 any other or missing
  ZQRemoteDeviceVideoInput* VideoInputs;  // reading allocates this array
  int32_t VideoInputCount;                // if it is negative, VideoInputs isn't written
  char Mac[20];
  int32_t HttpsPort;
  uint8_t Reserved2[12];
};
void Map(Fields f, RemoteDeviceInfo& r);

// The code of a protocol is a code of RemoteProtocolNames, or 100 plus a code of DeviceProtocolNameToCode, or -1 if it
// is missing or unknown.
inline constexpr Names RemoteProtocolNames = Names("Tarvo2,Tarvo3,Onvif,VNC,TS,VAvira,General,GB28181").orMinusOne();
void MapDeviceProtocol(Fields f, int32_t& code);

// Some records describe a single video input, and have its channel number. This number is the index of the input in the
// JSON array "VideoInputs". If it isn't below MaxVideoInputs, the input isn't written.
inline constexpr int32_t MaxVideoInputs = 4096;

}  // namespace Quorin
