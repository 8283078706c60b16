#include "zqprotocolstack/search/safety_files.h"

#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

static constexpr Names LaneObjectNames = "Unknown,*,Carton,Box,NonMotor";
static constexpr Names EntryingObjectNames = "Unknown,*,NonMotor";

template <class T> static Fields MapSought(Fields f, T& r, const char* filter) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  MapSoughtType(f, r.Types);
  MapSoughtEvents(f["Events"], r.Events, r.EventsNum);
  f["DB"][filter].create();
  return f["DB"][filter];
}
void Map(Fields f, SmokeFireCondition& r) { MapSought(f, r, "SmokeFire")("Rule", r.Rule); }
void Map(Fields f, FireControlMonitorCondition& r) { MapSought(f, r, "FireControlMonitor")("Rule", r.Rule); }
void Map(Fields f, FireLaneCondition& r) {
  MapSought(f, r, "FireLaneDetectionFilter")("ObjectType", r.ObjectType, r.ObjectTypeNum, LaneObjectNames);
}
void Map(Fields f, NonMotorEntryingCondition& r) {
  MapSought(f, r, "NonMotorEntryingFilter")("ObjectType", r.ObjectType, r.ObjectTypeNum, EntryingObjectNames);
}
void Map(Fields f, WorkClothesCondition& r) {
  const Fields filter = MapSought(f, r, "WorkClothesDetection"), helmet = filter["Helmet"], clothes = filter["Clothes"];
  helmet.create();
  helmet("HasHelmet", r.Helmet.Has, r.Helmet.HasNum);
  helmet("HelmetColor", r.Helmet.Color, r.Helmet.ColorNum, FireTargetColorNames);
  clothes.create();
  clothes("HasClothes", r.Clothes.Has, r.Clothes.HasNum);
  clothes("ClothesColor", r.Clothes.Color, r.Clothes.ColorNum, FireTargetColorNames);
}

template <class T> static Fields MapScene(Fields f, T& r) {
  MapFoundPicture(f, r);
  const Fields value = f["SummaryNew"]["Value"];
  value("GlobalSceneFilePath", r.GlobalSceneFilePath);
  value("GlobalScenePicLength", r.GlobalScenePicLength);
  value("BoundingBox", r.BoundingBox);
  value["ImageInfo"]("Length", r.ImageLength);
  value["ImageInfo"]("FilePath", r.ImagePath);
  return value;
}
void Map(Fields f, MEDIAFILE_SMOKE_FIRE_INFO& r) { MapScene(f, r)("Rule", r.Rule); }
void Map(Fields f, MEDIAFILE_FIRE_CONTROL_MONITOR_INFO& r) { MapScene(f, r)("Rule", r.Rule); }
void Map(Fields f, MEDIAFILE_FIRE_LANE_DETECTION_INFO& r) {
  MapScene(f, r)("ObjectType", r.ObjectType, LaneObjectNames);
}
void Map(Fields f, MEDIAFILE_NONMOTOR_ENTRYING_INFO& r) {
  MapScene(f, r)("ObjectType", r.ObjectType, EntryingObjectNames);
}

void Map(Fields f, MEDIAFILE_WORK_CLOTHES_DETECTION_INFO& r) {
  MapFoundPicture(f, r);
  const Fields value = f["SummaryNew"]["Value"];
  value["Helmet"]("HelmetColor", r.Helmet.Color, HumanColorNames);
  value["Helmet"]("HasHelmet", r.Helmet.Has);
  value["Clothes"]("ClothesColor", r.Clothes.Color, HumanColorNames);
  value["Clothes"]("HasClothes", r.Clothes.Has);
  value("HumanSceneImage", r.HumanSceneImage);
  value("HumanSceneImageLength", r.HumanSceneImageLength);
  value("HumanPath", r.HumanPath);
  value("HumanImageLength", r.HumanImageLength);
  value("HumanBoundingBox", r.HumanBoundingBox);
}

extern const Rows<FileKind> SafetyFiles = {
    {0x50015, TypeOf<SmokeFireCondition>, TypeOf<MEDIAFILE_SMOKE_FIRE_INFO>},
    {0x50016, TypeOf<FireControlMonitorCondition>, TypeOf<MEDIAFILE_FIRE_CONTROL_MONITOR_INFO>},
    {0x50017, TypeOf<FireLaneCondition>, TypeOf<MEDIAFILE_FIRE_LANE_DETECTION_INFO>},
    {0x50018, TypeOf<NonMotorEntryingCondition>, TypeOf<MEDIAFILE_NONMOTOR_ENTRYING_INFO>},
    {0x50019, TypeOf<WorkClothesCondition>, TypeOf<MEDIAFILE_WORK_CLOTHES_DETECTION_INFO>},
};

}  // namespace Quorin
