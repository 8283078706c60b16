// Tracking with two cameras: the master shows the whole scene, and the slave follows an object in it. One class,
// CReqMainSub, serves several methods. The method decides which records are sent and received.
#pragma once
#include "zqprotocolstack/list_request.h"

namespace Quorin {

struct MainSubRecord {
  char method[256];
  void* block;  // the method's input or output: a MainSubPointInput, a CalibratePointsOutput, or another record
};

struct MainSubNothing {  // for methods that have no input or no output
  uint32_t dwSize;
};
struct MainSubPointInput {  // "masterSlaveTracker.selectPointTrack"
  uint32_t dwSize;
  int16_t point[2];
};
struct MainSubObjectInput {  // "masterSlaveTracker.manualSelectObjectTrack"
  uint32_t dwSize;
  int32_t ObjectID;
};
struct MainSubPointPair {  // the same place in the pictures of both cameras
  uint32_t dwSize;
  int16_t masterPoint[2], slavePoint[2];
};
static_assert(sizeof(MainSubPointPair) == 12);
struct MainSubAddPointInput {  // "masterSlaveTracker.addCalibratePoint"
  uint32_t dwSize;
  Bool slavePointEnable;
  MainSubPointPair pair;
};
static_assert(sizeof(MainSubAddPointInput) == 20);
struct MainSubAddPointOutput {
  uint32_t dwSize;
  int16_t slavePoint[2];
};
struct MainSubRemovePointInput {  // "masterSlaveTracker.removeCalibratePoint"
  uint32_t dwSize;
  int16_t masterPoint[2];
};
struct CalibratePointsOutput {  // "masterSlaveTracker.getCalibratePoints"
  uint32_t dwSize;
  int32_t pointGroupsNum;
  MainSubPointPair pointGroups[256];
};
static_assert(sizeof(CalibratePointsOutput) == 3080);

// These functions allocate the block that record->method needs, if record->block is null. Its members are 0, except
// each dwSize. If the method is unknown or memory runs out, record->block stays null. The functions return false if
// record is null.
bool AllocMainSubInput(MainSubRecord* record);
bool AllocMainSubOutput(MainSubRecord* record);
// These functions release the block, unless the method is unknown. They return false if there is no block.
bool FreeMainSubInput(MainSubRecord* record);
bool FreeMainSubOutput(MainSubRecord* record);

// These functions copy the members that both blocks have, since one block may be an older record. They return false if
// `from` or `to` is null.
bool CopyMainSubInputBySize(const MainSubRecord* from, MainSubRecord* to);
bool CopyMainSubOutputBySize(const MainSubRecord* from, MainSubRecord* to);

class CReqMainSub : public CRequest {
 public:
  ~CReqMainSub() override;
  bool SetMethod(const char* method);     // selects the record for m_stuReply; call it before Deserialize
  char* Serialize(int* length) override;  // the request owns the returned string
  int Deserialize(const char* text, int length) override;  // returns 1, or 0 if `text` isn't valid JSON

  // The caller owns this record, and must keep it as long as the request exists. The request's destructor releases
  // m_pInput->block, so the block must come from AllocMainSubInput.
  MainSubRecord* m_pInput = nullptr;
  MainSubRecord m_stuReply = {};

 private:
  char m_szMethod[256] = {};
};

struct BallCameraPosition {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t channel;
  char ballip[64];
  uint16_t x, y;
  float zoom;
};
void Map(Fields f, BallCameraPosition& r);

}  // namespace Quorin
