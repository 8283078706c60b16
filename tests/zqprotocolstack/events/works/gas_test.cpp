#include "zqprotocolstack/events/works/gas.h"

#include "zqprotocolstack/events/check_event.h"

TEST(GasEvents, Fuel) {
  const auto fuel = Structure<DEV_EVENT_TRAFFIC_FCC_INFO>(
      363, R"({"TriggerID":8,"Type":"95#","Text":"12345678901234567890","Object":{"Image":{"Width":7}}})");
  EXPECT_EQ(Values(fuel->Common.RuleID, fuel->Type, fuel->Text, fuel->ImageWidth), "8 3 123456789012345 7");
}

TEST(GasEvents, Tanks) {
  const struct {
    const char *data, *ids;
  } cases[] = {
      {"{}", "0 0 0"},
      {R"({"Object":{"ObjectID":1}})", "1 1 1"},
      {R"({"Objects":[{"ObjectID":2},{"ObjectID":3}]})", "2 2 2"},
      {R"({"Object":{"ObjectID":1},"Objects":[{"ObjectID":2}]})", "1 1 2"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_GAS_TANK_DETECTION_INFO>(1069, c.data);
    EXPECT_EQ(Values(r->Object.ObjectID, r->ObjectsNum, r->Objects[0].ObjectID), c.ids) << c.data;
  }
}
