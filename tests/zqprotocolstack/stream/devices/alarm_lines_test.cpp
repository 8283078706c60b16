#include "zqprotocolstack/stream/devices/alarm_lines.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamAlarmLines, Faults) {
  EXPECT_EQ(Structure<PSTNBreakLine>("PSTNBreakLine", "").Stopped, 1);
  const char* const areas = R"("SN":"s","Name":"n","Type":3,"ErrorCode":4,"AreaInfo":[{},{"Name":"a","Index":5}])";
  const auto hot = Structure<OverTemperatureAlarm>("OverTemperatureAlarm", areas);
  const auto wifi = Structure<WifiFailure>("WifiFailure", areas);
  EXPECT_EQ(Values(hot.SN, hot.Name, hot.Type, hot.AreaInfoNum, hot.AreaInfo[1].Index), "s n 3 2 5");
  EXPECT_EQ(Values(wifi.SN, wifi.Name, wifi.ErrorCode, wifi.AreaInfoNum, wifi.AreaInfo[1].Name), "s n 4 2 a");
  const auto test = Large<ManualTest>("ManualTest", R"("Model":"m","FilesInfo":{"VideoCount":2},"RealUTC":172800)");
  EXPECT_EQ(Values(test->Model, test->RealUTC.Day, test->pstuFilesInfo->VideoCount), "m 3 2");
  EXPECT_FALSE(test->pstuAreaInfo);
}

TEST(StreamAlarmLines, Changes) {
  const char* const change = R"("User":"u","Type":"Modify","DeviceType":"Card","UserType":"Keypad")";
  const auto device = Structure<DeviceModified>("DeviceModified", change);
  const auto user = Structure<UserModified>("UserModified", change);
  EXPECT_EQ(Values(device.User, device.Type, device.DeviceType, user.User, user.Type, user.UserType), "u 3 1 u 3 1");
}
