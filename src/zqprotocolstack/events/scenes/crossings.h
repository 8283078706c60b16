// Events about people, vehicles, boats and other objects that cross a line or a fence, or enter or leave a region, also
// when a radar detects them. Also about the defence of regions.
#pragma once
#include "zqprotocolstack/events/scenes/regions.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

struct DEV_EVENT_CROSSLINE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  Point16 DetectLine[20];
  int32_t DetectLineNum;
  Point16 Track[20];
  int32_t TrackNum;
  uint8_t Action;
  uint8_t Direction;  // 0 left to right or any other, 1 right to left
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class, PresetID;
  uint8_t Reserved2[124];
  char EventLongID[52];
  uint8_t Reserved3[80];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t HumansNum;
  uint8_t Reserved4[4];
  CrowdHumanObject Humans[100];
  uint32_t RuleID;
  uint32_t Level;  // UINT32_MAX if missing
  int32_t Position[3];
  uint32_t VisibleHFOV, VisibleVFOV, CurChannelHFOV, CurChannelVFOV;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;
  uint32_t CarMirrorStatus, CarLightStatus;  // UINT32_MAX if missing
  int32_t BoatObjectsNum;
  StayBoatObject BoatObjects[100];
  int32_t UpDownGoing;  // 1 up, 2 down, 3 any other, 0 if missing
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  // Indexes among the event's pictures; -1 if missing.
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;
  uint32_t PresetNumber;  // PresetID, but 0 if that is negative
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  uint8_t Reserved7[368];
};
static_assert(sizeof(DEV_EVENT_CROSSLINE_INFO) == 39256);

struct AISFuseObject {  // data and pictures of a boat
  uint32_t ID;
  int32_t Confidence;
  double Longitude, Latitude, HeadingAngle;
  PointU16 ObjectPosition;
  uint8_t Reserved1[60];
  int32_t Breadth, NavigationalStatus, ShipType, StaticDraft;
  double CourseOverGround;
  char BoatCodeEnglish[64], Destination[128], Wail[64], EstimatedTimeArrival[20];
  int32_t Status;
  uint64_t IMONumber;
  uint8_t Reserved2[120];
  struct Picture {
    int32_t IndexInData;  // index among the event's pictures; -1 if missing
  } BoatImage[8];
  int32_t BoatImageNum;
  uint8_t Reserved3[44];
};
static_assert(sizeof(AISFuseObject) == 608);

struct DEV_EVENT_CROSSREGION_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  Point16 Track[20];
  int32_t TrackNum;
  uint8_t Action;
  uint8_t Direction;     // 0 enters or any other, 1 leaves, 2 appears, 3 disappears
  uint8_t RegionAction;  // 0 appears or any other, 1 disappears, 2 is inside, 3 crosses
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t CargoChannelInfoNum;
  float CargoChannelInfo[8];
  uint8_t Reserved1[40];
  char EventLongID[52];
  uint8_t Reserved2[80];
  uint32_t RuleID;
  int32_t Position[3];
  uint32_t VisibleHFOV, VisibleVFOV, CurChannelHFOV, CurChannelVFOV;
  char RealEventType[32];
  uint8_t Reserved3[4];
  AISFuseObject* AISFuseObjects;  // further data of BoatObjects; at least BoatObjectsNum elements
  int32_t EventType;              // 1 "BoatGlobal", 2 "BoatDetail"
  char LinkTargetUUID[128];
  int32_t ReviewMode;  // 1 tracking, 2 video
  int32_t VehicleCount;
  // Indexes among the event's pictures; -1 if missing.
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;
  uint8_t Reserved4[4];
  uint32_t PresetNumber;  // PresetID, but 0 if that is negative
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  uint8_t Reserved5[24];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  uint32_t TracksNum;
  PointList Tracks[16];
  int32_t Class, PresetID;
  uint8_t Reserved6[124];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint32_t HumansNum;
  uint8_t Reserved7[4];
  CrowdHumanObject Humans[100];
  ZQ_MSG_OBJECT Vehicle;
  int32_t TriggerType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t Mark, Source, FrameSequence;
  int32_t Sequence;  // the number in the JSON (0 or 1), otherwise -1
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t AbsPosition[3];
  uint8_t Reserved8[52];
  int32_t HFovValue;
  uint8_t Reserved9[4];
  double FocusPosition;
  int32_t BoatObjectsNum;
  StayBoatObject BoatObjects[100];
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;
  Bool HasRealUTC;
  uint8_t Reserved10[4];
  DateTimeEx RealUTC;
  uint8_t Reserved11[1020];
  // Object, Objects and Vehicle again, as longer records; null if missing. FullObjects has at least ObjectsNum
  // elements.
  VideoObjectFull *FullObject, *FullObjects, *FullVehicle;
  GpsPoint GPS;
  uint8_t Reserved12[1024];
};
static_assert(sizeof(DEV_EVENT_CROSSREGION_INFO) == 59128);

