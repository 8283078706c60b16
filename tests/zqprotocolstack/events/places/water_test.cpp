/*
 * Checks the events about water: floating objects, ships, levels, colours, wading and gates.
 * Structure receives an event number and a JSON text, and adds the values of its event context.
 * The cases look mainly at lists of points, which are cut at different lengths, and at images that
 * may be absent.
 */
#include "zqprotocolstack/events/places/water.h"

#include "zqprotocolstack/events/check_event.h"

TEST(WaterEvents, Surface) {
  const auto floating = Structure<DEV_EVENT_FLOATING_OBJECT_DETECTION_INFO>(
      599, R"({"EventType":"Alarm","CurrentRatio":0.5,"Mask":{"ColNum":4},"DetectSenceType":"Bubble","Count":6,
          "SourceDevice":"d","Objects":[{"ObjectID":5}]})");
  // Repeat and the picture count are not in the text; they come from the event context, and 258 is
  // kept whole here.
  EXPECT_EQ(Values(floating->EventType, floating->CurrentRatio, floating->Mask.ColNum, floating->DetectSenceType,
                   floating->Count, floating->SourceDevice, floating->Objects[0].ObjectID,
                   floating->OriginalImage.IndexInData, floating->Repeat, floating->PicturesNum),
            "2 0.5 4 2 6 d 5 -1 258 2");
  const auto ship = Structure<DEV_EVENT_SHIP_DETECTION_INFO>(
      600, R"({"Direction":"Disappear","Action":"Cross","ExistShip":true,"Track":[[1,2]],"Object":{"ObjectID":5},
          "Tracks":[[[1,2]],)" +
               ListOf(25, "[3,4]") + "]}");
  // Each track has its own limit: the second has 25 points and keeps 20, so index 19 is its last.
  EXPECT_EQ(Values(ship->Direction, ship->ShipAction, ship->Action, ship->ExistShip, ship->Track.Num,
                   ship->Object.ObjectID, ship->TracksNum, ship->Tracks[1].Num, ship->Tracks[1].Points[19].y),
            "4 2 2 1 1 5 2 20 4");
  const auto level = Structure<DEV_EVENT_WATER_LEVEL_DETECTION_INFO>(
      605, R"({"WaterRuler":{"RulerColor":"Red","WaterLevel":1.5,"LowLevel":0.5},"ObjectUUID":"u","Manual":1})");
  // HighLevel is missing between its two neighbours and must read 0 without shifting them.
  EXPECT_EQ(Values(level->WaterRuler.RulerColor, level->WaterRuler.WaterLevel, level->WaterRuler.HighLevel,
                   level->WaterRuler.LowLevel, level->ObjectUUID, level->Manual),
            "2 1.5 0 0.5 u 1");
}

TEST(WaterEvents, Stage) {
  using Stage = DEV_EVENT_WATER_STAGE_MONITOR_INFO;

  // TypeOf looks the event number up from the structure, so this case does not repeat it.
  const auto r =
      Structure<Stage>(TypeOf<Stage>, R"({"SceneType":7,"Mark":1.5,"CrossPoint":[3,4],"Mask":{"Length":5}})");
  // SceneType 7 is not accepted and becomes 0.
  EXPECT_EQ(Values(r->SceneType, r->Mark, r->CrossPoint.y, r->Mask.Length), "0 1.5 4 5");
}

TEST(WaterEvents, Colours) {
  const auto water = Structure<DEV_EVENT_WATER_COLOR_DETECTION_INFO>(
      867, R"({"WaterColor":"Blue","UTC":86400,"DetectRegion":[[1,2]],"SceneImage":{"Length":3}})");
  // The time is kept as plain seconds here. Just the scene image was sent, so the original image
  // keeps index -1.
  EXPECT_EQ(Values(water->WaterColor, water->UTCSeconds, water->DetectRegion[0].y, water->OriginalImage.IndexInData,
                   water->SceneImage.Length),
            "14 86400 2 -1 3");
  const auto wading =
      Structure<DEV_EVENT_WADING_DETECTION_INFO>(1135, R"({"DetectRegion":)" + ListOf(25, "[1,2]") + "}");
  // One list fills two fields: DetectRegion is cut to 20 points, while WholeRegion keeps all 25.
  // Code that needs the full outline has to use the second.
  EXPECT_EQ(Values(wading->DetectRegionNum, wading->WholeRegionNum, wading->WholeRegion[24].y), "20 25 2");
}

TEST(WaterEvents, Gate) {
  const auto gate = Structure<DEV_EVENT_GATE_HEIGHT_DETECTION_INFO>(1142, R"({"GateHeight":2.5})");
  EXPECT_EQ(Values(gate->GateHeight, gate->SceneImage.IndexInData), "2.5 -1");
}
