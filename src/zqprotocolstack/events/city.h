// What spoils a city: bad parking, street vending, material that lies about, garbage, dirt and unwanted advertising.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"

namespace Quorin {

struct DEV_EVENT_CITY_MOTOR_PARKING_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  PointList DetectRegion;
  char PresetName[64];
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  uint32_t ParkingDuration;
  char SourceID[32];
  uint32_t Flags;
  Bool HasPtzPosition;
  uint8_t Reserved2[4];
  double PtzPosition[3];
  uint8_t Reserved3[32];
  uint32_t Status;  // one more than the number sent
  ImageRefIndexed SceneImage;
  uint8_t Reserved4[52];
  int32_t PreAlarm;              // 0 or 1; -1 for any other
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  uint8_t VehicleHeadDirection;
  int32_t DetectRegionNumber;
  char DetectRegionName[128];
  int32_t SecondEvaluation;
  uint8_t Reserved7[872];
};
static_assert(sizeof(DEV_EVENT_CITY_MOTOR_PARKING_INFO) == 26464);

struct DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  PointList DetectRegion;
  int32_t AlarmNum, NoMotorNum;
  char PresetName[64];
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  uint32_t ViolationDuration;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[200];
  char SourceID[32];
  uint32_t Flags;
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  int32_t SecondEvaluation;
  uint8_t Reserved5[888];
};
static_assert(sizeof(DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO) == 150600);

struct DEV_EVENT_FLOW_BUSINESS_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  PointList DetectRegion;
  char PresetName[64];
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  uint32_t ViolationDuration;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[200];
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  int32_t SecondEvaluation;
  uint8_t Reserved2[2032];
};
static_assert(sizeof(DEV_EVENT_FLOW_BUSINESS_INFO) == 150600);

struct DEV_EVENT_MATERIALS_STAY_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  EventFileInfo FileInfo;
  PointList DetectRegion;
  char PresetName[64];
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved2[4216];
};
static_assert(sizeof(DEV_EVENT_MATERIALS_STAY_INFO) == 4600);

struct CityViolationHead {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  ZQ_MSG_OBJECT Objects[200];
  int32_t ObjectsNum, Class, PresetID;
  uint8_t HeadReserved[124];
  char PresetName[64];
};
static_assert(sizeof(CityViolationHead) == 148512);

struct DEV_EVENT_HOLD_UMBRELLA_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;  // owned
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;  // owned
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved[3264];
};
static_assert(sizeof(DEV_EVENT_HOLD_UMBRELLA_INFO) == 152648);

struct DEV_EVENT_GARBAGE_EXPOSURE_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;  // owned
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;  // owned
  Bool HasAdvanceImage;
  int32_t VehicleSpeed;
  double HeadingAngle;
  double Longitude[3], Latitude[3];
  Bool MisReport;
  int32_t SecondEvaluation;
  VideoObjectFull* pstuObjectsEx2;  // owned; at least as many as the objects above
  uint8_t Reserved3[2128];
};
static_assert(sizeof(DEV_EVENT_GARBAGE_EXPOSURE_INFO) == 152648);

struct DEV_EVENT_DUSTBIN_OVERFLOW_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  uint32_t RuleId;
  char RuleName[128];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* MosaicImage;  // owned
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;  // owned
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved4[2072];
};
static_assert(sizeof(DEV_EVENT_DUSTBIN_OVERFLOW_INFO) == 152656);

struct DEV_EVENT_DOOR_FRONT_DIRTY_INFO : CityViolationHead {
  char ShopAddress[256];
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;  // owned
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;  // owned
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved[3264];
};
static_assert(sizeof(DEV_EVENT_DOOR_FRONT_DIRTY_INFO) == 152904);

struct DEV_EVENT_STREET_SUNCURE_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  char ShopAddress[64];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX* MosaicImage;  // owned
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;  // owned
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved2[3200];
};
static_assert(sizeof(DEV_EVENT_STREET_SUNCURE_INFO) == 152656);

struct DEV_EVENT_OUTDOOR_AD_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  char ShopAddress[64];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;  // owned
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;  // owned
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved[3200];
};
static_assert(sizeof(DEV_EVENT_OUTDOOR_AD_INFO) == 152648);

struct DEV_EVENT_HUDDLE_MATERIAL_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX* MosaicImage;  // owned
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;  // owned
  Bool HasAdvanceImage;
  int32_t VehicleSpeed;
  double HeadingAngle;
  double Longitude[3], Latitude[3];
  int32_t SecondEvaluation;
  uint8_t Reserved2[3204];
};
static_assert(sizeof(DEV_EVENT_HUDDLE_MATERIAL_INFO) == 152656);

}  // namespace Quorin
