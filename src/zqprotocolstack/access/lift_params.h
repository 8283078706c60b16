// Lift calls, floors, modules and signals of lifts, the status of a user, results, and lists of names. The library has
// no request classes for these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct LiftCaller {
  char RoomNo[12], UserID[8], CardNo[32];
  int32_t Src;
};
struct LiftCallInfo {
  uint32_t dwSize;
  char floor[4];
  LiftCaller detail;
};
static_assert(sizeof(LiftCallInfo) == 64);
void Map(Fields f, LiftCallInfo& r);

struct LiftCallInfoEx {
  uint32_t dwSize;
  CountOrNone floorNum;
  char floor[32][4];
  LiftCaller detail;
};
static_assert(sizeof(LiftCallInfoEx) == 192);
void Map(Fields f, LiftCallInfoEx& r);

struct LiftFloors {
  uint32_t dwSize;
  CountOrNone floorNum;
  char floors[128][8];
};
void Map(Fields f, LiftFloors& r);

struct LiftModule {
  char Floor[16];
  uint32_t ControlModuleToken, ControlModulePort, CallLiftModuleToken, CallLiftModulePort;
  uint8_t Reserved[256];
};
static_assert(sizeof(LiftModule) == 288);
struct LiftModules {
  uint32_t dwSize;
  int32_t infoNum;
  LiftModule info[128];
};
void Map(Fields f, LiftModules& r);

struct LiftSignalInfo {
  uint32_t dwSize;
  int32_t LevelSignal1, LevelSignal2, LevelSignal3, LiftStatus;
};
void Map(Fields f, LiftSignalInfo& r);

struct AccessUserStatus {
  uint32_t dwSize;
  char UserID[32];
  int32_t Type, Status;
};
static_assert(sizeof(AccessUserStatus) == 44);
void Map(Fields f, AccessUserStatus& r);

struct AccessClearResult {
  uint32_t dwSize;
  Bool ClearResult;
};
void Map(Fields f, AccessClearResult& r);

struct AccessDealResult {
  uint32_t dwSize;
  Bool DealResult;
  uint32_t Status;
};
void Map(Fields f, AccessDealResult& r);

struct AccessNameList {
  uint32_t dwSize;
  int32_t listNum;
  char list[64][64];
};
bool Map(Fields f, AccessNameList& r);

}  // namespace Quorin
