#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/movements.h"
#include "zqprotocolstack/events/scenes/crossings.h"
#include "zqprotocolstack/events/scenes/objects.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"
#include "zqprotocolstack/events/scenes/regions.h"

TEST(WatchedRegionEvents, Kinds) {
  EventContext event = Notification();
  event.VideoPath = "v.dav";
  const auto left = Structure<DEV_EVENT_LEFT_DETECTION_INFO>(
      5, event, R"({"PresetID":7,"PresetName":"door","Extension":{"EventLongID":"id"},"GPS":{"Speed":3},
                    "Object":{"ObjectID":4},"RealUTC":3600})");
  EXPECT_EQ(Values(left->PresetID, left->PresetName, left->EventLongID, double(left->GPS.Speed), left->VideoPath,
                   left->Object.ObjectID, left->RealUTC.Hour, left->PicturesNum, left->SceneImage.IndexInData),
            "7 door id 3 v.dav 4 1 2 -1");
  const auto wander = Structure<DEV_EVENT_WANDER_INFO>(
      7, event, R"({"Tracks":[null,[[1,1],[2,3]]],"Postion":[1,2],"CurChannelVFOV":6,"SceneImage":{"Width":5}})");
  EXPECT_EQ(Values(wander->TracksNum, wander->Tracks[1].Points[1].y, wander->Postion[0], wander->CurChannelVFOV,
                   wander->HasSceneImage, wander->SceneImage->Width),
            "2 3 0 6 1 5");
  const auto move = Structure<DEV_EVENT_MOVE_DETECTION_INFO>(
      9, event, R"({"Track":[[5,5]],"Animals":[{"Category":"Cat"}],"Objects":[{},{"ObjectID":8}]})");
  EXPECT_EQ(Values(move->Track.Num, move->AnimalsNum, move->Animals->Category, move->ObjectsNum,
                   move->Objects[1].ObjectID, move->Pictures->Path),
            "0 1 2 2 8 a.jpg");
  const auto crowd =
      Structure<DEV_EVENT_RIOTER_DETECTION_INFO>(11, event, R"({"SourceID":"s","Objects":)" + ListOf(20, "{}") + "}");
  EXPECT_EQ(Values(crowd->ObjectsNum, crowd->SourceID, crowd->HasSceneImage, crowd->SceneImage->IndexInData),
            "16 s 0 -1");
  const auto parking = Structure<DEV_EVENT_PARKING_DETECTION_INFO>(
      278, event, R"({"CustomParkNo":"P1","Position":[1,2,3],"MisReport":true,"GroupID":9,
                      "BoatObjects":[{"Boat":{"BoatType":4}}]})");
  EXPECT_EQ(Values(parking->CustomParkNo, parking->Position[2], parking->MisReport, parking->FileInfo.GroupID,
                   parking->BoatObjects[0].BoatType),
            "P1 3 1 9 4");
}

TEST(WatchedRegionEvents, AbnormalVideo) {
  EventContext event = Notification();
  const struct {
    const char* data;
    int type;
  } cases[] = {{"{}", 255},
               {R"({"Type":"Cover"})", 2},
               {R"({"Type":"Frozen"})", 1},
               {R"({"Type":"Smoke"})", 0},
               {R"({"Type":"NoVideoData"})", 18}};
  for (const auto& c : cases)
    EXPECT_EQ(Structure<DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO>(19, event, c.data)->Type, c.type) << c.data;
}

TEST(CrossRegionEvents, Boats) {
  EventContext event = Notification();
  static const char data[] =
      R"({"RuleId":7,"PresetID":5,"Direction":"leave","Action":"Cross","Sequence":2,"TriggerType":2,
          "DetectRegion":[[1,2],[3],[5,6]],"Tracks":[null,[[1,2],[3,4]]],
          "Custom":{"CargoChannelInfo":[1.5,2,3,4,5,6,7,8,9,10],"GPS":{"Bearing":4}},
          "BoatObjects":[{"ObjectID":1},{"ObjectID":2,"AISFuseObject":{"IMONumber":5000000000,"Destination":"port"},
              "Boat":{"BoatCargoType":3,"HangFlag":6,"BoatImage":[{"IndexInData":4},{}]}}],
          "Object":{"ObjectID":11},"Objects":[{"ObjectID":12}],"Vehicle":{"ObjectID":13},"EventType":"BoatDetail",
          "Humans":[{"ObjectID":14}],"HumanImage":{"IndexInData":3},"ReviewMode":"VideoMode"})";
  const auto r = Structure<DEV_EVENT_CROSSREGION_INFO>(3, event, data);
  EXPECT_EQ(Values(r->RuleID, r->PresetID, r->PresetNumber, r->Direction, r->RegionAction, r->Action, r->Sequence,
                   r->TriggerType, r->DetectRegionNum, r->DetectRegion[1].y, r->TracksNum, r->CargoChannelInfoNum,
                   r->CargoChannelInfo[0], double(r->GPS.Bearing)),
            "7 5 5 1 3 2 -1 2 2 6 2 8 1.5 4");
  EXPECT_EQ(Values(r->BoatObjectsNum, r->BoatObjects[1].BoatCargoType, r->BoatObjects[1].HangFlag,
                   r->AISFuseObjects[0].IMONumber, r->AISFuseObjects[1].IMONumber, r->AISFuseObjects[1].Destination,
                   r->AISFuseObjects[1].BoatImageNum, r->AISFuseObjects[1].BoatImage[0].IndexInData,
                   r->AISFuseObjects[1].BoatImage[1].IndexInData),
            "2 3 6 0 5000000000 port 2 4 -1");
  EXPECT_EQ(Values(r->FullObject->ObjectID, r->FullObjects->ObjectID, r->FullVehicle->ObjectID, r->Vehicle.ObjectID,
                   r->EventType, r->Humans[0].ObjectID, r->HumanImageIndexInData, r->FaceImageIndexInData,
                   r->ReviewMode, r->SceneImage.IndexInData),
            "11 12 13 13 2 14 3 -1 2 -1");
}
