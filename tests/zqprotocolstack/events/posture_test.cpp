#include "zqprotocolstack/events/posture.h"

#include "zqprotocolstack/events/check_event.h"

TEST(PostureEvents, People) {
  EventContext event = Notification();
  static const char data[] =
      R"({"Object":{"ObjectID":5,"SerialUUID":"u"},"DetectRegion":[[1,2],[3],[5,6]],"InitialUTC":1.5,"Class":"Prison"})";
  const auto prisoner = Structure<DEV_EVENT_PRISONERRISE_INFO>(286, event, data);
  EXPECT_EQ(Values(prisoner->Object.ObjectID, prisoner->SerialUUID, prisoner->DetectRegion.Num, prisoner->InitialUTC,
                   prisoner->Class, prisoner->SceneImage.IndexInData, prisoner->Pictures[0].Width),
            "5 u 2 1.5 8 -1 30");
  for (const uint32_t type : {341, 342, 343}) {
    const auto guard = Structure<DEV_EVENT_GETOUTBED_INFO>(type, event, data);
    EXPECT_EQ(Values(guard->Object.ObjectID, guard->DetectRegion.Points[1].y, guard->Action), "5 6 2");
  }
}
