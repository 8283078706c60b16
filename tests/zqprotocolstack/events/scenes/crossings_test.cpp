#include "zqprotocolstack/events/scenes/crossings.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/notification.h"

TEST(CrossingEvents, Line) {
  EventContext event = Notification();
  const std::string data =
      R"("RuleId":7,"PresetID":-1,"UpDownGoing":"Sideways","Direction":"RIGHTTOLEFT","Level":2,"Track":[[1,2],[3],[5,6]],
         "Humans":[{"UniformStyle":1,"FaceAttributes":{"Age":30}},{"UniformStyle":2}],
         "BoatObjects":[{"BoatType":3,"Boat":{"Height":4}}],"Extension":{"EventLongID":"x"},"Objects":[{"ObjectID":9}])";
  const auto one = Structure<DEV_EVENT_CROSSLINE_INFO>(2, event, "{" + data + "}");
  EXPECT_EQ(Values(one->RuleID, one->PresetID, one->PresetNumber, one->UpDownGoing, one->Direction, one->TrackNum),
            "7 -1 0 3 1 2");
  EXPECT_EQ(Values(one->HumansNum, one->Humans[0].UniformStyle, one->Humans[0].FaceAttributes->Age,
                   one->Humans[1].UniformStyle),
            "2 1 30 0");
  EXPECT_EQ(Values(one->BoatObjects[0].BoatType, one->BoatObjects[0].Height, one->EventLongID), "3 4 x");
  EXPECT_EQ(Values(one->Level, int32_t(one->CarLightStatus), one->SceneImage.IndexInData, one->FaceImageIndexInData),
            "2 -1 0 -1");

  event.Common.PTS = 1.5;
  const auto several = Structure<DEV_EVENT_CROSSLINE_OBJECTS_INFO>(337, event, R"({"RuleID":8,)" + data + "}");
  EXPECT_EQ(Values(several->dwSize, several->PTS, several->RuleID, several->ObjectsNum, several->Objects[0].ObjectID),
            "39152 1.5 8 1 9");
}

TEST(CrossingEvents, ChoiceOfStructure) {
  const struct {
    const char* data;
    uint32_t type;
  } cases[] = {{R"({"Object":{"Person":{}}})", 337}, {R"({"Objects":[]})", 337}, {R"({"Object":{}})", 2}, {"{}", 2}};
  for (const auto& c : cases) {
    CReqRealPicture request;
    request.ParseEventValue(Tree(R"([{"Code":"CrossLineDetection","Data":)" + std::string(c.data) + "}]"));
    ASSERT_EQ(request.m_lstEvents.size(), 1u);
    EXPECT_EQ(request.m_lstEvents[0].type, c.type) << c.data;
  }
}

TEST(CrossingEvents, Region) {
  static const char data[] =
      R"({"RuleId":7,"PresetID":5,"Direction":"leave","Action":"Cross","Sequence":2,"TriggerType":2,
          "DetectRegion":[[1,2],[3],[5,6]],"Tracks":[null,[[1,2],[3,4]]],
          "Custom":{"CargoChannelInfo":[1.5,2,3,4,5,6,7,8,9,10],"GPS":{"Bearing":4}},
          "BoatObjects":[{"ObjectID":1},{"ObjectID":2,"AISFuseObject":{"IMONumber":5000000000,"Destination":"port"},
              "Boat":{"BoatCargoType":3,"HangFlag":6,"BoatImage":[{"IndexInData":4},{}]}}],
          "Object":{"ObjectID":11},"Objects":[{"ObjectID":12}],"Vehicle":{"ObjectID":13},"EventType":"BoatDetail",
          "Humans":[{"ObjectID":14}],"HumanImage":{"IndexInData":3},"ReviewMode":"VideoMode"})";
  const auto r = Structure<DEV_EVENT_CROSSREGION_INFO>(3, data);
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

TEST(CrossingEvents, Fence) {
  const auto fence = Structure<DEV_EVENT_CROSSFENCE_INFO>(287, R"({"Direction":"righttoleft","PresetID":7})");
  EXPECT_EQ(Values(fence->Direction, fence->PresetID, fence->PicturesNum), "1 7 2");
}

TEST(CrossingEvents, Radar) {
  static const char data[] =
      R"({"Objects":[{"ObjectID":4,"ObjectType":"Vehicle"}],"AlarmType":"Warning","AlarmLevel":"high","TrackID":5,
          "SceneImageEx":[{"Length":6},{"IndexInData":1}],"RFIDCardInfo":[{"CardId":"c"}],"TargetUUID":"t","Angle":7})";
  const auto line = Structure<DEV_EVENT_RADAR_LINE_DETECTION_INFO>(660, data);
  EXPECT_EQ(Values(line->Objects[0].ObjectType, line->AlarmType, line->AlarmLevel, line->SceneImageExNum,
                   line->SceneImageEx[0].IndexInData, line->SceneImageEx[1].IndexInData),
            "2 2 high 2 -1 1");
  const auto region = Structure<DEV_EVENT_RADAR_REGION_DETECTION_INFO>(661, data);
  EXPECT_EQ(Values(region->AlarmType, region->RFIDCardInfo[0].CardId, region->TrackID, region->Angle,
                   region->TargetUUID, region->SceneImageEx[0].Length),
            "2 c 5 7 t 6");
}
