// Fire and smoke.
#pragma once
#include "zqprotocolstack/events/region_event.h"
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

// MapRegionEvent is given the whole struct, then MapFire and the event's own Map add the rest.
struct DEV_EVENT_FIRE_INFO : RegionEventHead {
  uint8_t Reserved1[4];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Vehicle;
  int32_t TriggerType, Sequence;  // -1 when there was none
  int32_t Mark, Source, FrameSequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  uint32_t PresetID;
  uint8_t Reserved4[4];
  char PresetName[64];
  // Position is read only when the key was found, so test this before using the three numbers.
  Given32 HasPosition;
  int32_t Position[3];
  uint8_t Reserved5[28];
  Bool MisReport;
  int32_t SecondEvaluation;
  VideoObjectFull* FullObject;  // owned; null when there is none
  GpsPoint GPS;
  uint8_t Reserved6[928];
};
// Fixes the size but not the order: a new member has to take its bytes from a Reserved array, and
// two swapped members of equal size would pass unnoticed.
static_assert(sizeof(DEV_EVENT_FIRE_INFO) == 10040);

struct DEV_EVENT_SMOKE_INFO {
  // The rule number of a smoke event is stored in here, as Common.RuleID.
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags, Count;
  int32_t Class;
  uint8_t Reserved2[128];
  int32_t Position[3];
  uint8_t Reserved3[32];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  ZQ_MSG_OBJECT Vehicle;
  int32_t TriggerType;  // -1 when there was none
  int32_t Mark, Source, FrameSequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t Sequence;  // -1 when there was none
  uint32_t CurChannelHFOV, CurChannelVFOV;
  // Read from the event itself, while CustomGPS below comes from the GPS inside Custom and has
  // another type.
  GeoPoint GPS;
  uint8_t Reserved4[48];
  // Filled together with Objects, which has 16 places.
  int32_t ObjectsNum;
  VideoObjectFull Objects[16];
  int32_t SmokeColor[16];  // 1 white, 2 black, 3 red, 4 yellow, 5 another
  int32_t SmokeColorNum;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  uint32_t PresetID;
  uint8_t Reserved7[4];
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  GpsPoint CustomGPS;
  uint8_t Reserved8[828];
};
static_assert(sizeof(DEV_EVENT_SMOKE_INFO) == 54848);

}  // namespace Quorin
