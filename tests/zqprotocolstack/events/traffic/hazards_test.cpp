#include "zqprotocolstack/events/traffic/hazards.h"

#include "zqprotocolstack/events/check_event.h"

TEST(HazardEvents, Accident) {
  const auto accident = Structure<DEV_EVENT_TRAFFICACCIDENT_INFO>(
      22, R"({"Objects":[{"ObjectID":1},{"ObjectID":2}],"TrafficCar":{"RoadwayNo":"r"},"Lane":3})");
  EXPECT_EQ(Values(accident->ObjectsNum, accident->Objects[1].ObjectID, accident->RoadwayNo, accident->Lane,
                   accident->PicturesNum),
            "2 2 r 3 2");
  EXPECT_FALSE(accident->CommInfo);
}

TEST(HazardEvents, Thrown) {
  const auto thrown = Structure<DEV_EVENT_TRAFFICTHROW_INFO>(302, R"({"TrafficCar":{"PlateNumber":"A123"}})");
  EXPECT_EQ(Values(thrown->PlateNumber, thrown->SceneImage.IndexInData, thrown->FileInfo.CountInGroup), "A123 -1 0");
}

TEST(HazardEvents, Block) {
  const auto block = Structure<DEV_EVENT_ROAD_BLOCK_INFO>(539, R"({"BoundingBox":[1,-2],"Class":"Traffic"})");
  EXPECT_EQ(Values(block->BoundingBox[1], block->BoundingBox[2], block->Class), "-2 0 6");
}

TEST(HazardEvents, SpilledMaterial) {
  const auto r = Structure<DEV_EVENT_SPILLED_MATERIAL_DETECTION_INFO>(
      584, R"({"Track":[[1,2],[3],[4,5,6]],"Direction":"any","Extension":{"EventLongID":"e1"},
               "Objects":[{"Image":{"QulityScore":9},"Person":{"Direction":"RightToLeft"},"TextRegionID":6}]})");
  EXPECT_EQ(Values(r->TrackNum, r->Track[1].x, r->DetectLineNum, r->Direction, r->EventLongID, r->Repeat),
            "2 4 0 0 e1 258");
  const VideoObjectEx& object = r->Objects[0];
  EXPECT_EQ(Values(r->ObjectsNum, object.dwSize, object.Image.QulityScore, object.PersonDirection, object.TextRegionID),
            "1 756 9 2 6");
}

TEST(HazardEvents, Kinds) {
  const auto block = Structure<DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO>(
      625, R"({"Object":{"BoundingBox":[1,2,3,4]},"Objects":[{"ObjectID":5}],"RoadconeList":[{"ObjectID":6},{}],
                      "GroupID":7,"Lane":2,"Custom":{"GPS":{"Speed":8}}})");
  EXPECT_EQ(Values(block->BoundingBox.right, block->ObjectsNum, block->Objects->ObjectID, block->RoadconeListNum,
                   block->RoadconeList->ObjectID, block->FileInfo.GroupID, block->Lane, double(block->GPS.Speed)),
            "3 1 5 2 6 7 2 8");
  const auto works =
      Structure<DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO>(626, R"({"Object":{"BoundingBox":[1,2,3,4]}})");
  EXPECT_EQ(Values(works->BoundingBox.right, works->Pictures->Path), "3 a.jpg");
  const auto crash =
      Structure<DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO>(802, R"({"Sequence":2,"Objects":)" + ListOf(60, "{}") + "}");
  EXPECT_EQ(Values(crash->Sequence, crash->ObjectsNum, crash->Channel, crash->Action), "-1 50 3 2");
  EXPECT_EQ(Structure<DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO>(827, R"({"Sequence":4})")->Sequence, 4);
}

TEST(HazardEvents, Alert) {
  const auto alert = Structure<DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO>(782, R"({"Sequence":1,"GroupID":7})");
  EXPECT_EQ(Values(alert->Sequence, alert->GroupID, alert->PicturesNum), "1 7 2");
}

TEST(HazardEvents, Collision) {
  const auto r = Structure<NET_DEV_EVENT_COLLISION_CONFLICT_INFO>(
      1115, R"({"Position":[1.5,2.5,3.5],"GPSPosition":[4.5,5.5],"LeftTime":6,"Objects":)" +
                ListOf(5, R"({"ObjectType":"Vehicle","Posture":{"Yaw":7.5},"Velocity":[8.5],
                        "Vehicle":{"ObjectID":9,"BrandYearText":"b"},"OriginalObjects":[{"ID":10}]})") +
                "}");
  const NET_VIDEO_ANALYSE_OBJECT& last = r->Objects[3];
  EXPECT_EQ(Values(r->Position[2], r->GPSPosition[1], r->LeftTime, r->ObjectsNum, last.emObjectType, last.fYaw,
                   last.fVelocity[0], last.stuVehicle.ObjectID, last.szBrandYearText, last.stuOriginalObjects[0].nID),
            "3.5 5.5 6 4 2 7.5 8.5 9 b 10");
}
