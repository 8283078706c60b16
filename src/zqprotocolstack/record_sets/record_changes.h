// Subscriptions to the changes of a record set: which records were added, removed and changed.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RecordChangeInfo {
  uint32_t dwSize;
  int32_t nInsertCount, nInsertRecNo[128];
  int32_t nDeleteCount, nDeleteRecNo[128];
  int32_t nUpdateCount, nUpdateRecNo[128];
};
static_assert(sizeof(RecordChangeInfo) == 1552);

struct RecordUpdaterAttachParam {
  uint32_t dwSize;
  uint32_t Reserved;
  void (*cbRecordChange)(uint64_t first, uint64_t second, const RecordChangeInfo* changes, uint32_t size,
                         uint64_t user);
  uint64_t dwUser;
};
static_assert(sizeof(RecordUpdaterAttachParam) == 24);
void Map(Fields f, RecordUpdaterAttachParam& r);

// Calls cbRecordChange several times for a notification with more record numbers than fit a RecordChangeInfo.
// Notifications don't change what GetResult returns.
class CReqRecordUpdaterAttach
    : public CallbackAttach<"RecordUpdater.attach", "client.notifyRecordChange", RecordUpdaterAttachParam> {
 protected:
  bool ReadNotice(const Json::Value& params) override;
};
// The caller must set m_stuIn.value to the low 32 bits of the function pointer in cbRecordChange.
struct CReqRecordUpdaterDetach : Acknowledged<"RecordUpdater.detach", One<"proc">> {};

}  // namespace Quorin
