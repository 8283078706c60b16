#include "zqprotocolstack/events/vehicles/loads.h"

#include "zqprotocolstack/events/check_event.h"

TEST(LoadEvents, Weight) {
  const auto weighed =
      Structure<DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO>(360, R"({"CarWeightInfo":{"TotalWeight":9000},"Lane":2})");
  EXPECT_EQ(Values(weighed->CarWeightInfo.totalWeight, weighed->Junction.Lane), "9000 2");
}

TEST(LoadEvents, TooLarge) {
  const auto large = Structure<DEV_EVENT_TRANSFINITE_INFO>(364, R"({"Text":5,"Time":"t","Width":2.5})");
  EXPECT_EQ(Values(large->Text, large->Time, large->Width), " t 2.5");
}

TEST(LoadEvents, Overload) {
  EXPECT_STREQ(
      Structure<DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO>(778, R"({"Object":{"Category":"Truck"}})")->ObjectCategory,
      "Truck");
}
