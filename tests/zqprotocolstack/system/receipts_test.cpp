#include "zqprotocolstack/system/receipts.h"

#include "zqprotocolstack/check_request.h"

TEST(Receipts, Calls) {
  CReqReceiptEventHandlerCaps caps;
  EXPECT_EQ(Call(caps), "ReceiptEventHandler.getCaps null\n");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"SupportReceiptEx":true}})"));
  EXPECT_EQ(Values(caps.m_stuOut.dwSize, caps.m_stuOut.SupportReceiptEx), "8 1");

  const char* const data[] = {"null",
                              R"({"Result":"Idle"})",
                              R"({"Result":"Running"})",
                              R"({"Result":"Success"})",
                              R"({"Result":"Fail"})",
                              R"({"Result":""})"};
  for (int32_t state = 0; state < 6; ++state)
    EXPECT_EQ(Call<CReqReceiptEventHandlerReceiptEx>({.EventID = 42, .Result = state}),
              "ReceiptEventHandler.receiptEx " + Line(R"({"EventID":42,"Data":)" + std::string(data[state]) + "}"));
}

TEST(Receipts, Usb) {
  CReqRPCTestGetUSBInfo get;
  const struct {
    const char* params;
    bool good;
    int32_t protocol;
  } cases[] = {{R"({"protocol":1})", true, 2},
               {R"({"protocol":2})", true, 0},
               {R"({"protocol":0})", true, 1},
               {R"({"protocol":null})", false, 0},
               {"{}", false, 0}};
  for (const auto& c : cases) {
    EXPECT_EQ(get.Deserialize((R"({"result":true,"params":)" + std::string(c.params) + "}").c_str(), 0) == 0, c.good);
    EXPECT_EQ(get.m_stuOut.protocol, c.protocol) << c.params;
  }
}
