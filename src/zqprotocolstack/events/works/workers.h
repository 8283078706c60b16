// Events about what workers and cooks wear, and whether workers are absent, alone or disinfect themselves. Also about
// people and cars in the same place, and security stickers on phones.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct DEV_EVENT_HELMET_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Class, EventID;
  uint32_t RuleID;
  int32_t ObjectID;
  EventFileInfo FileInfo;
  int32_t HelmetEventType;  // 1 if the number in the JSON is 0 or missing, otherwise 0
  ImageRefIndexed HumanImage;
  uint8_t Reserved1[52];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[56];
};
static_assert(sizeof(DEV_EVENT_HELMET_DETECTION_INFO) == 392);

struct WornItem {
  int32_t Worn;
  // 2 if missing. If the whole item is missing, 2 for SafeBelt, Vest, SafetyShoes and WristGuard, and 0 for all others.
  int32_t Legal;
};
struct ColoredItem {
  int32_t Worn;
  int32_t Color;  // code of HumanColorNames
};

struct ClothesLinkGroup {
  char GroupID[128], FeatureName[128];
  uint32_t Similarity;
  int32_t SampleAttributes;
  char GroupName[128];
  uint8_t Reserved[512];
};
static_assert(sizeof(ClothesLinkGroup) == 904);

struct EmployeeClothes {
  char LinkGroupName[128], LinkGroupID[128];
  ClothesLinkGroup LinkGroupInfo[16];
  int32_t LinkGroupInfoNum, CutoutPolicy;
  uint8_t Reserved[128];
};
static_assert(sizeof(EmployeeClothes) == 14856);

struct DEV_EVENT_WORK_CLOTHES_DETECTION_INFO : PlainEventHead {
  int32_t Class;
  uint32_t RuleID, ObjectID, GroupID, CountInGroup, IndexInGroup;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  ImageRefIndexed HumanImage;
  uint8_t Reserved2[52];
  struct {                // all members are 0 if "Helmet" is missing
    int32_t HasHelmet;    // the number in the JSON (0 to 3), otherwise 0
    int32_t HelmetColor;  // code of HumanColorNames
    uint32_t HelmetFlag;
    int32_t ReportFlag;   // -1 if missing
    int32_t HasLegalHat;  // 2 if missing
  } Helmet;
  uint8_t Reserved3[1012];
  struct {
    int32_t HasClothes;       // the number in the JSON (0 to 2), otherwise 0
    int32_t ClothesColor;     // code of HumanColorNames
    int32_t HasLegalClothes;  // the number in the JSON (0 to 2), otherwise 0
    uint32_t LinkGroupInfoNum;
    ClothesLinkGroup* LinkGroupInfo;
    int32_t TrousersColor;  // code of HumanColorNames
    uint8_t Reserved1[4];
    int32_t CutoutPolicy;  // the number in the JSON plus 1; 0 if missing
    char LinkGroupName[128], LinkGroupID[128];
    uint8_t Reserved2[740];
  } Clothes;
  ColoredItem WorkPants;  // Worn: the number in the JSON (0 to 2), otherwise 0
  uint8_t Reserved4[1024];
  int32_t AlarmType;
  char SourceID[32];
  // 1 helmet, 2 clothes, 3 trousers, 4 protective suit, 5 shoe covers, 6 safety rope, 7 hat, 8 mask, 9 apron,
  // 10 gloves, 11 boots, 12 no hat, 13 safety helmet, 14 fireproof clothes, 15 uniform, 16 multimeter,
  // 17 breathing mask, 18 glasses, 19 vest, 20 wrist guard, 21 safety shoes, 22 hood, 23 safety belt, 24 shoes,
  // 25 armband, 26 hair, 27 dress code, 28 an employee's clothes
  int32_t Type;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  // In these items, Worn is the number in the JSON (1 or 2), otherwise 0, and Legal is the number in the JSON (0 or 1),
  // otherwise 2. If the whole item is missing, both are 0.
  WornItem NormalHat, Mask, Apron, Glove, Boot, ShoesCover, NoHat;
  ColoredItem Prohelmet;  // Worn: the number in the JSON (1 to 3), otherwise 0
  uint8_t Reserved5[128];
  Bool HasRealUTC;
  uint8_t Reserved6[4];
  DateTimeEx RealUTC;
  uint8_t Reserved7[1020];
  ColoredItem FireProofClothes;  // Worn: the number in the JSON (1 to 3), otherwise 0
  uint8_t Reserved8[132];
  VideoObjectFull* Objects;
  uint32_t ObjectsNum;
  struct {
    int32_t GlassesType;       // the number in the JSON (0 to 6), otherwise -1; 0 if "Glasses" is missing
    int32_t GlassesLegalMask;  // 2 if missing
  } Glasses;
  uint8_t Reserved9[64];
  struct {
    int32_t HasLegalBreathingMask, HasBreathingMask;
  } BreathingMask;
  uint8_t Reserved10[56];
  ColoredItem ProtectiveSuit;
  uint8_t Reserved11[24];
  ColoredItem Uniform;
  uint8_t Reserved12[24];
  struct {
    int32_t CompliantType;  // 2 if "SafetyRope" is missing
    int32_t HasSafeRope;    // the number in the JSON (1 or 2), otherwise 0
  } SafetyRope;
  uint8_t Reserved13[24];
  WornItem SafeBelt;
  uint8_t Reserved14[24];
  WornItem Vest;
  uint8_t Reserved15[24];
  WornItem SafetyShoes;
  uint8_t Reserved16[24];
  WornItem WristGuard;
  uint8_t Reserved17[24];
  int32_t LegalAlarmType;  // the number in the JSON plus 1; 0 if missing
  Given HasHelmet, HasClothes, HasWorkPants, HasNormalHat, HasMask, HasApron, HasGlove, HasBoot, HasShoesCover,
      HasNoHat, HasProhelmet, HasGlasses, HasFireProofClothes, HasProtectiveSuit, HasUniform, HasBreathingMask,
      HasSafeBelt, HasVest, HasSafetyShoes, HasWristGuard, HasSafetyRope;
  uint8_t Reserved18[3];
  int32_t PresetID;
  char PresetName[64];
  uint8_t Reserved19[4];
  EmployeeClothes* pstuEmployeeClothes;  // null if missing
  int32_t SecondEvaluation;
  uint8_t Reserved20[220];
};
static_assert(sizeof(DEV_EVENT_WORK_CLOTHES_DETECTION_INFO) == 14296);

