#include "zqprotocolstack/logs/thermal_log.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/logs/device_log.h"

TEST(ThermalLog, Pages) {
  const std::string reply =
      R"({"result":true,"params":{"items":[{"Time":"2024-01-02 03:04:05","User":"u","Type":"Laser",
      "Detail":{"a":1},"TimeRealUTC":"2024-01-02T03:04:06Z"},{"Type":"laser","Detail":"d"},{}]}})";
  CReqQueryLog find;
  find.SetRequest({}, {7, 3});
  EXPECT_EQ(Call(find), "log.doFind " + Line(R"({"token":7,"count":3})"));
  const auto items = std::make_unique<LogItem[]>(2);
  find.m_stuOut = {24, 2, items.get(), 0};
  EXPECT_TRUE(Accepts(find, reply));
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, items[0].Time.Second, items[0].User, items[0].Type,
                   items[0].TimeRealUTC.Second, items[0].stuDetail.Detail, items[1].stuDetail.Detail),
            "2 5 u Laser 6 " + Tree(R"({"a":1})").toStyledString() + " \"d\"\n");
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"items":{"a":1}}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(find.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(find.m_stuOut.nRetNum, 0);

  CReqDoSeekFindThermLog seek;
  seek.SetRequest({}, {{16, 5, 3, 0}, 7});
  EXPECT_EQ(Call(seek), "log.doSeekFind " + Line(R"({"token":7,"count":3,"offset":5})"));
  const auto thermal = std::make_unique<ThermLogItem[]>(2);
  seek.m_stuOut = {24, 2, thermal.get(), 0};
  EXPECT_TRUE(Accepts(seek, reply));
  EXPECT_EQ(Values(seek.m_stuOut.nRetNum, thermal[0].Time.Second, thermal[0].Type, thermal[1].Type, thermal[1].Detail),
            "2 5 2 -1 \"d\"\n");
  CReqThermLogCount count;
  EXPECT_TRUE(Accepts(count, R"({"result":true,"params":{"count":7}})"));
  EXPECT_EQ(count.m_stuOut.count, 7u);
  EXPECT_EQ(count.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}
