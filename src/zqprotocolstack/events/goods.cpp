/*
 * Fills seven events about goods, animals and gates from their named fields. Each Map overload
 * starts with MapEvent or MapSceneEvent for the common part and then reads its own keys. Lists and
 * images go through small local Map overloads, one call for each kind of element. The table at the
 * end ties each event code to its struct.
 */
#include "zqprotocolstack/events/goods.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_ANTI_COUNTERFEIT_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  f("FrameSequence", r.FrameSequence);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("Direction", r.Direction);
  // The key Action goes to the text member DataAction, because Action in this struct is a number.
  f("Action", r.DataAction);
  f("SceneImage", r.SceneImage);
  f("Object", r.Object);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("EventSeq", r.EventSeq);
}

void Map(Fields f, DEV_EVENT_FISH_STATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f("CurrentQuantity", r.CurrentQuantity);
  f("AssessmentQuantity", r.AssessmentQuantity);
  f("Type", r.Type);
  f("ActualQuantity", r.ActualQuantity);
  f("LowFish", r.LowFish);
}

// Handles one entry of the CigaretteCase list, which the event's Map below passes on with its
// count.
static void Map(Fields f, DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO::Case& r) {
  f("CigaretteType", r.CigaretteType);
  f("CigaretteNum", r.CigaretteNum);
}

void Map(Fields f, DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("UTC", r.UTC);
  f("EventID", r.EventID);
  // Class is a number in this struct, so the text is looked up in SceneClassNames.
  f("Class", r.Class, SceneClassNames);
  f("CigaretteCase", r.CigaretteCase, r.CigaretteCaseNum);
}

void Map(Fields f, DEV_EVENT_GARBAGE_PLASTICBAG_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_GATE_HEIGHT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("GateHeight", r.GateHeight);
}

void Map(Fields f, DEV_EVENT_DEPOSIT_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("RegionName", r.RegionName);
  f("StackThreshold", r.StackThreshold);
  f("GridState", r.GridState);
  f("ImageInfo", r.ImageInfo);
  f("DepositImageInfo", r.DepositImageInfo);
  f["MaskInfo"]("Offset", r.MaskOffset);
  f["MaskInfo"]("Length", r.MaskLength);
  // Only 0 and 1 are kept: a sent 2 becomes -1.
  f.inRange("SceneType", r.SceneType, 0, 1, -1);
}

// Serves both ImageInfo and FruitImage of the weighing event, so a key added here is read for
// both.
static void Map(Fields f, PlatformImage& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f("FilePath", r.FilePath);
}

static void Map(Fields f, DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO::Candidate& r) {
  f("Similarity", r.Similarity);
  f.upTo("Type", r.Type, 27);
}

void Map(Fields f, DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Candidates", r.Candidates, r.CandidatesNum);
  f("ImageInfo", r.ImageInfo);
  f("FruitImage", r.FruitImage);
}

extern const Rows<EventType> GoodsEvents = {
    {615, TypeOf<DEV_EVENT_DEPOSIT_DETECTION_INFO>},         {617, TypeOf<DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO>},
    {1081, TypeOf<DEV_EVENT_ANTI_COUNTERFEIT_INFO>},         {1093, TypeOf<DEV_EVENT_FISH_STATE_DETECTION_INFO>},
    {1104, TypeOf<DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO>}, {1113, TypeOf<DEV_EVENT_GARBAGE_PLASTICBAG_INFO>},
    {1142, TypeOf<DEV_EVENT_GATE_HEIGHT_DETECTION_INFO>},
};

}  // namespace Quorin
