#include "zqprotocolstack/logic_devices/add_cameras.h"

#include "Utils/log.h"

namespace Quorin {

static void Map(Fields f, CameraToAdd& r) {
  f["deviceID"].store(r.deviceID);
  f("channel", r.channel);
}
bool Map(Fields f, CamerasToAdd& r) {
  f("cameras", r.cameras, r.cameraNum);
  return r.cameras && r.cameraNum;
}
void Map(Fields f, CameraAdded& r) {
  f("deviceID", r.deviceID);
  f("channel", r.channel);
  f("uniqueChannel", r.uniqueChannel);
  f("failedCode", r.failedCode);
}

static void Map(Fields f, DeviceCamera& r) {
  f("uniqueChannel", r.uniqueChannel);
  f("channel", r.channel);
}
bool Map(Fields f, DeviceToAdd& r) {
  f("DeviceID", r.DeviceID);
  f("DeviceInfo", r.DeviceInfo);
  f("cameras", r.cameras, r.cameraNum);
  return r.cameras && r.cameraNum;
}
static void Map(Fields f, DeviceCameraAdded& r) {
  f("uniqueChannel", r.uniqueChannel);
  f("failedCode", r.failedCode);
}
void Map(Fields f, DeviceAdded& r) {
  f("deviceID", r.deviceID);
  f("cameras", r.cameras, r.cameraNum);
}

// Writes a group for addCameraByGroup, with only the channels of each camera. The method needs the names "cameras",
// "channel" and "uniqueChannel", while Map for a CameraGroup uses "Cameras", "Channel" and "UniqueChannel".
static void WriteGroup(Fields f, CameraGroup& r) {
  f("DeviceID", r.DeviceID);
  f("DeviceInfo", r.DeviceInfo);
  f["DeviceInfo"]("VendorAbbr", r.DeviceInfo.VendorAbbr);
  for (uint32_t i = 0; r.Cameras && i < r.CameraNum; ++i) {
    const Fields camera = f["cameras"][int(i)];
    camera("uniqueChannel", r.Cameras[i].UniqueChannel);
    camera("channel", r.Cameras[i].Channel);
  }
}
bool Map(Fields f, GroupsToAdd& r) {
  for (uint32_t i = 0; r.group && i < r.groupNum; ++i) WriteGroup(f["group"][int(i)], r.group[i]);
  return r.group && r.groupNum;
}

static void Map(Fields f, GroupCameraAdded& r) {
  f("uniqueChannel", r.uniqueChannel);
  f("failedCode", r.failedCode);
}
static bool ReadGroup(Fields f, GroupAdded& r) {
  const Fields cameras = f["cameras"];
  f("deviceID", r.deviceID);
  if (int64_t(cameras.size()) != r.cameraNum || (r.cameraNum && !r.cameras)) return false;
  for (int i = 0; i < r.cameraNum; ++i) Map(cameras[i], r.cameras[i]);
  return true;
}
bool Map(Fields f, GroupsAdded& r) {
  f.preserve(r.groupNum, r.group);
  const Fields group = f["group"];
  if (!group.size()) {
    LOG(LogInfo, "group size is 0 return true\n");
    return true;
  }
  if (int64_t(group.size()) != r.groupNum || !r.group) return false;
  for (int i = 0; i < r.groupNum; ++i)
    if (!ReadGroup(group[i], r.group[i])) return false;
  return true;
}

static constexpr Names CameraTypeNames = ",Local,Remote,Reserved32,Output,Matrix,Compose,Cascade";

static void Map(Fields f, GroupCamera& r) {
  f("UniqueChannel", r.UniqueChannel);
  f("Channel", r.Channel);
  f("Enable", r.Enable);
  f("ControlID", r.ControlID);
  f("Name", r.Name);
  f("DeviceID", r.DeviceID);
  f("Type", r.Type, CameraTypeNames);
  f("VideoStream", r.VideoStream, ",Main,Extra1,Extra2,Extra3,Auto,Preview,None");
}
static void Map(Fields f, CameraGroup& r) {
  f("DeviceID", r.DeviceID);
  f.callersArray("Cameras", r.Cameras, r.CameraNum.value, r.CameraNum);
  f("DeviceInfo", r.DeviceInfo);
}
void Map(Fields f, CameraQueryCondition& r) { f["condition"]("Type", r.Type, CameraTypeNames); }
void Map(Fields f, CameraGroupList& r) { f.callersArray("group", r.group, r.capacity, r.groupNum); }

static void Map(Fields f, CameraGroupChannels& r) {
  f("DeviceID", r.DeviceID);
  f("uniqueChannels", r.uniqueChannels, r.uniqueChannelNum);
}
void Map(Fields f, CameraGroupChannelsList& r) { f("group", r.group, r.groupNum); }

}  // namespace Quorin
