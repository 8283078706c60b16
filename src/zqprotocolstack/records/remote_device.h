// A camera or recorder that another device takes its pictures from.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct ZQRemoteDeviceVideoInput {
  NumberBool Enable;
  char Name[64], ControlID[128], MainStreamUrl[260], ExtraStreamUrl[260];
  int32_t ServiceType;  // -1 automatic, 0 TCP, 1 UDP, 2 multicast, -2 another
  int32_t OptionalMainUrlCount;
  char OptionalMainUrls[8][260];
  int32_t OptionalExtraUrlCount;
  char OptionalExtraUrls[8][260];
};

struct RemoteDeviceInfo {
  char ID[128];  // its name in the table of devices
  char Name[64];
  ExactBool Enable;
  int32_t Reserved1;
  int32_t Definition;    // 0 standard, 1 high, -1 neither
  int32_t ProtocolType;  // see MapDeviceProtocol
  int32_t VideoInputChannels, AudioInputChannels;
  char Address[64];
  int32_t Port;
  char UserName[128], Password[128], DeviceClass[32], DeviceType[32];
  uint32_t HttpPort, RtspPort;
  char MachineAddress[260], SerialNo[128], VendorAbbr[32], SoftwareVersion[64];
  DateTime ActivationTime;
  int32_t Vendor;                         // 0 "Tarvo", or a code of DeviceProtocolNameToCode; -1 for any other
  int32_t Hint;                           // 0 normal, 1 alarm, -1 when not told
  ZQRemoteDeviceVideoInput* VideoInputs;  // owned by the arena of whoever read the record
  int32_t VideoInputCount;                // -1: the device shall keep its own
  char Mac[20];
  int32_t HttpsPort;
  uint8_t Reserved2[12];
};
void Map(Fields f, RemoteDeviceInfo& r);

// Of these, or 100 and a code of DeviceProtocolNameToCode; -1 for any other.
inline constexpr Names RemoteProtocolNames = Names("Tarvo2,Tarvo3,Onvif,VNC,TS,VAvira,General,GB28181").orNone();
void MapDeviceProtocol(Fields f, int32_t& code);

// The list "VideoInputs" has an element for each channel up to the one that is meant: so many at most.
inline constexpr int32_t MaxVideoInputs = 4096;

}  // namespace Quorin
