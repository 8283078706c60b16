// Events about faces that are detected or recognised, and the features that analysis tasks extract from faces.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

struct NET_FACE_BOX_INFO {
  int32_t ObjectID;
  char ObjectType[128];
  int32_t RelativeID;
  Rect64 BoundingBox;
  Point16 Center;
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_FACE_BOX_INFO) == 176);

struct NET_FACE_INFO_EX {
  int32_t Glass;  // the number in the JSON (1 to 4), otherwise 0
  int32_t Hat;    // the number in the JSON (1 to 7), otherwise 0
  int32_t Mask;   // the number in the JSON (0 to 2) plus 1, otherwise 0
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_FACE_INFO_EX) == 1032);

struct FaceFeatureAlarm {
  char AlarmMode[64];
  uint8_t Reserved[256];
};

struct FaceEventSource {
  char FilePath[256], NotificationUUID[40];
  uint64_t EventUUID;
  char SourceID[32];
  uint8_t Reserved[944];
};
static_assert(sizeof(FaceEventSource) == 1280);

struct DEV_EVENT_FACEDETECT_INFO {  // for "FaceDetection"
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  PointList DetectRegion;
  uint32_t Flags;
  char Address[260];
  uint32_t Count;
  int32_t Sex;  // code of SexNames
  int32_t Age;  // -1 if missing
  int32_t FeatureNum;
  int32_t Feature[32];  // codes of FaceEmotionNames
  int32_t FacesNum;
  uint8_t Reserved2[4];
  NET_FACE_BOX_INFO Faces[10];
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved3[128];
  // Eye, Mouth, Mask, Beard and Attractive describe the last element of Faces. If Faces is empty, they are read from
  // the event itself. Glass describes the last element that has "Glass" in the JSON. If there is no such element, Glass
  // is read from the event itself.
  int32_t Eye, Mouth, Mask, Beard;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  int32_t Attractive;               // the number in the JSON (0 to 100), otherwise -1
  char UID[32];
  uint8_t Reserved4[4];
  struct FeatureVector FeatureVector;
  uint8_t Reserved5[88];
  char FeatureVersion[32];
  int32_t DetectStatus;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  int32_t Angle[3];      // 999 if missing
  uint32_t FaceQuality;
  uint8_t Reserved6[4];
  double Speed;
  int32_t FaceAlignScore, FaceClarity;  // -1 if missing
  Given32 HasTemp;
  uint8_t Reserved7[4];
  double Temp;
  int32_t TempUnit;  // the number in the JSON (0 to 2); 0 if missing, otherwise -1
  Bool IsOverTemp, IsUnderTemp;
  uint8_t Reserved8[132];
  char CameraID[64];
  PictureSize Resolution;
  uint32_t OriginalWidth, OriginalHeight;
  int32_t Glass;  // the number in the JSON (1 to 4), otherwise 0
  int32_t Hat;    // the number in the JSON (1 to 7), otherwise 0
  Bool HasRealUTC;
  uint8_t Reserved9[4];
  DateTimeEx RealUTC;
  uint8_t Reserved10[1024];
  UnsizedImage* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved11[4];
  FaceFeatureAlarm* FeatureAlarm;
  uint32_t FeatureAlarmNum;
  char GMIDNumber[64], FaceKeyVersion[8], FaceDataHmac[256];
  uint8_t Reserved12[4];
  FaceEventSource* Source;
  GpsPoint* GPS;                 // null if missing
  NET_FACE_INFO_EX* FaceInfoEx;  // at least FacesNum elements
  uint8_t Reserved13[24];
};
static_assert(sizeof(DEV_EVENT_FACEDETECT_INFO) == 5344);

struct NET_FACE_ATTRIBUTE_INFO {
  int32_t Sex;  // code of SexNames
  int32_t Age;  // -1 if missing
  int32_t FeatureNum;
  int32_t Feature[32];  // codes of FaceEmotionNames
  uint8_t Reserved1[4];
  int32_t Eye, Mouth, Mask, Beard;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  int32_t Attractive;               // the number in the JSON (0 to 100), otherwise -1
  uint8_t Reserved2[4];
  int32_t Angle[3];
  uint32_t FaceQuality;
  int32_t FaceAlignScore;  // -1 if missing
  int32_t FaceClarity;     // -1 if missing
  double Temp;
  Given32 HasTemp;
  int32_t TempUnit;  // the number in the JSON (0 to 2); 0 if missing, otherwise -1
  Bool IsOverTemp, IsUnderTemp;
  int32_t OriginalWidth, OriginalHeight;
  int32_t Glass;  // the number in the JSON (1 to 4), otherwise 0
  int32_t MultiFace;
  float Ratio;
  int32_t EyesDist, PitchAngle, YawAngle, RollAngle;
  uint8_t Reserved3[44];
};
static_assert(sizeof(NET_FACE_ATTRIBUTE_INFO) == 296);
void Map(Fields f, NET_FACE_ATTRIBUTE_INFO& r);  // for reading only; the record must be zeroed first

struct RecognitionPlace {
  GpsPoint GPS;
  char PresetName[64];
  uint32_t PresetNumber;
  uint8_t Reserved1[260];
  char PlateNumber[64];
  Bool IsAlarm;
  int32_t StayEvent, WanderEvent;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved2[1012];
};
static_assert(sizeof(RecognitionPlace) == 1456);

