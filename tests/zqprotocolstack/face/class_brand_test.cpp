#include "zqprotocolstack/face/class_brand.h"

#include "zqprotocolstack/check_request.h"

TEST(ClassBrand, Data) {
  CAttachClassBrand attach;
  attach.SetRequest({5, 3, 0}, {.direction = 4});
  EXPECT_EQ(Call(attach), "ClassBrand.attach " + Line(R"({"direction":4,"proc":6})"));
  for (const char* info : {R"({"a":[1]})", "null"}) {
    EXPECT_TRUE(
        Accepts(attach, R"({"method":"client.notifyClassBrand","params":{"DataInfo":)" + std::string(info) + "}}"));
    EXPECT_EQ(attach.m_stuNotice.pszDataInfo, Line(info));
    EXPECT_EQ(attach.m_stuNotice.nDataInfoLen, int(Line(info).size() + 1));
  }
  Json::Value v;
  EXPECT_FALSE(PacketClassBrandDataInfo("{", v));
  EXPECT_TRUE(PacketClassBrandDataInfo("[1]", v));
  EXPECT_EQ(Json::Write(v), Line(R"({"DataInfo":[1]})"));
}
