#include "config/device/messages.h"

#include "config/check_command.h"

TEST(Messages, Mobile) {
  Buffer<CFG_MOBILE_INFO> r("Mobile");
  EXPECT_TRUE(
      r.parse(Reply("{\"EventMessageSending\":{\"Type\":\"sms\",\"Receivers\":" + ListOf(150, "\"1\"") + "}}")));
  EXPECT_EQ(Values(r.length, r->emMessageType, r->nReceiverNum, r->bDialInEnable.value), "5212 0 100 1431655765");
  r->nReceiverNum = 0;
  r->nCallerNum = 0;
  r->emActivationRule = 2;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"EventMessageSending":{"Type":null,"Receivers":[]},
      "DialInActivation":{"Callers":[],"Rule":"All"}})"));
}

TEST(Messages, Email) {
  Buffer<CFG_EMAIL_INFO> r("Email");
  EXPECT_TRUE(
      r.parse(Reply("{\"Enable\":true,\"Receivers\":" + ListOf(120, "\"" + std::string(300, 'r') + "\"") + "}")));
  EXPECT_EQ(Values(uint32_t(r->nReceiverNum), std::strlen(r->szReceivers[99]), r->bHealthReportValid), "100 255 0");
  r->bEnable.value = r->bAuthentication.value = 2;
  r->nReceiverNum = 0;
  EXPECT_TRUE(
      Has(Tree(r.pack()), R"({"Enable":false,"Authentication":true,"HealthReport":"absent","Receivers":"absent"})"));
}

TEST(Messages, Contacts) {
  Buffer<CFG_PHONE_EVENT_NOTIFY_INFO> phones("PhoneEventNotify", 1, 0);
  EXPECT_EQ(phones.pack(), Line(R"({"Contacts":[],"Enable":false})"));
}
