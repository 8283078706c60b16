#include "zqprotocolstack/network/mobile_phone.h"

#include "zqprotocolstack/check_request.h"

TEST(MobilePhone, Requests) {
  EXPECT_EQ(Call<CReqMobileManualSendSMS>({0, 1, "n", ""}),
            "mobile.manualSendSMS " + Line(R"({"ReceiverNum":"n","SendMsg":""})"));
  EXPECT_EQ(Call<CReqMobileManualMakeCall>({0, 1, "n"}), "mobile.manualMakeCall " + Line(R"({"ReceiverNum":"n"})"));

  NET_SIM_CARD_STATE card;
  Read(Tree(R"({"State":"Pinlock"})"), card);
  EXPECT_EQ(card.State, 4);
  NET_MOBILE_STATE state = {0, 7};
  for (const auto& [text, read] : {std::pair("{}", -1), {R"({"state":3})", 3}, {R"({"state":"2"})", -1}}) {
    Read(Tree(text), state);
    EXPECT_EQ(state.state, read) << text;
  }
}

TEST(MobilePhone, TransferredData) {
  auto r = ReadNew<FluxInfo>(R"({"info":{"TotalFlux":9,"Time":"2024-01-05 03:04:05","Record":[)"
                             R"({"Date":"2024-01-04","DaySendFlux":1},{},{},{},{},{},{},{}]}})");
  EXPECT_EQ(Values(r->TotalFlux, r->Time.Minute, r->RecordNum, r->Record[0].Date.Day, r->Record[0].DaySendFlux),
            "9 4 8 4 1");
  const Context context{true};
  EXPECT_FALSE(Map(Fields(Tree(R"({"info":{"Time":"2024-01-05 03:04"}})"), context), *r));
  EXPECT_EQ(Written(FluxCard{.Card = 2}) + Written(FluxCard{.Card = 4}),
            Line(R"({"card":"3G2"})") + Line(R"({"card":""})"));
}

TEST(MobilePhone, RegisteredDevice) {
  EXPECT_EQ(Call<CReqDevRegServer>({0, "r"}), "DevRegServer.queryNet " + Line(R"({"RegID":"r"})"));
  CReqDevRegServer server;
  const struct {
    const char* info;
    int32_t state;
  } cases[] = {{R"({"Celluar":1})", 1}, {R"({"Celluar":2})", -1}, {R"({"Cellular":1})", -1}, {R"({"Celluar":0})", 0}};
  for (const auto& c : cases) {
    EXPECT_TRUE(Accepts(server, std::string(R"({"result":true,"params":{"info":)") + c.info + "}}"));
    EXPECT_EQ(server.m_stuOut.nCellular, c.state) << c.info;
  }
  EXPECT_FALSE(Accepts(server, R"({"result":true})"));
}
