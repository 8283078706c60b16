#include "zqprotocolstack/drones/dock.h"

#include "zqprotocolstack/check_request.h"

TEST(DroneDock, Orders) {
  const auto prepare = std::make_unique<CReqFlightTaskPrepare>();
  prepare->m_stuIn = {0, 5000000000, "t", "1", "2", "g", "m", R"({"id":[3]})"};
  EXPECT_EQ(Call(*prepare), "uasDockService.flightTaskPrepare " + Line(R"({"topic":"t","tid":"1","bid":"2",
      "timestamp":5000000000,"gateway":"g","method":"m","data":{"id":[3]}})"));
  EXPECT_TRUE(Accepts(*prepare, R"({"result":true,"params":{"topic":"T","tid":"3","bid":"4","timestamp":6000000000,
      "gateway":"G","method":"M","data":{"result":0}}})"));
  const NET_UASDOCK_MESSAGE& r = prepare->m_stuOut;
  EXPECT_EQ(Values(r.szTopic, r.szTid, r.szBid, r.nTimestamp, r.szGateway, r.szMethod, r.szData),
            "T 3 4 6000000000 G M " + Line(R"({"result":0})"));
  const auto property = std::make_unique<CReqDockPropertySet>();
  strcpy(property->m_stuIn.szData, "abc");
  EXPECT_EQ(Call(*property), "uasDockService.dockPropertySet " +
                                 Line(R"({"topic":"","tid":"","bid":"","timestamp":0,"gateway":"","data":null})"));
}

TEST(DroneDock, Events) {
  const auto events = std::make_unique<CReqNotifyUASDockEvents>();
  EXPECT_TRUE(Accepts(*events, R"({"method":"client.notifyUASDockEvents","params":{"topic":"t","need_reply":true,
      "method":"m","data":")" + std::string(40000, 'x') +
                                   "\"}}"));
  const NET_NOTIFY_UASDOCKEVENTS& r = events->m_stuOut;
  EXPECT_EQ(Values(r.szTopic, r.nNeedReply, r.szMethod, std::strlen(r.szData)), "t 1 m 32767");
  const auto status = std::make_unique<CReqNotifyUASDockStatus>();
  EXPECT_TRUE(Accepts(*status, R"({"method":"client.notifyUASDockStatus","params":{"gateway":"g","data":"{}"}})"));
  EXPECT_EQ(Values(status->m_stuOut.szGateway, status->m_stuOut.szData), "g {}");
}
