#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/people/faces.h"
#include "zqprotocolstack/stream/people/movements.h"
#include "zqprotocolstack/stream/people/wards.h"
#include "zqprotocolstack/stream/places/stations.h"
#include "zqprotocolstack/stream/places/water.h"
#include "zqprotocolstack/stream/scenes/objects.h"
#include "zqprotocolstack/stream/scenes/picture_and_sound.h"
#include "zqprotocolstack/stream/traffic/car_parks.h"
#include "zqprotocolstack/stream/vehicles/driving.h"
#include "zqprotocolstack/stream/works.h"

TEST(WatchedScenes, Motion) {
  const auto motion = Structure<VideoMotionInfo>("VideoMotionInfo", R"("Id":4,"Region":[3,-1])");
  EXPECT_EQ(Values(motion.Id, motion.RowNum, motion.ColumnNum, motion.Region[0][1].value, motion.Region[0][2].value,
                   motion.Region[1][31].value),
            "4 2 22 1 0 1");
  EXPECT_EQ(Structure<VideoMotionInfo>("VideoMotionInfo", "\"Region\":" + ListOf(40, "1")).RowNum, 32);
  const auto smoke = Structure<SmokingDetect>("SmokingDetect", R"("DetectRegion":[[1,2],[3],null,[4,5]],"UserName":"u",
      "Object":{"ObjectID":6})");
  EXPECT_EQ(Values(smoke.DetectRegionNum, smoke.DetectRegion[1].x, smoke.UserName, smoke.Object.ObjectID,
                   smoke.SceneImage.IndexInData),
            "2 4 u 6 -1");
  const auto sound = Structure<SmartSoundDetect>("SmartSoundDetect", R"("Type":"AudioScream","GroupID":3)");
  EXPECT_EQ(Values(sound.Type, sound.GroupID, sound.alarmChannel), "5 3 -1");
}

TEST(WatchedScenes, Objects) {
  const struct {
    std::string data;
    const char* values;
  } cases[] = {{R"("Object":{"ObjectID":1},"Objects":[{"ObjectID":2},{"ObjectID":3}])", "1 2 2"},
               {R"("Object":{"ObjectID":1})", "1 1 1"},
               {"\"Objects\":" + ListOf(120, "{\"ObjectID\":2}"), "2 100 2"},
               {"\"Level\":3", "0 0 0"}};
  for (const auto& c : cases) {
    const auto gas = Large<GasTankDetection>("GasTankDetection", c.data);
    EXPECT_EQ(Values(gas->Object.ObjectID, gas->ObjectsNum, gas->Objects[0].ObjectID), c.values);
    EXPECT_EQ(gas->Level, -1);
  }
  const auto things =
      Large<HighTossDetection>("HighTossDetection", R"("Objects":[{"Action":"Remove","ObjectType":"Smoke"}])");
  EXPECT_EQ(Values(things->ObjectsNum, things->Objects[0].Action, things->Objects[0].ObjectType), "1 4 4");
  const auto suits = Large<WorkSuitFeatureAbstract>("WorkSuitFeatureAbstract", R"("Infos":[{"FailedCnt":2,
      "FailedSourceUID":["a","b"],"Errcodes":[5,6]}])");
  const WorkSuitFeatures& suit = suits->Infos[0];
  EXPECT_EQ(Values(suits->InfosNum, suit.FailedCnt, suit.FailedSourceUID[1], suit.Errcodes[0], suit.Errcodes[1]),
            "1 2 b 5 0");
  const auto library = Large<ExperienceFeatureAbstract>("ExperienceFeatureAbstract", R"("info":{"GroupID":"g",
      "FailedPicDetails":[{"ErrCode":3}],"SuccessPicDetails":[{},{"BigID":"b"}]})");
  EXPECT_EQ(Values(library->GroupID, library->FailedPicDetails[0].ErrCode, library->SuccessPicDetailsNum,
                   library->SuccessPicDetails[1].BigID),
            "g 3 2 b");
}

TEST(Body, Traits) {
  const auto trait = Structure<HumanTrait>("HumanTrait", R"("ObjectUUID":{"uuid":"u"},"UniqueID":5000000000,
      "FaceAttributes":{"Eye":2,"Glass":1,"Age":30.5},"HumanAttributes":{"Age":40,"Mask":2})");
  EXPECT_EQ(
      Values(trait.uuid, trait.UniqueID, trait.FaceAttributes.Eye, trait.FaceAttributes.Glass, trait.FaceAttributes.Age,
             trait.FaceAttributes.Angle[0], trait.HumanAttributes.Age, trait.HumanAttributesEx.Mask),
      "u 5000000000 3 2 -1 0 40 2");
  EXPECT_EQ(Structure<HumanTrait>("HumanTrait", R"("FaceAttributes":{"Angle":45})").FaceAttributes.Angle[2], 999);
  const auto heat =
      Structure<AnatomyTempDetect>("AnatomyTempDetect", R"("ManTempInfo":{"HighTemp":38.5,"IsOverTemp":true,
      "TherBoundingBox":[1,2,3,4],"Sex":"Woman"})")
          .ManTempInfo;
  EXPECT_EQ(Values(heat.HighTemp, heat.IsOverTemp, heat.TherBoundingBox.bottom, heat.Sex, heat.IndexInData),
            "38.5 1 4 2 -1");
  const auto phone = Structure<AnatomyTempDetectToPhone>("AnatomyTempDetectToPhone", R"("TempType":2,"TempUnit":3)");
  EXPECT_EQ(Values(phone.TempType, phone.TempUnit), "3 0");
}

