#include "zqprotocolstack/peripherals/external_sensors.h"

#include "zqprotocolstack/check_request.h"

TEST(ExternalSensors, Search) {
  CReqStartFindExternalSensor start;
  start.SetRequest(
      {}, {.StartTime = {2024, 1, 2, 3, 4, 5}, .Granularity = 2, .VideoChannel = 4, .Index = 5, .RecordHour = 6});
  EXPECT_EQ(Call(start), "ExternalSensorManager.startFind " + Line(R"({"condition":{"StartTime":"2024-01-02 03:04:05",
      "EndTime":"0000-00-00 00:00:00","Granularity":"Day","VideoChannel":4,"Index":5,"RecordHour":6}})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":7,"totalCount":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "7 8");

  CReqDoFindExternalSensor find;
  find.SetRequest({}, {.token = 7, .begin = 1, .count = 2});
  EXPECT_EQ(Call(find), "ExternalSensorManager.doFind " + Line(R"({"token":7,"begin":1,"count":2})"));
  const std::string info = ListOf(3, R"({"VideoChannel":4,"Index":5,"RecordTime":"2024-01-02 03:04:05","Data":1.5})");
  for (const auto& [found, room, expected] : {std::array{10u, 9u, 3u}, {2u, 9u, 2u}, {3u, 1u, 1u}, {3u, 0u, 0u}}) {
    EXPECT_TRUE(
        Accepts(find, R"({"result":true,"params":{"info":)" + info + ",\"found\":" + std::to_string(found) + "}}"));
    const auto records = std::make_unique<NET_EXTERNAL_SENSOR_RECORD[]>(9);
    NET_OUT_DO_FIND_EXTERNAL_SENSOR out = {sizeof out, 5, room, records.get()};
    find.GetSensorRecords(out);
    EXPECT_EQ(out.returned, expected);
    if (expected) {
      EXPECT_EQ(Values(records[0].VideoChannel, records[0].RecordTime.Hour, records[0].Data), "4 3 1.5");
    }
  }
  EXPECT_FALSE(Accepts(find, R"({"result":true,"params":{"found":5,"info":{"a":1}}})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"found":0}})"));
  EXPECT_EQ(Call<CReqStopFindExternalSensor>({7}), "ExternalSensorManager.stopFind " + Line(R"({"token":7})"));
}
