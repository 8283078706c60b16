#include "zqprotocolstack/access/password_locks.h"

namespace Quorin {

static void Map(Fields f, NET_DYNAMIC_PASSWORD_LOCK_ID& r) { f("ID", r.ID); }
void Map(Fields f, NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_LIST& r) {
  f("List", r.List, r.ListNum);
  f.inRange("ErrorCode", r.ErrorCode, 0, 4, -1);
}

void Map(Fields f, NET_IN_GET_DYNAMIC_PASSWORD_LOCK_INFO& r) { f("IDList", r.IDList, r.IDListNum); }
static void Map(Fields f, NET_DYNAMIC_PASSWORD_LOCK_STATE& r) {
  f("ID", r.ID);
  f("InitState", r.InitState);
  f("LockState", r.LockState);
  f("OnlineState", r.OnlineState);
}
void Map(Fields f, NET_OUT_GET_DYNAMIC_PASSWORD_LOCK_INFO& r) {
  f("Info", r.Info, r.InfoNum);
  f.inRange("ErrorCode", r.ErrorCode, 0, 4, -1);
}

void Map(Fields f, NET_IN_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY& r) {
  f("ID", r.ID);
  f("CenterPublicKey", r.CenterPublicKey);
}
void Map(Fields f, NET_OUT_GET_DYNAMIC_LOCK_RANDOM_PUBLIC_KEY& r) {
  f("RandomPublicKey", r.RandomPublicKey);
  f.inRange("ErrorCode", r.ErrorCode, 0, 4, -1);
}

void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_COMMU_KEY& r) {
  f("ID", r.ID);
  f("CommuKey", r.CommuKey);
  f("KeyVerify", r.KeyVerify);
  f("OldKeyVerify", r.OldKeyVerify);
  f("PrivateSigniture", r.PrivateSigniture);
}
void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_OPEN_KEY& r) {
  f("ID", r.ID);
  f("OpenKey", r.OpenKey);
  f("KeyVerify", r.KeyVerify);
  f("KeyVersion", r.KeyVersion);
}
void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_TMP_USER_ID& r) {
  f("ID", r.ID);
  f("TmpUserID", r.TmpUserID);
}
void Map(Fields f, NET_IN_SET_DYNAMIC_LOCK_OPEN_CODE& r) {
  f("ID", r.ID);
  f("OpenCode", r.OpenCode);
}
void Map(Fields f, NET_OUT_DYNAMIC_LOCK_RESULT& r) { f.inRange("ErrorCode", r.ErrorCode, 0, 4, -1); }

}  // namespace Quorin
