/*
 * Fills the human trait event, listed under code 533. The shared scene mapper runs first, and then
 * the images, attributes, feature vectors and compliance results are read. Feature versions pass
 * through MapVersion, and the portrait record with its list of traces goes through the local Map
 * overloads.
 */
#include "zqprotocolstack/events/human_trait.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

// The version of an algorithm, as its number and as the text that was sent.
template <size_t N> static void MapVersion(Fields f, int32_t& version, char (&text)[N]) {
  // Parses the text as it was sent, not the copy in text, which has room for N bytes only.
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

void Map(Fields f, DEV_EVENT_HUMAN_TRAIT_INFO& r) {
  MapSceneEvent(f, r);
  f("HumanImage", r.HumanImage);
  f("FaceImage", r.FaceImage);
  f("FaceSceneImage", r.FaceSceneImage);
  f("AlongWithFaceHumanImage", r.AlongWithFaceHumanImage);
  f("AlongWithFaceHumanSceneImage", r.AlongWithFaceHumanSceneImage);
  MapFaceState(f["DetectObject"], r.DetectObject);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  // Reads the same key as the line before into a second struct of another type. The companion's
  // attributes below are read twice in the same way, so a changed key has to be changed in both
  // lines.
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
  // Names count from the empty one before the first comma, so Mask gives 1 and TrousersColor 6.
  // Inserting a name in the middle would shift those after it.
  f("CompliantDetails", r.CompliantDetails, r.CompliantDetailsNum, ",Mask,Helmet,Vest,Glasses,CoatColor,TrousersColor");
  f("HumanPostureType", r.HumanPostureType, r.HumanPostureTypeNum, ",postureAlongWithFace");
  f("CompliantMode", r.CompliantMode, r.HasCompliantMode);
  f("AlarmCompliance", r.AlarmCompliance);
  f("StartSequence", r.StartSequence);
  f("EndSequence", r.EndSequence);
  // Falls back to 0 and not -1, so a sent 2 can't be told from a sent 0.
  f.inRange("ImageLightType", r.ImageLightType, 0, 1, 0);
  f["ObjectUUID"]("uuid", r.ObjectUUID);
  f("SerialUUID", r.SerialUUID);
  // Pictures and PicturesEx share the one count PicturesNum.
  CopyPictures(f, r.PicturesEx, r.PicturesNum);
  f("DetectMode", r.DetectMode);
  f("StaffType", r.StaffType);
  f("RoomId", r.RoomId);
  f("UniqueID", r.UniqueID);
  f.ifPresent("PortraitGather", r.PortraitGather);
  f("DirectionStatsResult", r.DirectionStatsResult);
  f("EventUUID", r.EventUUID);
}

extern const Rows<EventType> HumanTraitEvents = {{533, TypeOf<DEV_EVENT_HUMAN_TRAIT_INFO>}};

}  // namespace Quorin
