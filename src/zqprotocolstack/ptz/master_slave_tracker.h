// A master camera that sees the scene, and the camera that follows what is picked there. One request serves all methods
// of the service; each has records of its own.
#pragma once
#include "zqprotocolstack/list_request.h"

namespace Quorin {

struct MainSubRecord {
  char method[256];
  void* block;  // the method's input or output, below
};

struct MainSubNothing {  // of the methods that are not named below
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

// Give a record a cleared block for its method, when it has none; a method that is not known gets none.
bool AllocMainSubInput(MainSubRecord* record);
bool AllocMainSubOutput(MainSubRecord* record);
// Release it; false when there is none.
bool FreeMainSubInput(MainSubRecord* record);
bool FreeMainSubOutput(MainSubRecord* record);

// Copy what both blocks have room for, by the source's method. False without one of the records.
bool CopyMainSubInputBySize(const MainSubRecord* from, MainSubRecord* to);
bool CopyMainSubOutputBySize(const MainSubRecord* from, MainSubRecord* to);

class CReqMainSub : public CRequest {
 public:
  ~CReqMainSub() override;
  bool SetMethod(const char* method);                      // of the reply
  char* Serialize(int* length) override;                   // the text stays the request's
  int Deserialize(const char* text, int length) override;  // 1, or 0 for a text that it can't read

  MainSubRecord* m_pInput = nullptr;  // the caller's, who keeps it as long as the request; its block is the request's
  MainSubRecord m_stuReply = {};

 private:
  char m_szMethod[256] = {};
};

}  // namespace Quorin
