// Events about the states and faults of traffic lights, lane indicators and LED screens, and about the detection of
// lights.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO : PlainEventHead {
  // Bits 0 to 2 of the numbers in "FaultStates".
  Bool StraightLightMask[3], TurnLeftLightMask[3], TurnRightLightMask[3], U_TurnLightMask[3];
  uint8_t Reserved1[512];
  // Bits 0 to 3 of StraightLightFaultType, TurnLeftLightFaultType, TurnRightLightFaultType and U_TurnLightFaultType. If
  // one of these is missing or negative, its bits are 0.
  Bool StraightFaultBits[4], TurnLeftFaultBits[4], TurnRightFaultBits[4], U_TurnFaultBits[4];
  // Each is -1 if missing in "FaultType", and 0 if "FaultType" itself is missing.
  int32_t StraightLightFaultType, TurnLeftLightFaultType, TurnRightLightFaultType, U_TurnLightFaultType,
      HorizontalPedestrainFaultType;
  uint8_t Reserved2[492];
  int32_t DetectSource;  // the number in the JSON (1 or 2), otherwise 0
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  EVENT_COMM_INFO* CommInfo;  // null if missing
  uint8_t Reserved3[1008];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO) == 2352);

struct DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO : PlainEventHead {
  struct Indicator {
    int32_t LightDirection;  // the number in the JSON (1 to 5), otherwise 0
    int32_t LightState;      // the number in the JSON (1 or 2), otherwise 0
    int32_t FaultType;       // the number in the JSON (1 to 4), otherwise 0
    uint8_t Reserved[512];
  } LaneIndicatorInfo[5];
  int32_t LaneIndicatorInfoNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO) == 3832);

struct NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO : EventGroupBlock {
  ZQ_MSG_OBJECT Object;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  char ChannelId[260];
  uint8_t Reserved[760];
};
static_assert(sizeof(NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO) == 2064);
struct NET_DEV_EVENT_SIGNAL_LIGHT_FLASHYELLOW_DETECTION_INFO : NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO {};
// For "SignalLightNotBrightEnoughDetection".
struct NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO : NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO {};
struct NET_DEV_EVENT_SIGNAL_LIGHT_BLOCKING_DETECTION_INFO : NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO {};
// For "SingleColorLightAlwaysOnDetection".
struct NET_DEV_EVENT_SIGNAL_LIGHT_ALWAYSON_DETECTION_INFO : NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO {};
struct NET_DEV_EVENT_LEDSCREEN_NOTLIGHTUP_DETECTION_INFO : NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO {};
struct NET_DEV_EVENT_SIGNAL_LIGHTOFF_DETECTION_INFO : NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO {};

struct DEV_EVENT_LIGHT_DETECTION_INFO : EventHeaderBlock {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint8_t Reserved1[4];
  double PTS;
  char Type[64];
  uint32_t Count;
  int32_t PresetID;
  ImageRefWithId SceneImage;
  uint8_t Reserved2[1492];
};
static_assert(sizeof(DEV_EVENT_LIGHT_DETECTION_INFO) == 3168);

struct DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup, DetectRegionNum;
  PointU16 DetectRegion[20];
  ObjectBoxAction Object;
  uint8_t Reserved1[1296];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[512];
  double PTS;
  char ChannelId[260];
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO) == 4504);

}  // namespace Quorin
