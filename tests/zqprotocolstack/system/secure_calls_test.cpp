#include "zqprotocolstack/system/secure_calls.h"

#include "zqprotocolstack/security/check_cipher.h"

struct GetGate : Request<"gate.get", One<"channel">, One<"seconds">> {};
static std::string Reply(const std::string& clear, const std::string& hidden) {
  return R"({"result":true,"params":{)" + clear + R"("content":")" + Enciphered(hidden) + "\"}}";
}

TEST(SecureCalls, Requests) {
  GetGate gate;
  gate.SetRequest({3, 8, 0}, {1});
  const std::string envelope = Line(R"({"id":8,"method":"gate.get","params":{"channel":1},"session":3})");
  CMultiAndBinarySecREQ call;
  int length = 0;
  EXPECT_FALSE(call.Serialize(&length));
  EXPECT_EQ(call.Deserialize("{}", 2), -1);
  call.Init({3, 9, 7}, &gate, N, "10001", 2, 0, SessionKey, "");

  const Json::Value several = Tree(Sent(call));
  EXPECT_EQ(Deciphered(several["params"]), "[" + envelope + "]");
  EXPECT_EQ(several["params"]["salt"].asString(), call.GetSalt());
  EXPECT_TRUE(Has(several, R"({"id":9,"session":3,"object":"absent","method":"system.multiSec",
                               "params":{"cipher":"RPAC-128","binFlag":"absent"}})"));
  EXPECT_TRUE(Accepts(call, Reply("", R"([{"result":true,"params":{"seconds":5}},{"result":false}])")));
  EXPECT_EQ(gate.m_stuOut.value, 5);
  EXPECT_EQ(call.Deserialize(Reply("", R"({"result":false})").c_str(), 0), ERR_JSON_PARSE);

  call.SetMode(2);
  call.SetBinFlag(6);
  const Json::Value one = Tree(Sent(call));
  EXPECT_EQ(Deciphered(one["params"]), envelope);
  EXPECT_TRUE(Has(one, R"({"method":"system.binarySec","params":{"binFlag":6}})"));
  const struct {
    std::string reply;
    int error, seconds;
  } cases[] = {
      {Reply("", R"({"result":true,"params":{"seconds":6}})"), 0, 6},
      {R"({"result":false,"error":{"code":268632064}})", int(0x8000043e), 6},
      {R"({"result":true,"params":{"content":""}})", ERR_DECRYPT, 6},
      {R"({"result":1,"params":{}})", ERR_JSON_PARSE, 6},
      {"no", ERR_JSON_PARSE, 6},
  };
  for (const auto& c : cases) {
    EXPECT_EQ(call.Deserialize(c.reply.c_str(), int(c.reply.size())), c.error) << c.reply;
    EXPECT_EQ(gate.m_stuOut.value, c.seconds) << c.reply;
  }
  call.SetMode(0);
  EXPECT_FALSE(call.Serialize(&length));
}

TEST(SecureCalls, Subscription) {
  GetGate gate;
  CAttachAndDetachSecureREQ attach;
  attach.Init({3, 9, 0}, &gate, N, "10001", 2, 0, SessionKey, "");
  EXPECT_TRUE(Has(Tree(Sent(attach)), R"({"method":"system.attachSec","params":{"SID":"absent"}})"));
  EXPECT_TRUE(Accepts(attach, Reply(R"("SID":7,)", R"({"result":true,"params":{"seconds":5}})")));
  EXPECT_EQ(Values(attach.m_nSID, gate.m_stuOut.value), "7 5");

  std::string plain;
  const std::string notice = Reply(R"("SID":8,)", "a notice");
  EXPECT_EQ(attach.DecryptNotify(notice.c_str(), 0, &plain), 0);
  EXPECT_STREQ(plain.c_str(), "a notice");
  EXPECT_EQ(attach.DecryptNotify("no", 0, &plain), ERR_JSON_PARSE);
  EXPECT_EQ(attach.m_nSID, 8u);

  CAttachAndDetachSecureREQ second(attach);
  EXPECT_TRUE(
      Has(Tree(Sent(second)), R"({"method":"system.attachSec","params":{"salt":")" + attach.GetSalt() + "\"}}"));
  attach.SetMode(4);
  EXPECT_TRUE(Has(Tree(Sent(attach)), R"({"method":"system.detachSec","params":{"SID":8}})"));
  EXPECT_EQ(attach.DecryptNotify(R"({"params":{"SID":9}})", 0, &plain), ERR_DECRYPT);
  attach.DecryptNotify(R"({"params":{}})", 0, &plain);  // keeps the subscription
  EXPECT_EQ(attach.m_nSID, 9u);
}
