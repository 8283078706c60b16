// People who sleep, walk about, play with a telephone, stay alone or call for help where they are watched.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/human.h"

namespace Quorin {

struct MonitoredRegionHead : SceneEventHead {
  uint32_t RuleID;
  int32_t Class;
  EventFileInfo FileInfo;
  uint32_t PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
};
struct MonitoredPeopleHead : MonitoredRegionHead {
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
};
static_assert(sizeof(MonitoredPeopleHead) == 95840);

struct DEV_EVENT_SLEEP_DETECT_INFO : MonitoredPeopleHead {
  int32_t RuleTypeNum;
  char RuleType[16][32];
  uint8_t Reserved1[4];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  Bool MisReport;
  char SourceID[32];
  uint8_t Reserved4[192];
};
static_assert(sizeof(DEV_EVENT_SLEEP_DETECT_INFO) == 97664);

struct DEV_EVENT_WALK_AROUND_DETECT_INFO : MonitoredPeopleHead {
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved2[224];
};
static_assert(sizeof(DEV_EVENT_WALK_AROUND_DETECT_INFO) == 96080);

struct DEV_EVENT_PLAY_MOBILEPHONE_INFO : MonitoredPeopleHead {
  GpsPoint GPS;
  char VideoPath[256];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char SourceID[32];
  uint8_t Reserved3[984];
};
static_assert(sizeof(DEV_EVENT_PLAY_MOBILEPHONE_INFO) == 104376);

struct DEV_EVENT_STAY_ALONE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  struct {
    Rect BoundingBox;
    uint32_t ObjectID;
    char SerialUUID[22];
    uint8_t Reserved[230];
  } Human;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;                 // owned
  struct HumanAttributesEx* HumanAttributesEx;  // owned
  HumanAttributesFull HumanAttributes;
  ImageRefIndexed HumanImage;
  uint8_t Reserved2[52];
  ImageRefIndexed FaceImage;
  uint8_t Reserved3[52];
  ImageRefIndexed FaceSceneImage;
  uint8_t Reserved4[52];
  FaceAttributesEx FaceAttributes;
  uint8_t Reserved5[348];
};
static_assert(sizeof(DEV_EVENT_STAY_ALONE_DETECTION_INFO) == 2368);

struct DEV_EVENT_DISTRESS_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  EventFileInfo FileInfo;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t Sequence, RuleID;
  ZQ_MSG_OBJECT Object;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_DISTRESS_DETECTION_INFO) == 2096);

}  // namespace Quorin
