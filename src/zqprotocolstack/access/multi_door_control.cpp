#include "zqprotocolstack/access/multi_door_control.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_CENTRA_CHECK& r) { f["Filter"]("Action", r.Action); }
void Map(Fields f, NET_CENTRA_CHECK_REQUEST_INFO& r) {
  const Fields request = f["Req"];
  request("Action", r.Action);
  request["InterLock"]("DoorChannel", r.DoorChannel);
  request("TransID", r.TransID);
  request["AntiSumarine"]("UserID", r.UserID);
  request["AntiSumarine"]("ReaderID", r.ReaderID);
}

void Map(Fields f, NET_IN_SET_CHECK_RESULT_BY_CENTRA& r) {
  const Fields answer = f["CentraCheckResp"];
  answer("Action", r.Action);
  answer("TransID", r.TransID);
  answer["AntiSumarine"]("Result", r.AntiSubmarineResult);
  answer["InterLock"]("Result", r.InterLockResult);
}
void Map(Fields f, NET_OUT_SET_CHECK_RESULT_BY_CENTRA& r) { f("ErrorCode", r.ErrorCode); }

void Map(Fields f, NET_IN_SET_ANTI_SUBMARINE_RULE& r) {
  f["Rule"]["ForceExec"]("ReaderIDs", r.ForceReaderIDs, r.ForceReaderCount);
  f["Rule"]["WeakExec"]("ReaderIDs", r.WeakReaderIDs, r.WeakReaderCount);
}
void Map(Fields f, NET_IN_SET_INTER_LOCK_RULE& r) {
  f["NetInterLockRule"]["ForceExec"]("DoorChannels", r.ForceDoorChannels, r.ForceDoorCount);
  f["NetInterLockRule"]["WeakExec"]("DoorChannels", r.WeakDoorChannels, r.WeakDoorCount);
}

}  // namespace Quorin
