#include "zqprotocolstack/parking/car_pass_records.h"

#include "zqprotocolstack/check_request.h"

static std::string heard;

TEST(CarPassRecords, Notices) {
  CReqParkingControlAttach attach;
  attach.SetRequest({}, {.dwUser = 5}, 3, 4);
  EXPECT_EQ(Call(attach), "ParkingControl.attachRecord " + Line(R"({"proc":0})"));
  const std::string notice = R"({"method":"client.notifyCarPassRecord","params":{"item":{"Time":"2024-01-31 08:05:09",
      "CardNo":6,"CardType":"Long","Flag":"Abnormal"}}})";
  EXPECT_TRUE(Accepts(attach, notice));
  attach.m_stuIn.cbNotify = [](uint64_t first, uint64_t second, const NET_CAR_PASS_RECORD* r, uint32_t size,
                               uint64_t user) {
    heard = Values(first, second, size, user, r->dwSize, r->Time.Day, r->CardNo, r->CardType, r->Flag);
  };
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(attach.GetResult(), 1);
  EXPECT_TRUE(Accepts(attach, notice));
  EXPECT_EQ(heard, "3 4 40 5 40 31 6 3 1");
  EXPECT_EQ(attach.GetResult(), 2);

  CReqParkInfoAttach spaces;
  spaces.SetRequest({}, {.filter = {0, 5, {1, 7}}, .dwUser = 5}, 3, 4);
  EXPECT_EQ(Call(spaces),
            "ParkingControl.attachParkInfo " + Line(R"({"proc":0,"filter":{"detectorType":["Camera","All"]}})"));
  spaces.m_stuIn.cbNotify = [](uint64_t first, uint64_t second, const NET_PARK_INFO* r, uint32_t size, uint64_t user) {
    heard = Values(first, second, size, user, r->dwSize, r->ParkNo, r->State, r->ScreenIndex, r->FreeParkNum);
  };
  EXPECT_TRUE(Accepts(spaces, R"({"method":"client.notifyParkInfo","params":{"info":[{"ParkNo":"p","State":"NoPark",
      "ScreenIndex":6,"FreeParkNum":7},{},{}]}})"));
  EXPECT_EQ(heard, "3 4 144 5 48 p 2 6 7");
  heard = "";
  EXPECT_TRUE(Accepts(spaces, R"({"method":"client.notifyParkInfo","params":{"info":[]}})"));
}

TEST(CarPassRecords, Search) {
  CReqParkingControlStartFind start;
  int length;
  for (const int count : {0, 101, -1}) {
    start.m_stuIn.SearchCount = count;
    EXPECT_FALSE(start.Serialize(&length));
  }
  start.m_stuIn.SearchCount = 100;
  EXPECT_EQ(
      Call(start),
      "ParkingControl.startFind " +
          Line(R"({"condition":{"CardType":null,"EndTime":null,"Flag":null,"SearchCount":null,"StartTime":null}})"));
  start.m_stuIn = {.bSearchCount = {1},
                   .SearchCount = 1,
                   .bEndTime = {1},
                   .EndTime = {2024, 1, 2, 3, 4, 5},
                   .bCardType = {1},
                   .CardType = 1,
                   .bFlag = {1},
                   .Flag = 2};
  EXPECT_EQ(Call(start), "ParkingControl.startFind " + Line(R"({"condition":{"CardType":"All",
      "EndTime":"2024-01-02 03:04:05","Flag":"ALL","SearchCount":1,"StartTime":null}})"));
  EXPECT_FALSE(Accepts(start, R"({"result":false,"params":{"token":7,"totalCount":20}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "7 20");

  CReqParkingControlDoFind find;
  find.SetRequest({}, {5, 7});
  EXPECT_EQ(Call(find), "ParkingControl.doFind " + Line(R"({"count":5,"token":7})"));
  EXPECT_FALSE(Accepts(find, R"({"result":true,"params":{"found":1}})"));
  for (const auto [found, room, expected] : {std::array{5, 9, 3}, {2, 9, 2}, {5, 1, 1}}) {
    EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"items":[{"CardNo":4},{"CardNo":5},{}],"found":)" +
                                  std::to_string(found) + "}}"));
    NET_CAR_PASS_RECORD records[9] = {};
    NET_OUT_PARKINGCONTROL_DO_FIND out = {sizeof out, records, room, 0};
    find.GetRecords(out);
    EXPECT_EQ(Values(out.returned, records[0].CardNo), Values(expected, 4));
    find.GetRecords(out);
    EXPECT_EQ(out.returned, 0);
  }
  struct Older {
    uint32_t dwSize;
    char rest[28];
  } older[2] = {{sizeof(Older), ""}, {}};
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"items":[{},{"CardNo":5}],"found":2}})"));
  NET_OUT_PARKINGCONTROL_DO_FIND out = {sizeof out, reinterpret_cast<NET_CAR_PASS_RECORD*>(older), 2, 0};
  find.GetRecords(out);
  NET_CAR_PASS_RECORD second = {};
  std::memcpy(&second, &older[1], sizeof older[1]);
  EXPECT_EQ(second.CardNo, 5);
  EXPECT_EQ(Call<CReqParkingControlStopFind>({7}), "ParkingControl.stopFind " + Line(R"({"token":7})"));
}
