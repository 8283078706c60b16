/*
 * Decodes water measurements and animal sightings and compares the results. The water cases look
 * at nested objects, at keys that differ from the field names and at null or unknown input, the
 * animal ones mainly at lists longer than their arrays.
 */
#include "zqprotocolstack/stream/places/water.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamWater, Measurements) {
  const auto level =
      Structure<WaterLevelDetection>("WaterLevelDetection", R"("Name":"n","EventID":3,"EventType":"Alarm",
      "WaterRuler":{"RulerColor":"Red","LowLevel":1.5,"HighLevel":null},"DetectMethod":4)");
  // HighLevel is null and reads as 0, while its neighbour LowLevel is still taken.
  EXPECT_EQ(Values(level.Name, level.Index, level.EventID, level.EventType, level.WaterRuler.RulerColor,
                   level.WaterRuler.HighLevel, level.WaterRuler.LowLevel, level.DetectMethod),
            "n 9 3 2 2 0 1.5 4");
  const auto quality = Structure<WaterQualityDetection>("WaterQualityDetection", R"("UploadInfo":{"Chl-a":1.5,"TSI":2.5,
      "BlackSmellyLevel":"Heavy"},"AlarmType":["PH","?","TSI"])");
  // The key "Chl-a" fills ChlA. An unknown AlarmType keeps its place as 0, so the count is 3 and
  // TSI stays at index 2.
  EXPECT_EQ(Values(quality.UploadInfo.ChlA, quality.UploadInfo.TSI, quality.UploadInfo.BlackSmellyLevel,
                   quality.AlarmTypeNum, quality.AlarmType[0], quality.AlarmType[1], quality.AlarmType[2]),
            "1.5 2.5 3 3 2 0 16");
  const auto speed =
      Structure<WaterSpeedDetection>("WaterSpeedDetection", R"("WaterSpeed":[{"Speed":1.5,"EndPoint":[2,3],
      "PhysicalCoordinates":[4,5,6]}],"OriginalImage":{"Length":7},"WaterFlow":{"SecSpeedValue":8.5})");
  // SecSpeedValue is lifted out of WaterFlow. Only OriginalImage is sent, so SceneImage keeps
  // index -1.
  EXPECT_EQ(
      Values(speed.WaterSpeed[0].Speed, speed.WaterSpeed[0].EndPoint.y, speed.WaterSpeed[0].PhysicalCoordinates[2],
             speed.OriginalImage.Length, speed.SceneImage.IndexInData, speed.SecSpeedValue),
      "1.5 3 6 7 -1 8.5");
}

TEST(StreamWater, Animals) {
  const auto wild = Large<AnimalDetection>("AnimalDetection", R"("Class":"Traffic","DetectionSceneType":"BirdScene",
      "ObjectsStatistics":{"AnimalsAmount":40,"AnimalTypes":)" + ListOf(40, "{\"ObjectID\":3}") +
                                                                  R"(},"ObjectList":)" +
                                                                  ListOf(70, R"({"Point":[1,2],"ObjectNumber":4})"));
  // AnimalsAmount stays 40 as reported although index 31 is the last type checked, and the 70
  // objects are cut to 64. Class "Traffic" reads as 2 here but as 6 in CongestionDetection, so the
  // enumeration numbers depend on the event.
  EXPECT_EQ(Values(wild->Class, wild->DetectionSceneType, wild->AnimalsAmount, wild->AnimalTypes[31].ObjectID,
                   wild->ObjectListNum, wild->ObjectList[63].Point.y, wild->ObjectList[63].ObjectNumber),
            "2 2 40 3 64 2 4");
  const auto farm = Large<BreedDetection>("BreedDetection", R"("BreedStallTemp":20.5,"Objects":[{"ObjectWeight":90}])");
  EXPECT_EQ(Values(farm->BreedStallTemp, farm->ObjectsNum, farm->Objects[0].ObjectWeight), "20.5 1 90");
}
