#include "zqprotocolstack/events/devices/alarm_inputs.h"

#include "zqprotocolstack/events/check_event.h"

TEST(AlarmInputEvents, Transmitted) {
  const auto profile = Structure<DEV_EVENT_PROFILEALARMTRANSMIT_INFO>(
      348, R"({"SenseMethod":5,"DevSrcType":"SmartLock","AlarmType":"Key","SN":"s","AlarmLevel":3,
          "AlarmInfo":{"LowerPower":{"Percent":20},"AlarmIn":{"Channel":7},"SensorValue":{"Value":1.5,"Unit":"V"}}})");
  EXPECT_EQ(Values(profile->SenseMethod, profile->DevSrcType, profile->AlarmType, profile->Percent,
                   profile->AlarmInChannel, profile->Value, profile->Unit, profile->Action),
            "0 3 3 20 7 1.5 V 2");
}

TEST(AlarmInputEvents, CameraInput) {
  EventContext event = Notification();
  event.Action = 1;
  EXPECT_EQ(Structure<DEV_EVENT_ALARM_IPC_INFO>(370, event, "{}")->Stopped, 0u);
}

TEST(AlarmInputEvents, Accessory) {
  const auto sense = [](const char* data) { return Structure<DEV_EVENT_ALARM_ACCESSORY_INFO>(913, data)->SenseMethod; };
  EXPECT_EQ(sense("{}"), 0);
  EXPECT_EQ(sense(R"({"SenseMethod":"passiveinfrared"})"), 1);
  EXPECT_EQ(sense(R"({"SenseMethod":"?"})"), -1);
}
