#include "zqprotocolstack/events/scenes/objects.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_LEFT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("GPS", r.GPS);
}

static void Map(Fields f, DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("PreRecord", r.PreRecord);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_OBJECT_REMOVAL_DETECTION_INFO& r) {
  Map(f, static_cast<DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO&>(r));
  f("Class", r.Class, RuleClassNames);
}

void Map(Fields f, DEV_EVENT_OBJECT_NUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Number", r.Number);
  f("Image", r.Image);
}

static void Map(Fields f, DEV_EVENT_PIC_COMPARE_DETECTION_INFO::Picture& r) {
  f("IndexInData", r.IndexInData, -1);
  f("PicType", r.PicType);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("FilePath", r.FilePath);
  f("BoundingBox", r.BoundingBox);
  f("URL", r.URL);
}

static void Map(Fields f, DEV_EVENT_PIC_COMPARE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("TaskID", r.TaskID);
  f("IsAlarm", r.IsAlarm);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

static void Map(Fields f, DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("AlgId", r.AlgId);
  f("AlarmId", r.AlarmId);
  f("AlgName", r.AlgName);
}

static void Map(Fields f, DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("AlgId", r.AlgId);
  f("AlarmId", r.AlarmId);
  f("AlgName", r.AlgName);
}

static void Map(Fields f, DEV_EVENT_OBJECT_STATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ObjectStatus", r.ObjectStatus);
  f("AlarmId", r.AlarmId);
  f("AlgName", r.AlgName);
  f("AlgId", r.AlgId);
  f("TaskID", r.TaskID);
}

static void Map(Fields f, DEV_EVENT_COVERING_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("EventType", r.EventType, ",Real,Alarm");
  f("ObjectType", r.ObjectType);
}

static void Map(Fields f, DEV_EVENT_REGION_PROPORTION_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Ratio", r.Ratio);
  f("AlarmMode", r.AlarmMode);
  f("TriggerType", r.TriggerType);
  f("ObjectTypeID", r.ObjectTypeID);
  f("AlgId", r.AlgId);
  f("AlgName", r.AlgName);
  f("AlarmId", r.AlarmId);
  f("AlarmLevel", r.AlarmLevel);
}

static void Map(Fields f, DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("AlgId", r.AlgId);
  f("AlgName", r.AlgName);
  f("AlarmId", r.AlarmId);
}

static void Map(Fields f, DEV_EVENT_GROUND_THING_DETECTION_INFO::Mask& r) {
  f("Width", r.Width);
  f("Height", r.Height);
  f("Depth", r.Depth);
  f("Stride", r.Stride);
  f["Data"]("Offset", r.Offset);
  f["Data"]("Length", r.Length);
  f("RegionID", r.RegionID);
}

static void Map(Fields f, DEV_EVENT_GROUND_THING_DETECTION_INFO::Pixel& r) {
  f("PixelValue", r.PixelValue);
  f("CoarseType", r.CoarseType);
  f("SubType", r.SubType);
}

static void Map(Fields f, DEV_EVENT_GROUND_THING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("MaskNum", r.MaskNum);
  f("MapInfoNum", r.MapInfoNum);
  f.all("MaskInfo", r.MaskInfo);
  f.all("MapInfo", r.MapInfo);
}

static void Map(Fields f, DEV_EVENT_MOSAIC_INFO& r) {
  MapSceneEvent(f, r);
  f("ObjectType", r.ObjectType, MaskedObjectNames);
  f("Plate", r.Plate, r.HasPlate);
  r.ObjectImageIndexInData = f.has("ObjectImage") ? f["ObjectImage"]["IndexInData"].asInt() : -1;
}

extern const Rows<EventType> ObjectEvents = {
    {"LeftDetection", TypeOf<DEV_EVENT_LEFT_DETECTION_INFO>},
    {"TakenAwayDetection", SceneOnly<DEV_EVENT_TAKENAWAY_INFO>},
    {"ObjectDetection", SceneOnly<DEV_EVENT_OBJECTDETECTION_INFO>},
    {"ObjectPlacementDetection", TypeOf<DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO>},
    {"ObjectRemovalDetection", TypeOf<DEV_EVENT_OBJECT_REMOVAL_DETECTION_INFO>},
    {"PicCompareDetection", TypeOf<DEV_EVENT_PIC_COMPARE_DETECTION_INFO>},
    {"ChangeDetection", SceneOnly<DEV_EVENT_CHANGE_DETECTION_INFO>},
    {"ObjectQuantityDetection", SceneOnly<DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO>},
    {"ObjectAppearDetection", TypeOf<DEV_EVENT_OBJECT_APPEAR_DETECTION_INFO>},
    {"ObjectDisappearDetection", TypeOf<DEV_EVENT_OBJECT_DISAPPEAR_DETECTION_INFO>},
    {"ObjectStateDetection", TypeOf<DEV_EVENT_OBJECT_STATE_DETECTION_INFO>},
    {"CoveringDetection", TypeOf<DEV_EVENT_COVERING_DETECTION_INFO>},
    {"RegionProportionDetection", TypeOf<DEV_EVENT_REGION_PROPORTION_DETECTION_INFO>},
    {"ObjectChangeDetection", TypeOf<DEV_EVENT_OBJECT_CHANGE_DETECTION_INFO>},
    {"GroundThingDetection", TypeOf<DEV_EVENT_GROUND_THING_DETECTION_INFO>},
    {"Mosaic", TypeOf<DEV_EVENT_MOSAIC_INFO>},
};

}  // namespace Quorin
