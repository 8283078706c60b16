#include "zqprotocolstack/events/traffic/non_motor.h"

#include "zqprotocolstack/events/check_event.h"

TEST(NonMotorEvents, Offences) {
  EventContext event = Notification();
  event.FilePath = "f.jpg";
  static const char data[] = R"({"NonMotor":{"ObjectID":6},"PresetID":7,"Lane":2,"GroupID":-1,"Class":"Traffic"})";
  const auto load = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_OVERLOAD_INFO>(587, event, data);
  EXPECT_EQ(Values(load->NonMotor.ObjectID, load->PresetID, load->Lane, load->FileInfo.GroupID, load->Class,
                   load->FilePath, load->Common.RuleID),
            "6 7 2 0 6 f.jpg 2");
  const auto hat = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_WITHOUT_SAFEHAT_INFO>(588, event, data);
  EXPECT_EQ(Values(hat->NonMotor.ObjectID, hat->CommInfo.FTPPath), "6 /ftp/1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_HOLD_UMBRELLA_INFO>(596, event, data)->NonMotor.ObjectID, 6);
  const auto lane = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_IN_MOTOR_ROUTE_INFO>(28, event, data);
  EXPECT_EQ(Values(lane->HasNonMotor, lane->Common.RuleID, lane->FilePath), "1 2 f.jpg");
}

TEST(NonMotorEvents, Riders) {
  static const char data[] =
      R"({"NonMotor":{"ObjectID":4},"TriggerType":2,"Lane":3,"TrafficCar":{"PlateNumber":"A1"},"Sequence":1,
          "Vehicle":{"ObjectID":5},"Object":{"ObjectID":6},"Objects":[{"ObjectID":7}]})";
  const auto back = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>(808, data);
  EXPECT_EQ(Values(back->HasNonMotor, back->NonMotor.ObjectID, back->TriggerType, back->pstuTrafficCar->PlateNumber,
                   back->Resolution.Width, back->Lane),
            "1 4 3 A1 1920 3");
  const auto line = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>(809, data);
  EXPECT_EQ(Values(line->NonMotor.ObjectID, line->Sequence, line->Lane), "4 1 3");
  const auto seen = Structure<DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO>(821, data);
  EXPECT_EQ(Values(seen->pstuVehicle->ObjectID, seen->Object.ObjectID, seen->TriggerType), "5 6 2");
  const auto red = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO>(784, R"({"Lane":3})");
  EXPECT_EQ(Values(red->NonMotor.ObjectID, red->Lane, red->pstuTrafficCar == nullptr), "0 3 1");
  const auto enters = Structure<DEV_EVENT_NON_MOTOR_ENTRYING_INFO>(780, data);
  EXPECT_EQ(Values(enters->Object->ObjectID, enters->Objects[0].ObjectID, enters->SceneImage.IndexInData), "6 7 -1");
}

TEST(NonMotorEvents, MotorCycle) {
  const auto rider = Structure<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>(
      1025, R"({"Name":"n","Class":"City","GroupID":-2,"IndexInGroup":1,"UTCMS":5,"Objects":[{}]})");
  EXPECT_EQ(Values(rider->Name, rider->Class, rider->GroupID, rider->IndexInGroup, rider->UTCMS, rider->ObjectsNum,
                   rider->SceneImageIndexInData, rider->PicturesNum),
            "n City -2 1 5 1 -1 2");
}
