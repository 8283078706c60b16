// Requests that change or read a record set on a device. CReqRecordUpdaterInstance creates an object for the set, and
// other requests need the object's number in their RequestInfo. The requests CReqRemote... contain the name of the
// record set and a channel instead.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/record_sets/record_sets.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// A part of the input of several requests. What pRecord points to must stay valid until Serialize returns, and for
// CReqRcordUpdaterGet until the reply has been read.
struct RecordSetOperateParam {
  uint32_t dwSize;
  int32_t emType;  // number of the record set, as in the comment at the set's record struct
  // A record. CReqRcordUpdaterImport takes an array of records, CReqRecordUpdaterRemove a record number (int32_t), and
  // CReqRecordUpdaterRemoveEx a RecordRemoveCondition.
  void* pRecord;
  int32_t nBufLen;  // size of the array to import, in bytes
};
static_assert(sizeof(RecordSetOperateParam) == 24);

struct RecordSetInsertResult {
  uint32_t dwSize;
  int32_t nRecNo;
};
void Map(Fields f, RecordSetInsertResult& r);

// For applications; the library itself doesn't use this record.
struct RecordSetInsertParam {
  uint32_t dwSize;
  RecordSetOperateParam stuIn;
  RecordSetInsertResult stuOut;
};
static_assert(sizeof(RecordSetInsertParam) == 40);

struct RecordToInsert : RecordSetOperateParam {
  uint32_t nKeys;  // flags of RecordKeys (record_fields.h)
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
  ExactBool bCreateTimeEnable;        // record set 16: remove the records between stuStartTime and stuEndTime
  DateTime stuStartTime, stuEndTime;  // in local time
  ExactBool bTrafficConditionEnable;  // record sets 1 and 2: remove the vehicles that bRecNoEnable and
                                      // bPlateNumberEnable select
  ExactBool bRecNoEnable;             // select the vehicles whose record number is in nRecNo
  int32_t nRecNoCount, nRecNo[1024];
  ExactBool bPlateNumberEnable;  // select the vehicles whose plate is in szPlateNumber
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
  int32_t nState;  // -1 if missing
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
  RecordRemoveCondition* pCondition;  // the caller's record
  int32_t nBufLen;                    // not used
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
// Reads the reply into the record that m_stuIn.pRecord points to.
class CReqRcordUpdaterGet : public Request<"RecordUpdater.get", RecordToGet> {
 public:
  void SetCardValue(uint32_t value);  // sets FingerprintPacket.CardValue of an access card

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CGetRecordSchema : Request<"RecordUpdater.getSchema", NoRecord, RecordSchemaResult> {};
struct CReqGetFileImportState : Request<"RecordUpdater.getFileImportState", NoRecord, FileImportStateResult> {};

struct CReqRemoteRecordUpdaterInsert
    : Request<"RemoteRecordUpdater.insert", RemoteRecordInsertParam, RecordSetInsertResult> {};
struct CReqRemoteRecordUpdaterRemoveEx : Order<"RemoteRecordUpdater.removeEx", RemoteRecordRemoveParam> {};

}  // namespace Quorin
