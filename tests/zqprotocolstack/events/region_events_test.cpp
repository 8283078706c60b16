/*
 * Checks events about regions and about movement through them. Each test builds one event context
 * and gives it to Structure with one JSON text after another, so every structure draws its
 * pictures from the same notification. The cases compare how points, tracks and nested values are
 * stored.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/movements.h"
#include "zqprotocolstack/events/places/banks.h"
#include "zqprotocolstack/events/scenes/crossings.h"
#include "zqprotocolstack/events/scenes/objects.h"
#include "zqprotocolstack/events/scenes/regions.h"

TEST(RegionEvents, Regions) {
  EventContext event = Notification();
  const auto paste = Structure<DEV_EVENT_PASTE_INFO>(
      4, event, R"({"DetectRegion":[[1,2],[3],[5,6]],"SpecialRegion":"RegularBlink","Class":"SmokeFire","Count":4})");
  EXPECT_EQ(Values(paste->DetectRegion.Num, paste->DetectRegion.Points[1].y, paste->SpecialRegion, paste->Class),
            "2 6 2 75");
  // The text has no pictures; both of them, and the width of 30, come from the context.
  EXPECT_EQ(Values(paste->Pictures[0].Width, paste->PicturesNum, paste->Count), "30 2 4");

  const auto left =
      Structure<DEV_EVENT_PRESERVATION_INFO>(8, event, R"({"Objects":)" + ListOf(130, R"({"Speed":3})") + "}");
  // This structure stores the scene image's index as a plain field, with -1 for no image. Objects
  // are cut from 130 to 128.
  EXPECT_EQ(Values(left->SceneImageIndexInData, left->ObjectsNum, left->Objects[127].Speed), "-1 128 3");

  const auto tail = Structure<DEV_EVENT_TAIL_INFO>(10, event, R"({"RealUTC":3600,"Object":{"ObjectID":8}})");
  // The picture key arrives here too, but the width reads 0, although the same notification gives
  // 30 for the paste event.
  EXPECT_EQ(Values(tail->Object.ObjectID, tail->RealUTC.Hour, tail->Pictures[0].EncryptKey, tail->Pictures[0].Width),
            "8 1 key 0");
}

TEST(RegionEvents, Movements) {
  EventContext event = Notification();
  const auto run = Structure<DEV_EVENT_RUN_INFO>(274, event, R"({"Type":"abruptspeedup","Speed":1.5,"SourceIndex":2})");
  // SceneImage is a pointer that can be read even without an image in the text; index -1 marks the
  // absence.
  EXPECT_EQ(Values(run->Type, run->Speed, run->SourceIndex, run->SceneImage->IndexInData), "1 1.5 2 -1");
  const auto back = Structure<DEV_EVENT_RETROGRADE_INFO>(275, event, R"({"Track":[[1,2]],"Direction":[[3,4],[5,6]]})");
  EXPECT_EQ(Values(back->Track.Num, back->Direction.Num, back->DetectRegion.Num), "1 2 0");
  const auto inside = Structure<DEV_EVENT_INREGION_INFO>(276, event, R"({"Tracks":[null,[[1,2],[3,4]]]})");
  // A null track keeps its place with no points, unlike a malformed point, which is dropped. The
  // second track therefore stays at index 1.
  EXPECT_EQ(Values(inside->TracksNum, inside->Tracks[0].Num, inside->Tracks[1].Points[1].x), "2 0 3");
  const auto taken = Structure<DEV_EVENT_TAKENAWAY_INFO>(
      277, event, R"({"PresetID":5,"PresetName":"door","Extension":{"EventLongID":"e1"}})");
  // EventLongID is lifted out of the nested Extension object.
  EXPECT_EQ(Values(taken->PresetID, taken->PresetName, taken->EventLongID, taken->Pictures[0].Path), "5 door e1 a.jpg");
  const auto fence = Structure<DEV_EVENT_CROSSFENCE_INFO>(287, event, R"({"Direction":"righttoleft","PresetID":7})");
  EXPECT_EQ(Values(fence->Direction, fence->PresetID, fence->PicturesNum), "1 7 2");
}
