#include "zqprotocolstack/events/places/water.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/places/stations.h"

TEST(WaterEvents, Surface) {
  EventContext event = Notification();
  const auto floating = Structure<DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO>(
      599, event,
      R"({"EventType":"Alarm","CurrentRatio":0.5,"Mask":{"ColNum":4},"DetectSenceType":"Bubble","Count":6,
          "SourceDevice":"d","Objects":[{"ObjectID":5}]})");
  EXPECT_EQ(Values(floating->EventType, floating->CurrentRatio, floating->Mask.ColNum, floating->DetectSenceType,
                   floating->Count, floating->SourceDevice, floating->Objects[0].ObjectID,
                   floating->OriginalImage.IndexInData, floating->Repeat, floating->PicturesNum),
            "2 0.5 4 2 6 d 5 -1 258 2");
  const auto ship = Structure<DEV_EVENT_SHIP_DETECTION_INFO>(
      600, event,
      R"({"Direction":"Disappear","Action":"Cross","ExistShip":true,"Track":[[1,2]],"Object":{"ObjectID":5},
          "Tracks":[[[1,2]],)" +
          ListOf(25, "[3,4]") + "]}");
  EXPECT_EQ(Values(ship->Direction, ship->ShipAction, ship->Action, ship->ExistShip, ship->Track.Num,
                   ship->Object.ObjectID, ship->TracksNum, ship->Tracks[1].Num, ship->Tracks[1].Points[19].y),
            "4 2 2 1 1 5 2 20 4");
  const auto level = Structure<DEV_EVENT_WATER_LEVEL_DETECTION_INFO>(
      605, event, R"({"WaterRuler":{"RulerColor":"Red","WaterLevel":1.5,"LowLevel":0.5},"ObjectUUID":"u","Manual":1})");
  EXPECT_EQ(Values(level->WaterRuler.RulerColor, level->WaterRuler.WaterLevel, level->WaterRuler.HighLevel,
                   level->WaterRuler.LowLevel, level->ObjectUUID, level->Manual),
            "2 1.5 0 0.5 u 1");
}

TEST(AirplaneEvents, Apron) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_AIRPLANE_DETECT_INFO>(
      601, event,
      R"({"GuideLine":[[1,2],[3,4]],"StopLine":[[[5,6]],[[7,8],[9,10]]],"AirPlaneState":"GuideOut","AirPlaneID":11,
          "Rect":[1,2,3,4]})");
  EXPECT_EQ(Values(r->GuideLine.Points[1].y, r->StopLineNum, r->StopLine[0].Points[1].x, r->StopLine[1].Points[1].x,
                   r->AirPlaneState, r->AirPlaneID, r->Rect.bottom),
            "4 2 0 9 18 11 4");
}

TEST(WaterEvents, Stage) {
  using Stage = DEV_EVENT_WATER_STAGE_MONITOR_INFO;
  EventContext event = Notification();
  const auto r =
      Structure<Stage>(TypeOf<Stage>, event, R"({"SceneType":7,"Mark":1.5,"CrossPoint":[3,4],"Mask":{"Length":5}})");
  EXPECT_EQ(Values(r->SceneType, r->Mark, r->CrossPoint.y, r->Mask.Length), "0 1.5 4 5");
}
