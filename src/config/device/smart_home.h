// Lights, curtains, ventilation, floor heating and scenes that a smart-home controller switches.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_COMM_ADDRESS_INFO {  // addresses on the bus
  int32_t count, addresses[16];
};

struct SmartLightConfig {  // "Light"
  char DeviceID[48], Name[64], Brand[64];
  CFG_COMM_ADDRESS_INFO Comm;
  int32_t PosID, Point[2];
  int32_t State;  // 0 off, 1 on, 2 any other or missing
  int32_t Range;
  int32_t Type;  // 1 plain, 2 dimmable
};
static_assert(sizeof(SmartLightConfig) == 268);

struct CFG_CURTAIN_INFO {  // "Curtain"
  char DeviceID[48], Name[64], Brand[64];
  CFG_COMM_ADDRESS_INFO Comm;
  int32_t PosID, Point[2];
  int32_t State;  // 0 closed, 1 open, 2 any other or missing
};
static_assert(sizeof(CFG_CURTAIN_INFO) == 260);

struct CFG_FRESH_AIR_INFO {  // "FreshAir"
  char DeviceID[48], Name[64], Brand[64];
  CFG_COMM_ADDRESS_INFO Comm;
  int32_t Mode;           // -1 is not written
  int32_t MotorSpeed[2];  // -1 is not written, but {-1, 2} is written as [null, 2]
};
static_assert(sizeof(CFG_FRESH_AIR_INFO) == 256);

struct CFG_GROUND_HEAT_INFO {  // "GroundHeat"
  char DeviceID[48], Name[64], Brand[64];
  CFG_COMM_ADDRESS_INFO Comm;
  int32_t State;  // 0 off, 1 on, 2 any other or missing
  int32_t Range;
};
static_assert(sizeof(CFG_GROUND_HEAT_INFO) == 252);

struct CFG_SCENE_PROFILE_INFO {
  int32_t SceneID;
  char Brand[64];
  int32_t Name;  // 1 at home, 2 away, 3 sleeping
  CFG_COMM_ADDRESS_INFO Comm;
};

struct CFG_SCENE_MODE_INFO {  // "SceneMode"
  int32_t CurrentProfileID, count;
  CFG_SCENE_PROFILE_INFO Profiles[54];
};
static_assert(sizeof(CFG_SCENE_MODE_INFO) == 7568);

struct CFG_SMART_HOME_SCENE_LIST_INFO {  // "SmartHomeSceneList"
  int32_t nReserved;
  char szSceneID[32], szName[128];
};
static_assert(sizeof(CFG_SMART_HOME_SCENE_LIST_INFO) == 164);

}  // namespace Quorin
