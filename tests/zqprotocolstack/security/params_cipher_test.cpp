#include "zqprotocolstack/security/params_cipher.h"

#include "zqprotocolstack/security/check_cipher.h"

struct OpenDoor : Request<"door.open", One<"channel">, One<"seconds">> {};
struct Broken : IREQ {
  Broken() : IREQ("door.open") {}
  char* Serialize(int* length) override {
    char* text = new char[5]{"{\"a\""};
    *length = 4;
    return text;
  }
};

TEST(ParamsCipher, CarriesAnotherRequest) {
  OpenDoor door;
  door.SetRequest({305, 7, 0}, {3});
  CJsonParamsEncryptREQ secure("door.open");
  secure.Init({305, 7, 0}, &door, N, "10001", 2, 0, SessionKey, "");

  const Json::Value sent = Tree(Sent(secure));
  EXPECT_TRUE(Has(sent, R"({"id":7,"method":"door.open","session":305,"params":{"cipher":"RPAC-128"}})"));
  EXPECT_EQ(Deciphered(sent["params"]), Line(R"({"channel":3})"));
  EXPECT_EQ(secure.GetSalt(), sent["params"]["salt"].asText());
  EXPECT_EQ(secure.GetSalt().size(), 256u);
  EXPECT_TRUE(Has(Tree(Sent(secure)), R"({"params":{"salt":")" + secure.GetSalt() + "\"}}"));

  const auto content = [](const std::string& text) { return R"("params":{"content":")" + Enciphered(text) + "\"}}"; };
  const struct {
    std::string reply;
    int error, seconds;
  } cases[] = {
      {R"({"result":true,)" + content(R"({"seconds":5})"), 0, 5},
      {R"({"result":true,"params":{"seconds":6}})", 0, 6},
      {R"({"result":true,)" + content("no JSON"), ERR_JSON_PARSE, 6},
      {R"({"result":true,"params":{"content":"YWJj"}})", ERR_DECRYPT, 6},
      {R"({"result":false,"error":{"code":268632064}})", int(0x8000043e), 6},
      {R"({"result":1,)" + content(R"({"seconds":7})"), ERR_JSON_PARSE, 6},
      {R"({"result":1,"params":{"seconds":8}})", 0, 8},
      {"none", ERR_JSON_PARSE, 8},
  };
  for (const auto& c : cases) {
    EXPECT_EQ(secure.Deserialize(c.reply.c_str(), int(c.reply.size())), c.error) << c.reply;
    EXPECT_EQ(door.m_stuOut.value, c.seconds) << c.reply;
  }
  EXPECT_EQ(secure.Deserialize(nullptr, 0), ERR_DATA_INVALID);
  EXPECT_TRUE(Accepts(secure, cases[0].reply));
}

TEST(ParamsCipher, SendsNothingInClearThatItShouldHide) {
  OpenDoor door;
  Broken broken;
  IREQ empty("door.close");
  const struct {
    IREQ* request;
    std::string n;
    int algorithm;
    std::string sent;
  } cases[] = {
      {&door, "", 0, "null"},  {&door, "FFFF", 0, "null"},
      {&door, N, 2, "null"},   {nullptr, N, 0, "null"},
      {&broken, N, 0, "null"}, {&empty, N, 0, Line(R"({"id":0,"method":"door.close","params":null,"session":0})")},
  };
  for (const auto& c : cases) {
    CJsonParamsEncryptREQ secure("door.open");
    secure.Init({}, c.request, c.n, "10001", 4, c.algorithm, SessionKey, "");
    int length = -1;
    const std::unique_ptr<char[]> text(secure.Serialize(&length));
    EXPECT_EQ(text ? text.get() : "null", c.sent);
    EXPECT_EQ(length, text ? int(c.sent.size()) : 0);
  }
}

TEST(ParamsCipher, WorksOnTextsOfTheCaller) {
  CJsonParamsEncryptREQ secure("none");
  int length = 0;
  std::string out;
  Json::Value root = Tree(R"({"method":"door.open","params":{"channel":3}})");
  EXPECT_EQ(secure.EncryptParams(&length, root), nullptr);
  EXPECT_EQ(secure.DecryptText("{}", 2, out), -1);

  secure.Init({}, nullptr, N, "10001", 2, 0, SessionKey, "");
  const std::unique_ptr<char[]> text(secure.EncryptParams(&length, root));
  ASSERT_TRUE(text);
  EXPECT_EQ(text.get(), Json::Write(root));
  EXPECT_EQ(length, int(std::strlen(text.get())) + 33);
  EXPECT_EQ(text[length - 1], 0);

  const std::string notice = R"({"params":{"content":")" + Enciphered("a notice") + "\"}}", plain = R"({"params":{}})";
  EXPECT_EQ(secure.DecryptText(notice.c_str(), int(notice.size()), out), 0);
  EXPECT_STREQ(out.c_str(), "a notice");
  EXPECT_EQ(secure.DecryptText(plain.c_str(), int(plain.size()), out), 0);
  EXPECT_EQ(out, plain);
  EXPECT_EQ(secure.DecryptText(plain.c_str(), 5, out), ERR_JSON_PARSE);
  EXPECT_EQ(secure.DecryptText(plain.c_str(), -1, out), ERR_DATA_INVALID);
  EXPECT_EQ(secure.DecryptText(nullptr, 0, out), ERR_DATA_INVALID);
}
