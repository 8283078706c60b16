#include "config/device/faults.h"

#include "check.h"

TEST(DeviceFaults, FillTheCallersList) {
  FaultItem items[3] = {};
  FaultList list = {0, 0, items, 2, 0};
  const Json::Value text = Tree(R"({"total":25,"items":)" + ListOf(5, R"({"FaultCode":7,"Time":86400})") + "}");
  Read(text, list);
  EXPECT_EQ(
      Values(list.total, list.count, items[1].FaultCode, items[1].Time.Year, items[1].Time.Day, items[2].FaultCode),
      "25 2 7 1970 2 0");
  list = {0, 0, nullptr, 9, 0};
  Read(text, list);
  EXPECT_EQ(list.count, 5u);
}
