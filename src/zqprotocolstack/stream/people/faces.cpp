#include "zqprotocolstack/stream/people/faces.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, FaceDetection::Face& r) {
  if (f["Angle"].isArray() && f.has("Angle")) f.all("Angle", r.Angle);
  else r.Angle[0] = r.Angle[1] = r.Angle[2] = 999;
  f.all("AngleRange", r.AngleRange);
}

static void Map(Fields f, FaceDetection& r) {
  MapEvent(f, r);
  f("Faces", r.Faces, r.FacesNum);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, FaceFeatureAbstract::Progress& r) {
  f("State", r.State, ",Success,False,Process");
  f("Process", r.Process);
  f("UID", r.UID);
  f("GroupID", r.GroupID);
  f("SucceedCnt", r.SucceedCnt);
  f("FailedCnt", r.FailedCnt);
  if (f.has("Errcode")) f.inRange("Errcode", r.Errcode, 0, 25, 1);
  f("Token", r.Token);
}

static void Map(Fields f, FaceFeatureAbstract& r) {
  MapEvent(f, r);
  f("Infos", r.Infos, r.InfosNum);
}

static void Map(Fields f, FaceRecognition& r) {
  MapEvent(f, r);
  const Fields box = f["FaceBoxColor"];
  box("FaceID", r.FaceID);
  box("Color", r.Color);
}

static void Map(Fields f, ExperienceFeatureAbstract::FailedPicture& r) {
  f("BigName", r.BigName);
  f("BigID", r.BigID);
  f("ErrCode", r.ErrCode);
}
static void Map(Fields f, ExperienceFeatureAbstract::SucceededPicture& r) { f("BigID", r.BigID); }
static void Map(Fields f, ExperienceFeatureAbstract& r) {
  MapEvent(f, r);
  const Fields info = f["info"];
  info("GroupID", r.GroupID);
  info("Progress", r.Progress);
  info("Token", r.Token);
  info("SucceedCnt", r.SucceedCnt);
  info("FailedCnt", r.FailedCnt);
  info("FailedPicDetails", r.FailedPicDetails, r.FailedPicDetailsNum);
  info("SuccessPicDetails", r.SuccessPicDetails, r.SuccessPicDetailsNum);
}

extern const Rows<AlarmType> FaceAlarms = {
    {"FaceDetection", TypeOf<FaceDetection>},
    {"FaceFeatureAbstract", TypeOf<FaceFeatureAbstract>},
    {"StrangerAlarm", EventOnly<StrangerAlarm>},
    {"FaceRecognition", TypeOf<FaceRecognition>},
    {"ExperienceFeatureAbstract", TypeOf<ExperienceFeatureAbstract>},
};

}  // namespace Quorin::Stream
