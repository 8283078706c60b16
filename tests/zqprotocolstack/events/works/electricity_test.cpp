#include "zqprotocolstack/events/works/electricity.h"

#include "zqprotocolstack/events/check_event.h"

TEST(ElectricityEvents, Work) {
  static const char data[] =
      R"({"Objects":[{"Category":"Grid","BeltImage":{"Length":5},"WearType":"LowHanging"},
                     {"Category":"General","ImageData":{"Length":6},"BeltImage":{"Length":5},"Color":"Other"}]})";
  const auto fence = Structure<DEV_EVENT_ELECTRIC_FENCE_DETECTION_INFO>(657, data);
  EXPECT_EQ(Values(fence->Objects[0].Category, fence->Objects[1].ImageData.Length), "3 6");
  EXPECT_EQ(Structure<DEV_EVENT_ELECTRIC_SIGNBOARD_DETECTION_INFO>(658, data)->Objects[0].Category, 0);
  const auto belt = Structure<DEV_EVENT_ELECTRIC_BELT_DETECTION_INFO>(659, data);
  EXPECT_EQ(Values(belt->Objects[0].Category, belt->Objects[0].WearType, belt->Objects[0].ImageData.Length,
                   belt->Objects[1].ImageData.Length),
            "0 4 5 6");
  using Curtain = DEV_EVENT_ELECTRIC_CURTAIN_DETECTION_INFO;
  EXPECT_EQ(Structure<Curtain>(TypeOf<Curtain>, data)->Objects[1].Color, 12);
}

TEST(ElectricityEvents, PowerLine) {
  EventContext event = Notification();
  event.Common.PTS = 1234.9;
  const auto line = Structure<DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO>(
      792, event, R"({"ForeignMatterObjects":[{"Action":"Stay"}],"Count":2})");
  EXPECT_EQ(Values(line->PTS, line->ForeignMatterObjectsNum, line->ForeignMatterObjects->Action, line->Count),
            "1234 1 3 2");
}

TEST(ElectricityEvents, Faults) {
  const auto r = Structure<DEV_EVENT_ELECTRICFAULTDETECT_INFO>(
      882, R"({"EnableRules":["DoorDetect","?"],"AirborneDetect":[{"Type":"Kite","BoundingBox":[1,2,3,4]}],
          "NestDetect":[{"BoundingBox":[5,6,7,8]}],"DoorDetect":)" +
               ListOf(12, R"({"State":"Close"})") + R"(,"WearDetect":[{"State":"Helmet"}],"Objects":)" +
               ListOf(12, R"({"FaultType":"f"})") + "}");
  EXPECT_EQ(Values(r->EnableRulesNum, r->EnableRules[0], r->EnableRules[1], r->AirborneDetect[0].State,
                   r->AirborneDetect[0].BoundingBox.bottom, r->NestDetect[0].BoundingBox.left, r->DoorDetectNum,
                   r->DoorDetect[7].State, r->WearDetect[0].State, r->ObjectsNum, r->Objects[9].FaultType),
            "2 5 0 3 4 5 8 2 2 10 f");
  const auto dial =
      Structure<DEV_EVENT_DIALRECOGNITION_INFO>(920, R"({"Type":"Meter","Channel":2,"RealUTC":0,"DialObjects":)" +
                                                         ListOf(120, R"({"ObjectDialResult":"1.5"})") + "}");
  EXPECT_EQ(Values(dial->Type, dial->DataChannel, dial->pstuDialObjectsNum, dial->pstuDialObjects[99].ObjectDialResult,
                   dial->HasRealUTC, dial->RealUTC.Year),
            "3 2 100 1.5 1 1970");
}

TEST(ElectricityEvents, Text) {
  const auto text = Structure<DEV_EVENT_OCR_DETECTION_INFO>(
      921, R"({"Content":"abc","Alarm":{"DetectType":3,"TriggerType":1},"Objects":[{"Text":"t"}]})");
  EXPECT_EQ(Values(text->Content, text->DetectType, text->TriggerType, text->Objects[0].Text, text->Pictures[0].Path),
            "abc 0 1 t a.jpg");
}
