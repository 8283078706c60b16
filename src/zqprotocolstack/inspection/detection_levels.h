// The detection levels of an X-ray machine: which objects it looks for in each level, and what an alarm sets off.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_XRAY_GROUP_EVENT_HANDLER {
  int32_t AlarmOutChannels[64], AlarmOutChannelCount;
  Bool AlarmOutEnable;
  int32_t AlarmOutLatch;
  Bool MessageEnable, VoiceEnable;
  char AudioFileName[256];
  uint8_t Reserved1[256];
  Bool MoveStop, BeepEnable;
  uint8_t Reserved2[256];
};
static_assert(sizeof(NET_XRAY_GROUP_EVENT_HANDLER) == 1052);

struct NET_XRAY_GROUP_OBJECT {
  int32_t Type;  // code of XRayObjectTypeNames; 0 if only TypeName names the type
  Bool Enable;
  uint32_t DetectThreshold;
  char TypeName[32];
  uint8_t Reserved[224];
};
static_assert(sizeof(NET_XRAY_GROUP_OBJECT) == 268);

struct NET_XRAY_OBJECT_GROUP {
  int32_t GroupType;  // code of XRayObjectTypeNames; 0 if only GroupTypeName names the type
  Bool GroupEnable;
  int32_t GroupGrade, GroupColor;  // GroupGrade: 0 to 2, GroupColor: 0 to 7; both -1 any other or missing
  NET_XRAY_GROUP_EVENT_HANDLER GroupEventHandler;
  NET_XRAY_GROUP_OBJECT Objects[64];
  int32_t ObjectCount;
  char GroupTypeName[32];
  uint8_t Reserved[224];
};
static_assert(sizeof(NET_XRAY_OBJECT_GROUP) == 18480);

struct NET_XRAY_MULTI_LEVEL_CONFIG {
  int32_t Level, DefaultReferenceLevel;  // 0 to 7, -1 any other or missing
  char Name[128];
  NET_XRAY_OBJECT_GROUP ObjectGroups[64];
  int32_t ObjectGroupCount, SlaveViewObjectGroupCount;
  NET_XRAY_OBJECT_GROUP SlaveViewObjectGroups[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_XRAY_MULTI_LEVEL_CONFIG) == 2366096);

struct NET_XRAY_MULTI_LEVEL_DETECT_CFG {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  int32_t CurrentLevel;        // 0 to 7, -1 any other or missing
  int32_t LevelCount;          // the capacity of LevelConfigs
  int32_t ReturnedLevelCount;  // how many levels the device sent: can be more than LevelCount
  uint8_t Reserved2[4];
  // The caller's array, with `LevelCount` elements. Writing leaves out empty levels at its end, unless the device has
  // sent them.
  NET_XRAY_MULTI_LEVEL_CONFIG* LevelConfigs;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_XRAY_MULTI_LEVEL_DETECT_CFG) == 1056);
void Map(Fields f, NET_XRAY_MULTI_LEVEL_DETECT_CFG& r);

struct CGetXRayMultiLevelDetectCfg
    : NeedsParams<"XRayMultiLevelDetectConfig.getConfig", NoRecord, NET_XRAY_MULTI_LEVEL_DETECT_CFG> {};
struct CSetXRayMultiLevelDetectCfg : Order<"XRayMultiLevelDetectConfig.setConfig", NET_XRAY_MULTI_LEVEL_DETECT_CFG> {};

}  // namespace Quorin
