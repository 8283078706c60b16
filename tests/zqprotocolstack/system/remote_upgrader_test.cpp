#include "zqprotocolstack/system/remote_upgrader.h"

#include "zqprotocolstack/check_request.h"

TEST(RemoteUpgrader, DevicesBehindARecorder) {
  NET_REMOTE_UPGRADER_DEV_INFO devices[] = {{1, "a", 1, {}}, {2, "b", 3, {}}};
  EXPECT_EQ(Call<CSelectRemoteUpgraderDevList>({0, 2, devices, {}, "file"}),
            "RemoteUpgrader.selectDevList " + Line(R"({"filename":"file","list":[
                {"Channel":1,"Device":"a","protocol":"Tarvo"},{"Channel":2,"Device":"b","protocol":""}]})"));
  EXPECT_EQ(
      Call<RemoteUpgrader::CReqSelectDevList>({0, 2, devices, {}}),
      "RemoteUpgrader.selectDevList " + Line(R"({"list":[{"Channel":1,"Device":"a"},{"Channel":2,"Device":"b"}]})"));
  EXPECT_EQ(Call<CReqChooseRemoteUpgraderChip>({0, 4, 6}),
            "RemoteUpgrader.chooseChip " + Line(R"({"channel":4,"chip":""})"));
  NET_IN_REMOTE_UPGRADER_SET_URL url = {0, 2, {5, 6}, "u", "sum", 3, {}, {"x", "y"}, -1};
  EXPECT_EQ(
      Call<RemoteUpgrader::CReqSetUrl>({&url}),
      "RemoteUpgrader.setUrl " +
          Line(R"({"url":"u","channels":[5,6],"spareUrl":["x","y","",""],"param":{"checkSum":"sum","checkType":3}})"));
  EXPECT_EQ(Call<RemoteUpgrader::CReqAppendData>({9, 5}),
            "RemoteUpgrader.appendData " + Line(R"({"totalLength":9,"length":5})"));
  EXPECT_EQ(Call<RemoteUpgrader::CReqCancel>({}), "RemoteUpgrader.cancel " + Line(R"({"list":["All"]})"));
  EXPECT_EQ(Call<RemoteUpgrader::CReqDetachState>({7}), "RemoteUpgrader.detachState " + Line(R"({"SID":7})"));
  NET_REMOTE_UPGRADER_STATE state;
  Read(Tree(R"({"Channel":2,"State":"Preparing","Progress":40,"Device":"d"})"), state);
  EXPECT_EQ(Values(state.Channel, state.State, state.Progress, state.Device), "2 7 40 d");

  EXPECT_EQ(Call<CReqVerifyUpgradeVerify>({0, "data"}), "UpgradeVerify.verify " + Line(R"({"Data":"data"})"));
  CReqGetUpgradeVerifyCurrentData get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"VerifyInfo":{"Data":"d","PublicKeyVersion":"3"}}})"));
  EXPECT_EQ(Values(get.m_stuOut.Data, get.m_stuOut.PublicKeyVersion), "d 3");
}
