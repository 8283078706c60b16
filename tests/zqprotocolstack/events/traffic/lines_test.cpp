#include "zqprotocolstack/events/traffic/lines.h"

#include "zqprotocolstack/events/check_event.h"

TEST(LineEvents, Crossings) {
  const auto jam = Structure<DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO>(589, R"({"GroupID":-5})");
  EXPECT_EQ(Values(jam->NonMotor->ObjectID, jam->HasNonMotor, int32_t(jam->FileInfo.GroupID)), "0 0 -5");
  const auto line = Structure<DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO>(
      1175, R"({"Name":"line","NonMotor":{"ObjectID":6},"Vehicle":{"ObjectID":7}})");
  EXPECT_EQ(Values(line->Name, line->Channel, line->NonMotor->ObjectID, line->HasNonMotor, line->Vehicle.ObjectID,
                   line->Action),
            "line 3 6 1 7 2");
}

TEST(LineEvents, Lines) {
  EventContext event = Notification();
  event.Common.PTS = 1234.9;
  static const char data[] =
      R"({"TriggerType":0,"Lane":3,"Speed":60,"Mark":4,"Source":5,"FrameSequence":6,"Vehicle":{"ObjectID":7},
          "Custom":{"GPS":{"Speed":2.5}},"NonMotor":{"ObjectID":8}})";
  const auto guide = Structure<DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO>(793, event, data);
  EXPECT_EQ(Values(guide->TriggerType, guide->Lane, guide->Speed, guide->Mark, guide->Vehicle.ObjectID,
                   guide->FullVehicle->ObjectID, guide->GPS.Speed, guide->FileInfo.GroupID, guide->CommInfo.FTPPath),
            "1 3 60 4 7 7 2.5 0 /ftp/1");
  EXPECT_FALSE(Structure<DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO>(793, event, "{}")->FullVehicle);
  const auto line = Structure<DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO>(1176, event, data);
  EXPECT_EQ(Values(line->PTS, line->FullPTS, line->Action, line->FullAction, line->HasNonMotor, line->NonMotor.ObjectID,
                   line->CommInfo.FTPPath, line->Source),
            "1234 1234.9 2 2 1 8 /ftp/1 5");
}
