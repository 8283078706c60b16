#include "zqprotocolstack/events/face_body.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, FaceBodyPicture& r) { Map(f, static_cast<ImageInfoEx&>(r)); }

void Map(Fields f, DEV_EVENT_FACE_BODY_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("FaceAttributes", r.FaceAttributes);
  f("HumanAttributes", r.HumanAttributes);
  f("BodyImage", r.BodyImage);
  f("FaceImage", r.FaceImage);
  f("FaceObject", r.FaceObject);
  f("HumanObject", r.HumanObject);
}

void Map(Fields f, DEV_EVENT_FACE_BODY_ANALYSE_INFO& r) {
  Map(f, static_cast<DEV_EVENT_FACE_BODY_DETECT_INFO&>(r));
  f("Candidates", r.Candidates, r.CandidatesNum);
}

static void Map(Fields f, AbstractedFeature& r) {
  f("FeatureVersion", r.FeatureVersion);
  f.inRange("FeatureErrCode", r.FeatureErrCode, 0, 25, 1);
  f["FeatureVector"]("Offset", r.Offset);
  f["FeatureVector"]("Length", r.Length);
  const Fields face = f["FaceAttributes"];
  for (int32_t& angle : r.Angle) angle = 999;
  if (face.has("Angle")) face.all("Angle", r.Angle);
  face("FaceQuality", r.FaceQuality);
  face("FaceAlignScore", r.FaceAlignScore, -1);
}

void Map(Fields f, DEV_EVENT_FEATURE_ABSTRACT_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("FeatureVectorList", r.FeatureVectorList, r.FeatureVectorListNum);
}

extern const Rows<EventType> FaceBodyEvents = {
    {641, TypeOf<DEV_EVENT_FACE_BODY_DETECT_INFO>},
    {642, TypeOf<DEV_EVENT_FACE_BODY_ANALYSE_INFO>},
};

}  // namespace Quorin
