#include "zqprotocolstack/events/people/crowds.h"

#include "zqprotocolstack/events/check_event.h"

TEST(CrowdEvents, Numbers) {
  const auto flow = Structure<DEV_EVENT_FLOWSTAT_INFO>(15, R"({"Left":3,"UpperLimit":9})");
  EXPECT_EQ(Values(flow->Left, flow->Right, flow->UpperLimit, flow->Action), "3 0 9 2");
  const auto density =
      Structure<DEV_EVENT_DENSITYDETECTION_INFO>(289, R"({"Value":6,"Objects":)" + ListOf(20, "{}") + "}");
  EXPECT_EQ(Values(density->Value, density->ObjectsNum), "6 16");
  const auto queue =
      Structure<DEV_EVENT_QUEUE_INFO>(291, R"({"DetectLine":[[1,2],[3,4],[5,6]],"DetectRegion":[[1,2],[5]],
                      "Objects":[{"QueueDuration":5000000000,"BoundingBox":[1,2,3,4]}]})");
  EXPECT_EQ(Values(queue->DetectLine[0].x, queue->DetectRegionNum, queue->ObjectsNum, queue->Objects->QueueDuration,
                   queue->Objects->BoundingBox.bottom),
            "0 1 1 5000000000 4");
}

TEST(CrowdEvents, Standing) {
  const auto stand = Structure<DEV_EVENT_MANSTAND_DETECTION_INFO>(
      525, R"({"ManList":[{"Center":[3,4],"SerialUUID":"u","BoundingBox":[1,2,3,4]}]})");
  EXPECT_EQ(Values(stand->ManListNum, stand->ManList[0].Center.y, int64_t(stand->ManList[0].BoundingBox.bottom),
                   stand->Action, stand->Common.Channel),
            "1 4 4 2 3");
}

TEST(CrowdEvents, Crowd) {
  const auto crowd = Structure<DEV_EVENT_CROWD_DETECTION_INFO>(
      556, R"({"AlarmMask":7,"CrowdList":[{"Center":[1,2],"Radius":3}],"CrowdRectList":[{"Rect":[[1,2],[3,4]]}],
                      "RegionList":[{"PeopleNum":5,"DetectRegion":[[1,2],3,[5,6]]}]})");
  EXPECT_EQ(Values(crowd->AlarmMask, crowd->CrowdsNum, crowd->Crowds[0].Radius, crowd->CrowdRects[0].Rect[1].y),
            "3 1 3 4");
  EXPECT_EQ(Values(crowd->Regions[0].DetectRegionNum, crowd->Regions[0].DetectRegion[1].x, crowd->PicturesNum),
            "2 5 2");
}

TEST(CrowdEvents, Queues) {
  const auto stay = Structure<DEV_EVENT_QUEUESTAY_INFO>(610, R"({"DetectRegion":[[1,2],[7],[5,6]],"Count":9})");
  EXPECT_EQ(Values(stay->DetectRegionNum, stay->DetectRegion[1].At[0], stay->DetectRegion[2].At[1], stay->Count),
            "3 7 6 9");
  const auto number = Structure<DEV_EVENT_QUEUENUM_INFO>(
      611, R"({"UTCMS":250,"ManList":)" + ListOf(70, R"({"BoudingBox":[1,2,3,4],"Stature":170})") + "}");
  EXPECT_EQ(Values(number->Common.UTC.Millisecond, number->PeopleNum, number->People[63].BoundingBox.bottom,
                   number->People[63].Stature),
            "250 64 4 170");
}
