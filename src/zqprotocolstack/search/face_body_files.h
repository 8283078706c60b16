// Searches for files that show people's faces and bodies. MEDIAFILE_FACEBODY_ANALYSE_INFO also has candidates: similar
// people in a database.
#pragma once
#include "zqprotocolstack/events/scenes/targets.h"
#include "zqprotocolstack/search/media_files.h"

namespace Quorin {

struct FaceAttributeCondition {  // a member that is 0 isn't part of the condition, except Age and SnapTime
  int32_t Sex;                   // code of SexNames
  uint32_t Age;
  int32_t Glass;
  int32_t Beard;  // the number in the JSON plus 1
  uint8_t Reserved1[4];
  int32_t Mask, Emotion;  // the number in the JSON plus 1
  DateTimeEx SnapTime;
  int32_t Liveness;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(FaceAttributeCondition) == 1088);

// A member that is 0 isn't part of the condition, except SnapTime. Sex: 1 male, 2 female; colours: codes of
// HumanColorNames.
struct HumanAttributeCondition {
  int32_t Sex, AgeGroup, CoatType, TrousersType, Angle, UpperPattern, TrousersColor, Umbrella, UmbrellaColor, Hold,
      TrousersPattern, HatType, HatColor, UpperType, CoatColor, HairStyle, HairColor, ShoesType, ShoesColor, Bag,
      BagColor, Mask, MaskColor;
  DateTimeEx SnapTime;
  uint8_t Reserved[2048];
};
static_assert(sizeof(HumanAttributeCondition) == 2176);

struct MEDIAFILE_FACEBODY_DETECT_CONDITION {  // search kind 0x5000f, finds MEDIAFILE_FACEBODY_DETECT_INFO
  uint32_t dwSize;
  int32_t Types;  // code of FileTypeNames
  int32_t Channel;
  int32_t VideoStream;  // code of SoughtStreamNames
  DateTime StartTime, EndTime;
  int32_t Flags[128];  // codes of RecordFlagNames
  CountOrNone FlagsNum;
  MediaQueryCardCondition Card;  // used if Flags include "Card"
  int32_t Order;                 // 1 Ascent, 2 Descent; 0 is not written
  uint8_t Reserved[4];
  int32_t AgeRange[2];
  FaceAttributeCondition FaceAttributes;
  HumanAttributeCondition HumanAttributes;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_FACEBODY_DETECT_CONDITION) == 8380);
void Map(Fields f, MEDIAFILE_FACEBODY_DETECT_CONDITION& r);

struct MEDIAFILE_FACEBODY_ANALYSE_CONDITION {  // search kind 0x50010, finds MEDIAFILE_FACEBODY_ANALYSE_INFO
  uint32_t dwSize;
  int32_t Types;  // code of FileTypeNames
  int32_t Channel;
  int32_t VideoStream;  // code of SoughtStreamNames
  DateTime StartTime, EndTime;
  int32_t Flags[128];  // codes of RecordFlagNames
  CountOrNone FlagsNum;
  MediaQueryCardCondition Card;  // used if Flags include "Card"
  int32_t Order;                 // 1 Ascent, 2 Descent; 0 is not written
  uint8_t Reserved1[4];
  int32_t AgeRange[2];
  int32_t Sex;  // code of GenderNames; 0 is not written
  char Country[4], Province[64], City[64], ID[32];
  int32_t CertificateType;  // 1 IC, 2 Passport, 3 Military
  uint8_t Reserved2[1028];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_FACEBODY_ANALYSE_CONDITION) == 6316);
void Map(Fields f, MEDIAFILE_FACEBODY_ANALYSE_CONDITION& r);

struct MEDIAFILE_FACEBODY_DETECT_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Type;  // code of FileTypeNames
  uint32_t Length;
  int32_t VideoStream;  // code of FileStreamNames
  uint32_t Partition, Cluster;
  char FilePath[260];
  int32_t Flags[128], FlagsNum;  // Flags: codes of RecordFlagNames
  uint32_t Disk;
  FaceFeatureBrief FaceAttributes;
  HumanFeatureBrief HumanAttributes;
  FaceBodyPicture FaceImage, BodyImage, SceneImage;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_FACEBODY_DETECT_INFO) == 4732);
bool Map(Fields f, MEDIAFILE_FACEBODY_DETECT_INFO& r);

struct MEDIAFILE_FACEBODY_ANALYSE_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  uint32_t Length;
  int32_t Type, VideoStream;  // codes of FileTypeNames and FileStreamNames
  uint32_t Partition, Cluster;
  char FilePath[260];
  int32_t Flags[128], FlagsNum;  // Flags: codes of RecordFlagNames
  uint32_t Disk;
  FaceFeatureBrief FaceAttributes;
  HumanFeatureBrief HumanAttributes;
  FaceBodyPicture FaceImage, BodyImage, SceneImage;
  FaceCandidateEx Candidates[50];
  int32_t CandidatesNum;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_FACEBODY_ANALYSE_INFO) == 323536);
bool Map(Fields f, MEDIAFILE_FACEBODY_ANALYSE_INFO& r);
// Copies a record to the caller's record `to`. The pointers in `to` must point to the caller's memory or be null. They
// stay unchanged: the function copies the data into that memory.
void CopyVersion(const MEDIAFILE_FACEBODY_ANALYSE_INFO* from, MEDIAFILE_FACEBODY_ANALYSE_INFO* to);

}  // namespace Quorin
