#include "zqprotocolstack/events/people/classrooms.h"

#include "zqprotocolstack/events/check_event.h"

TEST(ClassroomEvents, Behaviour) {
  const auto r = Structure<DEV_EVENT_CLASSROOM_BEHAVIOR_INFO>(
      618, R"({"Action":"ReadWrite","Class":"ClassroomAnalyse","BoundingBox":[1,2,3,4],"SerialUUID":"u",
          "FaceAttributes":{"Age":9},"FaceImage":{"Length":5}})");
  EXPECT_EQ(Values(r->PupilAction, r->Action, r->Class, int64_t(r->BoundingBox.bottom), r->SerialUUID,
                   r->FaceAttributes.Age, r->FaceImage.Length, r->SceneImage.IndexInData, r->Pictures[0].Path),
            "4 2 51 4 u 9 5 -1 a.jpg");
}

TEST(ClassroomEvents, Walk) {
  const auto walk = Structure<DEV_EVENT_WALK_INFO>(666, R"({"Class":"Traffic","PresetID":3})");
  EXPECT_EQ(Values(walk->Class, walk->PresetID, walk->Channel), "6 3 3");
}
