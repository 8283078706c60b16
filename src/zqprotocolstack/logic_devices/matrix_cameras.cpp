#include "zqprotocolstack/logic_devices/matrix_cameras.h"

#include "Mapping/versions.h"
#include "Texts/device_names.h"
#include "Utils/text.h"

namespace Quorin {

bool Map(Fields f, MatrixCameraRecord& r) {
  if (f.reading() && f.isNull()) return false;
  f("Name", r.Name);
  f("DeviceID", r.DeviceID);
  f("ControlID", r.ControlID);
  f("Channel", r.Channel);
  f("UniqueChannel", r.UniqueChannel);
  f("DeviceInfo", r.DeviceInfo, r.HasDeviceInfo);
  f("Type", r.Type, Names("Local,Remote,Compose,Matrix,Cascade").from(1).omitUnnamed());
  f("Enable", r.Enable);
  f("VideoStream", r.VideoStream, Names("Main,Extra1,Extra2,Extra3,Auto,Preview,None").from(1).omitUnnamed());
  if (f.reading() && f["VideoStream"].isString()) f("VideoStream", r.StreamType, StreamTypeNames);
  return true;
}
bool Map(Fields f, MatrixCamerasToSet& r) {
  f("cameras", r.cameras, r.cameraNum);
  return r.cameras && r.cameraNum;
}

template <class From, class To> static void CopyCamera(const From& from, To& to) {
  CopyText(from.Name, to.Name);
  CopyText(from.DeviceID, to.DeviceID);
  CopyText(from.ControlID, to.ControlID);
  to.Channel = from.Channel;
  to.UniqueChannel = from.UniqueChannel;
  to.HasDeviceInfo = from.HasDeviceInfo;
  to.StreamType = from.StreamType;
  to.Type = from.Type;
  to.Enable = from.Enable;
  to.VideoStream = from.VideoStream;
}

// dst and dst->DeviceInfo may be older records, and contain the caller's array that this function fills. So the
// function copies dst to a record of the current size, fills this record, and copies it back.
void ConvertMatrixCameraToInfo(const MatrixCameraRecord* src, MatrixCameraInfo* dst) {
  MatrixCameraInfo camera = {};
  TakeVersion(dst, &camera);
  SetSizes(LayoutOf<MatrixCameraInfo>, &camera);
  CopyCamera(*src, camera);
  if (src->HasDeviceInfo) ConvertRemoteDeviceToNet(src->DeviceInfo, camera.DeviceInfo);
  CopyVersion(&camera, dst);
}
void ConvertMatrixCameraFromInfo(const MatrixCameraInfo* callers, MatrixCameraRecord* dst, Arena& arena) {
  MatrixCameraInfo src = {};
  TakeVersion(callers, &src);
  CopyCamera(src, *dst);
  if (src.HasDeviceInfo) ConvertRemoteDeviceFromNet(src.DeviceInfo, dst->DeviceInfo, arena);
}

void Map(Fields f, CameraUsersQuery& r) {
  f("ChannelOffset", r.ChannelOffset);
  f("Count", r.Count);
}
void Map(Fields f, CameraUsers& r) {
  r = {};
  const Fields users = f["Users"];
  if (users.isNull() || !(users.isArray() || users.isObject())) return;
  const uint32_t sent = users.isArray() ? users.size() : 1;
  r.items = static_cast<CameraUser*>(f.allocate(sent * sizeof *r.items));
  for (uint32_t i = 0; r.items && i < sent; ++i) {
    const Fields user = users.isArray() ? users[int(i)] : users;
    if (user.isNull()) continue;
    CameraUser& item = r.items[r.count++];
    item.index = int32_t(i);
    user("Name", item.Name);
    user("Password", item.Password);
  }
}

}  // namespace Quorin
