// Events about order in streets, such as vendors, parked vehicles and illegal buildings.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct DEV_EVENT_SHOP_PRESENCE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;  // the first element of Objects if "Object" is missing
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved2[124];
  char PresetName[64];
  int32_t Level;
  char ShopAddress[256];
  uint32_t ViolationDuration;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[200];
  char SourceID[32];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
  Bool HasAdvanceImage;
  int32_t VehicleSpeed;
  double HeadingAngle;
  double Longitude[3], Latitude[3];
  int32_t SecondEvaluation;
  uint8_t Reserved3[1164];
};
static_assert(sizeof(DEV_EVENT_SHOP_PRESENCE_INFO) == 151880);

// Calls MapGroup and MapSceneEvent, and fills more members, as far as `r` has them.
template <class T> void MapCity(Fields f, T& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  if constexpr (requires { r.ViolationDuration; }) f("ViolationDuration", r.ViolationDuration);
  if constexpr (requires { r.ShopAddress; }) f("ShopAddress", r.ShopAddress);
  if constexpr (requires { r.MosaicImage; }) {
    f("MosaicImage", r.MosaicImage);
    r.HasMosaicImage = f.has("MosaicImage");
    f("AdvanceImage", r.AdvanceImage);
    r.HasAdvanceImage = f.has("AdvanceImage");
  }
  if constexpr (requires { r.VehicleSpeed; }) {
    f("VehicleSpeed", r.VehicleSpeed);
    f("HeadingAngle", r.HeadingAngle);
    f.all("Longitude", r.Longitude);
    f.all("Latitude", r.Latitude);
  }
}

struct DEV_EVENT_FLOW_BUSINESS_INFO : PlainEventHead {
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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  int32_t SecondEvaluation;
  uint8_t Reserved2[2032];
};
static_assert(sizeof(DEV_EVENT_FLOW_BUSINESS_INFO) == 150600);

struct DEV_EVENT_CITY_MOTOR_PARKING_INFO : PlainEventHead {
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
  uint32_t Status;  // the number in the JSON plus 1; 1 if missing or negative
  ImageRefIndexed SceneImage;
  uint8_t Reserved4[52];
  int32_t PreAlarm;  // the number in the JSON (0 or 1); 0 if missing, otherwise -1
  NET_EVENT_PIC_INFO* Pictures;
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

struct DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO : PlainEventHead {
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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  int32_t SecondEvaluation;
  uint8_t Reserved5[888];
};
static_assert(sizeof(DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO) == 150600);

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

struct CityViolationHead : PlainEventHead {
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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved[3264];
};
static_assert(sizeof(DEV_EVENT_HOLD_UMBRELLA_INFO) == 152648);

struct DEV_EVENT_DOOR_FRONT_DIRTY_INFO : CityViolationHead {
  char ShopAddress[256];
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
  Bool HasAdvanceImage;
  int32_t SecondEvaluation;
  uint8_t Reserved[3264];
};
static_assert(sizeof(DEV_EVENT_DOOR_FRONT_DIRTY_INFO) == 152904);

struct ShopFrontHead : PlainEventHead {
  uint8_t HeadReserved[4];
  int32_t Class;
  EventFileInfo FileInfo;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[200];
  uint32_t PresetID;
  char PresetName[64], ShopAddress[256];
  uint32_t ViolationDuration, Flags;
};

struct DEV_EVENT_SHOP_WINDOW_POST_INFO : ShopFrontHead {
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum, SecondEvaluation;
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_SHOP_WINDOW_POST_INFO) == 149680);

struct DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO : ShopFrontHead {
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum, SecondEvaluation;
  uint8_t Reserved[1008];
};
static_assert(sizeof(DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO) == 149680);

struct DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Class;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  int32_t EventID;
  uint8_t Reserved2[4];
  struct {
    int32_t Position[3];
    uint8_t Reserved1[32];
    uint32_t AngelH, AngelV;
    uint8_t Reserved2[60];
  } CameraPtz;
  Rect BoundingBox;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved3[4];
  uint32_t PresetID;
  char PresetName[64];
  VideoObjectFull* pstuObjectsEx2;  // Objects again, as longer records; at least ObjectsNum elements
  uint8_t Reserved4[800];
};
static_assert(sizeof(DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO) == 96008);

struct DEV_EVENT_STREET_SUNCURE_INFO : CityViolationHead {
  uint32_t ViolationDuration;
  char SourceID[32];
  uint32_t Flags;
  char ShopAddress[64];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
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
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  SCENE_IMAGE_INFO_EX* MosaicImage;
  Bool HasMosaicImage;
  SCENE_IMAGE_INFO_EX* AdvanceImage;
  Bool HasAdvanceImage;
  int32_t VehicleSpeed;
  double HeadingAngle;
  double Longitude[3], Latitude[3];
  int32_t SecondEvaluation;
  uint8_t Reserved2[3204];
};
static_assert(sizeof(DEV_EVENT_HUDDLE_MATERIAL_INFO) == 152656);

struct DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t Count;
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO) == 50560);

}  // namespace Quorin
