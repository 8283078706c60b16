// A face and the body that belongs to it, whom the person resembles, and the features of a face.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/candidate.h"
#include "zqprotocolstack/records/face.h"

namespace Quorin {

struct FaceBodyPicture : ImageInfoEx {
  uint8_t Reserved[248];
};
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

struct AbstractedFeature {
  char FeatureVersion[32];
  int32_t FeatureErrCode;
  uint32_t Offset, Length;
  uint8_t Reserved1[120];
  int32_t Angle[3];  // 999 when there was none
  uint32_t FaceQuality;
  int32_t FaceAlignScore;  // -1 when there was none
  uint8_t Reserved2[1004];
};
static_assert(sizeof(AbstractedFeature) == 1188);

struct DEV_EVENT_FEATURE_ABSTRACT_INFO {
  int32_t Channel, Action, Class, FeatureVectorListNum;
  AbstractedFeature FeatureVectorList[10];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_FEATURE_ABSTRACT_INFO) == 12920);
void Map(Fields f, DEV_EVENT_FEATURE_ABSTRACT_INFO& r);  // comes only as the result of an analysis task

}  // namespace Quorin
