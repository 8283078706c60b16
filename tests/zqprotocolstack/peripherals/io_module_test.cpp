#include "zqprotocolstack/peripherals/io_module.h"

#include "zqprotocolstack/check_request.h"

TEST(IoModule, Values) {
  CReqGetMVTQData get;
  EXPECT_EQ(Call(get), "MVTQ.getInfo null\n");
  get.m_stuIn = {.indexNum = 2, .index = {4, 5}};
  EXPECT_EQ(Call(get), "MVTQ.getInfo " + Line(R"({"index":[4,5]})"));
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{"info":{"index":4}}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":[{"index":4,"AI_MODE":5,"AIO":6,
      "AI":[1,2,3,4,5,6,7,8,9,10],"DI":[7,8],"DO":[9]}]}})"));
  const NET_MVTQ_CHANNEL_INFO& r = get.m_stuOut.info[0];
  EXPECT_EQ(
      Values(get.m_stuOut.infoNum, r.index, r.AI_MODE, r.AIO, r.AINum, r.AI[7], r.DINum, r.DI[1], r.DONum, r.DO[0]),
      "1 4 5 6 8 8 2 8 1 9");
  CReqGetMVTQCaps caps;
  EXPECT_FALSE(Accepts(caps, R"({"result":true,"params":{}})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"Mod":"m","Ver":4,"Analogs":5,"DI":6,"DO":7}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.Mod, caps.m_stuOut.Ver, caps.m_stuOut.Analogs, caps.m_stuOut.DI, caps.m_stuOut.DO),
            "m 4 5 6 7");
}
