/*
 * Checks two waste events through Structure, with the limit on objects and the narrowing of
 * coordinates.
 */
#include "zqprotocolstack/events/places/waste.h"

#include "zqprotocolstack/events/check_event.h"

TEST(WasteEvents, Bags) {
  const auto r = Structure<DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO>(
      1063, R"({"RuleId":1,"PresetName":"p","ViolationDuration":2,"SourceID":"s","Objects":)" + ListOf(70, "{}") + "}");
  // Of 70 objects 64 are kept. The picture path comes from the event context.
  EXPECT_EQ(Values(r->RuleId, r->PresetName, r->ViolationDuration, r->SourceID, r->ObjectsNum, r->Pictures[0].Path),
            "1 p 2 s 64 a.jpg");
}

TEST(WasteEvents, PlasticBags) {
  const auto bag = Structure<DEV_EVENT_GARBAGE_PLASTICBAG_INFO>(
      1113, R"({"DetectRegion":[[70000,3]],"PresetName":"p","SourceID":"s","Objects":[{"ObjectID":1}]})");
  // Coordinates hold 16 bits, so 70000 wraps to 70000 - 65536 = 4464.
  EXPECT_EQ(Values(bag->DetectRegion[0].x, bag->PresetName, bag->SourceID, bag->ObjectsNum), "4464 p s 1");
}
