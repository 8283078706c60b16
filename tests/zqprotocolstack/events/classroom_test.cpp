#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/classrooms.h"
#include "zqprotocolstack/events/works/workers.h"

TEST(ClassroomEvents, Behaviour) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_CLASSROOM_BEHAVIOR_INFO>(
      618, event,
      R"({"Action":"ReadWrite","Class":"ClassroomAnalyse","BoundingBox":[1,2,3,4],"SerialUUID":"u",
          "FaceAttributes":{"Age":9},"FaceImage":{"Length":5}})");
  EXPECT_EQ(Values(r->PupilAction, r->Action, r->Class, int64_t(r->BoundingBox.bottom), r->SerialUUID,
                   r->FaceAttributes.Age, r->FaceImage.Length, r->SceneImage.IndexInData, r->Pictures[0].Path),
            "4 2 51 4 u 9 5 -1 a.jpg");
}

TEST(HelmetEvents, Types) {
  EventContext event = Notification();
  const struct {
    const char* data;
    int type;
  } cases[] = {{"{}", 1}, {R"({"HelmetEventType ":5})", 0}, {R"({"HelmetEventType":5})", 1}};
  for (const auto& c : cases)
    EXPECT_EQ(Structure<DEV_EVENT_HELMET_DETECTION_INFO>(614, event, c.data)->HelmetEventType, c.type) << c.data;
}
