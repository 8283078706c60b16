/*
 * Writes the conditions and reads the found files of five searches tied to places: kitchens,
 * exams, classrooms, scenes with animals, and financial businesses. Most criteria go into a filter
 * below "DB", while those for exams go into a member of their own. The Map functions for animals
 * and finance write their filter and leave the other criteria to MapSoughtFiles, whose result they
 * return. Details of a found file mostly come from the entry of SummaryNew with the same key as
 * the filter.
 */
#include "zqprotocolstack/search/place_files.h"

#include <algorithm>

#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

// The empty first name stands for 0, so Red is 1. The two lists below are numbered in the same
// way.
static constexpr Names ChefColorNames = ",Red,Black,White";
static constexpr Names ClassroomActionNames = ",PlayPhone,HandsUp,Listen,ReadWrite,Table,Turn";
static constexpr Names AnimalSceneNames = ",AnimalScene,BirdScene";

void Map(Fields f, KitchenClothesCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  const Fields filter = f["DB"]["SmartKitchenClothesDetection"];
  // Makes the filter part of the condition even if none of the three flags is set.
  filter.create();
  if (r.HasChefMask) filter["ChefMask"].all("HasMask", r.HasMask);
  if (r.HasHat) filter["ChefHat"].all("HasChefHat", r.HasChefHat);
  // Clothes have to stay last: whatever follows this line is skipped if the flag isn't set.
  if (!r.HasClothes) return;
  filter["ChefClothes"].all("HasChefClothes", r.HasChefClothes);
  // The record has no count for its colors, so the full length of the array is passed.
  uint32_t colors = 3;
  filter["ChefClothes"]("ChefClothesColor", r.ChefClothesColor, colors, ChefColorNames);
}
void Map(Fields f, MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO& r) {
  MapFoundFile(f, r);
  const Fields value = SummaryOf(f["SummaryNew"], "SmartKitchenClothesDetection");
  value.inRange("HasMask", r.HasMask, 1, 2, 0);
  value.inRange("HasChefHat", r.HasChefHat, 1, 2, 0);
  value.inRange("HasChefClothes", r.HasChefClothes, 1, 2, 0);
  value("ChefClothesColor", r.ChefClothesColor, ChefColorNames);
  value("FaceImagePath", r.FaceImagePath);
  value("FaceImageLength", r.FaceImageLength);
  value("HumanImagePath", r.HumanImagePath);
  value("HumanImageLength", r.HumanImageLength);
  value("SceneImagePath", r.SceneImagePath);
  value("SceneImageLength", r.SceneImageLength);
}

void Map(Fields f, ExamInfoCondition& r) {
  f("Channel", r.Channel);
  MapLocalTimes(f, r);
  // Without any of the three texts, ExamInfo is left out. Otherwise only the texts that aren't
  // empty are written, so a search by Number alone has no Name.
  if (!r.Name[0] && !r.Number[0] && !r.CameraIP[0]) return;
  f["ExamInfo"].unlessEmpty("Name", r.Name);
  f["ExamInfo"].unlessEmpty("Number", r.Number);
  f["ExamInfo"].unlessEmpty("CameraIP", r.CameraIP);
}
// The details are in ExamInfo of the file itself, not in SummaryNew as for the other kinds here.
void Map(Fields f, NET_MEDIAFILE_EXAM_INFO& r) {
  MapFoundFile(f, r);
  f["ExamInfo"]("Name", r.Name);
  f["ExamInfo"]("Number", r.Number);
  f["ExamInfo"]("CameraIP", r.CameraIP);
}

