// What cameras count and check: cigarette cases, banknotes, fish, stacks of goods and those on a scale, bags of garbage
// and the height of a gate.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/breeding.h"

namespace Quorin {

// Holds two actions: the number Action near the top, and DataAction with the text sent under the
// key Action.
struct DEV_EVENT_ANTI_COUNTERFEIT_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t Sequence;
  int32_t FrameSequence;
  // Says how many of the 20 points in DetectRegion were filled.
  uint32_t DetectRegionNum;
  PointU32 DetectRegion[20];
  char Direction[16], DataAction[16];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  ZQ_MSG_OBJECT Object;
  int32_t Mark, Source;
  uint32_t EventSeq;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_ANTI_COUNTERFEIT_INFO) == 2272);

// Its own Map reads only the members from UserName to LowFish, and leaves the objects, the image
// and the region to MapSceneEvent.
struct DEV_EVENT_FISH_STATE_DETECTION_INFO : EventHeaderBlock {
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID;
  uint32_t ObjectsNum;
  BreedObjectInfo Objects[8];
  ImageInfoEx SceneImage;
  uint8_t Reserved1[504];
  uint32_t PresetID, DetectRegionNum;
  Point16 DetectRegion[20];
  char UserName[32];
  uint32_t CurrentQuantity, AssessmentQuantity;
  int32_t Type;
  uint32_t ActualQuantity;
  int32_t LowFish;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_FISH_STATE_DETECTION_INFO) == 17944);

struct DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  // A number found through SceneClassNames, unlike the 16-byte text that several other structs
  // here call Class.
  int32_t Class;
  uint32_t UTCMS;
  uint32_t EventID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t CigaretteCaseNum;
  // One entry takes 128 + 4 + 1020 = 1152 bytes, so the 50 places fill 57600 of the 59904 bytes
  // checked below. Any byte added here counts fifty times.
  struct Case {
    char CigaretteType[128];
    uint32_t CigaretteNum;
    uint8_t Reserved[1020];
  } CigaretteCase[50];
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO) == 59904);

// Has no key of its own; its Map leaves all members to MapSceneEvent.
struct DEV_EVENT_GARBAGE_PLASTICBAG_INFO : EventHeaderBlock {
  char Name[128], Class[16];
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  int32_t EventID;
  uint32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  PointU16 DetectRegion[20];
  uint32_t DetectRegionNum, PresetID;
  char PresetName[64], SourceID[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_GARBAGE_PLASTICBAG_INFO) == 49848);

struct DEV_EVENT_GATE_HEIGHT_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  float GateHeight;
  uint32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[8];
  ImageRefWithId SceneImage;
  uint8_t Reserved[1492];
};
static_assert(sizeof(DEV_EVENT_GATE_HEIGHT_DETECTION_INFO) == 9008);

struct DEV_EVENT_DEPOSIT_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t EventID;
  PointList DetectRegion;
  char RegionName[64];
  uint32_t StackThreshold, GridState;
  ImageRefIndexed ImageInfo;
  uint8_t Reserved1[44];
  ImageRefIndexed DepositImageInfo;
  uint8_t Reserved2[1068];
  // Both come from the nested MaskInfo of the message.
  uint32_t MaskOffset, MaskLength;
  uint8_t Reserved3[1016];
  int32_t SceneType;  // 0 or 1; -1 for any other
  uint8_t Reserved4[4];
};
static_assert(sizeof(DEV_EVENT_DEPOSIT_DETECTION_INFO) == 2568);

// Takes 16 + 260 + 512 = 788 bytes. It has no size check of its own, but the weighing event holds
// two of them, so a change here trips the check on that struct.
struct PlatformImage {
  uint32_t Offset, Length, Width, Height;
  char FilePath[260];
  uint8_t Reserved[512];
};
struct DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, Class, PresetID;
  uint8_t Reserved1[124];
  int32_t CandidatesNum;
  // Each entry takes 1032 bytes, so the 100 places make up 103200 of the 106120 bytes of the
  // event.
  struct Candidate {
    uint32_t Similarity;
    int32_t Type;  // from 0 to 27
    uint8_t Reserved[1024];
  } Candidates[100];
  PlatformImage ImageInfo, FruitImage;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO) == 106120);

}  // namespace Quorin
