// A vehicle at the gate of a checkpoint.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICGATE_INFO {
  EventCommonInfo Common;  // the rule's number tells of the barrier: 1 closed, 2 automatic, 3 manual
  ZQ_MSG_OBJECT Object;
  int32_t Lane, Speed, UpperSpeedLimit, LowerSpeedLimit;
  uint32_t Breaking;  // a mask of what it did wrong
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Vehicle;
  char SerialNo[64];
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[3];
  char SnapFlag[16];
  uint8_t SnapshotMode, SpeedingPercentage, UnderSpeedingPercentage, RedLightMargin;
  uint8_t Reserved2;
  char RoadwayNo[32], ViolationCode[16], ViolationDesc[128];
  uint8_t Reserved3;
  PictureSize Resolution;
  char VehicleSize[32];
  uint8_t VehicleLength, LightState;
  uint8_t Reserved4;
  uint8_t PictureIndex;
  uint8_t Reserved5[2];
  int32_t OverSpeedMargin, UnderSpeedMargin;
  char DrivingDirection[3][256], MachineName[256], MachineAddress[256], MachineGroup[256];
  uint32_t Flags;
  uint8_t Redundance[8];
  uint8_t Reserved6[120];
  char FilePath[260];
  DateTimeEx RedLightUTC;
  uint8_t Reserved7[4];
  char* DeviceAddress;  // owned
  float ActualShutter;
  uint8_t ActualGain, Direction;  // direction 8 when unknown
  uint8_t Reserved8;
  uint8_t CardInfoNum;
  struct Card {
    char CardNumber[36];
    uint8_t Reserved[32];
  } CardInfo[16];
  char DefendCode[64];
  int32_t TrafficBlackListID;
  uint8_t Reserved9[4];
  EVENT_COMM_INFO CommInfo;
  int32_t VehicleDirection;  // 1 head, 2 tail, 3 side
  uint8_t Reserved10[452];
};
static_assert(sizeof(DEV_EVENT_TRAFFICGATE_INFO) == 7744);

}  // namespace Quorin
