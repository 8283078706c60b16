// What thermal cameras see: fires, hot spots and feverish people.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

// Records for fires, hot spots and body temperatures seen by thermal cameras. A fire event points
// to an array of single fires with its count beside it, while a temperature event holds its one
// person inline. The asserted sizes fix the layouts, so new fields must come out of the Reserved
// bytes.
struct NET_FIREWARNING_INFO {
  int32_t PresetId;
  Rect BoundingBox;
  int32_t TemperatureUnit;  // of TemperatureUnitNames
  float Temperature;
  uint32_t Distance, Longitude, Latitude;
  int32_t Postion[3];
  uint8_t Reserved1[32];
  float Altitude;
  uint32_t ThermoHFOV, ThermoVFOV, FSID;
  // Fills the gap before FiringGPS, whose double needs an offset that is a multiple of 8.
  uint8_t Reserved2[4];
  struct {
    uint32_t Longitude, Latitude;
    double Altitude;
  } FiringGPS;
  uint8_t Reserved3[32];
  int32_t FireType;   // from 0 to 2; -1 for any other
  double AltitudeEx;  // the same in full
  uint8_t Reserved4[136];
};
static_assert(sizeof(NET_FIREWARNING_INFO) == 304);
void Map(Fields f, NET_FIREWARNING_INFO& r);

// Pictures and Info are arrays outside the record, valid only up to PicturesNum and InfoNum. A
// plain copy of the struct shares both arrays.
struct DEV_EVENT_FIREWARNING_INFO {
  int32_t Channel;
  char Name[128];
  EventFileInfo FileInfo;
  int32_t Action;
  uint32_t FSID;
  int32_t PicType;  // 1 none, 2 overview, 3 detail
  Bool IsLeaveFireDetect;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  int32_t InfoNum;
  NET_FIREWARNING_INFO* Info;  // owned
  uint8_t Reserved[992];
};
static_assert(sizeof(DEV_EVENT_FIREWARNING_INFO) == 1208);

struct DEV_EVENT_HOTSPOTWARNING_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t EventID;
  Point16 Point;
  float HotSpotValue;
  int32_t TemperatureUnit;  // of TemperatureUnitNames
  float Threshold;
  uint8_t Reserved[252];
};
static_assert(sizeof(DEV_EVENT_HOTSPOTWARNING_INFO) == 496);

struct PersonTemperature {
  uint32_t ObjectID;
  Rect BoundingBox;
  double HighTemp;
  // Read as a bare number, unlike TemperatureUnit in the other records, which comes from a list of
  // names.
  uint32_t TempUnit;
  Bool IsOverTemp, IsUnderTemp;
  uint32_t Offset, Length;
  int32_t IsMask;  // 1 or 2; 0 for any other
  Rect TherBoundingBox;
  uint32_t Age;
  int32_t Sex;          // 1 man, 2 woman
  int32_t IndexInData;  // -1: not among the pictures sent along
  uint8_t Reserved[36];
};
void Map(Fields f, PersonTemperature& r);
struct DEV_EVENT_ANATOMYTEMPDETECT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Class, PresetID;
  PersonTemperature ManTempInfo;
  ImageRefIndexed VisSceneImage;
  uint8_t Reserved1[60];
  ImageRefIndexed ThermalSceneImage;
  uint8_t Reserved2[60];
  uint32_t Sequence, EventRelevanceID;
  Bool IsFaceRecognition;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2024];
};
static_assert(sizeof(DEV_EVENT_ANATOMYTEMPDETECT_INFO) == 2568);

}  // namespace Quorin
