#include "zqprotocolstack/events/scenes/regions.h"

#include "zqprotocolstack/events/check_event.h"

TEST(RegionEvents, Stay) {
  const std::string object = R"({"Image":{"FilePath":"/mnt/1.jpg"}})";
  const std::string data = R"({"Class":"SmokeFire","DetectRegion":[[1,2],[3],[5,6]],"BoatObjects":[{"Action":"Stay",
      "Boat":{"Direction":3,"Speed":9}}],"Object":)" +
                           object + ",\"Objects\":" + ListOf(40, object) + "}";
  const auto r = Structure<DEV_EVENT_STAY_INFO>(6, data);
  EXPECT_EQ(Values(r->Common.Channel, r->Action, r->Class, r->SourceIndex, r->SceneImage.IndexInData), "3 2 75 -1 -1");
  EXPECT_EQ(Values(r->ObjectsNum, r->Objects[31].Image.FilePath), "32 /mnt/1.jpg");
  EXPECT_EQ(Values(r->DetectRegion.Num, r->DetectRegion.Points[1].x), "2 5");
  EXPECT_EQ(Values(r->PicturesNum, r->Pictures[0].Path), "2 a.jpg");
  EXPECT_EQ(Values(r->BoatObjectsNum, r->BoatObjects[0].Action, r->BoatObjects[0].Direction, r->BoatObjects[0].Speed),
            "1 3 0 9");
  EXPECT_EQ(r->LinkInfo.LinkRealUTC.Year, 0);
}

TEST(RegionEvents, Movements) {
  const auto wander = Structure<DEV_EVENT_WANDER_INFO>(
      7, R"({"Tracks":[null,[[1,1],[2,3]]],"Postion":[1,2],"CurChannelVFOV":6,"SceneImage":{"Width":5}})");
  EXPECT_EQ(Values(wander->TracksNum, wander->Tracks[1].Points[1].y, wander->Postion[0], wander->CurChannelVFOV,
                   wander->HasSceneImage, wander->SceneImage->Width),
            "2 3 0 6 1 5");
  const auto move = Structure<DEV_EVENT_MOVE_DETECTION_INFO>(
      9, R"({"Track":[[5,5]],"Animals":[{"Category":"Cat"}],"Objects":[{},{"ObjectID":8}]})");
  EXPECT_EQ(Values(move->Track.Num, move->AnimalsNum, move->Animals->Category, move->ObjectsNum,
                   move->Objects[1].ObjectID, move->Pictures->Path),
            "0 1 2 2 8 a.jpg");
  const auto parking = Structure<DEV_EVENT_PARKING_DETECTION_INFO>(
      278, R"({"CustomParkNo":"P1","Position":[1,2,3],"MisReport":true,"GroupID":9,
                      "BoatObjects":[{"Boat":{"BoatType":4}}]})");
  EXPECT_EQ(Values(parking->CustomParkNo, parking->Position[2], parking->MisReport, parking->FileInfo.GroupID,
                   parking->BoatObjects[0].BoatType),
            "P1 3 1 9 4");
}

TEST(RegionEvents, Preservation) {
  const auto left = Structure<DEV_EVENT_PRESERVATION_INFO>(8, R"({"Objects":)" + ListOf(130, R"({"Speed":3})") + "}");
  EXPECT_EQ(Values(left->SceneImageIndexInData, left->ObjectsNum, left->Objects[127].Speed), "-1 128 3");
}

TEST(RegionEvents, Inside) {
  const auto inside = Structure<DEV_EVENT_INREGION_INFO>(276, R"({"Tracks":[null,[[1,2],[3,4]]]})");
  EXPECT_EQ(Values(inside->TracksNum, inside->Tracks[0].Num, inside->Tracks[1].Points[1].x), "2 0 3");
}

TEST(RegionEvents, Shooting) {
  const auto shooting = Structure<DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO>(
      362, R"({"DetectRegion":[5,6],"BulletHoles":)" + ListOf(12, R"({"Score":9})") + "}");
  EXPECT_EQ(Values(shooting->Target.y, shooting->BulletHolesNum, shooting->BulletHoles[9].Score), "6 10 9");
}
