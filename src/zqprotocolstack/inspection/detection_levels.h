// The detection levels of an X-ray machine: which objects it looks for, and what an alarm sets off.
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
  int32_t Type;  // XRayObjectTypeNames; 0 for one that only TypeName tells
  Bool Enable;
  uint32_t DetectThreshold;
  char TypeName[32];
  uint8_t Reserved[224];
};
static_assert(sizeof(NET_XRAY_GROUP_OBJECT) == 268);

struct NET_XRAY_OBJECT_GROUP {
  int32_t GroupType;  // as an object's
  Bool GroupEnable;
  int32_t GroupGrade, GroupColor;  // 0 to 2 and 0 to 7, or -1
  NET_XRAY_GROUP_EVENT_HANDLER GroupEventHandler;
  NET_XRAY_GROUP_OBJECT Objects[64];
  int32_t ObjectCount;
  char GroupTypeName[32];
  uint8_t Reserved[224];
};
static_assert(sizeof(NET_XRAY_OBJECT_GROUP) == 18480);

struct NET_XRAY_MULTI_LEVEL_CONFIG {
  int32_t Level, DefaultReferenceLevel;  // 0 to 7, or -1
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
  int32_t CurrentLevel;        // 0 to 7, or -1
  int32_t LevelCount;          // room in the caller's array, or the levels to send
  int32_t ReturnedLevelCount;  // may be more than there was room for
  uint8_t Reserved2[4];
  NET_XRAY_MULTI_LEVEL_CONFIG* LevelConfigs;  // the caller's
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_XRAY_MULTI_LEVEL_DETECT_CFG) == 1056);
void Map(Fields f, NET_XRAY_MULTI_LEVEL_DETECT_CFG& r);

struct CGetXRayMultiLevelDetectCfg
    : NeedsParams<"XRayMultiLevelDetectConfig.getConfig", NoRecord, NET_XRAY_MULTI_LEVEL_DETECT_CFG> {};
struct CSetXRayMultiLevelDetectCfg : Order<"XRayMultiLevelDetectConfig.setConfig", NET_XRAY_MULTI_LEVEL_DETECT_CFG> {};

}  // namespace Quorin
