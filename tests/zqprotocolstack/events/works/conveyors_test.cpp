#include "zqprotocolstack/events/works/conveyors.h"

#include "zqprotocolstack/events/check_event.h"

TEST(ConveyorEvents, Coal) {
  const auto coal =
      Structure<DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO>(852, R"({"CoalData":0.35,"DetectRegion":[[70000,2]]})");
  EXPECT_EQ(Values(coal->CoalData, coal->DetectRegion[0].x), "0.35 70000");
  const auto block = Structure<DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO>(830, R"({"UTCMS":4,"Sequence":5})");
  EXPECT_EQ(Values(block->UTCMS, block->Sequence, block->HasSceneImage), "4 5 0");
}

TEST(ConveyorEvents, Packages) {
  const auto r = Structure<DEV_EVENT_PACK_OPEN_DETECTION_INFO>(
      855, R"({"DetectRegion":[[1,2],[3],null,[4,5]],"Class":"Traffic","Objects":)" +
               ListOf(200, R"({"ObjectType":"HumanFace"})") + "}");
  EXPECT_EQ(Values(r->DetectRegionNum, r->DetectRegion[1].x, r->Class, r->ObjectsNum, r->Objects[127].ObjectType,
                   r->FileInfo.GroupID, r->FileInfo.CountInGroup),
            "2 4 6 128 6 3 0");
  const auto empty = Structure<DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO>(
      850, R"({"EventDataType":"Alarm","LoadingRate":0.5,"AlarmLevel":3})");
  EXPECT_EQ(Values(empty->EventDataType, empty->LoadingRate, empty->AlarmLevel, empty->SceneImage.IndexInData),
            "2 0.5 3 -1");
}

TEST(ConveyorEvents, Crane) {
  const auto crane = Structure<DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO>(
      926, R"({"DetectObject":"HangingPackage","SceneImage":{"Length":9},"Objects":)" + ListOf(40, "{}") + "}");
  EXPECT_EQ(Values(crane->DetectObject, crane->SceneImageLength, crane->SceneImageIndexInData, crane->ObjectsNum),
            "1 9 -1 32");
}

TEST(ConveyorEvents, ArticleType) {
  const auto r = Structure<DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO>(1026, R"({
      "Name":"belt","ArticleType":"AnchorRod","DetectRegion":[[1,2],[3],[4,5]],
      "Objects":[{"ObjectID":7,"Action":"stay","BoundingBox":[1,-2,3,4],"CategoryType":0,
                  "StartTimeStamp":{"UTC":0,"UTCMS":250},
                  "Image":{"Offset":5,"Width":70000,"FilePath":"/mnt/1.jpg"}},{}]})");
  EXPECT_EQ(Values(r->Channel, r->Action, r->Name, r->ArticleType, r->SceneImage.IndexInData), "3 2 belt 1 -1");
  EXPECT_EQ(Values(r->DetectRegionNum, r->DetectRegion[1].x), "2 4");

  EXPECT_EQ(r->ObjectsNum, 2u);
  const VideoObjectFull &first = r->Objects[0], &second = r->Objects[1];
  EXPECT_EQ(Values(first.dwSize, first.Action, int64_t(first.BoundingBox.top), first.CategoryType), "2820 3 -2 1");
  EXPECT_EQ(Values(first.Image.FilePath, first.Image.Width, first.Image.IndexInData), "/mnt/1.jpg 4464 -1");
  EXPECT_EQ(Values(first.StartTimeStamp.Year, first.StartTimeStamp.Millisecond, first.MainColor),
            Values(1970, 250, 0xFEFEFC00));
  EXPECT_EQ(Values(second.Image.FilePath, second.CategoryType), "null 0");
}

TEST(ConveyorEvents, Belts) {
  EventContext event = Notification();
  event.Common.EventID = 77;
  static const char data[] = R"({"RuleID":3,"Objects":[{"ObjectID":4}],"SceneImage":{"FilePath":"f"}})";
  const auto emptied = Structure<DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO>(1100, event, data);
  EXPECT_EQ(Values(emptied->RuleID, emptied->Objects[0].ObjectID, emptied->SceneImage.FilePath), "3 4 f");
  EXPECT_EQ(Structure<DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO>(1094, event, data)->EventID, 77);
  const auto belt = Structure<DEV_EVENT_CONVEYOR_BELT_STATUS_INFO>(
      1105, event, R"({"CoalData":0.5,"RuleType":["NthToSth","Other","StopToMove"]})");
  EXPECT_EQ(Values(belt->CoalData, belt->StatusType, belt->RuleTypeNum, belt->RuleType[0], belt->RuleType[2]),
            "0.5 2 3 2 4");
  EXPECT_EQ(Structure<DEV_EVENT_CONVEYOR_BELT_STATUS_INFO>(1105, event, R"({"StatusType":0})")->StatusType, 0);
}
