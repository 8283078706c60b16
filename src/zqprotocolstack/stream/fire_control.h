// Fires, what blocks the ways out, posts without their people, and the devices that watch over it.
#pragma once
#include "zqprotocolstack/events/traffic_car.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct QYFireDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t TriggerType;  // 0 to 2, -1 unknown
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t Mark, Source, FrameSequence, Sequence;
  uint32_t Count;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t PtzPosition[3];
  uint8_t Reserved1[32];
  float Distance[2];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(QYFireDetection) == 7712);
void Map(Fields f, QYFireDetection& r);

struct QYSmogDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t TriggerType;  // 0 to 2, -1 unknown
  int32_t RuleID;
  ZQ_MSG_OBJECT Vehicle, Object;
  int32_t Mark, Source, FrameSequence, Sequence;
  uint32_t Count;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(QYSmogDetection) == 7664);
void Map(Fields f, QYSmogDetection& r);

struct InFirePassageDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  char PresetName[64];  // empty without a preset
  int32_t RuleID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t Count;
  int32_t Level;  // 0 to 2, -1 unknown
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(InFirePassageDetection) == 49528);
void Map(Fields f, InFirePassageDetection& r);

struct OutFirePassageDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  char PresetName[64];
  int32_t AlarmNum;
  uint8_t Reserved1[4];
  uint32_t Count;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t PreAlarm;  // 0 or 1, -1 unknown
  uint32_t ParkingDuration;
  char SourceID[32];
  int32_t Position[3];
  uint8_t Reserved2[1056];
};
static_assert(sizeof(OutFirePassageDetection) == 48832);
void Map(Fields f, OutFirePassageDetection& r);

struct ManLeavingDetection {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  uint8_t Reserved1[4];
  DateTimeEx UTC;
  uint32_t EventID, PresetID, AreaID;
  int32_t DetectType;
  uint32_t PrevNumber, CurrentNumber;
  int32_t ManListNum;
  uint8_t Reserved2[4];
  struct Man {
    Rect64 BoundingBox;
    int32_t Stature;
    uint8_t Reserved[132];
  } ManList[10];
  char SourceID[32];
  uint8_t Reserved3[1024];
};
static_assert(sizeof(ManLeavingDetection) == 2952);
void Map(Fields f, ManLeavingDetection& r);

struct FireControlOfflineFault : IndexedEventHead {
  char Address[256], DeviceName[128], SN[64];
  int32_t DeviceType;  // 1 wireless alarm host, here and below
  DateTimeMs Time;
  uint8_t Reserved[1032];
};
static_assert(sizeof(FireControlOfflineFault) == 1696);
void Map(Fields f, FireControlOfflineFault& r);

struct FireControlSensorFault : IndexedEventHead {
  char Address[256], DeviceName[128], SN[64];
  int32_t DeviceType;
  DateTimeMs Time;
  uint8_t Reserved1[8];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(FireControlSensorFault) == 2760);
void Map(Fields f, FireControlSensorFault& r);

struct FireControlDismantleFault : IndexedEventHead {
  char Address[256], SN[64];
  int32_t DeviceType;
  DateTimeMs Time;
  uint8_t Reserved1[8];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(FireControlDismantleFault) == 2632);
void Map(Fields f, FireControlDismantleFault& r);

struct FireLineDetection {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  int32_t Class;  // of SceneClassNames, here and below
  DateTimeEx UTC;
  uint32_t EventID, RuleID;
  ZQ_MSG_OBJECT Objects[32];
  int32_t ObjectsNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(FireLineDetection) == 24896);
void Map(Fields f, FireLineDetection& r);

struct FireLaneDetection {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Objects[32];
  uint32_t ObjectsNum, EventID;
  int32_t RuleID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(FireLaneDetection) == 25960);
void Map(Fields f, FireLaneDetection& r);

}  // namespace Quorin::Stream
