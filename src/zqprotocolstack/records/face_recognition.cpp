#include "zqprotocolstack/records/face_recognition.h"

#include "zqprotocolstack/records/face.h"

namespace Quorin {

void Map(Fields f, FaceAttributesBrief& r) {
  f("Sex", r.Sex, SexNames);
  r.Age = -1;
  f.strict("Age", r.Age);
  f("FaceQuality", r.FaceQuality, -1);
  f("Feature", r.Feature, r.FeatureNum, FaceEmotionNames);
  MapFaceState(f["Mask"], r.Mask);
  MapFaceState(f["Beard"], r.Beard);
  f.inRange("Glass", r.Glass, 1, 4, 0);
}

static void AllocateIfNull(Fields f, char*& buffer, uint8_t& size, uint8_t newSize) {
  if (buffer) return;
  buffer = static_cast<char*>(f.allocate(newSize));
  size = buffer ? newSize : 0;
}

void Map(Fields f, FaceRecognitionRecord& r) {
  f("EventID", r.EventID);
  for (FaceCandidate& candidate : r.Candidates) {
    if (&candidate - r.Candidates >= int64_t(f["Candidates"].size())) break;
    FaceDbPersonInfoBasic& person = candidate.stPersonInfo;
    AllocateIfNull(f, person.pszComment, person.byCommentLen, 100);
    AllocateIfNull(f, person.pszGroupID, person.byGroupIDLen, 64);
    AllocateIfNull(f, person.pszGroupName, person.byGroupNameLen, 128);
    AllocateIfNull(f, person.pszFeatureValue, person.byFeatureValueLen, 128);
  }
  f("Candidates", r.Candidates, r.CandidatesNum);
  f.ifPresent("Object", r.Object);
  f.ifPresent("Face", r.Face);
  f("IsGlobalScene", r.IsGlobalScene);
  f("ImageInfo", r.ImageInfo);
}

}  // namespace Quorin