TEST(Animals, Counts) {
  const auto wild = Large<AnimalDetection>("AnimalDetection", R"("Class":"Traffic","DetectionSceneType":"BirdScene",
      "ObjectsStatistics":{"AnimalsAmount":40,"AnimalTypes":)" + ListOf(40, "{\"ObjectID\":3}") +
                                                                  R"(},"ObjectList":)" +
                                                                  ListOf(70, R"({"Point":[1,2],"ObjectNumber":4})"));
  EXPECT_EQ(Values(wild->Class, wild->DetectionSceneType, wild->AnimalsAmount, wild->AnimalTypes[31].ObjectID,
                   wild->ObjectListNum, wild->ObjectList[63].Point.y, wild->ObjectList[63].ObjectNumber),
            "2 2 40 3 64 2 4");
  const auto farm = Large<BreedDetection>("BreedDetection", R"("BreedStallTemp":20.5,"Objects":[{"ObjectWeight":90}])");
  EXPECT_EQ(Values(farm->BreedStallTemp, farm->ObjectsNum, farm->Objects[0].ObjectWeight), "20.5 1 90");
}

TEST(StreetScenes, Parking) {
  const auto street =
      Large<CityMotorParking>("CityMotorParking", R"("DetectRegion":[[1,2],[3],[5,6]],"PtzPosition":[1,2],
      "DetectRegionNumber":7,"Objects":[{"ObjectID":8}])");
  EXPECT_EQ(Values(street->DetectRegionNum, street->DetectRegion[1].y, street->HasPtzPosition, street->PtzPosition[0],
                   street->Status, street->DetectRegionNumber, street->Objects[0].ObjectID),
            "2 6 0 0 1 7 8");
  EXPECT_EQ(Large<CityMotorParking>("CityMotorParking", "\"PtzPosition\":[1,2,3.5]")->PtzPosition[2], 3.5);
  const auto lots = Large<ParkingLotStatusDetection>("ParkingLotStatusDetection", R"("Class":"Traffic","ParkingStatus":
      [{"Name":"a","ParkedNumber":3,"ChangeStatus":2},{"ChangeStatus":"1"}])");
  EXPECT_EQ(Values(lots->Class, lots->ParkingStatus[0].ParkedNumber, lots->ParkingStatus[0].ChangeStatus,
                   lots->ParkingStatus[1].ChangeStatus),
            "6 3 2 -1");
  const auto hidden = Large<BlindSpotDetection>("BlindSpotDetection", R"("ObjectInfo":[{"LateralDistance":1.5,
      "Object":{"ObjectID":4}}])");
  EXPECT_EQ(Values(hidden->ObjectInfo[0].LateralDistance, hidden->ObjectInfo[0].Object.ObjectID), "1.5 4");
}

TEST(Water, Measurements) {
  const auto level =
      Structure<WaterLevelDetection>("WaterLevelDetection", R"("Name":"n","EventID":3,"EventType":"Alarm",
      "WaterRuler":{"RulerColor":"Red","LowLevel":1.5,"HighLevel":null},"DetectMethod":4)");
  EXPECT_EQ(Values(level.Name, level.Index, level.EventID, level.EventType, level.WaterRuler.RulerColor,
                   level.WaterRuler.HighLevel, level.WaterRuler.LowLevel, level.DetectMethod),
            "n 9 3 2 2 0 1.5 4");
  const auto quality = Structure<WaterQualityDetection>("WaterQualityDetection", R"("UploadInfo":{"Chl-a":1.5,"TSI":2.5,
      "BlackSmellyLevel":"Heavy"},"AlarmType":["PH","?","TSI"])");
  EXPECT_EQ(Values(quality.UploadInfo.ChlA, quality.UploadInfo.TSI, quality.UploadInfo.BlackSmellyLevel,
                   quality.AlarmTypeNum, quality.AlarmType[0], quality.AlarmType[1], quality.AlarmType[2]),
            "1.5 2.5 3 3 2 0 16");
  const auto speed =
      Structure<WaterSpeedDetection>("WaterSpeedDetection", R"("WaterSpeed":[{"Speed":1.5,"EndPoint":[2,3],
      "PhysicalCoordinates":[4,5,6]}],"OriginalImage":{"Length":7},"WaterFlow":{"SecSpeedValue":8.5})");
  EXPECT_EQ(
      Values(speed.WaterSpeed[0].Speed, speed.WaterSpeed[0].EndPoint.y, speed.WaterSpeed[0].PhysicalCoordinates[2],
             speed.OriginalImage.Length, speed.SceneImage.IndexInData, speed.SecSpeedValue),
      "1.5 3 6 7 -1 8.5");
}
