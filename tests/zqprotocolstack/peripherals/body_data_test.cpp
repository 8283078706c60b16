#include "zqprotocolstack/peripherals/body_data.h"

#include "zqprotocolstack/check_request.h"

TEST(BodyData, IsSubscribedTo) {
  CReqBodyMindDataAttach attach;
  attach.SetRequestInfo({3, 7, 5});
  EXPECT_EQ(Sent(attach), Line(R"({"id":7,"method":"BodyMind.attach","params":{"proc":7},"session":3})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_FALSE(Accepts(attach, R"({"result":false})"));

  BodyMindData r;
  Read(Tree(R"({"info":{"ECG":72,"ECG_High":1,"ECG_Low":2,"SPO2":-1,"RESP_Low":3,"NIBP_DIA_Low":4}})"), r);
  EXPECT_EQ(Values(r.ECG, r.ECG_High, r.ECG_Low, r.SPO2, r.RESP_Low, r.NIBP_DIA_Low, r.NIBP_DIA), "72 1 2 0 3 4 0");
}
