// Events about people, on foot or on bicycles and the like: their looks (sex, age, clothes, colours), who they may be,
// and their tracks.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/non_motor.h"

namespace Quorin {

struct FeatureEventTraits {
  int32_t Sex;  // 1 male, 2 female
  uint8_t Age, Call, Hat, Bag, Umbrella, Glasses;
  int32_t Emotion;                      // code of FaceEmotionNames
  Rect UpperBodyColor, LowerBodyColor;  // each holds the four numbers of a colour, as the device sends them
  uint8_t Reserved1[256];
  Rect BoundingBox;
  char ImagePath[260];
  int32_t ImageWidth, ImageHeight;
  uint8_t Reserved2[256];
  int32_t Repeat;
  uint32_t Flags;
  uint8_t Reserved3[1024];
};

struct DEV_EVENT_PERSON_FEATURE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Action;
  char FilePath[260];
  FeatureEventTraits Person;
};
static_assert(sizeof(DEV_EVENT_PERSON_FEATURE_INFO) == 2368);

struct DEV_EVENT_NON_MOTOR_FEATURE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Action;
  char FilePath[260];
  char PlateNumber[32];
  FeatureEventTraits Rider;
};
static_assert(sizeof(DEV_EVENT_NON_MOTOR_FEATURE_INFO) == 2400);

struct NET_PORTRAIT_GATHER_INFO {
  uint32_t InOutStatus;
  int32_t ObjTraceRectListNum;
  struct TraceItem {
    int16_t OriginalBoundingBox[4];
    double ObjCaptureTime;
    uint8_t Reserved[96];
  } ObjTraceRectList[64];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_PORTRAIT_GATHER_INFO) == 7432);

struct DEV_EVENT_HUMAN_TRAIT_INFO {
  int32_t Channel;
  char Name[128];
  int32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Action, Class, GroupID, CountInGroup, IndexInGroup;
  ImageRefIndexed HumanImage;
  uint8_t Reserved1[52];
  ImageRefIndexed FaceImage;
  uint8_t Reserved2[52];
  int32_t DetectObject;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  HumanAttributesFull HumanAttributes;
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[52];
  FaceAttributesEx FaceAttributes;
  ImageRefIndexed FaceSceneImage;
  uint8_t Reserved4[52];
  char EventLongID[52];
  uint8_t Reserved5[80];
  char AdditionalCode[36];
  uint8_t Reserved6[32];
  struct FeatureVector FeatureVector;
  int32_t FeatureVersion;  // the code that ParseFeatureVersionCode returns for FeatureVersionText
  struct FeatureVector FaceFeatureVector;
  int32_t FaceFeatureVersion;  // the code that ParseFeatureVersionCode returns for FaceFeatureVersionText
  uint32_t CompliantMark;
  int32_t CompliantDetailsNum;
  int32_t CompliantDetails[32];  // 1 mask, 2 helmet, 3 vest, 4 glasses, 5 coat colour, 6 trousers colour
  int32_t HumanPostureTypeNum;
  int32_t HumanPostureType[32];  // 1 "postureAlongWithFace"
  ImageRefIndexed AlongWithFaceHumanImage;
  uint8_t Reserved7[52];
  ImageRefIndexed AlongWithFaceHumanSceneImage;
  uint8_t Reserved8[52];
  HumanAttributesFull AlongWithFaceHumanAttributes;
  Given32 HasCompliantMode;
  struct FeatureVector AlongWithFaceHumanFeatureVector;
  int32_t AlongWithFaceHumanFeatureVersion;  // see ParseFeatureVersionCode
  uint32_t CompliantMode, AlarmCompliance, StartSequence, EndSequence;
  int32_t ImageLightType;  // the number in the JSON (0 or 1), otherwise 0
  struct HumanAttributesEx HumanAttributesEx, AlongWithFaceHumanAttributesEx;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  char ObjectUUID[48], FeatureVersionText[32], FaceFeatureVersionText[32], AlongWithFaceHumanFeatureVersionText[32];
  Bool HasRealUTC;
  uint8_t Reserved9[4];
  DateTimeEx RealUTC;
  uint8_t Reserved10[1020];
  char SerialUUID[22];
  uint8_t Reserved11[6];
  NET_IMAGE_INFO_EX3* PicturesEx;  // PicturesNum elements
  uint32_t DetectMode;
  int32_t StaffType;
  char RoomId[8];
  int64_t UniqueID;
  NET_PORTRAIT_GATHER_INFO* PortraitGather;  // null if missing
  uint32_t DirectionStatsResult, ObjectID;
  char NotificationUUID[40];
  uint64_t EventUUID;
  uint8_t Reserved12[760];
};
static_assert(sizeof(DEV_EVENT_HUMAN_TRAIT_INFO) == 14744);

