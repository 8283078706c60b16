// Searches for pictures of people by their clothes and other attributes, and for pictures of bicycles and the like with
// their riders.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct MEDIAFILE_HUMAN_TRAIT_CONDITION {  // search kind 0x5000c, finds MEDIAFILE_HUMAN_TRAIT_INFO
  uint32_t dwSize;
  int32_t Channel;  // used if ChannelsNum is 0
  DateTime StartTime, EndTime;
  int32_t CoatColor[4], TrousersColor[4];  // codes of HumanColorNames; 0 is ignored
  // CoatType: 0 to 2; TrousersType: 0 to 3. Other numbers are written as null, or left out at the end of the array.
  int32_t CoatType[2], TrousersType[2];
  uint32_t CoatColorNum, TrousersColorNum, CoatTypeNum, TrousersTypeNum;
  int32_t HasHat, HasBag;  // 0 to 2; others are not written
  int32_t Sex;             // code of GenderNames; 0 is not written
  int32_t HairStyle;       // 0 is not written
  uint32_t Age[2];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t HasUmbrella, Cap;  // HasUmbrella: 0 to 2; Cap: 0 to 3; others are not written
  int32_t Events[256];       // codes of event types, 1 for any; without events, "HumanTrait" is written
  CountOrNone EventsNum;
  uint32_t ChannelsNum;
  int32_t Channels[256];
  Bool WithoutAge, WithoutHasBag, WithoutHasHat;  // true: Age, HasBag or HasHat isn't part of the condition
};
static_assert(sizeof(MEDIAFILE_HUMAN_TRAIT_CONDITION) == 2272);
void Map(Fields f, MEDIAFILE_HUMAN_TRAIT_CONDITION& r);

struct HumanTraitHumanAttributes {
  int32_t CoatColor, TrousersColor;  // codes of HumanColorNames
  uint32_t CoatType, TrousersType, HasHat, HasBag;
  int32_t Sex;  // 1 male, 2 female
  uint32_t Age, HairStyle, HasUmbrella, Bag, Cap;
  uint8_t Reserved[1024];
};
struct HumanTraitFaceAttributes {
  int32_t Sex;  // code of SexNames
  uint32_t Age;
  int32_t Mask, Beard;  // the number in the JSON plus 1; 0 if missing
  uint32_t Glass;
  int32_t Emotion;  // code of FaceEmotionNames
  uint8_t Reserved[1024];
};
struct MEDIAFILE_HUMAN_TRAIT_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[260];
  uint32_t Length;
  char FacePath[260], FaceScenePath[260], HumanPath[260], HumanSceneImage[260];
  uint32_t FaceImageLength, FaceSceneImageLength, HumanImageLength, HumanSceneImageLength;
  HumanTraitHumanAttributes HumanAttributes;
  HumanTraitFaceAttributes FaceAttributes;
  PointU16 FaceCenter, HumanCenter;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_HUMAN_TRAIT_INFO) == 3556);
void Map(Fields f, MEDIAFILE_HUMAN_TRAIT_INFO& r);

inline constexpr Names RiderColorNames =
    ",Other,White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown,Silver,Darkviolet,Maroon,Dimgray,"
    "Whitesmoke,Darkorange,Mistyrose,Tomato,Olive,Gold,Darkolivegreen,Chartreuse,Greenyellow,Forestgreen,Seagreen,"
    "Deepskyblue,Cyan";

inline constexpr Names RiderCategoryNames =
    ",Non-Motor,Bicycle,Tricycle,Motorcycle,DualTriWheelMotorcycle,LightMotorcycle,EmbassyMotorcycle,"
    "MarginalMotorcycle,AreaoutMotorcycle,ForeignMotorcycle,TrialMotorcycle,CoachMotorcycle,Passerby";

struct MEDIAFILE_NONMOTOR_CONDITION {  // search kind 0x5000d, finds MEDIAFILE_NONMOTOR_INFO
  uint32_t dwSize;
  int32_t Channel;  // used if ChannelsNum is 0
  DateTime StartTime, EndTime;
  uint32_t CyclingRange[2];  // not written if a number is 0
  int32_t Color, Category;   // codes of RiderColorNames and RiderCategoryNames; 0 is not written
  int32_t Helmet;            // 0 is not written
  int32_t TimeMode;          // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  uint32_t NumOfCycling;    // used instead of CyclingRange, unless WithoutNumOfCycling is true
  int32_t NumOfCyclingCmp;  // 1 equal, 2 less, 3 greater
  int32_t Events[256];      // codes of event types, 1 for any
  CountOrNone EventsNum;
  // UpperBodyColor: codes of RiderColorNames; 0 is written as null, or left out at the end of the array.
  int32_t UpperBodyColor[16], UpperBodyColorNum;
  int32_t HasHat;
  Bool WithoutNumOfCycling, WithoutNumOfCyclingCmp;  // true: NumOfCycling or NumOfCyclingCmp is ignored
  uint32_t ChannelsNum;
  int32_t Channels[256];
  Bool WithoutHasHat;  // true: HasHat isn't part of the condition
};
static_assert(sizeof(MEDIAFILE_NONMOTOR_CONDITION) == 2276);
void Map(Fields f, MEDIAFILE_NONMOTOR_CONDITION& r);

struct MEDIAFILE_NONMOTOR_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[260];
  uint32_t Length, NumOfCycling;
  int32_t Color, Category;  // codes of RiderColorNames and RiderCategoryNames
  uint32_t Helmet;
  PointU16 FaceCenter;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t ImageLength;
  char ImagePath[128];
  uint8_t Reserved[256];
};
static_assert(sizeof(MEDIAFILE_NONMOTOR_INFO) == 780);
void Map(Fields f, MEDIAFILE_NONMOTOR_INFO& r);

}  // namespace Quorin
