#include "zqprotocolstack/ptz/area_scan.h"

#include "zqprotocolstack/check_request.h"

TEST(AreaScan, Scans) {
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Set>({0, UINT32_MAX, 2, "Left", 3}),
            "PtzFunc.setAreaScanLimit " + Line(R"({"channel":4294967295,"index":2,"limitMode":"Left","zoom":3})"));
  const std::string scan = Line(R"({"channel":1,"index":2})");
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Del>({0, 1, 2}), "PtzFunc.deleteAreaScan " + scan);
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Stop>({0, 1, 2}), "PtzFunc.stopAreaScan " + scan);
  EXPECT_EQ(Call<CReqPtzControlAreaScan_Start>({0, 1, 2, 3, 4}),
            "PtzFunc.startAreaScan " + Line(R"({"channel":1,"index":2,"speed":3,"titleAngle":4})"));
  CReqPtzControlAreaScan_Get get;
  get.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Call(get), "PtzFunc.getAreaScan " + Line(R"({"channel":1,"size":2})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":)" + ListOf(40, R"({"valid":true})") + "}}"));
  EXPECT_EQ(Values(get.m_stuOut.infoNum, get.m_stuOut.info[31].valid), "32 1");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), 0);
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"info":{}}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}

TEST(AreaScan, PanGroups) {
  EXPECT_EQ(Call<CReqSetPanGroup>({0, -1, 2, {"n", 3, {5}, 4, {}}}),
            "PtzFunc.setPanGroup " +
                Line(R"({"channel":-1,"index":2,"info":{"Enable":true,"Interval":4,"Name":"n","Speed":3}})"));
  CReqGetPanGroup get;
  get.SetRequest({}, {0, 1});
  EXPECT_EQ(Call(get), "PtzFunc.getPanGroup " + Line(R"({"channel":1})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"panGroupInfo":)" +
                               ListOf(9, R"({"Enable":true,"Interval":4,"Name":"n","Speed":3})") + "}}"));
  const NET_PTZ_PAN_GROUP_INFO& group = get.m_stuOut.panGroupInfo[7];
  EXPECT_EQ(Values(get.m_stuOut.panGroupInfoNum, group.Name, group.Speed, group.Enable, group.Interval), "8 n 3 1 4");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqSetPanGroupLimit>({0, 1, 2, 3}),
            "PtzFunc.setPanGroupLimit " + Line(R"({"channel":1,"index":2,"limitMode":"Up"})"));
  EXPECT_EQ(Call<CReqGotoPosition>({0, 1, 2}), "PtzFunc.gotoPanPosition " + Line(R"({"channel":1,"index":2})"));
  EXPECT_EQ(Call<CReqPausePtzAction>({0, 1}), "PtzFunc.pausePtzAction " + Line(R"({"channel":1})"));
  EXPECT_EQ(Call<CReqResumeLastTask>({0, 1}), "PtzFunc.resumeLastTask " + Line(R"({"channel":1})"));
}
