#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/notification.h"
#include "zqprotocolstack/events/scenes/crossings.h"

TEST(CrossLineEvents, Structures) {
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

TEST(CrossLineEvents, Choice) {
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