struct DEV_EVENT_CROSSFENCE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList UpstairsLine, DownstairsLine, Track;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Direction;  // 0 left to right or any other, 1 right to left
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class, PresetID;
  uint8_t Reserved2[124];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1636];
};
static_assert(sizeof(DEV_EVENT_CROSSFENCE_INFO) == 12016);

// For "CrossLineDetection" if the event has "Objects", or if its "Object" has "Person". The callback receives this
// record with event type 337 in place of 2.
struct DEV_EVENT_CROSSLINE_OBJECTS_INFO {
  uint32_t dwSize;
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  float PTS;
  DateTimeEx UTC;
  int32_t EventID;
  VideoObjectEx Object;
  EventFileInfo FileInfo;
  Point16 DetectLine[20];
  int32_t DetectLineNum;
  Point16 Track[20];
  int32_t TrackNum;
  uint8_t Action;
  uint8_t Direction;  // 0 left to right or any other, 1 right to left
  uint8_t Reserved2;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t ObjectsNum;
  VideoObjectEx* Objects;
  int32_t Class, PresetID;
  uint8_t Reserved3[124];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t HumansNum;
  uint8_t Reserved4[4];
  CrowdHumanObject Humans[100];
  uint32_t RuleID;
  uint32_t Level;  // UINT32_MAX if missing
  int32_t Position[3];
  uint32_t VisibleHFOV, VisibleVFOV, CurChannelHFOV, CurChannelVFOV;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;
  uint32_t CarMirrorStatus, CarLightStatus;  // UINT32_MAX if missing
  int32_t BoatObjectsNum;
  StayBoatObject BoatObjects[100];
  int32_t UpDownGoing;  // 1 up, 2 down, 3 any other, 0 if missing
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  // Indexes among the event's pictures; -1 if missing.
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;
  uint32_t PresetNumber;  // PresetID, but 0 if that is negative
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  uint8_t Reserved7[368];
};
static_assert(sizeof(DEV_EVENT_CROSSLINE_OBJECTS_INFO) == 39152);

struct RadarEventHead : PlainEventHead {
  uint32_t RuleID;
  int32_t Class;
  EventFileInfo FileInfo;
  int32_t ObjectsNum;
  RadarTarget Objects[100];
  uint32_t PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  SCENE_IMAGE_INFO_EX SceneImage;
};

struct DEV_EVENT_RADAR_LINE_DETECTION_INFO : RadarEventHead {
  char AlarmLevel[16];
  int32_t AlarmChannel;
  SCENE_IMAGE_INFO_EX SceneImageEx[10];
  int32_t SceneImageExNum;
  int32_t AlarmType;  // 1 alarm, 2 warning
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DEV_EVENT_RADAR_LINE_DETECTION_INFO) == 114312);

struct RadarRfidCard {
  char CardId[24];
  uint8_t Reserved[128];
};

struct DEV_EVENT_RADAR_REGION_DETECTION_INFO : RadarEventHead {
  int32_t AlarmType;  // 1 alarm, 2 warning
  char AlarmLevel[16];
  int32_t AlarmChannel;
  int32_t RFIDCardInfoNum;
  RadarRfidCard RFIDCardInfo[256];
  SCENE_IMAGE_INFO_EX SceneImageEx[10];
  int32_t SceneImageExNum;
  int32_t Speed, TrackID, ObjectType, AlarmFlag, Longitude, Latitude, UpDownGoing;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Distance, Angle;
  char TargetUUID[32];
  uint8_t Reserved3[960];
};
static_assert(sizeof(DEV_EVENT_RADAR_REGION_DETECTION_INFO) == 153232);

struct DEV_EVENT_REGION_DEFENSE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_REGION_DEFENSE_DETECTION_INFO) == 1248);

}  // namespace Quorin
