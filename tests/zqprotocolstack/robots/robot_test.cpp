/*
 * Checks the robot's state, system information and self-check. A single JSON state and a single
 * expected string serve both the reply to a query and the notification after attaching, so the two
 * paths are held to the same reading of the fields. Told turns a state structure into that string.
 */
#include "zqprotocolstack/robots/robot.h"

#include "zqprotocolstack/check_request.h"

// The values are mostly different from each other, so that two fields mixed up in reading would
// show in the comparison.
constexpr char State[] = R"({"TaskID":"t","State":"InUpgrading","Position":[12,-7],"Battery":1,"Oritation":-2,"Speed":3,
    "Odom":4.5,"PayLoad":5.5,"MotorVoltage":6.5,"Last2DCode":"c","Temperature":{"MainBoard":7.5,"Motor":8.5,
    "Battery":9.5},"BatteryOutput":{"Voltage":10.5,"Current":11.5},"AngularVelocity":12,"ExtraStateFirst":13,
    "TotalRunningTime":14,"ExtraStateSecond":15,"BatteryPerformance":16})";
// The order here has to match Expected, word for word. Nested objects such as Temperature and
// BatteryOutput are single fields in the structure.
static std::string Told(const NET_ROBOT_STATE_INFO& r) {
  return Values(r.TaskID, r.State, r.Position.x, r.Position.y, r.Battery, r.Oritation, r.Speed, r.Odom, r.PayLoad,
                r.MotorVoltage, r.Last2DCode, r.MainBoardTemperature, r.MotorTemperature, r.BatteryTemperature,
                r.BatteryOutputVoltage, r.BatteryOutputCurrent, r.AngularVelocity, r.ExtraStateFirst,
                r.TotalRunningTime, r.ExtraStateSecond, r.BatteryPerformance);
}
// InUpgrading is stored as 7; the other values appear as they were sent.
constexpr char Expected[] = "t 7 12 -7 1 -2 3 4.5 5.5 6.5 c 7.5 8.5 9.5 10.5 11.5 12 13 14 15 16";

TEST(Robots, State) {
  CReqRobotGetState get;
  // Continues the object in which State was just placed. Its last brace closes params, so the
  // callers add one more for the message.
  const std::string check = R"(,"SelfCheckingInfo":{"RobotModules":17,"Equipment":18}})";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"State":)" + (State + check) + "}"));
  EXPECT_EQ(Told(get.m_stuOut.State), Expected);
  EXPECT_EQ(get.m_stuOut.SelfCheckingInfo.Equipment, 18u);
  // A reply without params is rejected even though its result is true.
  EXPECT_FALSE(Accepts(get, R"({"result":true})"));

  CReqRobotStateAttach attach;
  // Of the three numbers, the middle one is what the attach message sends as proc.
  attach.SetRequest({1, 2, 3}, {});
  EXPECT_EQ(Call(attach), "Robot.attachState " + Line(R"({"proc":2})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":5}})"));
  EXPECT_TRUE(Accepts(
      attach, R"({"method":"client.notifyRobotState","params":{"SerialNumber":"s","State":)" + (State + check) + "}"));
  const NET_NOTIFY_ROBOTSTATE& r = attach.m_stuNotice;
  EXPECT_EQ(Told(r.State) + " " + Values(r.SerialNumber, r.SelfCheckingInfo.RobotModules),
            std::string(Expected) + " s 17");
  // The state is replaced as a whole: members missing from this notice go to 0 and do not keep the
  // earlier 12 and 10.5.
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyRobotState","params":{"State":{"State":"Sleeping"}}})"));
  EXPECT_EQ(Values(r.State.State, r.State.Position.x, r.State.BatteryOutputVoltage), "0 0 0");
  // A notification with another method name and empty params is rejected.
  EXPECT_FALSE(Accepts(attach, R"({"method":"client.notifyRobotTask","params":{}})"));
}

TEST(Robots, SystemInfo) {
  CReqRobotGetSystemInfo get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Processorinfo":{"Model":"m","Frequency":1,"DspNum":2},
      "Memory":3,"Version":{"System":"a","Software":"b","Hardware":"c","NavProtocal":"d","NavSoftware":"e"},
      "DeviceInfo":{"Name":"n","Class":"f","SubClass":"g","DeviceType":"h","SerialNumber":"i","Dimension":[4,5,6],
      "ExternalDeviceType":"j"},"RobotModules":7,"Equipment":8,"Vendor":"v"}})"));
  // Processorinfo, Version and DeviceInfo are objects in the reply, but their members all lie side
  // by side in this one structure.
  const NET_OUT_ROBOT_GETSYSTEMINFO& r = get.m_stuOut;
  EXPECT_EQ(
      Values(r.Model, r.Frequency, r.DspNum, r.Memory, r.System, r.Software, r.Hardware, r.NavProtocal, r.NavSoftware),
      "m 1 2 3 a b c d e");
  EXPECT_EQ(Values(r.Name, r.Class, r.SubClass, r.DeviceType, r.SerialNumber, r.Dimension[0], r.Dimension[2],
                   r.ExternalDeviceType, r.RobotModules, r.Equipment, r.Vendor),
            "n f g h i 4 6 j 7 8 v");
}

TEST(Robots, SelfCheck) {
  CReqRobotSelfCheck check;
  // No params are needed when the check succeeds.
  EXPECT_TRUE(Accepts(check, R"({"result":true})"));
  EXPECT_TRUE(check.m_stuOut.Result);
  // A failed check makes the reply count as rejected, yet Result and Reason are filled, so the
  // caller can still learn that the motor was the cause.
  EXPECT_FALSE(Accepts(check, R"({"result":false,"params":{"Reason":"motor"}})"));
  EXPECT_EQ(Values(check.m_stuOut.Result, check.m_stuOut.Reason), "0 motor");
}
