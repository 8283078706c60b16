// Someone or something crossed a line. The event has a second structure for several objects.
#pragma once
#include "zqprotocolstack/events/stay.h"
#include "zqprotocolstack/records/human.h"

namespace Quorin {

// The basic form. It is plain data with no destructor, so whoever releases it must also release
// the pictures it points to, and a plain copy shares them with the original.
struct DEV_EVENT_CROSSLINE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  Point16 DetectLine[20];
  // Each fixed array here has such a count; read just that many entries, as the rest carry
  // nothing.
  int32_t DetectLineNum;
  Point16 Track[20];
  int32_t TrackNum;
  uint8_t Action;
  uint8_t Direction;  // 0 left to right, 1 right to left
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  // The template does not read Count, Flags or SourceIndex from the fields itself.
  uint32_t Count;
  int32_t Class, PresetID;
  uint8_t Reserved2[124];
  char EventLongID[52];
  uint8_t Reserved3[80];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t HumansNum;
  uint8_t Reserved4[4];
  CrowdHumanObject Humans[100];
  uint32_t RuleID, Level;  // level -1 when there was none
  // Three values without a count, which is why the mapper asks for all of them together.
  int32_t Position[3];
  uint32_t VisibleHFOV, VisibleVFOV, CurChannelHFOV, CurChannelVFOV;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;              // owned
  uint32_t CarMirrorStatus, CarLightStatus;  // -1 when there was none
  int32_t BoatObjectsNum;
  // Room for 100 boats inside the structure; BoatObjectsNum must not exceed it.
  StayBoatObject BoatObjects[100];
  int32_t UpDownGoing;  // 1 up, 2 down, 3 another way
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;  // -1: not among the pictures
  uint32_t PresetNumber;                                                           // the preset once more
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  uint8_t Reserved7[368];
};
// The size includes the pointer above, so it holds for 8-byte pointers. Take space for a new field
// from a Reserved array next to it, or every later offset moves.
static_assert(sizeof(DEV_EVENT_CROSSLINE_INFO) == 39256);

// The form for several objects. It starts with dwSize and spells out the common fields instead of
// using EventCommonInfo, so its offsets differ from the start. Never cast one form to the other;
// share code through field names, as the template does.
struct DEV_EVENT_CROSSLINE_OBJECTS_INFO {
  uint32_t dwSize;
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[4];
  // A float here, though many other event structures hold a double, so large values lose
  // precision.
  float PTS;
  DateTimeEx UTC;
  int32_t EventID;
  VideoObjectEx Object;
  EventFileInfo FileInfo;
  Point16 DetectLine[20];
  int32_t DetectLineNum;
  Point16 Track[20];
  int32_t TrackNum;
  uint8_t Action, Direction;
  uint8_t Reserved2;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t ObjectsNum;
  // ObjectsNum gives the length. This list is separate from Object above, which holds a single
  // object by value.
  VideoObjectEx* Objects;  // owned
  int32_t Class, PresetID;
  uint8_t Reserved3[124];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t HumansNum;
  uint8_t Reserved4[4];
  CrowdHumanObject Humans[100];
  // As in the basic form, a missing level is -1 stored in an unsigned field.
  uint32_t RuleID, Level;
  int32_t Position[3];
  uint32_t VisibleHFOV, VisibleVFOV, CurChannelHFOV, CurChannelVFOV;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  uint32_t CarMirrorStatus, CarLightStatus;
  int32_t BoatObjectsNum;
  StayBoatObject BoatObjects[100];
  int32_t UpDownGoing;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;
  uint32_t PresetNumber;
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  uint8_t Reserved7[368];
};
static_assert(sizeof(DEV_EVENT_CROSSLINE_OBJECTS_INFO) == 39152);

}  // namespace Quorin