void Map(Fields f, ClassroomBehaviorCondition& r) {
  MapLocalTimes(f, r);
  const Fields filter = f["DB"]["ClassroomBehavior"];
  // With an ActionNum of 0, the loop writes nothing, and the filter is there without an Action.
  filter.create();
  for (int i = 0; i < int(std::min(uint32_t(r.ActionNum), 8u)); ++i) {
    // 255 is beyond the list of names, so it is handled first: the actions 2 and 255 become
    // "HandsUp" and "*".
    if (r.Action[i] == 255) filter["Action"][i].store("*");
    else filter["Action"][i].name(r.Action[i], ClassroomActionNames);
  }
}
static void MapPupil(Fields f, FaceAttributes& r) {
  f("Sex", r.Sex, SexNames);
  f("Age", r.Age);
  // Adding one keeps 0 free for a missing number: 0 in the JSON is stored as 1, and 1 as 2.
  f.plusOne("Eye", r.Eye);
  f.plusOne("Mouth", r.Mouth);
  f.plusOne("Mask", r.Mask);
  f.plusOne("Beard", r.Beard);
  f("Attractive", r.Attractive);
  f("Glasses", r.Glass);
  f("Emotion", r.Emotion, EmotionNames);
  f("BoundingBox", r.BoundingBox);
  f("Strabismus", r.Strabismus);
  f.all("Angle", r.Angle);
  f("Center", r.Center);
}
void Map(Fields f, NET_MEDIA_CLASSROOM_BEHAVIOR_INFO& r) {
  MapFoundFile(f, r);
  const Fields value = SummaryOf(f["SummaryNew"], "ClassroomBehavior"), candidate = value["Candidate"];
  value("Action", r.Action, ClassroomActionNames);
  value("PresetID", r.PresetID);
  value("IsStranger", r.IsStranger);
  // Called by its own name, so that these rules for the members are used for the face.
  MapPupil(value["FaceAttributes"], r.FaceAttributes);
  value("ObjectBoundingBox", r.ObjectBoundingBox);
  value("FacePath", r.FacePath);
  value("ScenePath", r.ScenePath);
  candidate("Similarity", r.Similarity);
  candidate("FaceDB", r.FaceDB);
  candidate("CandidatePath", r.CandidatePath);
  candidate("Name", r.Name);
}

bool Map(Fields f, AnimalDetectionCondition& r) {
  f["DB"]["AnimalDetectionFilter"]("DetectionSceneType", r.DetectionSceneType, AnimalSceneNames);
  return MapSoughtFiles(f, r);
}
void Map(Fields f, MEDIAFILE_ANIMAL_DETECTION_INFO& r) {
  MapFoundFile(f, r, true);
  // Repeat and PicIndex have the same type, so the choice yields the field itself and MapRepeat
  // can fill it. With different types it would yield a temporary copy, and the number would be
  // lost.
  MapRepeat(f, f.has("Repeat") ? r.Repeat : r.PicIndex);
  const Fields value = SummaryOf(f["SummaryNew"], "AnimalDetectionFilter");
  value("DetectionSceneType", r.DetectionSceneType, AnimalSceneNames);
  value("GlobalSceneFilePath", r.GlobalSceneFilePath);
  value("GlobalScenePicLength", r.GlobalScenePicLength);
  value["ImageInfo"]("Length", r.ImageLength);
  value["ImageInfo"]("FilePath", r.ImagePath);
}

bool Map(Fields f, FinanceRegulationCondition& r) {
  // The flag alone isn't enough: if both counts are 0, no filter is written. With two event types
  // and no UUIDs, the filter is written.
  if (r.HasFilter && (r.EventTypeNum || r.EventUUIDsNum)) {
    const Fields filter = f["DB"]["FinanceRegulationRecordFilter"];
    filter("EventType", r.EventType, r.EventTypeNum);
    filter("EventUUIDs", r.EventUUIDs, r.EventUUIDsNum);
  }
  return MapSoughtFiles(f, r);
}
void Map(Fields f, MEDIAFILE_FINANCE_REGULATION_INFO& r) {
  MapFoundFile(f, r, true);
  MapLocalTimes(f, r);
  MapRepeat(f, f.has("Repeat") ? r.Repeat : r.PicIndex);
  const Fields value = SummaryOf(f["SummaryNew"], "FinanceRegulationRecordFilter");
  value("EventType", r.EventType);
  // The summary has a FilePath of its own. It goes to SummaryPath, so that it doesn't replace the
  // path of the found file in r.FilePath.
  value("FilePath", r.SummaryPath);
  value("EventUUID", r.EventUUID);
  value("AttitudeType", r.AttitudeType);
}

// No row has options, so these searches may go without a condition. A new kind needs a row here as
// well as its two Map functions.
extern const Rows<FileKind> PlaceFiles = {
    {0x5001d, TypeOf<KitchenClothesCondition>, TypeOf<MEDIAFILE_SMART_KITCHEN_CLOTHES_DETECTION_INFO>},
    {0x50022, TypeOf<ExamInfoCondition>, TypeOf<NET_MEDIAFILE_EXAM_INFO>},
    {0x50024, TypeOf<ClassroomBehaviorCondition>, TypeOf<NET_MEDIA_CLASSROOM_BEHAVIOR_INFO>},
    {0x50026, TypeOf<AnimalDetectionCondition>, TypeOf<MEDIAFILE_ANIMAL_DETECTION_INFO>},
    {0x50027, TypeOf<FinanceRegulationCondition>, TypeOf<MEDIAFILE_FINANCE_REGULATION_INFO>},
};

}  // namespace Quorin
