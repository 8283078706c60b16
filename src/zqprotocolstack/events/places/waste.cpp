#include "zqprotocolstack/events/places/waste.h"

#include "config/rules/class_names.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_GARBAGE_EXPOSURE_INFO& r) {
  MapCity(f, r);
  int32_t count = 0;
  f("Objects", r.pstuObjectsEx2, count);
}

static void Map(Fields f, DEV_EVENT_DUSTBIN_OVERFLOW_INFO& r) {
  MapCity(f, r);
  f("RuleId", r.RuleId);
  f("RuleName", r.RuleName);
}

static void Map(Fields f, DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Class", r.Class, RuleClassNames);
}

static void Map(Fields f, DEV_EVENT_DUSTBIN_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ViolationDuration", r.ViolationDuration);
}

static void Map(Fields f, DEV_EVENT_DUSTBIN_RETREAT_INFO& r) {
  MapSceneEvent(f, r);
  f("ViolationDuration", r.ViolationDuration);
  f("PictureType", r.PictureType);
  f("RuleId", r.RuleId);
  f("RuleName", r.RuleName);
  f("AlarmType", r.AlarmType);
}

static void Map(Fields f, DEV_EVENT_WASTE_MIXED_INVEST_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("RuleName", r.RuleName);
  f("ViolationDuration", r.ViolationDuration);
}

static void Map(Fields f, DEV_EVENT_DROP_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_WASTE_DUMPED_INFO& r) {
  MapCity(f, r);
  f("Level", r.Level);
}

extern const Rows<EventType> WasteEvents = {
    {"GarbageExposure", TypeOf<DEV_EVENT_GARBAGE_EXPOSURE_INFO>},
    {"DustbinOverflow", TypeOf<DEV_EVENT_DUSTBIN_OVERFLOW_INFO>},
    {"TrashWithoutCoverDetection", TypeOf<DEV_EVENT_TRASH_WITHOUT_COVER_DETECTION_INFO>},
    {"DustbinDetection", TypeOf<DEV_EVENT_DUSTBIN_DETECTION_INFO>},
    {"DustbinRetreat", TypeOf<DEV_EVENT_DUSTBIN_RETREAT_INFO>},
    {"WasteMixedInvest", TypeOf<DEV_EVENT_WASTE_MIXED_INVEST_INFO>},
    {"UnbrokenTrashBag", TypeOf<DEV_EVENT_UNBROKEN_TRASH_BAG_INFO>},
    {"PersonCarryTrashBag", TypeOf<DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO>},
    {"DropDetection", TypeOf<DEV_EVENT_DROP_DETECTION_INFO>},
    {"GarbagePlasticbag", SceneOnly<DEV_EVENT_GARBAGE_PLASTICBAG_INFO>},
    {"WasteDumped", TypeOf<DEV_EVENT_WASTE_DUMPED_INFO>},
};

}  // namespace Quorin
