#include "zqprotocolstack/events/people/faces.h"

#include <algorithm>

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

// Reads members that describe a face. The elements of "Faces" can have them, too.
template <class T> static void MapLooks(Fields f, T& r) {
  MapFaceState(f["Eye"], r.Eye);
  MapFaceState(f["Mouth"], r.Mouth);
  MapFaceState(f["Mask"], r.Mask);
  MapFaceState(f["Beard"], r.Beard);
  f.inRange("Attractive", r.Attractive, 0, 100, -1);
  if (f.has("Glass")) f.inRange("Glass", r.Glass, 1, 4, 0);
}

template <class T> static void MapFace(Fields f, T& r) {
  MapLooks(f, r);
  f("Sex", r.Sex, SexNames);
  r.Age = -1;
  f.strict("Age", r.Age);
  f("Feature", r.Feature, r.FeatureNum, FaceEmotionNames);
  if (f.has("Angle") && f["Angle"].isArray())
    for (int i = 0; i < 3; ++i) r.Angle[i] = f["Angle"][i].asInt();
  f("FaceQuality", r.FaceQuality);
  f("FaceAlignScore", r.FaceAlignScore, -1);
  f("FaceClarity", r.FaceClarity, -1);
  f("Temp", r.Temp, r.HasTemp);
  if (f.has("TempUnit")) f.inRange("TempUnit", r.TempUnit, 0, 2, -1);
  f("IsOverTemp", r.IsOverTemp);
  f("IsUnderTemp", r.IsUnderTemp);
}

static void Map(Fields f, NET_FACE_BOX_INFO& r) {
  f("ObjectID", r.ObjectID);
  f("ObjectType", r.ObjectType);
  f("nRelativeID", r.RelativeID);
  f("BoundingBox", r.BoundingBox);
  f("Center", r.Center);
}

static void Map(Fields f, NET_FACE_INFO_EX& r) {
  f.inRange("Glass", r.Glass, 1, 4, 0);
  f.inRange("Hat", r.Hat, 1, 7, 0);
  MapFaceState(f["Mask"], r.Mask);
}

static void Map(Fields f, FaceFeatureAlarm& r) { f("AlarmMode", r.AlarmMode); }

static void Map(Fields f, FaceEventSource& r) {
  MapSceneEvent(f, r);
  CopyText(EventOf(f).FilePath, r.FilePath);
  f("EventUUID", r.EventUUID);
}

static void Map(Fields f, DEV_EVENT_FACEDETECT_INFO& r) {
  MapSceneEvent(f, r);
  const Fields object = f["Object"];
  object("Speed", r.Speed);
  object["OriginalSize"]("Width", r.OriginalWidth);
  object["OriginalSize"]("Height", r.OriginalHeight);
  f("Address", r.Address);
  for (int32_t& angle : r.Angle) angle = 999;
  MapFace(f, r);
  f("Faces", r.Faces, r.FacesNum);
  for (int i = 0; i < r.FacesNum; ++i) MapLooks(f["Faces"][i], r);  // later faces take precedence
  int32_t faces = 0;
  f("Faces", r.FaceInfoEx, faces);
  f.inRange("Hat", r.Hat, 1, 7, 0);
  f("UID", r.UID);
  f("FeatureVector", r.FeatureVector);
  f("FeatureVersion", r.FeatureVersion);
  MapFaceState(f["DetectStatus"], r.DetectStatus);
  f("FeatureAlarm", r.FeatureAlarm, r.FeatureAlarmNum);
  f("GMIDNumber", r.GMIDNumber);
  f("FaceKeyVersion", r.FaceKeyVersion);
  f("FaceDataHmac", r.FaceDataHmac);
  Map(f, r.Source);
  f.ifPresent("GPS", r.GPS);
}

template <class T> static void MapRecognition(Fields f, T& r) {
  MapSceneEvent(f, r);
  f["Object"]("SerialUUID", r.SerialUUID);
  f["Object"]["ObjectUUID"]("uuid", r.ObjectUUID);
  MapFaceState(f["DetectStatus"], r.DetectStatus);
  f("IsGlobalScene", r.IsGlobalScene);
  r.ImageInfo.IndexInData = -1;
  f.ifPresent("ImageInfo", r.ImageInfo);
  f("Address", r.Address);
  f.ifPresent("Face", r.Face);
  f("UID", r.UID);
  f("FeatureVector", r.FeatureVector);
  f("FeatureVersion", r.FeatureVersion);
  f["Passerby"]("UID", r.PasserbyUID);
  f["Passerby"]("GroupID", r.PasserbyGroupID);
  f["Passerby"]("GroupName", r.PasserbyGroupName);
  f("StayTime", r.StayTime);
  f["Custom"]("GPS", r.GPS);
  Map(f, r.Place);
  f("IsDuplicateRemove", r.IsDuplicateRemove);
  f("PerFlag", r.PerFlag, -1);
  f("Mode", r.Mode);
  f("ThumImage", r.ThumImage);
  f("HumanImage", r.HumanImage);
}

