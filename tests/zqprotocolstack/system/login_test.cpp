#include "zqprotocolstack/system/login.h"

#include "check.h"

TEST(Login, HasNoMessage) {
  CReqLogin login;
  CReqLogout logout;
  int length = 5;
  EXPECT_FALSE(login.Serialize(&length) || logout.Serialize(&length));
  EXPECT_EQ(length, 5);
  EXPECT_EQ(login.Deserialize(nullptr, 0), 0);
  EXPECT_EQ(logout.Deserialize(R"({"result":false})", 0), 0);
  EXPECT_EQ(Values(login.GetResult(), login.GetErrorCode()), "0 0");
}
