// Changes a set of records on the device. An object for the set is made first, and the other requests name it in their
// RequestInfo; the remote ones name a channel and a set themselves.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/record_sets/record_sets.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// What to do with a record. Its memory stays the caller's until the reply was read.
struct RecordSetOperateParam {
  uint32_t dwSize;
  int32_t emType;   // of the set
  void* pRecord;    // a record, an array of them to import, a number to remove or a RecordRemoveCondition
  int32_t nBufLen;  // of the array
};
static_assert(sizeof(RecordSetOperateParam) == 24);

struct RecordSetInsertResult {
  uint32_t dwSize;
  int32_t nRecNo;
};
void Map(Fields f, RecordSetInsertResult& r);

struct RecordSetInsertParam {  // the caller's, for CopyVersion only
  uint32_t dwSize;
  RecordSetOperateParam stuIn;
  RecordSetInsertResult stuOut;
};
static_assert(sizeof(RecordSetInsertParam) == 40);

struct RecordToInsert : RecordSetOperateParam {
  uint32_t nKeys;  // of RecordKeys
};
bool Map(Fields f, RecordToInsert& r);
struct RecordToUpdate : RecordToInsert {};
bool Map(Fields f, RecordToUpdate& r);
struct RecordToGet : RecordSetOperateParam {};
bool Map(Fields f, RecordToGet& r);
struct RecordToRemove : RecordSetOperateParam {};
bool Map(Fields f, RecordToRemove& r);
struct RecordsToImport : RecordSetOperateParam {};
bool Map(Fields f, RecordsToImport& r);
struct RecordsToRemove : RecordSetOperateParam {};
bool Map(Fields f, RecordsToRemove& r);

struct RecordRemoveCondition {
  uint32_t dwSize;
  ExactBool bCreateTimeEnable;        // for passages of an access controller
  DateTime stuStartTime, stuEndTime;  // local
  ExactBool bTrafficConditionEnable;  // for lists of vehicles, with one or both of the next
  ExactBool bRecNoEnable;
  int32_t nRecNoCount, nRecNo[1024];
  ExactBool bPlateNumberEnable;
  int32_t nPlateNumberCount;
  char szPlateNumber[1024][32];
};

struct RecordSchemaResult {
  uint32_t dwSize;
  int32_t nKeyCount;
  char szKeys[32][32];
};
static_assert(sizeof(RecordSchemaResult) == 1032);
void Map(Fields f, RecordSchemaResult& r);

struct FileImportStateResult {
  uint32_t dwSize;
  int32_t nState;  // -1 when not told
};
void Map(Fields f, FileImportStateResult& r);

struct RemoteRecordInsertParam {
  uint32_t dwSize, nChannel;
  char szName[32];
  RecordSetOperateParam stuIn;
  RecordSetInsertResult stuOut;
};
static_assert(sizeof(RemoteRecordInsertParam) == 72);
bool Map(Fields f, RemoteRecordInsertParam& r);

struct RemoteRecordRemoveParam {
  uint32_t dwSize;
  int32_t emType;
  RecordRemoveCondition* pCondition;  // the caller's
  int32_t nBufLen;
  uint32_t nChannel;
  char szName[32];
};
static_assert(sizeof(RemoteRecordRemoveParam) == 56);
bool Map(Fields f, RemoteRecordRemoveParam& r);

struct CReqRecordUpdaterInstance : Instance<"RecordUpdater.factory.instance", One<"name", char[64]>> {
  explicit CReqRecordUpdaterInstance(const char* name);
  explicit CReqRecordUpdaterInstance(int32_t type) : CReqRecordUpdaterInstance(GetRecordSetName(type)) {}
};
struct CReqRecordUpdaterDestroy : Order<"RecordUpdater.destroy"> {};

struct CReqRcordUpdaterInsert : Request<"RecordUpdater.insert", RecordToInsert, RecordSetInsertResult> {};
struct CReqRecordUpdaterUpdate : Order<"RecordUpdater.update", RecordToUpdate> {};
struct CReqRecordUpdaterRemove : Order<"RecordUpdater.remove", RecordToRemove> {};
struct CReqRecordUpdaterRemoveEx : Order<"RecordUpdater.removeEx", RecordsToRemove> {};
struct CReqRecordUpdaterClear : Order<"RecordUpdater.clear"> {};
struct CReqRcordUpdaterImport : Order<"RecordUpdater.import", RecordsToImport> {};
class CReqRcordUpdaterGet : public Request<"RecordUpdater.get", RecordToGet> {  // into the caller's record
 public:
  void SetCardValue(uint32_t value);  // of an access card

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CGetRecordSchema : Request<"RecordUpdater.getSchema", NoRecord, RecordSchemaResult> {};
struct CReqGetFileImportState : Request<"RecordUpdater.getFileImportState", NoRecord, FileImportStateResult> {};

struct CReqRemoteRecordUpdaterInsert
    : Request<"RemoteRecordUpdater.insert", RemoteRecordInsertParam, RecordSetInsertResult> {};
struct CReqRemoteRecordUpdaterRemoveEx : Order<"RemoteRecordUpdater.removeEx", RemoteRecordRemoveParam> {};

}  // namespace Quorin
