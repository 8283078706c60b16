/*
 * Checks events about a person's posture and about guards at their posts. The tests pass one event
 * context and a JSON text to Structure, then compare fields from both sources: the text gives
 * objects, regions and states, the context the pictures, action and resolution.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/duty.h"
#include "zqprotocolstack/events/people/movements.h"
#include "zqprotocolstack/events/people/wards.h"

TEST(PostureEvents, People) {
  EventContext event = Notification();
  static const char data[] =
      R"({"Object":{"ObjectID":5,"SerialUUID":"u"},"DetectRegion":[[1,2],[3],[5,6]],"InitialUTC":1.5,"Class":"Prison"})";
  const auto prisoner = Structure<DEV_EVENT_PRISONERRISE_INFO>(286, event, data);
  // SerialUUID is sent inside Object but is stored beside it. InitialUTC keeps its fraction.
  EXPECT_EQ(Values(prisoner->Object.ObjectID, prisoner->SerialUUID, prisoner->DetectRegion.Num, prisoner->InitialUTC,
                   prisoner->Class, prisoner->SceneImage.IndexInData, prisoner->Pictures[0].Width),
            "5 u 2 1.5 8 -1 30");
  // Three event numbers use the same structure and read the same text.
  for (const uint32_t type : {341, 342, 343}) {
    const auto guard = Structure<DEV_EVENT_GETOUTBED_INFO>(type, event, data);
    EXPECT_EQ(Values(guard->Object.ObjectID, guard->DetectRegion.Points[1].y, guard->Action), "5 6 2");
  }
}

TEST(PostureEvents, Posts) {
  EventContext event = Notification();
  const auto climb = Structure<DEV_EVENT_IVS_CLIMB_INFO>(296, event, R"({"DetectLine":[[10,20],[30]],"Count":4})");
  // The incomplete point [30] is dropped, which leaves a line of one point.
  EXPECT_EQ(Values(climb->DetectLine.Num, climb->DetectLine.Points[0].y, climb->Count, climb->PictureIndex,
                   climb->SceneImage.IndexInData, climb->PicturesNum),
            "1 20 4 2 -1 2");
  const auto left = Structure<DEV_EVENT_LEAVE_DETECTION_INFO>(
      297, event, R"({"TriggerMode":"Static","State":0,"PresetID":5,"UserName":"u","SceneImage":{"Length":6}})");
  // State is stored one higher than sent, so 0 becomes 1. The height of 1080 comes from the
  // context, not from the text.
  EXPECT_EQ(Values(left->TriggerMode, left->State, left->PresetID, left->UserName, left->HasSceneImage,
                   left->SceneImage.Length, left->Resolution.Height),
            "3 1 5 u 1 6 1080");
}
