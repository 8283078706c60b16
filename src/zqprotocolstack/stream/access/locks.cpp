#include "zqprotocolstack/stream/access/locks.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, LockStatus& r) {
  MapEvent(f, r);
  f("Status", r.Status, AnyCase(",Open,Close,Abnormal,FakeLocked"));
}

static void Map(Fields f, ReverseLock& r) {
  MapEvent(f, r);
  f("Status", r.Status);
  f("LockType", r.LockType);
  f("SN", r.SN);
}

static void Map(Fields f, Cabinet& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Open,Close");
  f("SerialNo", r.SerialNo);
  f("LinkChannel", r.LinkChannel, r.LinkChannelNum);
}

static void Map(Fields f, LockMode& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  const int32_t mode = f["Mode"].asInt();
  r.Mode = mode == 0 || mode == 1 ? mode : 2;
}

static void Map(Fields f, LockRoomNumBind& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("TaskID", r.TaskID);
  f("RoomNo", r.RoomNo);
}

static void Map(Fields f, DynamicPwdLockForInit& r) {
  MapEvent(f, r);
  f("ID", r.ID);
}

static void Map(Fields f, DynamicPwdLockUploadRandomCode& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("RandCode", r.RandCode);
  f("OpenKeyVer", r.OpenKeyVer);
}

static void Map(Fields f, DynamicPwdLockClose& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("CloseCode", r.CloseCode);
}

extern const Rows<AlarmType> LockAlarms = {
    {"LockStatus", TypeOf<LockStatus>},
    {"LockBreak", EventOnly<LockBreak>},
    {"ReverseLock", TypeOf<ReverseLock>},
    {"Cabinet", TypeOf<Cabinet>},
    {"LockMode", TypeOf<LockMode>},
    {"LockRoomNumBind", TypeOf<LockRoomNumBind>},
    {"DynamicPwdLockForInit", TypeOf<DynamicPwdLockForInit>},
    {"DynamicPwdLockUploadRandomCode", TypeOf<DynamicPwdLockUploadRandomCode>},
    {"DynamicPwdLockForOpen", TypeOf<DynamicPwdLockForOpen>},
    {"DynamicPwdLockClose", TypeOf<DynamicPwdLockClose>},
};

}  // namespace Quorin::Stream
