// The capabilities of analysis rules: which settings each type of rule supports.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct FaceBodyFeatureCaps {
  int32_t FaceFeatures[32], FaceFeatureNum;  // 1 sex, 2 age, 3 glasses, 4 beard, 5 mask, 6 emotion
  int32_t BodyFeatures[32], BodyFeatureNum;  // codes of BodyFeatureNames
  int32_t SnapPolicies[16], SnapPolicyNum;   // codes of SnapPolicyNames
  uint8_t Reserved[256];
};
static_assert(sizeof(FaceBodyFeatureCaps) == 588);
inline constexpr Names BodyFeatureNames =
    ",Sex,AgeGroup,CoatType,TrousersType,Angle,UpperPattern,TrousersColor,Umbrella,UmbrellaColor,Hold,"
    "TrousersPattern,HatType,HatColor,UpperType,CoatColor,HairStyle,HairColor,ShoesType,ShoesColor,Bag,BagColor,"
    "Mask,MaskColor";
inline constexpr Names SnapPolicyNames =
    ",Realtime,Optimal,Quality,Recognition,Quick,FullTrack,Interval,Single,Precision";

struct ActivityAnalyseCaps {
  Bool SupportLocalDataStore;
  uint32_t MaxRules;
  uint8_t Reserved[256];
};

struct PortraitDetectionCaps {
  int32_t SnapPolicyNum, SnapPolicies[8];  // 1 at once, 2 the best, 3 by quality, 4 at a trip line
  Bool CompliantDetectSupport;
  uint8_t Reserved[256];
};

struct LinkClassTypeCaps {
  int32_t Channel;
  int32_t Type;  // code of RuleClassNames
  Bool SupportAllTimeWork;
  uint8_t Reserved[252];
};
static_assert(sizeof(LinkClassTypeCaps) == 264);

struct RuleCaps {
  uint32_t Type;  // code of an event type
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t ActionNum;
  char Actions[16][128];
  int32_t DetectTypeNum;
  char DetectTypes[16][128];
  int32_t HumanFaceTypeNum;
  char HumanFaceTypes[8][128];
  Bool TriggerPosition, TriggerTrack;
  Bool HasFeatures;                              // true if FeatureSupport is 1
  int32_t FaceAttributeNum, FaceAttributes[32];  // codes of FaceFeatureNames
  uint32_t MaxRules;
  FaceBodyFeatureCaps FaceBodyDetect, FaceBodyAnalyse;
  uint32_t FeatureSupport;
  Bool SupportMinRegion;  // true if missing
  int32_t SupportCloseUp;
  int32_t CloseUpTypeNum, CloseUpTypes[32];  // 1 tracking, 2 fixed, 3 in given regions
  int32_t WearFeatures[32], WearFeatureNum;  // 1 mask, 2 chef's hat, 3 chef's clothes, 4 their colour
  int32_t Colors[8], ColorNum;               // 1 black, 2 white, 3 red
  Bool SupportPolygon;
  ActivityAnalyseCaps ActivityAnalyse;
  int32_t LinkClassTypeNum;
  LinkClassTypeCaps LinkClassTypes[16];
  PortraitDetectionCaps PortraitDetection;
};
static_assert(sizeof(RuleCaps) == 13616);

struct RuleCapsEx {                             // some members of RuleCaps, with codes in place of names
  uint32_t Type;                                // code of an event type
  int32_t ObjectTypeNum, ObjectTypes[16];       // codes of RuleObjectNames
  int32_t ActionNum, Actions[16];               // 1 appears, 2 disappears, 3 is inside, 4 crosses
  int32_t DetectTypeNum, DetectTypes[16];       // codes of VideoAbnormalNames plus 1, up to 16 (OverExposure)
  int32_t HumanFaceTypeNum, HumanFaceTypes[8];  // codes of HumanFaceTypeNames
  Bool TriggerPosition, TriggerTrack;
  FaceBodyFeatureCaps FaceBodyDetect, FaceBodyAnalyse;
  int32_t WearFeatures[32], WearFeatureNum;  // 1 mask, 2 chef's hat, 3 chef's clothes, 4 their colour
  int32_t Colors[8], ColorNum;               // 1 black, 2 white, 3 red
  int32_t LinkClassTypeNum;
  LinkClassTypeCaps LinkClassTypes[16];
  Bool SupportPolygon;
};
static_assert(sizeof(RuleCapsEx) == 5828);
inline constexpr Names RuleObjectNames =
    ",Unknown,Human,Vehicle,Fire,Smoke,Plate,HumanFace,Container,Animal,TrafficLight,PastePaper,HumanHead,Entity";

void ReadRuleCaps(Fields f, const char* name, RuleCaps& r);
void ReadRuleCaps(Fields f, const char* name, RuleCapsEx& r);

}  // namespace Quorin
