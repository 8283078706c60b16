#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/counts.h"
#include "zqprotocolstack/events/people/crowds.h"
#include "zqprotocolstack/events/people/movements.h"
#include "zqprotocolstack/events/scenes/objects.h"

TEST(CrowdEvents, Fight) {
  EventContext event = Notification();
  const auto fight = Structure<DEV_EVENT_FIGHT_INFO>(
      14, event, R"({"ActionType":"SingleFight","HumanImage":{"IndexInData":1},"FaceImage":{},
                     "HumanAttributes":{"CoatType":1,"MaskColor":"Red"}})");
  EXPECT_EQ(Values(fight->ActionType, fight->HumanImageIndexInData, fight->FaceImageIndexInData), "2 1 -1");
  EXPECT_EQ(Values(fight->HumanAttributes->CoatType, fight->HumanAttributesEx->MaskColor), "1 5");
  EXPECT_FALSE(fight->FaceAttributes);
}

TEST(CrowdEvents, Numbers) {
  EventContext event = Notification();
  const auto flow = Structure<DEV_EVENT_FLOWSTAT_INFO>(15, event, R"({"Left":3,"UpperLimit":9})");
  EXPECT_EQ(Values(flow->Left, flow->Right, flow->UpperLimit, flow->Action), "3 0 9 2");
  const auto number = Structure<DEV_EVENT_NUMBERSTAT_INFO>(16, event, R"({"Type":"PassOver","IsCompliant":true})");
  EXPECT_EQ(Values(number->Type, number->IsCompliant, number->Pictures[0].Offset), "4 1 10");
  const auto density =
      Structure<DEV_EVENT_DENSITYDETECTION_INFO>(289, event, R"({"Value":6,"Objects":)" + ListOf(20, "{}") + "}");
  EXPECT_EQ(Values(density->Value, density->ObjectsNum), "6 16");
  const auto queue =
      Structure<DEV_EVENT_QUEUE_INFO>(291, event, R"({"DetectLine":[[1,2],[3,4],[5,6]],"DetectRegion":[[1,2],[5]],
                      "Objects":[{"QueueDuration":5000000000,"BoundingBox":[1,2,3,4]}]})");
  EXPECT_EQ(Values(queue->DetectLine[0].x, queue->DetectRegionNum, queue->ObjectsNum, queue->Objects->QueueDuration,
                   queue->Objects->BoundingBox.bottom),
            "0 1 1 5000000000 4");
  const auto objects = Structure<DEV_EVENT_OBJECTDETECTION_INFO>(321, event, R"({"Objects":[{},{"ObjectID":4}]})");
  EXPECT_EQ(Values(objects->ObjectsNum, objects->Objects[1].ObjectID), "2 4");
}
