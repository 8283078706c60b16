#include "zqprotocolstack/system/device_time.h"

#include "zqprotocolstack/check_request.h"

TEST(DeviceTime, Get) {
  CReqGetCurrentTime get;
  EXPECT_EQ(Call(get), "global.getCurrentTime \"\"\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"time":"2024-01-05 03:04:06","utc":1704423846}})"));
  const DateTimeEx& t = get.m_stuOut.local;
  EXPECT_EQ(Values(t.Year, t.Month, t.Day, t.Hour, t.Minute, t.Second, t.UTC, get.m_stuOut.utc.utc),
            "2024 1 5 3 4 6 1704423846 1704423846");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"time":"2024-01-05 03:04:07"}})", 0), 0);
  EXPECT_EQ(Values(t.Second, t.UTC, get.m_stuOut.utc.utc), "7 0 0");
  for (const char* params : {"{}", R"({"time":""})", R"({"time":5})"})
    EXPECT_EQ(get.Deserialize((std::string(R"({"result":true,"params":)") + params + "}").c_str(), 0),
              ERR_DATA_INVALID);
}

TEST(DeviceTime, Set) {
  CReqGetUtcCaps caps;
  EXPECT_EQ(Call(caps), "global.getCaps \"\"\n");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"SupportUTC":true}}})"));
  EXPECT_TRUE(caps.m_stuOut.SupportUTC);
  EXPECT_EQ(caps.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqSetCurrentUTC>({4000000000, 5, {}}),
            "global.setCurrentUTC " + Line(R"({"tolerance":5,"utc":4000000000})"));
}
