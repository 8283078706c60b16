#include "zqprotocolstack/events/scenes/targets.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

static void Map(Fields f, FeatureEventTraits& r) {
  MapEvent(f, r);
  f("Sex", r.Sex, ",Male,Female");
  f("Age", r.Age);
  f("Call", r.Call);
  f("Hat", r.Hat);
  f("Bag", r.Bag);
  f("Umbrella", r.Umbrella);
  f("Glasses", r.Glasses);
  f("Emotion", r.Emotion, FaceEmotionNames);
  f("UpperBodyColor", r.UpperBodyColor);
  f("LowerBodyColor", r.LowerBodyColor);
  f("BoundingBox", r.BoundingBox);
  const Fields image = f["Image"];
  image("FilePath", r.ImagePath);
  image("Width", r.ImageWidth);
  image("Height", r.ImageHeight);
}

static void Map(Fields f, DEV_EVENT_PERSON_FEATURE_INFO& r) {
  MapEvent(f, r);
  CopyText(EventOf(f).FilePath, r.FilePath);
  Map(f, r.Person);
}

static void Map(Fields f, DEV_EVENT_NON_MOTOR_FEATURE_INFO& r) {
  MapEvent(f, r);
  CopyText(EventOf(f).FilePath, r.FilePath);
  f("PlateNumber", r.PlateNumber);
  Map(f, r.Rider);
}

// Reads a feature version as the string in the JSON, and as the code that ParseFeatureVersionCode returns for it.
template <size_t N> static void MapVersion(Fields f, int32_t& version, char (&text)[N]) {
  version = ParseFeatureVersionCode(f.asText());
  Map(f, text);
}

static void Map(Fields f, NET_PORTRAIT_GATHER_INFO::TraceItem& r) {
  f.all("OriginalBoundingBox", r.OriginalBoundingBox);
  f("ObjCaptureTime", r.ObjCaptureTime);
}

static void Map(Fields f, NET_PORTRAIT_GATHER_INFO& r) {
  f("InOutStatus", r.InOutStatus);
  f("ObjTraceRectList", r.ObjTraceRectList, r.ObjTraceRectListNum);
}

static void Map(Fields f, DEV_EVENT_HUMAN_TRAIT_INFO& r) {
  MapSceneEvent(f, r);
  f("HumanImage", r.HumanImage);
  f("FaceImage", r.FaceImage);
  f("FaceSceneImage", r.FaceSceneImage);
  f("AlongWithFaceHumanImage", r.AlongWithFaceHumanImage);
  f("AlongWithFaceHumanSceneImage", r.AlongWithFaceHumanSceneImage);
  MapFaceState(f["DetectObject"], r.DetectObject);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("AlongWithFaceHumanAttributes", r.AlongWithFaceHumanAttributes);
  f.ifPresent("AlongWithFaceHumanAttributes", r.AlongWithFaceHumanAttributesEx);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
  f["HumanTraitExtension"]("AdditionalCode", r.AdditionalCode);
  f("FeatureVector", r.FeatureVector);
  f("FaceFeatureVector", r.FaceFeatureVector);
  f("AlongWithFaceHumanFeatureVector", r.AlongWithFaceHumanFeatureVector);
  MapVersion(f["FeatureVersion"], r.FeatureVersion, r.FeatureVersionText);
  MapVersion(f["FaceFeatureVersion"], r.FaceFeatureVersion, r.FaceFeatureVersionText);
  MapVersion(f["AlongWithFaceHumanFeatureVersion"], r.AlongWithFaceHumanFeatureVersion,
             r.AlongWithFaceHumanFeatureVersionText);
  f("CompliantMark", r.CompliantMark);
  f("CompliantDetails", r.CompliantDetails, r.CompliantDetailsNum, ",Mask,Helmet,Vest,Glasses,CoatColor,TrousersColor");
  f("HumanPostureType", r.HumanPostureType, r.HumanPostureTypeNum, ",postureAlongWithFace");
  f("CompliantMode", r.CompliantMode, r.HasCompliantMode);
  f("AlarmCompliance", r.AlarmCompliance);
  f("StartSequence", r.StartSequence);
  f("EndSequence", r.EndSequence);
  f.inRange("ImageLightType", r.ImageLightType, 0, 1, 0);
  f["ObjectUUID"]("uuid", r.ObjectUUID);
  f("SerialUUID", r.SerialUUID);
  CopyPictures(f, r.PicturesEx, r.PicturesNum);
  f("DetectMode", r.DetectMode);
  f("StaffType", r.StaffType);
  f("RoomId", r.RoomId);
  f("UniqueID", r.UniqueID);
  f.ifPresent("PortraitGather", r.PortraitGather);
  f("DirectionStatsResult", r.DirectionStatsResult);
  f("EventUUID", r.EventUUID);
}

