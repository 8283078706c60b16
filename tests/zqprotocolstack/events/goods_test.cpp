/*
 * Checks the records for goods, conveyor belts, stations and stacks. Each test builds a
 * notification, lets Structure combine it with a JSON text, and compares the result as one string.
 * The expected values show which members come from the JSON and which from the notification, and
 * where long lists are cut.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/places/banks.h"
#include "zqprotocolstack/events/places/farms.h"
#include "zqprotocolstack/events/places/shops.h"
#include "zqprotocolstack/events/places/stations.h"
#include "zqprotocolstack/events/places/waste.h"
#include "zqprotocolstack/events/places/water.h"
#include "zqprotocolstack/events/works/conveyors.h"

TEST(GoodsEvents, Goods) {
  EventContext event = Notification();
  const auto note = Structure<DEV_EVENT_ANTI_COUNTERFEIT_INFO>(
      1081, event, R"({"DetectRegion":[[1,2],[3],[7,8]],"Action":"Appear","EventSeq":5,"Object":{"ObjectID":6}})");
  // The text from the JSON goes to DataAction, while Action keeps the notification's own 2. The
  // point [3] is dropped, so [7,8] is region point 1.
  EXPECT_EQ(Values(note->DetectRegionNum, note->DetectRegion[1].y, note->DataAction, note->Action, note->EventSeq,
                   note->Object.ObjectID, note->SceneImage.IndexInData),
            "2 8 Appear 2 5 6 -1");
  const auto fish = Structure<DEV_EVENT_FISH_STATE_DETECTION_INFO>(
      1093, event, R"({"LowFish":-2,"UserName":"u","Objects":)" + ListOf(10, R"({"ObjectID":7})") + "}");
  // Ten objects are sent and eight kept, so index 7 is the last.
  EXPECT_EQ(Values(fish->LowFish, fish->UserName, fish->ObjectsNum, fish->Objects[7].ObjectID), "-2 u 8 7");
  const auto cigarettes = Structure<DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO>(
      1104, event,
      R"({"Class":"Normal","EventID":4,"UTC":3600,"CigaretteCase":)" +
          ListOf(60, R"({"CigaretteType":"t","CigaretteNum":9})") + "}");
  // UTC is split into calendar members: 3600 seconds is hour 1. The 60 cases are cut to 50.
  EXPECT_EQ(Values(cigarettes->Class, cigarettes->EventID, cigarettes->UTC.Hour, cigarettes->CigaretteCaseNum,
                   cigarettes->CigaretteCase[49].CigaretteNum),
            "7 4 1 50 9");
  const auto bag = Structure<DEV_EVENT_GARBAGE_PLASTICBAG_INFO>(
      1113, event, R"({"DetectRegion":[[70000,3]],"PresetName":"p","SourceID":"s","Objects":[{"ObjectID":1}]})");
  // Coordinates keep only their low 16 bits: 70000 - 65536 = 4464.
  EXPECT_EQ(Values(bag->DetectRegion[0].x, bag->PresetName, bag->SourceID, bag->ObjectsNum), "4464 p s 1");
  const auto gate = Structure<DEV_EVENT_GATE_HEIGHT_DETECTION_INFO>(1142, event, R"({"GateHeight":2.5})");
  EXPECT_EQ(Values(gate->GateHeight, gate->SceneImage.IndexInData), "2.5 -1");
}

TEST(GoodsEvents, Belts) {
  EventContext event = Notification();
  event.Common.EventID = 77;
  static const char data[] = R"({"RuleID":3,"Objects":[{"ObjectID":4}],"SceneImage":{"FilePath":"f"}})";
  const auto emptied = Structure<DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO>(1100, event, data);
  EXPECT_EQ(Values(emptied->RuleID, emptied->Objects[0].ObjectID, emptied->SceneImage.FilePath), "3 4 f");
  // The JSON has no EventID, so the 77 set in the notification's Common must arrive.
  EXPECT_EQ(Structure<DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO>(1094, event, data)->EventID, 77);
  const auto belt = Structure<DEV_EVENT_CONVEYOR_BELT_STATUS_INFO>(
      1105, event, R"({"CoalData":0.5,"RuleType":["NthToSth","Other","StopToMove"]})");
  // An unknown rule name keeps its place in the list, so "Other" still counts and StopToMove stays
  // at index 2. StatusType was not sent and defaults to 2.
  EXPECT_EQ(Values(belt->CoalData, belt->StatusType, belt->RuleTypeNum, belt->RuleType[0], belt->RuleType[2]),
            "0.5 2 3 2 4");
  // A StatusType of 0 that was sent must not be replaced by the default of 2.
  EXPECT_EQ(Structure<DEV_EVENT_CONVEYOR_BELT_STATUS_INFO>(1105, event, R"({"StatusType":0})")->StatusType, 0);
}

TEST(GoodsEvents, Station) {
  EventContext event = Notification();
  // The three types share one structure and must be read alike.
  for (const uint32_t type : {786, 788, 790}) {
    const auto pram = Structure<DEV_EVENT_PRAM_DETECTION_INFO>(
        type, event,
        R"({"Class":"Prison","RuleID":2,"PresetID":3,"DetectRegion":[[10,20],null,[5],[7,8,9]],"Objects":)" +
            ListOf(200, R"({"ObjectID":4})") + "}");
    // null and [5] are no points and are dropped. [7,8,9] is accepted with its first two numbers,
    // so it becomes point 1 and y is 8. 200 objects are cut to 128.
    EXPECT_EQ(Values(pram->Class, pram->RuleID, pram->PresetID, pram->DetectRegionNum, pram->DetectRegion[1].y,
                     pram->ObjectsNum, pram->Objects[127].ObjectID),
              "8 2 3 2 8 128 4");
  }
}

TEST(GoodsEvents, Stacks) {
  EventContext event = Notification();
  const auto stack = Structure<DEV_EVENT_DEPOSIT_DETECTION_INFO>(
      615, event, R"({"SceneType":2,"MaskInfo":{"Length":5},"DetectRegion":[[1,2]],"RegionName":"r"})");
  // SceneType takes a name, so the number 2 gives -1. The mask's length is lifted out of MaskInfo
  // into a member of the record itself.
  EXPECT_EQ(Values(stack->SceneType, stack->MaskLength, stack->DetectRegion.Num, stack->RegionName,
                   stack->ImageInfo.IndexInData, stack->FileInfo.GroupID),
            "-1 5 1 r -1 0");
  const auto scale = Structure<DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO>(
      617, event,
      R"({"FruitImage":{"FilePath":"f"},"Candidates":[{"Type":27,"Similarity":90},{"Type":28},{"Type":-1}]})");
  // 27 is accepted as a Type, while 28 and -1 become 0. Such candidates are not dropped: the count
  // stays 3.
  EXPECT_EQ(Values(scale->CandidatesNum, scale->Candidates[0].Type, scale->Candidates[0].Similarity,
                   scale->Candidates[1].Type, scale->Candidates[2].Type, scale->FruitImage.FilePath),
            "3 27 90 0 0 f");
}
