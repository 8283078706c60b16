#include "zqprotocolstack/security/media_keys.h"

#include "zqprotocolstack/check_request.h"

TEST(MediaKeys, Current) {
  CReqGetCurrentVK request;
  request.SetRequest({}, {3});
  EXPECT_EQ(Call(request), "MediaEncrypt.getCurrentVK " + Line(R"({"channel":3})"));
  const auto reply = [](const std::string& current, const std::string& previous) {
    return R"({"result":true,"params":{"vkInfo":{)" + current + R"(},"prevVkInfo":{)" + previous + "}}}";
  };
  const std::string key = R"("VKID":"YWJj","VK":"ZGU=")";
  EXPECT_TRUE(Accepts(request, reply(key + R"(,"Algorithm":"SM4-CTR","MACKey":"Zw==","Scheme":5)",
                                     key + R"(,"Algorithm":"sm4-ctr","MACKey":"aGk=")")));
  const CurrentVKInfo& r = request.m_stuOut;
  EXPECT_EQ(
      Values(r.dwSize, r.vkInfo.VKIDLength, r.vkInfo.VK[0], r.vkInfo.VKLength, r.vkInfo.Algorithm, r.vkInfo.MACKey[0],
             r.vkInfo.Scheme, r.HasPrevVkInfo, r.prevVkInfo.MACKeyLength, r.prevVkInfo.Algorithm),
      "1544 3 100 2 4 103 5 1 2 0");
  EXPECT_TRUE(Accepts(request, reply(key, R"("VK":"ZGU=")")));
  EXPECT_EQ(Values(r.HasPrevVkInfo, r.prevVkInfo.VKLength), "0 2");
  EXPECT_FALSE(Accepts(request, reply(R"("VKID":"YWJj")", "")));
  EXPECT_FALSE(Accepts(request, reply(key + R"(,"MACKey":")" + std::string(68, 'A') + '"', "")));  // 51 bytes
}

TEST(MediaKeys, OtherMessages) {
  EXPECT_EQ(Call<CReqDetachVK>({7}), "MediaEncrypt.detach " + Line(R"({"proc":7})"));
  VKIdentifier id = {};
  Read(Tree(R"({"VKID":"YWJj"})"), id);
  EXPECT_STREQ(id.VKID, "abc");
  MediaEncryptCapsEntry entries[3] = {};
  MediaEncryptCaps caps = {0, 0, entries, 2, 0};
  Read(Tree(R"({"caps":[{"support":2},{"support":1},{"support":1}]})"), caps);
  EXPECT_EQ(Values(caps.count, entries[0].support, entries[1].support, entries[2].support), "3 0 1 0");
  Json::Value range;
  Write(range, MediaEncryptChannelRange{0, 4, 5});
  EXPECT_EQ(Json::Write(range), Line(R"({"ChannelOffset":4,"Count":5})"));
}