static void Map(Fields f, DEV_EVENT_NON_MOTOR_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f["Image"]("Offset", r.Offset);
  f["Image"]("Length", r.Length);
  f("NumOfCycling", r.NumOfCycling);
  f("NonMotorColor", r.NonMotorColor, ObjectColorNames);
  f("Sex", r.Sex, GenderNames);
  f("Age", r.Age);
  f("Helmet", r.Helmet);
  f("Call", r.Call);
  f("Hat", r.Hat);
  f("Bag", r.Bag);
  f("CarrierBag", r.CarrierBag);
  f("Umbrella", r.Umbrella);
  f("Glasses", r.Glasses);
  f("Mask", r.Mask, ",Unwear,Wear");
  f("Emotion", r.Emotion, EmotionNames);
  f("UpClothes", r.UpClothes);
  f("DownClothes", r.DownClothes);
  f("UpperBodyColor", r.UpperBodyColor, ObjectColorNames);
  f("LowerBodyColor", r.LowerBodyColor, ObjectColorNames);
  f("Category", r.Category, ",Tricycle,Motorcycle");
  f("DirectionStatsResult", r.DirectionStatsResult);
}

void Map(Fields f, FaceBodyPicture& r) { Map(f, static_cast<ImageInfoEx&>(r)); }

static void Map(Fields f, DEV_EVENT_FACE_BODY_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("FaceAttributes", r.FaceAttributes);
  f("HumanAttributes", r.HumanAttributes);
  f("BodyImage", r.BodyImage);
  f("FaceImage", r.FaceImage);
  f("FaceObject", r.FaceObject);
  f("HumanObject", r.HumanObject);
}

static void Map(Fields f, DEV_EVENT_FACE_BODY_ANALYSE_INFO& r) {
  Map(f, static_cast<DEV_EVENT_FACE_BODY_DETECT_INFO&>(r));
  f("Candidates", r.Candidates, r.CandidatesNum);
}

static void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO::Track::Candidate& r) {
  f.ifPresent("Person", r.Person);
  f("Similarity", r.Similarity);
}

static void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO::Track::Camera& r) {
  f("ChannelCode", r.ChannelCode);
  f("CameraId", r.CameraId);
}

static void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO::Track& r) {
  f("ObjectID", r.ObjectID);
  f("FusionId", r.FusionId);
  f.all("TrackPoint", r.TrackPoint);
  f("CameraId", r.CameraId);
  f("Candidates", r.Candidates, r.CandidatesNum);
  f("FaceImage", r.FaceImage);
  f("HumanImage", r.HumanImage);
  f("ChannelCode", r.ChannelCode);
  if (f.has("UTC")) MapUtcSeconds(f["UTC"], r.UTC);
  f("ActionType", r.ActionType);
  f("ActiveChannels", r.ActiveChannels, r.ActiveChannelsNum);
}

static void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO& r) {
  MapEvent(f, r);
  f("MapID", r.MapID);
  f.all("Objects", r.Objects);
  f("ObjectNum", r.ObjectNum);
}

extern const Rows<EventType> TargetEvents = {
    {"PersonFeature", TypeOf<DEV_EVENT_PERSON_FEATURE_INFO>},
    {"NonMotorFeature", TypeOf<DEV_EVENT_NON_MOTOR_FEATURE_INFO>},
    {"HumanTrait", TypeOf<DEV_EVENT_HUMAN_TRAIT_INFO>},
    {"NonMotorDetect", TypeOf<DEV_EVENT_NON_MOTOR_DETECT_INFO>},
    {"FaceBodyDetect", TypeOf<DEV_EVENT_FACE_BODY_DETECT_INFO>},
    {"FaceBodyAnalyse", TypeOf<DEV_EVENT_FACE_BODY_ANALYSE_INFO>},
    {"PersonSpaceTrack", TypeOf<DEV_EVENT_PERSON_SPACE_TRACK_INFO>},
};

}  // namespace Quorin
