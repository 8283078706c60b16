// Events about people at their posts: whether they are present, awake and attentive. Also about work checks, violations
// and failed patrol tasks.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_LEAVE_DETECTION_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  PointList DetectRegion;
  uint8_t Action, PictureIndex;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved1[124];
  // 1 nobody there, 2 left, 3 static, 4 too few or too many people, 5 no motion, 6 on the table
  int32_t TriggerMode;
  int32_t State;  // the number in the JSON plus 1; 0 if missing
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  char UserName[32];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1072];
};
static_assert(sizeof(DEV_EVENT_LEAVE_DETECTION_INFO) == 3152);

struct DEV_EVENT_PATROL_INFO : WatchedPersonEvent {};
struct DEV_EVENT_ONDUTY_INFO : WatchedPersonEvent {};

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
  NET_EVENT_PIC_INFO* Pictures;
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
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved2[224];
};
static_assert(sizeof(DEV_EVENT_WALK_AROUND_DETECT_INFO) == 96080);

struct DEV_EVENT_PLAY_MOBILEPHONE_INFO : MonitoredPeopleHead {
  GpsPoint GPS;
  char VideoPath[256];
  NET_EVENT_PIC_INFO* Pictures;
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

struct DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  char UserName[32];
  struct Image {
    int32_t Type;  // the number in the JSON (0 or 1), otherwise -1
    uint32_t Offset, Length;
    uint8_t Reserved[60];
  } ImageInfo[32];
  uint32_t ImageInfoNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO) == 3544);
struct DEV_EVENT_SECURITY_INSPECTOR_LOWER_HEAD_INFO : DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {};
struct DEV_EVENT_SECURITY_INSPECTOR_TIRED_INFO : DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {};
struct DEV_EVENT_SECURITY_INSPECTOR_YAWN_INFO : DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {};

struct DEV_EVENT_WORK_CHECK_INFO : EventHeaderBlock {
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_WORK_CHECK_INFO) == 2128);
struct DEV_EVENT_PERSON_PECCANCY_INFO : DEV_EVENT_WORK_CHECK_INFO {};

struct DEV_EVENT_PATROL_TASK_FAILURE_INFO : EventHeaderBlock {
  int32_t PresetNo;
  char Name[128], Error[32], TaskID[64];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_PATROL_TASK_FAILURE_INFO) == 2360);

struct DEV_EVENT_MAN_LEAVING_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  uint8_t Reserved1[4];
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t PresetID;
  int32_t Class;
  uint32_t AreaID;
  int32_t DetectType;
  uint32_t PrevNumber, CurrentNumber;
  int32_t ManListNum;
  CountedMan ManList[10];
  char SourceID[32];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_MAN_LEAVING_DETECTION_INFO) == 2952);

}  // namespace Quorin
