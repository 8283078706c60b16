#include "zqprotocolstack/peripherals/external_data.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/peripherals/can_bus.h"

static int Give(IPDU& request, const std::string& text) { return request.Deserialize(text.c_str(), int(text.size())); }

// Both services push their data in the same way.
template <class Attach> struct ReceivedDataTest : testing::Test {};
using Attaches = testing::Types<CReqDevCommAttach, CReqCANAttach>;
TYPED_TEST_SUITE(ReceivedDataTest, Attaches);

TYPED_TEST(ReceivedDataTest, Attach) {
  constexpr bool isCan = std::is_same_v<TypeParam, CReqCANAttach>;
  const std::string method = isCan ? "CAN.attach" : "devComm.attach";
  const std::string notice =
      std::string(R"({"method":")") + (isCan ? "client.notifyCANData" : "client.notifyCommData") + "\",\"params\":";
  std::string received;
  const ReceivedDataAttachInput in = {sizeof in, 0,
                                      [](uint64_t handle, uint64_t context, const ReceivedData* data, uint64_t user) {
                                        std::string& text = *reinterpret_cast<std::string*>(user);
                                        text = Values(handle, context, data->dwSize, data->length);
                                        for (uint32_t i = 0; i < data->length; ++i)
                                          (text += ' ') += Values(data->content[i]);
                                      },
                                      reinterpret_cast<uint64_t>(&received)};
  TypeParam attach;
  attach.SetAttachInfo({5, 3, 0}, in, 1, 2);
  EXPECT_EQ(Sent(attach), Line(R"({"id":3,"object":0,"params":null,"session":5,"method":")" + method + "\"}"));
  const std::string sound = notice + R"({"data":{"content":[65,66,300]}}})";
  const struct {
    std::string text;
    int error, result;
    const char* received;
  } cases[] = {
      {R"({"result":true,"params":{"SID":17}})", 0, 1, ""},
      {R"({"result":false,"error":{"code":268632064}})", ERR_DATA_INVALID, 0, ""},
      {sound, 0, 2, "1 2 16 3 65 66 44"},
      {notice + R"({"data":{}}})", 0, 2, "1 2 16 0"},
      {notice + "{}}", ERR_DATA_INVALID, 2, ""},
      {R"({"method":"client.notifydata","params":{"data":{}}})", ERR_DATA_INVALID, 2, ""},
      {"no", ERR_DATA_INVALID, 2, ""},
      {"", -1, 2, ""},
  };
  for (const auto& c : cases) {
    received.clear();
    EXPECT_EQ(Give(attach, c.text), c.error) << c.text;
    EXPECT_EQ(Values(attach.GetResult(), received), Values(c.result, c.received)) << c.text;
  }
  EXPECT_EQ(attach.m_nSID, 17);
  Json::Value broken = Tree(sound);
  Mistreat(broken, [&] { Give(attach, Json::Write(broken)); });
  attach.m_stuIn.callback = nullptr;
  EXPECT_EQ(Give(attach, sound), 0);
}

TEST(ExternalData, Channels) {
  CReqDevCommGetCollect get;
  EXPECT_EQ(Call(get), "devComm.factory.getCollect null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"channels":4}})"));
  EXPECT_EQ(get.m_stuOut.channels, 4);
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqDevCommDetach>({0}), "devComm.detach " + Line(R"({"SID":0})"));
}

TEST(ExternalData, Exchange) {
  const uint8_t bytes[] = {1, 255, 16};
  DevCommExternalDataInput in = {.mode = 1, .timeout = 9, .length = 3, .data = bytes};
  const std::string method = "devComm.getExternalData ";
  EXPECT_EQ(Call<CReqDevCommGetExternalData>(in),
            method + Line(R"({"info":{"data":[1,255,16],"length":3,"timeout":9}})"));
  in.data = nullptr;
  EXPECT_EQ(Call<CReqDevCommGetExternalData>(in), method + Line(R"({"info":{"data":null,"length":0,"timeout":9}})"));
  CReqDevCommGetExternalData get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"data":{"content":[7,300]}}})"));
  EXPECT_EQ(Values(get.GetResult(), get.m_stuOut.length, get.m_stuOut.content[0], get.m_stuOut.content[1]), "1 2 7 44");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
}

TEST(ExternalData, AsText) {
  CReqCommDevice get;
  get.SetRequestInfo({5, 3, 4});
  int length = 0;
  EXPECT_EQ(std::string(get.Serialize(&length)),
            Line(R"({"id":3,"method":"devComm.getExternalData","object":4,"params":null,"session":5})"));
  CommDeviceDataRecord record = {};
  get.m_pRecord = &record;
  const std::string data(3000, 'x');
  EXPECT_EQ(get.Deserialize((R"({"result":true,"params":{"data":")" + data + "\"}}").c_str(), 0), 1);
  EXPECT_EQ(Values(get.m_nReply, get.GetResult(), record.dwSize), "1 0 2052");
  EXPECT_EQ(record.text, Line("{\"data\":\"" + data + "\"}").substr(0, 2047));
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), 1);
  EXPECT_STREQ(record.text, "");
  EXPECT_EQ(get.Deserialize("no", 0), 0);
  get.m_nSubType = 1;
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), 0);
}
