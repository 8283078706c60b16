// Alarms about fire, smoke and fire passages, faults of fire control devices, gas tanks, work clothes and helmets.
#pragma once
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/traffic_car.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct SmokeDetection {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  uint32_t EventID, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t CurChannelHFOV, CurChannelVFOV;
  ZQ_MSG_OBJECT Object;
  int32_t Position[3];
  uint8_t Reserved2[32];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2044];
};
static_assert(sizeof(SmokeDetection) == 3152);

struct FireDetection : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(FireDetection) == 2132);

struct WorkSuitFeatures {
  char GroupID[64];
  uint32_t Process, Token, SucceedCnt, FailedCnt;
  int32_t FailedSourceFileNamesNum, FailedSourceUIDNum;
  char FailedSourceFileNames[200][64], FailedSourceUID[200][64];
  uint8_t Reserved1[4];
  int32_t ErrcodesNum, Errcodes[200];  // Errcodes: the numbers in the JSON (1 to 5), otherwise 0
  uint8_t Reserved2[1024];
};
static_assert(sizeof(WorkSuitFeatures) == 27520);
struct WorkSuitFeatureAbstract {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t InfosNum;
  WorkSuitFeatures Infos[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(WorkSuitFeatureAbstract) == 551480);

struct GasTankDetection {
  int32_t Channel, Action;
  char Name[128], Class[128];
  int32_t RuleID, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t UTCMS, EventID;
  VideoObjectFull Object;        // "Object" in the JSON or, if that is missing, the first element of Objects
  VideoObjectFull Objects[100];  // if "Objects" is missing in the JSON, only "Object"
  int32_t ObjectsNum, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t Count;
  int32_t Level;  // the number in the JSON (0 to 2), otherwise -1
  uint32_t PresetID;
  char PresetName[64];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(GasTankDetection) == 287120);

struct HelmetAlarm : EventHeaderBlock {
  char Type[64];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved[1028];
};
static_assert(sizeof(HelmetAlarm) == 2224);

struct QYFireDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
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

struct QYSmogDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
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

struct InFirePassageDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  char PresetName[64];  // empty if PresetID is 0
  int32_t RuleID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t Count;
  int32_t Level;  // the number in the JSON (0 to 2), otherwise -1
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(InFirePassageDetection) == 49528);

struct OutFirePassageDetection : IndexedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  char PresetName[64];  // empty if PresetID is 0
  int32_t AlarmNum;
  uint8_t Reserved1[4];
  uint32_t Count;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t PreAlarm;  // the number in the JSON (0 or 1), otherwise -1
  uint32_t ParkingDuration;
  char SourceID[32];
  int32_t Position[3];
  uint8_t Reserved2[1056];
};
static_assert(sizeof(OutFirePassageDetection) == 48832);

struct FireControlOfflineFault : IndexedEventHead {
  char Address[256], DeviceName[128], SN[64];
  int32_t DeviceType;  // 1 wireless alarm host
  DateTimeMs Time;
  uint8_t Reserved[1032];
};
static_assert(sizeof(FireControlOfflineFault) == 1696);

struct FireControlSensorFault : IndexedEventHead {
  char Address[256], DeviceName[128], SN[64];
  int32_t DeviceType;  // 1 wireless alarm host
  DateTimeMs Time;
  uint8_t Reserved1[8];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(FireControlSensorFault) == 2760);

struct FireControlDismantleFault : IndexedEventHead {
  char Address[256], SN[64];
  int32_t DeviceType;  // 1 wireless alarm host
  DateTimeMs Time;
  uint8_t Reserved1[8];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(FireControlDismantleFault) == 2632);

}  // namespace Quorin::Stream
