// The cameras of a device, both its own and those that were added from other devices, and their users.
#pragma once
#include "zqprotocolstack/records/remote_device.h"
#include "zqprotocolstack/records/remote_device_desc.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct MatrixCameraRecord {
  uint32_t dwSize;
  char Name[128], DeviceID[128], ControlID[128];
  int32_t Channel, UniqueChannel;
  Given32 HasDeviceInfo;
  RemoteDeviceInfo DeviceInfo;
  int32_t StreamType;  // code of StreamTypeNames (Texts/device_names.h); not written
  int32_t Type;        // 1 local, 2 remote, 3 composed, 4 matrix, 5 cascade
  Bool Enable;
  int32_t VideoStream;  // 1 main, 2 to 4 extra streams 1 to 3, 5 automatic, 6 preview, 7 none
};
bool Map(Fields f, MatrixCameraRecord& r);

struct CReqMatrixGetCameraAll
    : Request<"LogicDeviceManager.getCameraAll", NoRecord, List<"camera", MatrixCameraRecord>> {};
struct MatrixCamerasToSet {
  MatrixCameraRecord* cameras;  // the caller's array, with `cameraNum` elements
  CountOrNone cameraNum;
};
bool Map(Fields f, MatrixCamerasToSet& r);
struct CReqMatrixSetCamera : Request<"LogicDeviceManager.setCamera", MatrixCamerasToSet> {};

// Another record for a camera. The requests use a MatrixCameraRecord: ConvertMatrixCameraToInfo and
// ConvertMatrixCameraFromInfo convert between the two.
struct MatrixCameraInfo {
  uint32_t dwSize;
  char Name[128], DeviceID[128], ControlID[128];
  int32_t Channel, UniqueChannel;
  ExactGiven HasDeviceInfo;
  RemoteDeviceDesc DeviceInfo;
  int32_t StreamType, Type;  // codes as in MatrixCameraRecord
  Bool Enable;
  int32_t VideoStream;  // code as in MatrixCameraRecord
};
static_assert(sizeof(MatrixCameraInfo) == 1152);
void ConvertMatrixCameraToInfo(const MatrixCameraRecord* src, MatrixCameraInfo* dst);
// Allocates the video inputs of dst->DeviceInfo in `arena`. If src->HasDeviceInfo isn't set, dst->DeviceInfo stays as
// it is.
void ConvertMatrixCameraFromInfo(const MatrixCameraInfo* src, MatrixCameraRecord* dst, Arena& arena);

struct CameraUsersQuery {
  uint32_t ChannelOffset, Count;
};
void Map(Fields f, CameraUsersQuery& r);
struct CameraUser {
  int32_t index;  // in the reply's array
  char Name[128], Password[128];
  uint8_t Reserved[512];
};
static_assert(sizeof(CameraUser) == 772);
struct CameraUsers {
  CameraUser* items;  // belongs to the request, and is valid until the next reply
  int32_t count;
};
void Map(Fields f, CameraUsers& r);
struct CReqMatrixGetCameraUsers : Request<"LogicDeviceManager.getCameraUsers", CameraUsersQuery, CameraUsers> {};

}  // namespace Quorin
