/*
 * Checks how robot fault events are spread over the fields of one structure. Dev picks which
 * module and reason fields the shared Module and Reason keys fill, and the fields of other devices
 * keep their defaults. Further cases split packed error numbers into their parts and check upgrade
 * errors.
 */
#include "zqprotocolstack/stream/robots/faults.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(RobotFaults, Devices) {
  // The values follow the order of the comparison below. Motor accepts module 21 but turns 22 into
  // -1. Lidar turns module 0 into -1 and reason 300 into 0. Wifi keeps reason -1 but not 1, and an
  // unknown Dev leaves the defaults.
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"("Dev":"Motor","Module":22,"Reason":3)", "1 -1 3 0 -1 0"},
      {R"("Dev":"Motor","Module":21)", "1 21 0 0 -1 0"},
      {R"("Dev":"Lidar","Module":0,"Reason":300)", "2 -1 -1 0 -1 0"},
      {R"("Dev":"Lidar","Module":9,"Reason":8)", "2 -1 -1 8 9 0"},
      {R"("Dev":"Wifi","Reason":-1)", "15 -1 -1 0 -1 -1"},
      {R"("Dev":"Wifi","Reason":1)", "15 -1 -1 0 -1 0"},
      {R"("Dev":"?","Module":1,"Reason":1)", "0 -1 -1 0 -1 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<RobotFault>("RobotFault", std::string(c.data) + R"(,"Version":5,"FaultLevel":3)");
    EXPECT_EQ(Values(r.Dev, r.MotorModule, r.MotorReason, r.LidarReason, r.LidarModule, r.WifiReason), c.values)
        << c.data;
    EXPECT_EQ(Values(r.Version, r.FaultLevel), "5 3");
  }
  // Each device has a module and a reason of its own.
  std::string all;
  // Module and Reason are both 1, so a device that stores both adds up to 2 and one compared by
  // reason alone gives 1. The rows follow the column order, which puts the hits on the diagonal.
  // MCUConfig also fills one of the MCU fields, hence the extra 1 in its row.
  for (const char* dev : {"IMU", "DMCamera", "MCU", "PartialDischarge", "Camera", "TOF", "Can", "Light", "Voice", "I2C",
                          "MCUConfig", "TransportStation"}) {
    const auto r = Structure<RobotFault>("RobotFault", std::string("\"Module\":1,\"Reason\":1,\"Dev\":\"") + dev + '"');
    all += Values(r.IMUReason, r.DMCameraModule + r.DMCameraReason, r.MCUModule + r.MCUReason, r.PartialDischargeReason,
                  r.CameraModule + r.CameraReason, r.TOFModule + r.TOFReason, r.CanModule + r.CanReason,
                  r.LightModule + r.LightReason, r.VoiceModule + r.VoiceReason, r.I2CModule + r.I2CReason,
                  r.MCUConfigReason, r.TransportStationModule + r.TransportStationReason) +
           '\n';
  }
  EXPECT_EQ(
      all,
      "1 -1 0 0 -1 0 0 0 0 0 0 0\n0 2 0 0 -1 0 0 0 0 0 0 0\n0 -1 2 0 -1 0 0 0 0 0 0 0\n0 -1 0 1 -1 0 0 0 0 0 0 0\n"
      "0 -1 0 0 2 0 0 0 0 0 0 0\n0 -1 0 0 -1 2 0 0 0 0 0 0\n0 -1 0 0 -1 0 2 0 0 0 0 0\n0 -1 0 0 -1 0 0 2 0 0 0 0\n"
      "0 -1 0 0 -1 0 0 0 2 0 0 0\n0 -1 0 0 -1 0 0 0 0 2 0 0\n0 -1 1 0 -1 0 0 0 0 0 1 0\n0 -1 0 0 -1 0 0 0 0 0 0 2\n");

  const auto r = Structure<RobotFault>("RobotFault", R"("ErrorNo":72623859790382856,"FaultLevel":"2")");
  // The number is 0x0102030405060708. ErrorNo takes its bytes from the highest down, so index 5
  // holds 6, and ErrorNoLow is the last two bytes, 0x0708 = 1800. FaultLevel sent as text reads as
  // -1.
  EXPECT_EQ(Values(r.ErrorNo[0], r.ErrorNo[5], r.ErrorNoLow, r.FaultLevel), "1 6 1800 -1");
}

TEST(RobotFaults, Reports) {
  const struct {
    uint32_t info;
    const char* values;
  } reports[] = {{0x02030005, "3 2 5"}, {0x01000004, "0 1 0"}, {0x01040003, "0 1 3"}, {0x08010001, "1 0 0"}};
  // The top byte is Kind, the next Level and the low 16 bits Error: 0x02030005 gives kind 2, level
  // 3, error 5. Level 4 and kind 8 fall to 0. The errors accepted depend on the kind, as 5 passes
  // for kind 2 but 4 does not for kind 1.
  for (const auto& c : reports) {
    const auto r = Structure<RobotErrorReport>("RobotErrorReport", "\"ErrorInfo\":" + std::to_string(c.info));
    EXPECT_EQ(Values(r.Level, r.Kind, r.Error), c.values);
  }
  const struct {
    const char *data, *values;
  } upgrades[] = {{R"("Type":3,"ErrCode":16401)", "-1 34"}, {R"("Type":2,"ErrCode":16402)", "2 0"}, {"", "0 0"}};
  // Type 3 reads as -1 and 16402 as 0, while 16401 maps to 34.
  for (const auto& c : upgrades) {
    const auto r = Structure<RobotUpgraderFail>("RobotUpgraderFail", c.data);
    EXPECT_EQ(Values(r.Type, r.ErrCode), c.values);
  }
}
