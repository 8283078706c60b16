#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/devices/cameras.h"
#include "zqprotocolstack/events/vehicles/emergencies.h"
#include "zqprotocolstack/events/vehicles/recognition.h"
#include "zqprotocolstack/events/works/gas.h"

TEST(TerminalEvents, Notices) {
  EventContext event = Notification();
  event.Common.PTS = 1234.9;
  const auto fuel = Structure<DEV_EVENT_TRAFFIC_FCC_INFO>(
      363, event, R"({"TriggerID":8,"Type":"95#","Text":"12345678901234567890","Object":{"Image":{"Width":7}}})");
  EXPECT_EQ(Values(fuel->Common.RuleID, fuel->Type, fuel->Text, fuel->ImageWidth), "8 3 123456789012345 7");
  const auto link = Structure<DEV_EVENT_LINK_SD_INFO>(
      513, event, R"({"SrcInfo":{"SrcEvent":"Motion","SrcChannel":2},"EndTime":"2024-01-05 03:04:05.120"})");
  EXPECT_EQ(Values(link->PTS, link->Source->SrcEvent, link->Source->SrcChannel, link->EndTime.Minute),
            "1234 Motion 2 4");
  EXPECT_FALSE(Structure<DEV_EVENT_LINK_SD_INFO>(513, event, "{}")->Source);
  const auto tag = Structure<DEV_EVENT_TRAFFIC_ELE_TAG_INFO>(518, event, R"({"LinkChannel":)" + ListOf(20, "6") + "}");
  EXPECT_EQ(Values(tag->LinkChannelsNum, tag->LinkChannels[15]), "16 6");
  const auto alert = Structure<DEV_EVENT_SOS_ALERT_INFO>(549, event, R"({"CommInfo":{"Country":"NZ"}})");
  EXPECT_EQ(Values(alert->CommInfo.Country, alert->PictureIndex, alert->Resolution.Width), "NZ 2 1920");
}
