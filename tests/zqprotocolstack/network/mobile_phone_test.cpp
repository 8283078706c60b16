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
