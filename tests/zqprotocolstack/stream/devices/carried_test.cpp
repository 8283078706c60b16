#include "zqprotocolstack/stream/devices/carried.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamCarried, States) {
  const auto phone = Structure<SorvikAlarm>("SorvikAlarm", R"("RealUTC":172800,"FileUrl":["a","b","c"],"Power":4,
      "AlarmTime":"2024-05-06 07:08:09.123","Latitude":1.5)");
  EXPECT_EQ(Values(phone.RealUTC.Day, phone.FileUrl[1], phone.Power, phone.AlarmTime.Millisecond, phone.Latitude),
            "3 b 4 123 1.5");
  const auto battery = Structure<BatteryAbnormalStateAlarm>("BatteryAbnormalStateAlarm", R"("Range":[5],"Current":6)");
  EXPECT_EQ(Values(battery.Range[0], battery.Range[1], battery.Current), "5 0 6");
}