// The record of event type 279. An application that needs less data can select a smaller one for event notifications:
// SetEventVariant(279, 1) selects DEV_EVENT_FACERECOGNITION_COMPACT_INFO, and SetEventVariant(279, 2)
// DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO.
struct DEV_EVENT_FACERECOGNITION_INFO {
  int32_t Channel;
  char Name[128];
  int32_t EventID;
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Object;
  int32_t CandidatesNum;
  uint8_t Reserved1[4];
  FaceCandidate Candidates[50];
  uint8_t Action;
  uint8_t PictureIndex;
  uint8_t Reserved2[2];
  Bool IsGlobalScene;
  ImageRefPath ImageInfo;
  char Address[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved3[132];
  NET_FACE_ATTRIBUTE_INFO Face;  // all zeros if "Face" is missing
  char UID[32];
  struct FeatureVector FeatureVector;
  uint8_t Reserved4[88];
  char FeatureVersion[32];
  int32_t DetectStatus;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  char SourceID[32], PasserbyUID[32], PasserbyGroupID[64], PasserbyGroupName[128];
  uint8_t Reserved5[128];
  uint32_t StayTime;
  GpsPoint GPS;
  char CameraID[64];
  PictureSize Resolution;
  int32_t PerFlag;  // -1 if missing
  uint8_t Reserved6[360];
  int32_t CandidatesExNum;
  uint8_t Reserved7[4];
  FaceCandidateEx CandidatesEx[50];
  char SerialUUID[22];
  uint8_t Reserved8[2];
  RecognitionPlace Place;
  Bool IsDuplicateRemove;
  uint32_t AbTrainCondition;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  char ObjectUUID[48];
  uint8_t Reserved9[256];
  uint32_t Mode;
  ImageRefIndexed ThumImage;
  uint8_t Reserved10[52];
  ImageRefIndexed HumanImage;
  uint8_t Reserved11[52];
  char VideoPath[256];
  Bool IsHighFrequencyAlarm;
  char FrequencyAlarmName[32];
  uint8_t Reserved12[4];
  double PTS;
  char SubCode[32];
  int32_t RegionCode;
  DateTimeEx RealUTC;
  char NotificationUUID[40];
  uint64_t EventUUID;
  Bool HasRealUTC;
  int32_t RecognitionType;  // -1 if missing
  uint8_t Reserved13[144];
};
static_assert(sizeof(DEV_EVENT_FACERECOGNITION_INFO) == 465952);

struct DEV_EVENT_FACERECOGNITION_COMPACT_INFO {
  int32_t Channel;
  char Name[128];
  int32_t EventID;
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Object;
  int32_t CandidatesNum;
  uint8_t Reserved1[4];
  FaceCandidateEx* Candidates;
  uint8_t Action;
  uint8_t PictureIndex;
  uint8_t Reserved2[2];
  Bool IsGlobalScene;
  ImageRefPath ImageInfo;
  char Address[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved3[132];
  NET_FACE_ATTRIBUTE_INFO Face;  // all zeros if "Face" is missing
  char UID[32];
  struct FeatureVector FeatureVector;
  uint8_t Reserved4[88];
  char FeatureVersion[32];
  int32_t DetectStatus;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  char SourceID[32], PasserbyUID[32], PasserbyGroupID[64], PasserbyGroupName[128];
  uint8_t Reserved5[128];
  uint32_t StayTime;
  GpsPoint GPS;
  char CameraID[64];
  PictureSize Resolution;
  int32_t PerFlag;  // -1 if missing
  uint8_t Reserved6[360];
  char SerialUUID[22];
  uint8_t Reserved7[2];
  RecognitionPlace Place;
  Bool IsDuplicateRemove;
  uint8_t Reserved8[4];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  char ObjectUUID[48];
  uint8_t Reserved9[256];
  uint32_t Mode;
  ImageRefIndexed ThumImage;
  uint8_t Reserved10[52];
  ImageRefIndexed HumanImage;
  uint8_t Reserved11[52];
  char VideoPath[256];
  uint8_t Reserved12[320];
};
static_assert(sizeof(DEV_EVENT_FACERECOGNITION_COMPACT_INFO) == 13952);

struct DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO {
  int32_t Channel;
  char Name[128];
  int32_t EventID;
  DateTimeEx UTC;
  int32_t CandidatesNum;
  FaceCandidateEx* Candidates;
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved1[10244];
};
static_assert(sizeof(DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO) == 11168);
void Map(Fields f, DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO& r);

struct AbstractedFeature {
  char FeatureVersion[32];
  int32_t FeatureErrCode;  // the number in the JSON (0 to 25), otherwise 1
  uint32_t Offset, Length;
  uint8_t Reserved1[120];
  int32_t Angle[3];  // 999 if missing
  uint32_t FaceQuality;
  int32_t FaceAlignScore;  // -1 if missing
  uint8_t Reserved2[1004];
};
static_assert(sizeof(AbstractedFeature) == 1188);

struct DEV_EVENT_FEATURE_ABSTRACT_INFO {
  int32_t Channel, Action, Class, FeatureVectorListNum;
  AbstractedFeature FeatureVectorList[10];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_FEATURE_ABSTRACT_INFO) == 12920);
void Map(Fields f, DEV_EVENT_FEATURE_ABSTRACT_INFO& r);  // only results of analysis tasks have this record

}  // namespace Quorin
