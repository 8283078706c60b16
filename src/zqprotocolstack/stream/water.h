// Water and rain: speed, level, quality and what floats on it.
#pragma once
#include "zqprotocolstack/inspection/water_data.h"
#include "zqprotocolstack/records/images.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct WaterSpeedDetection : PtsNameHead {
  int32_t EventType;  // 1 a measurement, 2 an alarm, here and below
  uint32_t PresetID;
  char PresetName[64];
  struct Place {
    float Speed, Distance;
    PointU16 StartPoint, EndPoint;
    float PhysicalCoordinates[3];
    uint8_t Reserved[108];
  } WaterSpeed[50];
  int32_t WaterSpeedNum, Status;
  ImageRefIndexed OriginalImage;
  uint8_t Reserved1[44];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[44];
  float Value, SecSpeedValue;
  uint8_t Reserved3[1016];
};
static_assert(sizeof(WaterSpeedDetection) == 8216);
void Map(Fields f, WaterSpeedDetection& r);

struct WaterHead {
  int32_t Action;
  uint8_t HeadReserved[4];
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Index, EventID;
  uint32_t PresetID;
  char PresetName[64];
};
static_assert(sizeof(WaterHead) == 256);

struct WaterLevelDetection : WaterHead {
  char ObjectUUID[48];
  int32_t EventType, Status;
  struct {
    int32_t RulerColor;  // 1 blue, 2 red
    char RulerNum[128];
    float WaterLevel, HighLevel, LowLevel;
  } WaterRuler;
  uint8_t Reserved1[504];
  Bool Manual;
  uint8_t Reserved2[4];
  char ChannelName[256];
  int32_t DetectMethod;
  uint8_t Reserved3[756];
};
static_assert(sizeof(WaterLevelDetection) == 1984);
void Map(Fields f, WaterLevelDetection& r);

struct FloatingObjectDetection : WaterHead {
  Bool ExistFloatingObject;
  int32_t EventType;
  float CurrentRatio, AlarmThreshold;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(FloatingObjectDetection) == 1376);
void Map(Fields f, FloatingObjectDetection& r);

struct WaterQualityDetection {
  int32_t Index, Action;
  char Name[128], Class[16];
  DateTimeEx UTC;
  WaterMeasures UploadInfo;
  uint8_t Reserved1[512];
  int32_t AlarmType[32], AlarmTypeNum;  // 1 the whole, then in the order of the measurements
  uint8_t Reserved2[1024];
};
static_assert(sizeof(WaterQualityDetection) == 1920);
void Map(Fields f, WaterQualityDetection& r);

struct RainFallMsg {
  int32_t Index, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  int32_t Class;
  uint32_t EventID;
  int32_t EventType;
  float RainLevel;
  int32_t Status;  // 1 or 2, 0 unknown
  uint8_t Reserved[1024];
};
static_assert(sizeof(RainFallMsg) == 1224);
void Map(Fields f, RainFallMsg& r);

}  // namespace Quorin::Stream
