#include "zqprotocolstack/events/waste.h"

#include "config/rules/class_names.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("RuleID", r.RuleID);
  f("PresetID", r.PresetID);
  f("Objects", r.Objects, r.ObjectsNum);
  f("SceneImage", r.SceneImage);
}

void Map(Fields f, DEV_EVENT_DUSTBIN_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("ViolationDuration", r.ViolationDuration);
  f("SourceID", r.SourceID);
}

void Map(Fields f, DEV_EVENT_DUSTBIN_RETREAT_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("ViolationDuration", r.ViolationDuration);
  f("PictureType", r.PictureType);
  f("SourceID", r.SourceID);
  f("RuleId", r.RuleId);
  f("RuleName", r.RuleName);
  f("AlarmType", r.AlarmType);
}

void Map(Fields f, DEV_EVENT_WASTE_MIXED_INVEST_INFO& r) {
  MapEvent(f, r);
  f("RuleId", r.RuleId);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("Objects", r.Objects, r.ObjectsNum);
  f("SourceID", r.SourceID);
  f("RuleName", r.RuleName);
  f("ViolationDuration", r.ViolationDuration);
}

void Map(Fields f, DEV_EVENT_DROP_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

extern const Rows<EventType> WasteEvents = {
    {883, TypeOf<DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO>},
    {919, TypeOf<DEV_EVENT_DUSTBIN_DETECTION_INFO>},
    {1046, TypeOf<DEV_EVENT_DUSTBIN_RETREAT_INFO>},
    {1061, TypeOf<DEV_EVENT_WASTE_MIXED_INVEST_INFO>},
    {1062, TypeOf<DEV_EVENT_UNBROKEN_TRASH_BAG_INFO>},
    {1063, TypeOf<DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO>},
    {1065, TypeOf<DEV_EVENT_DROP_DETECTION_INFO>},
};

}  // namespace Quorin
