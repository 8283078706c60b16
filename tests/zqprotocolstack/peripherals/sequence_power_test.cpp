#include "zqprotocolstack/peripherals/sequence_power.h"

#include "zqprotocolstack/check_request.h"

TEST(SequencePower, Outlets) {
  CReqSequencePowerInstance create;
  int length;
  EXPECT_FALSE(create.Serialize(&length));
  create.SetRequest({}, {"d"});
  EXPECT_EQ(Call(create), "SequencePower.factory.instance " + Line(R"({"DeviceID":"d"})"));
  EXPECT_TRUE(Accepts(create, R"({"result":1234})"));
  EXPECT_EQ(create.GetObject(), 1234u);
  EXPECT_EQ(Call<CReqSequencePowerOpen>({3}), "SequencePower.open " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CReqSequencePowerClose>({3}), "SequencePower.close " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CReqSequencePowerOpenAll>({}), "SequencePower.openAll null\n");
  EXPECT_EQ(Call<CReqSequencePowerCloseAll>({}), "SequencePower.closeAll null\n");
  EXPECT_EQ(Call<CReqSequencePowerDestroy>({}), "SequencePower.destroy null\n");

  CReqSequencePowerGetCaps caps;
  EXPECT_EQ(caps.Deserialize(R"({"result":true,"params":{}})", 0), 0);
  EXPECT_EQ(caps.m_stuOut.dwSize, 0u);
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"channelNum":7}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.dwSize, caps.m_stuOut.channelNum), "8 7");
}
