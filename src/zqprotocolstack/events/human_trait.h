// A person with face, clothes and companion.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/non_motor.h"

namespace Quorin {

// Kept outside the event, which has only a pointer to it, so test that pointer for null before
// reading.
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
// One trace takes 8 + 8 + 96 = 112 bytes. The 64 of them make 7168, and with 8 bytes before and
// 256 after that gives 7432.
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
  // A sent 0 is stored as 1, for example.
  int32_t DetectObject;  // one more than the number sent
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
  // Written with struct because the member has the same name as its type, as with the other
  // vectors and HumanAttributesEx below.
  struct FeatureVector FeatureVector;
  int32_t FeatureVersion;  // of ParseFeatureVersionCode, as the next two
  struct FeatureVector FaceFeatureVector;
  int32_t FaceFeatureVersion;
  uint32_t CompliantMark;
  int32_t CompliantDetailsNum, CompliantDetails[32], HumanPostureTypeNum, HumanPostureType[32];
  ImageRefIndexed AlongWithFaceHumanImage;
  uint8_t Reserved7[52];
  ImageRefIndexed AlongWithFaceHumanSceneImage;
  uint8_t Reserved8[52];
  HumanAttributesFull AlongWithFaceHumanAttributes;
  Given32 HasCompliantMode;
  struct FeatureVector AlongWithFaceHumanFeatureVector;
  int32_t AlongWithFaceHumanFeatureVersion;
  uint32_t CompliantMode, AlarmCompliance, StartSequence, EndSequence;
  int32_t ImageLightType;
  // Filled from the same keys as HumanAttributes and AlongWithFaceHumanAttributes, so each pair
  // describes the same person in two forms.
  struct HumanAttributesEx HumanAttributesEx, AlongWithFaceHumanAttributesEx;
  NET_EVENT_PIC_INFO Pictures[32];
  // Counts the entries of Pictures and of PicturesEx alike, so the two lists must be changed
  // together.
  int32_t PicturesNum;
  // The three version texts stand beside the parsed numbers above. Each has 32 bytes, so a longer
  // text does not fit whole, while its number is still parsed from all that was sent.
  char ObjectUUID[48], FeatureVersionText[32], FaceFeatureVersionText[32], AlongWithFaceHumanFeatureVersionText[32];
  Bool HasRealUTC;
  uint8_t Reserved9[4];
  DateTimeEx RealUTC;
  uint8_t Reserved10[1020];
  char SerialUUID[22];
  uint8_t Reserved11[6];
  NET_IMAGE_INFO_EX3* PicturesEx;  // owned; as many as Pictures
  uint32_t DetectMode;
  int32_t StaffType;
  char RoomId[8];
  int64_t UniqueID;
  // Holds the only link to the portrait record, which is freed along with the event that owns it.
  NET_PORTRAIT_GATHER_INFO* PortraitGather;  // owned; null when there was none
  uint32_t DirectionStatsResult, ObjectID;
  char NotificationUUID[40];
  uint64_t EventUUID;
  uint8_t Reserved12[760];
};
static_assert(sizeof(DEV_EVENT_HUMAN_TRAIT_INFO) == 14744);

}  // namespace Quorin
