// What each type of rule can be set up with.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

class Fields;

struct FaceBodyFeatureCaps {
  int32_t FaceFeatures[32], FaceFeatureNum;  // all codes here count from 1, see rule_caps.cpp
  int32_t BodyFeatures[32], BodyFeatureNum;
  int32_t SnapPolicies[16], SnapPolicyNum;
  uint8_t Reserved[256];
};
static_assert(sizeof(FaceBodyFeatureCaps) == 588);

struct ActivityAnalyseCaps {
  Bool SupportLocalDataStore;
  uint32_t MaxRules;
  uint8_t Reserved[256];
};

struct PortraitDetectionCaps {
  int32_t SnapPolicyNum, SnapPolicies[8];
  Bool CompliantDetectSupport;
  uint8_t Reserved[256];
};

struct LinkClassTypeCaps {
  int32_t Channel;
  int32_t Type;  // as in RuleClassNames
  Bool SupportAllTimeWork;
  uint8_t Reserved[252];
};
static_assert(sizeof(LinkClassTypeCaps) == 264);

struct RuleCaps {
  uint32_t Type;  // an event type
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t ActionNum;
  char Actions[16][128];
  int32_t DetectTypeNum;
  char DetectTypes[16][128];
  int32_t HumanFaceTypeNum;
  char HumanFaceTypes[8][128];
  Bool TriggerPosition, TriggerTrack;
  Bool HasFeatures;  // FeatureSupport is 1
  int32_t FaceAttributeNum, FaceAttributes[32];
  uint32_t MaxRules;
  FaceBodyFeatureCaps FaceBodyDetect, FaceBodyAnalyse;
  uint32_t FeatureSupport;
  Bool SupportMinRegion;
  int32_t SupportCloseUp;
  int32_t CloseUpTypeNum, CloseUpTypes[32];
  int32_t WearFeatures[32], WearFeatureNum;
  int32_t Colors[8], ColorNum;
  Bool SupportPolygon;
  ActivityAnalyseCaps ActivityAnalyse;
  int32_t LinkClassTypeNum;
  LinkClassTypeCaps LinkClassTypes[16];
  PortraitDetectionCaps PortraitDetection;
};
static_assert(sizeof(RuleCaps) == 13616);

struct RuleCapsEx {  // with codes in place of names
  uint32_t Type;
  int32_t ObjectTypeNum, ObjectTypes[16];
  int32_t ActionNum, Actions[16];
  int32_t DetectTypeNum, DetectTypes[16];
  int32_t HumanFaceTypeNum, HumanFaceTypes[8];
  Bool TriggerPosition, TriggerTrack;
  FaceBodyFeatureCaps FaceBodyDetect, FaceBodyAnalyse;
  int32_t WearFeatures[32], WearFeatureNum;
  int32_t Colors[8], ColorNum;
  int32_t LinkClassTypeNum;
  LinkClassTypeCaps LinkClassTypes[16];
  Bool SupportPolygon;
};
static_assert(sizeof(RuleCapsEx) == 5828);

void ReadRuleCaps(Fields f, const char* name, RuleCaps& r);
void ReadRuleCaps(Fields f, const char* name, RuleCapsEx& r);

}  // namespace Quorin
