// What happens on a road: a jam, people or things on it, nothing at all.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

// Keeps Lane between Common and FileInfo, so it cannot share TrafficRoadHead, which starts with
// those two side by side. The size check covers the Reserved arrays too: a new field has to be
// paid for out of one of them.
struct DEV_EVENT_TRAFFICJAM_INFO {
  EventCommonInfo Common;
  int32_t Lane;
  EventFileInfo FileInfo;
  // With Reserved1 and PictureIndex these make up four bytes, which keeps StartJaming on a
  // four-byte boundary.
  uint8_t Action, JamLenght;
  uint8_t Reserved1;
  uint8_t PictureIndex;
  DateTimeEx StartJaming;
  int32_t Sequence, AlarmInterval;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t JamRealLength;
  char EventLongID[52];
  uint8_t Reserved2[80];
  Given32 HasJamRegionFlag;
  uint32_t JamRegionFlag;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  VideoObjectFull* FullVehicle;     // owned; null when there is none
  GpsPoint GPS;
  uint8_t Reserved4[800];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICJAM_INFO) == 7216);

// Common front of the pedestrian and the throw record. Its size has a check of its own, so a
// change of size is reported here as well as in the two records built on it.
struct TrafficRoadHead {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  uint32_t Flags;
  uint8_t Action;
  uint8_t HeadReserved1[2];
  uint8_t PictureIndex;
  int32_t Lane;
  ZQ_MSG_OBJECT Object;
  int32_t Class;
  uint8_t HeadReserved2[4];
};
static_assert(sizeof(TrafficRoadHead) == 992);

// The fields up to VehicleCategory and the Reserved arrays around them take 768 bytes, so Vehicle
// starts at 992 + 768 = 1760, a multiple of eight as a pointer needs. Resizing one of those
// buffers means adjusting a Reserved array by the same amount.
struct DEV_EVENT_TRAFFICPEDESTRAIN_INFO : TrafficRoadHead {
  uint8_t Reserved1[124];
  char MachineName[128], RoadwayNo[32];
  uint8_t Reserved2[352];
  // Filled straight from the Category of the Vehicle in the message, apart from the Vehicle
  // pointer below.
  char VehicleCategory[64];
  uint8_t Reserved3[68];
  ZQ_MSG_OBJECT* Vehicle;        // owned; null when there is none
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved4[4];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  // Walk it by ObjectsNum, which Map cuts to 100 after reading.
  ZQ_MSG_OBJECT* Objects;           // owned, at most 100
  int32_t ObjectsNum;
  uint8_t Reserved5[4];
  TrackObjectAction* HumanList;  // owned, at most 100
  int32_t HumanListNum;
  uint8_t Reserved6[4];
  GpsPoint GPS;
  uint8_t Reserved7[160];
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved8[4];
  DateTimeEx RealUTC;
  uint8_t Reserved9[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICPEDESTRAIN_INFO) == 5184);

// The scene image is held inline as an ImageRefIndexed here, not through an owned pointer as in
// the jam and pedestrian records, so only Pictures has to be released.
struct DEV_EVENT_TRAFFICTHROW_INFO : TrafficRoadHead {
  uint8_t Reserved1[124];
  char MachineName[128], RoadwayNo[32], PlateNumber[32], Category[32];
  uint8_t Reserved2[288];
  GpsPoint GPS;
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[56];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum, SecondEvaluation;
  uint8_t Reserved4[256];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICTHROW_INFO) == 4112);

// Has neither an object nor a vehicle and owns no memory through a pointer of its own.
struct DEV_EVENT_TRAFFICIDLE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  uint32_t Flags;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Lane;
  uint8_t Reserved2[1028];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICIDLE_INFO) == 3368);

}  // namespace Quorin