struct DEV_EVENT_NON_MOTOR_DETECT_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  int32_t Class;
  uint8_t Reserved2[128];
  uint32_t Flags;
  PictureSize Resolution;
  int32_t Offset, Length;  // place of the picture in the binary data that follows the JSON text
  int32_t NumOfCycling;
  int32_t NonMotorColor;  // code of ObjectColorNames
  uint8_t Reserved3[36];
  int32_t Sex;  // code of GenderNames
  int32_t Age, Helmet, Call, Hat, Bag, CarrierBag, Umbrella, Glasses;
  int32_t Mask;     // 1 without a mask, 2 with a mask
  int32_t Emotion;  // code of EmotionNames
  int32_t UpClothes, DownClothes;
  int32_t UpperBodyColor, LowerBodyColor;  // codes of ObjectColorNames
  int32_t Category;                        // 1 tricycle, 2 motorcycle
  uint32_t DirectionStatsResult;
  uint8_t Reserved4[1020];
};
static_assert(sizeof(DEV_EVENT_NON_MOTOR_DETECT_INFO) == 1464);

struct FaceBodyPicture : ImageInfoEx {
  uint8_t Reserved[248];
};

void Map(Fields f, FaceBodyPicture& r);

struct DEV_EVENT_FACE_BODY_DETECT_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Class, EventID;
  uint32_t ObjectID, RuleID, Sequence;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved[4];
  FaceFeatureBrief FaceAttributes;
  HumanFeatureBrief HumanAttributes;
  FaceBodyPicture BodyImage, FaceImage, SceneImage;
  RelatedObjectBox FaceObject, HumanObject;
};
static_assert(sizeof(DEV_EVENT_FACE_BODY_DETECT_INFO) == 6424);

struct DEV_EVENT_FACE_BODY_ANALYSE_INFO : DEV_EVENT_FACE_BODY_DETECT_INFO {
  FaceCandidateEx Candidates[50];
  int32_t CandidatesNum;
  uint8_t Reserved[4];
};
static_assert(sizeof(DEV_EVENT_FACE_BODY_ANALYSE_INFO) == 325232);

struct DEV_EVENT_PERSON_SPACE_TRACK_INFO : EventHeaderBlock {
  int32_t MapID;
  char Name[128];
  struct Track {
    int32_t ObjectID, FusionId;
    double TrackPoint[3];
    int32_t CameraId, CandidatesNum;
    struct Candidate {
      FaceDbPersonInfo Person;
      int32_t Similarity;
      uint8_t Reserved[1020];
    } Candidates[4];
    ImageRefIndexed FaceImage;
    uint8_t Reserved1[52];
    ImageRefIndexed HumanImage;
    uint8_t Reserved2[52];
    char ChannelCode[32];
    DateTime UTC;
    int32_t ActionType, ActiveChannelsNum;
    struct Camera {
      char ChannelCode[32];
      int32_t CameraId;
      uint8_t Reserved[20];
    } ActiveChannels[16];
    uint8_t Reserved3[120];
  } Objects[8];
  int32_t ObjectNum;  // the number in the JSON; may be larger than the capacity of Objects
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_PERSON_SPACE_TRACK_INFO) == 195928);

}  // namespace Quorin
