// Network storage: its directories, searching and transferring files, and the repair of its volumes.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NASDirectoryName {
  char name[256];
};
void Map(Fields f, NASDirectoryName& r);

struct NASDirectoryInfo {
  uint32_t dwSize, FreeSpace, TotalSpace;
  int32_t State;  // 1 active, 2 its logical volume failed, 3 inactive, 4 its volume group failed, 5 not started
};
void Map(Fields f, NASDirectoryInfo& r);

struct NASFileFinderCondition {
  uint32_t dwSize;
  int32_t FindPathCount;
  char FindPaths[10][256], Key[64];
  uint32_t Offset, Counts;
  uint8_t Reserved[16];
};
static_assert(sizeof(NASFileFinderCondition) == 2656);
void Map(Fields f, NASFileFinderCondition& r);

struct NASFileFinderResult {
  int32_t FileCount;
  char FileList[16][256];
  Bool Finished;
  uint8_t Reserved[1024];
};
void Map(Fields f, NASFileFinderResult& r);

struct NASRepairStateInfo {
  int32_t Status;         // 0 or 1, -1 any other or missing
  char LvNames[64][128];  // the names of the logical volumes; unchanged if a notification lacks them
  int32_t LvNameCount;
  uint8_t Reserved[1024];
};
void Map(Fields f, NASRepairStateInfo& r);

struct CReqNASDirectoryInstance : Instance<"NASDirectory.factory.instance", NASDirectoryName> {};
struct CReqNASDirectoryDestroy : Order<"NASDirectory.destroy"> {};
struct CReqNASDirectoryGetInfo : Request<"NASDirectory.getInfo", NoRecord, NASDirectoryInfo> {};
struct CReqNASFileFinder : Attach<"NASFileManager.attachFileFinder", "client.notifyFileFinder", NASFileFinderResult,
                                  NASFileFinderCondition, Proc::Id> {};
struct CReqNASRepairState : Attach<"NASLVDetectionRepair.attachRepairState", "client.notifyRepairState",
                                   MergedRecord<NASRepairStateInfo>, NoRecord, Proc::Id> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NASFileTransferParam {
  uint32_t dwSize;
  char ID[128];
  int32_t SrcCount;
  char SrcList[1024][128], DstPath[128];
  int32_t Option;  // 1 "u", 2 "f"
};
void Map(Fields f, NASFileTransferParam& r);
struct NASFileNameList {
  uint32_t dwSize;
  char ID[128];
  int32_t FileCount;
  char FileNames[1024][128];
};
void Map(Fields f, NASFileNameList& r);
struct NASFileFinderParam {
  uint32_t dwSize;
  int32_t Proc;
  char Key[64], FindPaths[10][256];
  int32_t FindPathCount;
  uint32_t Offset, Counts;
};
void Map(Fields f, NASFileFinderParam& r);
struct NASRepairStateParam {
  uint32_t dwSize;
  int32_t Proc;
};
void Map(Fields f, NASRepairStateParam& r);
struct NASRepairStateNotify {
  uint32_t dwSize;
  int32_t Status;  // 0 to 3, -1 any other or missing
  char LvNames[64][128];
  int32_t LvNameCount;
};
void Map(Fields f, NASRepairStateNotify& r);

}  // namespace Quorin
