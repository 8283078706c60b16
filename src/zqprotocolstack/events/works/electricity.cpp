/*
 * Fills the records of electrical work, power line, fault, dial and text recognition events from
 * JSON. ElectricityEvents finds the record type by event name, and the type selects the Map
 * overload. Most overloads start with MapSceneEvent and then read what is special to the event.
 * Two helpers carry the repeated work: MapTools for tool events, whose category names differ, and
 * MapStates for the fault arrays of eight entries.
 */
#include "zqprotocolstack/events/works/electricity.h"

#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

// Category is left out on purpose, because its names depend on the event and not on the object
// type. MapTools adds it afterwards.
static void Map(Fields f, ElectricWorkObject& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  // The cast selects the mapping of the base ImageInfoEx. It is a reference, so the data lands in
  // r itself, and the reserved tail of ElectricWorkPicture isn't involved.
  f("ImageData", static_cast<ImageInfoEx&>(r.ImageData));
}

// Runs in two passes. MapSceneEvent comes first because the loop relies on r.ObjectsNum; the loop
// then reads each object's category with the caller's names. With ",General,Insulated", an object
// of category "Insulated" gets code 2.
static void MapTools(Fields f, ElectricToolEvent& r, Names categories) {
  MapSceneEvent(f, r);
  for (int i = 0; i < r.ObjectsNum; ++i) f["Objects"][i]("Category", r.Objects[i].Category, categories);
}
void Map(Fields f, DEV_EVENT_ELECTRIC_GLOVE_DETECTION_INFO& r) { MapTools(f, r, ",General,Insulated"); }
void Map(Fields f, DEV_EVENT_ELECTRIC_LADDER_DETECTION_INFO& r) { MapTools(f, r, ",General,Insulated"); }

static void Map(Fields f, ElectricCurtainObject& r) {
  f("ObjectID", r.ObjectID);
  // Curtains have one list of categories, so the object's own Map can read it and no second pass
  // is needed.
  f("Category", r.Category, ",General");
  f("Color", r.Color, ClothesColorNames);
  f("BoundingBox", r.BoundingBox);
  f("ImageData", static_cast<ImageInfoEx&>(r.ImageData));
}

void Map(Fields f, DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO& r) { MapSceneEvent(f, r); }
static void Map(Fields f, DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO& r) { MapTools(f, r, ",General,Columnar,Grid"); }
static void Map(Fields f, DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO& r) {
  MapTools(f, r, ",General,Warning,Nameplate");
}

static void Map(Fields f, ElectricBeltObject& r) {
  f("ObjectID", r.ObjectID);
  f("Category", r.Category, ",General");
  f("WearType", r.WearType, ",Normal,MissMain,MissBackup,LowHanging");
  f("BoundingBox", r.BoundingBox);
  // The picture may come under either of two keys. "ImageData" wins if both are there; "BeltImage"
  // is tried when it is absent.
  const char* const picture = f.has("ImageData") ? "ImageData" : "BeltImage";
  f(picture, static_cast<ImageInfoEx&>(r.ImageData));
}

static void Map(Fields f, ForeignMatterObject& r) {
  f("ObjectID", r.ObjectID);
  f("Action", r.Action, ObjectActionNames);
  f("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ForeignMatterObjects", r.ForeignMatterObjects, r.ForeignMatterObjectsNum);
}

// Here f is the JSON array itself, not the object around it. The count is cut to the eight slots
// of the record before the loop, so an array of 11 entries fills 8 and the last three are dropped;
// an empty one gives 0. The key parameter exists because airborne objects name their kind "Type"
// instead of "State".
static void MapStates(Fields f, FaultState (&states)[8], int32_t& count, Names names, Json::Name key = "State") {
  count = f.size() < 8 ? f.size() : 8;
  for (int i = 0; i < count; ++i) {
    f[i](key, states[i].State, names);
    f[i]("BoundingBox", states[i].BoundingBox);
  }
}

static void Map(Fields f, FaultBox& r) { f("BoundingBox", r.BoundingBox); }
// Corrosion has reserved bytes behind its box and is a type separate from FaultBox, so it needs
// its own overload.
static void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO::Corrosion& r) { f("BoundingBox", r.BoundingBox); }

static void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO::Wear& r) {
  f("BoundingBox", r.BoundingBox);
  // Unlike the other lists here, this one has a real name in first place: "Unknown" is 0, and
  // "WorkClothes" is still 1.
  f("State", r.State, "Unknown,WorkClothes,Helmet");
}

static void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO::Fault& r) {
  f("FaultType", r.FaultType);
  f("BoundingBox", r.BoundingBox);
  f("ObjectID", r.ObjectID);
}

