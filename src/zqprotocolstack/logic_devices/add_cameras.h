// Requests that add cameras of other devices to a device, and records that list the cameras of a device in groups. In
// the replies, uniqueChannel is the new channel of a camera, and failedCode the reason why it wasn't added.
#pragma once
#include "zqprotocolstack/records/remote_device_desc.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CameraToAdd {
  uint32_t dwSize;
  const char* deviceID;
  int32_t channel;
};
struct CamerasToAdd {
  uint32_t dwSize;
  CameraToAdd* cameras;  // the caller's array, with `cameraNum` elements
  CountOrNone cameraNum;
};
static_assert(sizeof(CameraToAdd) == 24 && sizeof(CamerasToAdd) == 24);
bool Map(Fields f, CamerasToAdd& r);
struct CameraAdded {
  uint32_t dwSize;
  char deviceID[128];
  int32_t channel, uniqueChannel, failedCode;
};
static_assert(sizeof(CameraAdded) == 144);
void Map(Fields f, CameraAdded& r);
struct CReqLogicDeviceManagerAdd : Request<"LogicDeviceManager.addCamera", CamerasToAdd, List<"cameras", CameraAdded>> {
};

struct DeviceCamera {
  uint32_t dwSize;
  int32_t uniqueChannel, channel;
};
struct DeviceToAdd {
  uint32_t dwSize;
  char DeviceID[128];
  RemoteDeviceDesc DeviceInfo;
  CountOrNone cameraNum;
  DeviceCamera* cameras;  // the caller's array, with `cameraNum` elements
};
static_assert(sizeof(DeviceToAdd) == 888);
bool Map(Fields f, DeviceToAdd& r);
struct DeviceCameraAdded {
  uint32_t dwSize;
  int32_t uniqueChannel, failedCode;
};
struct DeviceAdded {
  uint32_t dwSize;
  char deviceID[128];
  int32_t Reserved, cameraNum;
  DeviceCameraAdded* cameras;  // belongs to the request, and is valid until the next reply
};
static_assert(sizeof(DeviceAdded) == 152);
void Map(Fields f, DeviceAdded& r);
struct ReqLogicByDeviceManagerAdd : Request<"LogicDeviceManager.addCameraByDevice", DeviceToAdd, DeviceAdded> {};

struct GroupCamera {
  int32_t UniqueChannel, Channel;
  char ControlID[128];
  Bool Enable;
  char Name[128], DeviceID[128];
  int32_t Type;         // 1 local, 2 remote, 4 output, 5 matrix, 6 composed, 7 cascade
  int32_t VideoStream;  // 1 main, 2 to 4 extra streams 1 to 3, 5 automatic, 6 preview, 7 none
  uint8_t Reserved[128];
};
struct CameraGroup {
  char DeviceID[128];
  CountOrNone CameraNum;  // the count of Cameras; before reading, the caller sets it to the array's capacity
  GroupCamera* Cameras;   // the caller's array
  RemoteDeviceDesc DeviceInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(GroupCamera) == 532 && sizeof(CameraGroup) == 1904);
struct GroupsToAdd {
  uint32_t dwSize;
  CountOrNone groupNum;
  CameraGroup* group;  // the caller's array, with `groupNum` elements
};
bool Map(Fields f, GroupsToAdd& r);
struct GroupCameraAdded {
  uint32_t uniqueChannel, failedCode;
  uint8_t Reserved[128];
};
struct GroupAdded {
  char deviceID[128];
  int32_t cameraNum;
  GroupCameraAdded* cameras;
  uint8_t Reserved[1024];
};
static_assert(sizeof(GroupCameraAdded) == 136 && sizeof(GroupAdded) == 1168);
// The caller provides the arrays `group` and `cameras`, and sets their counts to those of the request. Reading fails if
// the reply has other counts, unless it has no groups at all.
struct GroupsAdded {
  uint32_t dwSize;
  int32_t groupNum;
  GroupAdded* group;
};
static_assert(sizeof(GroupsToAdd) == 16 && sizeof(GroupsAdded) == 16);
bool Map(Fields f, GroupsAdded& r);
struct ReqLogicByGroupManagerAdd : Request<"LogicDeviceManager.addCameraByGroup", GroupsToAdd, GroupsAdded> {};

// The cameras of a device in groups. The library has no request classes for the following records; applications define
// their own classes (zqprotocolstack/request.h).

struct CameraQueryCondition {
  uint32_t dwSize;
  int32_t Type;  // code as in GroupCamera
};
void Map(Fields f, CameraQueryCondition& r);
struct CameraGroupList {
  uint32_t dwSize;
  int32_t capacity, groupNum;
  CameraGroup* group;  // the caller's array, with `capacity` elements
};
static_assert(sizeof(CameraGroupList) == 24);
void Map(Fields f, CameraGroupList& r);
struct CameraGroupChannels {
  char DeviceID[128];
  CountOrNone uniqueChannelNum;
  int32_t uniqueChannels[1024];
};
static_assert(sizeof(CameraGroupChannels) == 4228);
struct CameraGroupChannelsList {
  uint32_t dwSize;
  CountOrNone groupNum;
  CameraGroupChannels* group;  // when writing, the caller's array, with `groupNum` elements; reading allocates it
};
void Map(Fields f, CameraGroupChannelsList& r);

}  // namespace Quorin
