// Settings of door stations and indoor stations: numbers, bells, and the lifts that they call. Also the periods for
// overdue payments.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_VTH_NUMBER_INFO {  // "VTHNumberInfo"
  char szShortNumber[32], szMiddleNumber[32], szVirtualNumber[32];
  int32_t emType;  // 1 main, 2 sub
  char szMainNumber[32], szSubNumber[32], szMainDeviceIP[64];
  int32_t emAppType;  // 1 common, 2 manager
  int32_t nLockState;
  char szUsername[64], szPassword[64];
};
static_assert(sizeof(CFG_VTH_NUMBER_INFO) == 364);

struct CFG_CALL_LIFT_METHOD {
  char szCallLiftProtocol[32];
  int32_t emCallliftCmd;  // the number in the JSON plus 1; 0 if missing
  uint8_t byReserved[60];
};

struct CFG_NETWORK_LIFT_INFO {
  char szIP[40];
  uint32_t dwPort;
  char szName[32];
  uint8_t byReserved[60];
};

struct CFG_VTO_CALL_LIFT_INFO {  // "VTOCallLiftInfo"
  int32_t nReserved;
  Bool bIsCallLiftbyMainVTO;
  char szMainVTOUsername[16], szMainVTOPassword[32], szMainVTOIP[40];
  int32_t nCallLiftMethodNum;
  CFG_CALL_LIFT_METHOD stuCallLiftMethod[16];
  int32_t nCustomCallliftCmd, nScene, nCallLiftPattern;
  int32_t nNetworkLiftInfoNum;
  CFG_NETWORK_LIFT_INFO stuNetworkLiftInfo[64];
  int32_t emCombinationMode;  // the number in the JSON plus 1; 0 if missing
  Bool bIsOpenDoorDelayCallLift;
  int32_t nDelayTime;
  int32_t nPublicFloorsNum;
  char szPublicFloors[256][8];
};
static_assert(sizeof(CFG_VTO_CALL_LIFT_INFO) == 12420);

struct DoorBellSoundConfig {
  Bool SilenceEnable;
  uint32_t RingVolume;
  char RingFile[64];
};
static_assert(sizeof(DoorBellSoundConfig) == 72);

struct DelayStrategyConfig {
  Bool Enable;
  int32_t PreArrearsTerm, ArrearsTerm;
};
static_assert(sizeof(DelayStrategyConfig) == 12);

}  // namespace Quorin