static void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("EnableRules", r.EnableRules, r.EnableRulesNum, FaultRuleNames);
  MapStates(f["AirborneDetect"], r.AirborneDetect, r.AirborneDetectNum, ",PlasticBag,Textile,Kite", "Type");
  f("NestDetect", r.NestDetect, r.NestDetectNum);
  MapStates(f["DialDetect"], r.DialDetect, r.DialDetectNum, DialStateNames);
  f("LeakageDetect", r.LeakageDetect, r.LeakageDetectNum);
  MapStates(f["DoorDetect"], r.DoorDetect, r.DoorDetectNum, ",Open,Close");
  MapStates(f["RespiratorDetect"], r.RespiratorDetect, r.RespiratorDetectNum, RespiratorStateNames);
  f("SmokingDetect", r.SmokingDetect, r.SmokingDetectNum);
  MapStates(f["InsulatorDetect"], r.InsulatorDetect, r.InsulatorDetectNum, ",Normal,Broken");
  MapStates(f["CoverPlateDetect"], r.CoverPlateDetect, r.CoverPlateDetectNum, ",Normal,Broken");
  MapStates(f["PressingPlateDetect"], r.PressingPlateDetect, r.PressingPlateDetectNum, ",Disconnect,Close");
  f("MetalCorrosion", r.MetalCorrosion, r.MetalCorrosionNum);
  f("WearDetect", r.WearDetect, r.WearDetectNum);
  // Lowers the count and leaves the Objects pointer as it is: 12 becomes 10, and readers who go by
  // the count stop there.
  if (r.ObjectsNum > 10) r.ObjectsNum = 10;
}

static void Map(Fields f, DEV_EVENT_DIALRECOGNITION_INFO::Picture& r) {
  f("PicType", r.PicType);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("FilePath", r.FilePath);
}

static void Map(Fields f, DEV_EVENT_DIALRECOGNITION_INFO::DialObject& r) {
  f("ObjectType", r.ObjectType);
  f("ObjectDialResult", r.ObjectDialResult);
  f("ObjectBoundingBox", r.ObjectBoundingBox);
  f("ObjectConfidence", r.ObjectConfidence);
}

static void Map(Fields f, DEV_EVENT_DIALRECOGNITION_INFO& r) {
  MapSceneEvent(f, r);
  // The record keeps the JSON's "Channel" under the name DataChannel.
  f("Channel", r.DataChannel);
  f("TaskID", r.TaskID);
  f("Type", r.Type, DialTypeNames);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("DialResult", r.DialResult);
  // Two members of the nested "OriginalImageInfo" object are stored flat in the record.
  f["OriginalImageInfo"]("Offset", r.Offset);
  f["OriginalImageInfo"]("Length", r.Length);
  f("AlarmType", r.AlarmType);
  f("DialSubType", r.DialSubType);
  f("UpperThreshold", r.UpperThreshold);
  f("LowerThreshold", r.LowerThreshold);
  f("BoundingBox", r.BoundingBox, r.BoundingBoxNum);
  f("Unit", r.Unit);
  f("DialCustomResult", r.DialCustomResult);
  f("DialObjects", r.pstuDialObjects, r.pstuDialObjectsNum);
  // Must follow the line above, which sets the count. A larger number is reduced to 100 without
  // changing the array.
  if (r.pstuDialObjectsNum > 100) r.pstuDialObjectsNum = 100;
}

static void Map(Fields f, DEV_EVENT_OCR_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("Content", r.Content);
  f["Alarm"].inRange("DetectType", r.DetectType, 0, 2, 0);
  // A number outside 0 to 2 becomes -1 here but 0 for DetectType. So a stored trigger type of 0
  // was really sent, while a detect type of 0 may also mean that nothing usable came.
  f["Alarm"].inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

extern const Rows<EventType> ElectricityEvents = {
    {"ElectroSparkDetection", SceneOnly<DEV_EVENT_ELECTROSPARK_INFO>},
    {"ElectricFenceDetection", TypeOf<DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO>},
    {"ElectricSignboardDetection", TypeOf<DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO>},
    {"ElectricBeltDetection", SceneOnly<DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO>},
    {"PowerLineForeignDetection", TypeOf<DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO>},
    {"ElectricFaultDetect", TypeOf<DEV_EVENT_ELECTRICFAULTDETECT_INFO>},
    {"DialRecognition", TypeOf<DEV_EVENT_DIALRECOGNITION_INFO>},
    {"OCRDetection", TypeOf<DEV_EVENT_OCR_DETECTION_INFO>},
    {"PowerlineChange", EventOnly<DEV_EVENT_POWERLINE_CHANGE_INFO>},
};

}  // namespace Quorin