// Allocates `size` bytes for a string of a FaceCandidate, and sets `capacity` to `size`. On failure, returns null and
// sets `capacity` to 0.
static char* AllocateText(Fields f, uint8_t& capacity, uint8_t size) {
  char* const text = static_cast<char*>(f.allocate(size));
  capacity = text ? size : 0;
  return text;
}

void Map(Fields f, NET_FACE_ATTRIBUTE_INFO& r) {
  MapFace(f, r);
  f["OriginalSize"]("Width", r.OriginalWidth);
  f["OriginalSize"]("Height", r.OriginalHeight);
  f("MultiFace", r.MultiFace);
  f("Ratio", r.Ratio);
  f("EyesDist", r.EyesDist);
  f("PitchAngle", r.PitchAngle);
  f("YawAngle", r.YawAngle);
  f("RollAngle", r.RollAngle);
}

static void Map(Fields f, RecognitionPlace& r) {
  const Fields custom = f["Custom"];
  custom("GPS", r.GPS);
  custom["PTZInfo"]("PresetName", r.PresetName);
  custom["PTZInfo"]("PresetNumber", r.PresetNumber);
  custom("PlateNumber", r.PlateNumber);
  custom("IsAlarm", r.IsAlarm);
  f.plusOne("StayEvent", r.StayEvent);
  f.plusOne("WanderEvent", r.WanderEvent);
}

static void MapCandidates(Fields f, DEV_EVENT_FACERECOGNITION_INFO& r) {
  for (int i = 0; i < int(std::min(f.size(), 50u)); ++i) {
    if (f[i].isNull()) continue;
    FaceCandidateEx& full = r.CandidatesEx[r.CandidatesExNum++];
    full.stPersonInfo.pstuPersonInfoExtra = static_cast<PersonInfoExtra*>(f.allocateRecord(sizeof(PersonInfoExtra)));
    Map(f[i], full);
    FaceCandidate& brief = r.Candidates[r.CandidatesNum++];
    FaceDbPersonInfoBasic& person = brief.stPersonInfo;
    person.pszComment = AllocateText(f, person.byCommentLen, 100);
    person.pszGroupID = AllocateText(f, person.byGroupIDLen, 64);
    person.pszGroupName = AllocateText(f, person.byGroupNameLen, 128);
    person.pszFeatureValue = AllocateText(f, person.byFeatureValueLen, 128);
    Map(f[i], brief);
  }
}

static void Map(Fields f, DEV_EVENT_FACERECOGNITION_INFO& r) {
  MapRecognition(f, r);
  MapCandidates(f["Candidates"], r);
  f("AbTrainCondition", r.AbTrainCondition);
  f("IsHighFrequencyAlarm", r.IsHighFrequencyAlarm);
  if (r.IsHighFrequencyAlarm) f("FrequencyAlarmName", r.FrequencyAlarmName);
  f("SubCode", r.SubCode);
  f("RegionCode", r.RegionCode);
  f("EventUUID", r.EventUUID);
  f("RecognitionType", r.RecognitionType, -1);
}

static void Map(Fields f, DEV_EVENT_FACERECOGNITION_COMPACT_INFO& r) {
  MapRecognition(f, r);
  f("Candidates", r.Candidates, r.CandidatesNum);
}

void Map(Fields f, DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO& r) {
  MapSceneEvent(f, r);
  f("Candidates", r.Candidates, r.CandidatesNum);
}

static const EventType* Choose(Fields) {
  static constexpr EventType Variants[] = {
      {279, TypeOf<DEV_EVENT_FACERECOGNITION_COMPACT_INFO>},
      {279, TypeOf<DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO>},
  };
  const uint32_t variant = GetEventVariant(279);
  return variant == 1 || variant == 2 ? &Variants[variant - 1] : nullptr;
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
  MapSceneEvent(f, r);
  f("FeatureVectorList", r.FeatureVectorList, r.FeatureVectorListNum);
}

extern const Rows<EventType> FaceEvents = {
    {"FaceDetection", TypeOf<DEV_EVENT_FACEDETECT_INFO>},
    {"FaceRecognition", TypeOf<DEV_EVENT_FACERECOGNITION_INFO>, Choose},
};

}  // namespace Quorin
