// What a camera tells of many parking spaces at once.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  char SerialNo[128];
  int32_t ParkingInfoNum;
  struct Space {
    int32_t Status;
    char PlateNumber[64], ParkingNo[32];
    uint8_t Reserved[412];
  } ParkingInfo[32];
  char SN[32];
  uint8_t Reserved2[484];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO) == 20016);

struct DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  struct Area {
    char Name[32];
    uint32_t Count;
    int32_t SpaceType;  // from 0 to 5, here and below; -1 for any other
    int32_t RemainCnt;
    uint8_t Reserved[252];
  } AreaModeInfo[5];
  int32_t AreaModeInfoNum;
  struct Space {
    char ParkNo[32];
    int32_t SpaceType;
    Bool Used;
    uint8_t Reserved[256];
  } SpaceModeInfo[99];
  int32_t SpaceModeInfoNum;
  int32_t StatisticsMode;  // 1 by areas, 2 by spaces
  struct Update {
    int32_t Type;  // 0 or 1; -1 for any other
    char Name[32];
    int32_t BeforeUpdateType, AfterUpdateType;
    uint8_t Reserved[256];
  } UpdateInfo[99];
  int32_t UpdateInfoNum;
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  Bool CrossFlag;
  uint32_t CrossNum, CrossDesId[5];
  int32_t CrossDesIdNum;
  uint8_t Reserved4[980];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO) == 62776);

}  // namespace Quorin
