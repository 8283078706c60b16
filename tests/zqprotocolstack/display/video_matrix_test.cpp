#include "zqprotocolstack/display/video_matrix.h"

#include "zqprotocolstack/check_request.h"

TEST(VideoMatrix, Switches) {
  int32_t out[] = {1, 2}, in[] = {3};
  EXPECT_EQ(Call<CReqMatrixSwitch>({0, 4, out, 2, in, 1}),
            "matrix.switch " + Line(R"({"action":{"mode":"Split4","out":[1,2],"in":[3]}})"));
  EXPECT_EQ(Call<CReqMatrixSwitch>({0, 4, out, 0, in, 0}),
            "matrix.switch " + Line(R"({"action":{"mode":"Split4","out":null,"in":null}})"));
  EXPECT_EQ(Call<CReqMatrixSave>({0, "a"}), "matrix.saveSwitch " + Line(R"({"name":"a"})"));
  int length;
  CReqMatrixSwitch none;
  CReqMatrixRestore nameless;
  EXPECT_FALSE(none.Serialize(&length));
  EXPECT_FALSE(nameless.Serialize(&length));
}

TEST(VideoMatrix, Card) {
  CReqMatrixGetCardCount count;
  EXPECT_EQ(Sent(count), Line(R"({"id":0,"session":0,"object":0,"method":"matrix.getCards","params":null})"));
  EXPECT_TRUE(Accepts(count, R"({"result":true,"params":{"cards":7}})"));
  EXPECT_EQ(count.m_stuOut.value, 7);

  CReqMatrixGetCardInfo get;
  get.SetRequest({1, 2, 9}, {2});
  EXPECT_EQ(Sent(get), Line(R"({"id":2,"session":1,"object":0,"method":"matrix.getCardInfo","params":{"card":2}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":{"Type":["Main","Input","Other"],"Definition":"High",
      "Status":"Offline","CommPorts":3,"VideoOutputChannelsRange":[4,5],"CommChannelsRange":[6,7],
      "BuildTime":"2024-01-02 03:04:05","Mac":"m","MonitorWallEchoDisplayChannelsEnum":[8],
      "VideoOutputChannelsEnum":[9,10]}}})"));
  const MatrixCardInfo& r = get.m_stuOut.value;
  EXPECT_EQ(Values(r.present, r.Type, r.Definition, r.Status, r.CommPorts, r.VideoOutputChannelsRange[1],
                   r.CommChannelsRange[0], r.BuildTime.Day, r.Mac, r.MonitorWallEchoDisplayChannelsEnum[0],
                   r.VideoOutputChannelsEnumNum, r.VideoOutputChannelsEnum[1]),
            Values(1, 0x10000001, 1, -1, 3, 5, 6, 2, "m", 8, 2, 10));
  EXPECT_TRUE(Accepts(get, R"({"result":true})"));
  EXPECT_FALSE(r.present);
  get.m_stuIn.value = -1;
  int length;
  EXPECT_FALSE(get.Serialize(&length));
}

TEST(VideoMatrix, PhysicalCards) {
  const std::string card = R"({"Host":1,"Card":2,"Type":["NetSend","Other"],"VideoInputInterfaceType":["SDI"],
      "VideoInputChannelsRange":[3,4],"Mask":"255.0.0.0","ChipNum":5,"MCUVersion":["a","b"],"FPGAVersion":["c"]})";
  const auto check = [](const MatrixCardPhysicalInfo& r) {
    EXPECT_EQ(
        Values(r.Host, r.Card, r.TypeNum, r.Type[0], r.Type[1], r.VideoInputInterfaceType[0],
               r.VideoInputChannelsRange[1], r.Mask, r.ChipNum, r.MCUVersionNum, r.MCUVersion[1], r.FPGAVersion[0]),
        "1 2 2 18 0 5 4 255.0.0.0 5 2 b c");
  };
  const auto all = std::make_unique<CReqGetMatrixCardsInfo>();
  EXPECT_TRUE(Accepts(*all, R"({"result":true,"params":{"info":)" + ListOf(70, card) + "}}"));
  EXPECT_EQ(all->m_stuOut.count, 64);
  check(all->m_stuOut.records[63]);
  CReqGetMatrixCardPhysicalInfo one;
  one.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Call(one), "matrix.getCardPhysicalInfo " + Line(R"({"host":1,"card":2})"));
  EXPECT_TRUE(Accepts(one, R"({"result":true,"params":{"info":)" + card + "}}"));
  check(one.m_stuOut.info);
}
