// Groups of video sources whose pictures are combined in one channel. The library has no request classes for these
// records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

struct NET_SOURCE_GROUP_SOURCE {
  int32_t Channel;
  int32_t VideoStream;  // 0 main, 1 to 3 the extra stream of that number, 4 auto, 5 preview, -1 any other or missing
  // The ID of a remote device that the device already knows. The members from Definition to MainStreamUrl are only
  // written if DeviceID is empty and the remote device has an address.
  char DeviceID[64];
  int32_t Definition;    // 0 standard, 1 high, -1 any other or missing
  int32_t ProtocolType;  // see MapDeviceProtocol (records/remote_device.h)
  char Address[32], UserName[64], Password[64];
  int32_t Port, VideoInputChannels, AudioInputChannels;
  uint32_t HttpPort, RtspPort;
  int32_t Hint;  // 0 normal, 1 alarm, -1 any other or missing
  char DeviceClass[32], DeviceType[32], MainStreamUrl[260];
  uint8_t Reserved[2052];
};
void Map(Fields f, NET_SOURCE_GROUP_SOURCE& r);

struct SourceGroupGrid {
  char GroupName[64];
  int32_t Row, Column, EncChannel;
};
struct NET_IN_CREATE_SOURCE_GROUP {
  uint32_t dwSize, Reserved;
  SourceGroupGrid Info;
};
void Map(Fields f, NET_IN_CREATE_SOURCE_GROUP& r);
struct NET_OUT_CREATE_SOURCE_GROUP {
  uint32_t dwSize, Reserved;
  char GroupID[32];
};
void Map(Fields f, NET_OUT_CREATE_SOURCE_GROUP& r);

struct NET_IN_DELETE_SOURCE_GROUPS {
  uint32_t dwSize;
  int32_t GroupIDListNum;
  char GroupIDList[16][32];
};
void Map(Fields f, NET_IN_DELETE_SOURCE_GROUPS& r);

struct NET_IN_MODIFY_SOURCE_GROUP {
  uint32_t dwSize, Reserved;
  char GroupID[32];
  SourceGroupGrid Info;
};
void Map(Fields f, NET_IN_MODIFY_SOURCE_GROUP& r);

struct NET_SOURCE_GROUP {
  char GroupID[32];
  SourceGroupGrid Group;
  Bool LightCompensateEnable;
  uint8_t Reserved[2048];
};
struct NET_SOURCE_GROUPS {
  uint32_t dwSize;
  int32_t InfoListNum;
  NET_SOURCE_GROUP InfoList[16];
};
void Map(Fields f, NET_SOURCE_GROUPS& r);

struct NET_IN_SET_GROUP_SOURCES {
  uint32_t dwSize;
  char GroupID[32];
  uint32_t SourcesNum;
  NET_SOURCE_GROUP_SOURCE* Sources;  // the caller's array
};
void Map(Fields f, NET_IN_SET_GROUP_SOURCES& r);

struct NET_GROUP_SOURCES {
  char GroupID[32];
  uint32_t MaxSourcesNum, SourcesNum;
  NET_SOURCE_GROUP_SOURCE* Sources;  // the caller's array, with `MaxSourcesNum` elements
  uint8_t Reserved[1024];
};
struct NET_OUT_GET_GROUP_SOURCES {
  uint32_t dwSize;
  int32_t InfoListNum;
  NET_GROUP_SOURCES InfoList[16];
};
void Map(Fields f, NET_OUT_GET_GROUP_SOURCES& r);

struct NET_IN_SOURCE_GROUP_CELLS {
  uint32_t dwSize;
  char GroupID[32];
  PointU16 Start, End;
};
void Map(Fields f, NET_IN_SOURCE_GROUP_CELLS& r);

}  // namespace Quorin
