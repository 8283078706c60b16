#include "zqprotocolstack/events/traffic/pedestrians.h"

#include "zqprotocolstack/events/check_event.h"

TEST(PedestrianEvents, Walkers) {
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO>(271, R"({"InitialUTC":1.5})")->InitialUTC, 1.5);
  const auto walker = Structure<DEV_EVENT_TRAFFICPEDESTRIANRUNREDLIGHT_INFO>(315, R"({"Vehicle":{"ObjectID":5}})");
  EXPECT_EQ(Values(walker->Vehicle->ObjectID, walker->FileInfo.CountInGroup), "5 0");
  const auto several = Structure<DEV_EVENT_TRAFFICPEDESTRAIN_INFO>(
      301, R"({"Vehicle":{"Category":"Bus"},"HumanList":[{"ObjectID":8}],"Objects":)" +
               ListOf(150, R"({"ObjectID":1})") + "}");
  EXPECT_EQ(Values(several->ObjectsNum, several->Objects[0].ObjectID, several->HumanList[0].ObjectID,
                   several->VehicleCategory, several->Vehicle->Category),
            "100 1 8 Bus Bus");
  const auto crossing = Structure<DEV_EVENT_PEDESTRIAN_JUNCTION_INFO>(560, R"({"NonMotor":{"ObjectID":6}})");
  EXPECT_EQ(Values(crossing->HasNonMotor, crossing->NonMotor.ObjectID, crossing->CountInGroup), "1 6 2");
}
