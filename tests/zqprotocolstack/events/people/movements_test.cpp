#include "zqprotocolstack/events/people/movements.h"

#include "zqprotocolstack/events/check_event.h"

TEST(MovementEvents, Following) {
  const auto tail = Structure<DEV_EVENT_TAIL_INFO>(10, R"({"RealUTC":3600,"Object":{"ObjectID":8}})");
  EXPECT_EQ(Values(tail->Object.ObjectID, tail->RealUTC.Hour, tail->Pictures[0].EncryptKey, tail->Pictures[0].Width),
            "8 1 key 0");
}

TEST(MovementEvents, Riot) {
  const auto crowd =
      Structure<DEV_EVENT_RIOTER_DETECTION_INFO>(11, R"({"SourceID":"s","Objects":)" + ListOf(20, "{}") + "}");
  EXPECT_EQ(Values(crowd->ObjectsNum, crowd->SourceID, crowd->HasSceneImage, crowd->SceneImage->IndexInData),
            "16 s 0 -1");
}

TEST(MovementEvents, Fight) {
  const auto fight =
      Structure<DEV_EVENT_FIGHT_INFO>(14, R"({"ActionType":"SingleFight","HumanImage":{"IndexInData":1},"FaceImage":{},
                     "HumanAttributes":{"CoatType":1,"MaskColor":"Red"}})");
  EXPECT_EQ(Values(fight->ActionType, fight->HumanImageIndexInData, fight->FaceImageIndexInData), "2 1 -1");
  EXPECT_EQ(Values(fight->HumanAttributes->CoatType, fight->HumanAttributesEx->MaskColor), "1 5");
  EXPECT_FALSE(fight->FaceAttributes);
}

TEST(MovementEvents, Running) {
  const auto run = Structure<DEV_EVENT_RUN_INFO>(274, R"({"Type":"abruptspeedup","Speed":1.5,"SourceIndex":2})");
  EXPECT_EQ(Values(run->Type, run->Speed, run->SourceIndex, run->SceneImage->IndexInData), "1 1.5 2 -1");
  const auto back = Structure<DEV_EVENT_RETROGRADE_INFO>(275, R"({"Track":[[1,2]],"Direction":[[3,4],[5,6]]})");
  EXPECT_EQ(Values(back->Track.Num, back->Direction.Num, back->DetectRegion.Num), "1 2 0");
}

TEST(MovementEvents, Climbing) {
  const auto climb = Structure<DEV_EVENT_IVS_CLIMB_INFO>(296, R"({"DetectLine":[[10,20],[30]],"Count":4})");
  EXPECT_EQ(Values(climb->DetectLine.Num, climb->DetectLine.Points[0].y, climb->Count, climb->PictureIndex,
                   climb->SceneImage.IndexInData, climb->PicturesNum),
            "1 20 4 2 -1 2");
}

TEST(MovementEvents, Tumble) {
  const auto tumble = Structure<DEV_EVENT_TUMBLE_DETECTION_INFO>(
      375, R"({"Object":{"ObjectID":4},"HumanAttributes":{"CoatType":1},"DetectRegion":)" + ListOf(25, "[1,2]") + "}");
  EXPECT_EQ(Values(tumble->ObjectID, tumble->SceneImage.IndexInData, tumble->HumanImageIndexInData,
                   tumble->HumanAttributes->CoatType, tumble->DetectRegionNum),
            "4 -1 -1 1 20");
}

TEST(MovementEvents, ThrownObjects) {
  const auto violent =
      Structure<DEV_EVENT_VIOLENT_THROW_DETECTION_INFO>(637, R"({"RegionName":"hall","SceneImage":{"FilePath":"s"}})");
  EXPECT_EQ(Values(violent->RegionName, violent->SceneImage.FilePath, violent->SceneImage.IndexInData), "hall s -1");
  const auto toss = Structure<DEV_EVENT_HIGH_TOSS_DETECTION_INFO>(
      653, R"({"Objects":[{"Action":"Move","ObjectType":"Package","StartPoint":{"BoxInfo":"b"},"Center":[5]}],
                      "IsGlobalScene":true,"GroupID":-2,"DetectRegion":[[1,2],[3],[4,5]]})");
  EXPECT_EQ(Values(toss->Objects[0].Action, toss->Objects[0].ObjectType, toss->Objects[0].StartPoint.BoxInfo,
                   toss->Objects[0].Center.x, toss->IsGlobalScene, toss->GroupID, toss->DetectRegionNum,
                   toss->DetectRegion[1].x),
            "2 13 b 0 1 -2 2 4");
}