struct DEV_EVENT_WORK_STAT_DETECTION_INFO : PlainEventHead {
  int32_t Class;
  uint32_t RuleID, ObjectID;
  int32_t FindingsNum;
  int32_t Findings[32];  // 1 no worker, 2 a single worker, 3 no red vest
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  // 1 no worker, 2 a single worker, 3 no leader, 4 disinfects hands, 5 dips feet, 6 changes shoes
  int32_t Type;
  uint8_t Reserved2[4];
  VideoObjectFull* Objects;
  uint32_t ObjectsNum;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved3[1000];
};
static_assert(sizeof(DEV_EVENT_WORK_STAT_DETECTION_INFO) == 1432);

struct DEV_EVENT_MAN_CAR_COEXISTENCE_INFO : PlainEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class;
  uint32_t Flags;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[564];
};
static_assert(sizeof(DEV_EVENT_MAN_CAR_COEXISTENCE_INFO) == 784);

struct DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO : PlainEventHead {
  uint32_t RuleID;
  int32_t Class;
  char ClassAlias[16];
  ImageRefIndexed HumanImage;
  uint8_t Reserved1[52];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  ImageRefIndexed FaceImage;
  uint8_t Reserved3[52];
  uint32_t ObjectID;
  int32_t HasMask, HasChefHat, HasChefClothes;  // the numbers in the JSON (0 to 2), otherwise 0
  int32_t ChefClothesColor;                     // code of ObjectColorNames
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(DEV_EVENT_SMART_KITCHEN_CLOTHES_DETECTION_INFO) == 10176);

struct DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO : NamedEventHead {
  uint32_t RuleID;
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[32];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_PHONE_SECURITY_STICKER_DETECTION_INFO) == 26848);

}  // namespace Quorin
