#include "zqprotocolstack/access/sub_controllers.h"

#include "zqprotocolstack/check_request.h"

TEST(SubControllers, List) {
  EXPECT_EQ(Call<ReqAccessCTLManagerAddDeivce>({{0, 5, "n"}}),
            "accessControlManager.addDevice " + Line(R"({"devAddrs":5,"name":"n"})"));
  EXPECT_EQ(Call<ReqAccessCTLManagerModifyDeivce>({0, 5, "n"}),
            "accessControlManager.modifyDevice " + Line(R"({"devAddr":5,"name":"n"})"));
  ReqAccessCTLManagerRemoveDeivce remove;
  remove.SetRequest({}, {0, {5, 6}, {2}});
  EXPECT_EQ(Call(remove), "accessControlManager.removeDevice " + Line(R"({"devAddrs":[5,6]})"));
  EXPECT_TRUE(
      Accepts(remove, R"({"result":true,"params":{"devInfo":)" + ListOf(80, R"({"DevAddr":5,"FaiedCode":7})") + "}}"));
  EXPECT_EQ(
      Values(remove.m_stuOut.ResultNum, remove.m_stuOut.Results[63].DevAddr, remove.m_stuOut.Results[63].FaiedCode),
      "64 5 7");
  EXPECT_EQ(Call<ReqAccessCTLManagerRemoveDeivce>({}), "accessControlManager.removeDevice null\n");

  ReqAccessCTLManagerGetState state;
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"devStates":[{"DevAddr":5,"State":1}]}})"));
  EXPECT_EQ(Values(state.m_stuOut.StateNum, state.m_stuOut.States[0].DevAddr, state.m_stuOut.States[0].State), "1 5 1");

  ReqAccessCTLManagerGetInfo info;
  EXPECT_TRUE(
      Accepts(info, R"({"result":true,"params":{"devInfo":[{},{"DevAddr":5,"Name":"n","AccessProperty":"unidirect",
      "DeviceType":"t","VerSion":"v","DoorToReadID":[{},{"Door":2,"ReaderID":)" +
                        ListOf(40, R"("r")") + "}]}]}}"));
  const SubControllerInfo& r = info.m_stuOut.record->Infos[1];
  EXPECT_EQ(Values(info.m_stuOut.record->InfoNum, r.DevAddr, r.Name, r.AccessProperty, r.DeviceType, r.Version,
                   r.DoorNum, r.Doors[1].Door, r.Doors[1].ReaderIDNum, r.Doors[1].ReaderID[31]),
            "2 5 n 2 t v 2 2 32 r");
}

TEST(SubControllers, LogsAndClocks) {
  ReqAccessCTLManagerGetLogState log;
  log.SetRequest({}, {0, 5});
  EXPECT_EQ(Call(log), "accessControlManager.getLogStatus " + Line(R"({"devAddrs":5})"));
  EXPECT_EQ(log.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(log.GetResult(), 1);
  log.Deserialize(R"({"result":false})", 0);
  EXPECT_EQ(log.GetResult(), 0);
  ReqAccessCTLManagerSyncTime time;
  EXPECT_TRUE(Accepts(time, R"({"result":true,"params":{"errorDevAddrs":[5,6]}})"));
  EXPECT_EQ(Values(time.m_stuOut.errorDevAddrNum, time.m_stuOut.errorDevAddrs[1]), "2 6");
}

// A route comes back as it was sent.
template <class Set, class Get, class Point> static void CheckRoute(const char* name, const std::string& points) {
  const std::string route = R"("routeInfo":{"TimeSections":3,"Flag":1,"Name":"n","PointInfo":)" + points + "}}";
  const auto get = std::make_unique<Get>();
  get->SetRequest({}, {4});
  EXPECT_EQ(Json::Write(Tree(Sent(*get))["params"]), Line(R"({"index":4})"));
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{)" + route + "}"));
  const auto set = std::make_unique<Set>();
  set->m_stuIn.index = 4;
  set->m_stuIn.routeInfo = get->m_stuOut.routeInfo;
  EXPECT_EQ(Call(*set), name + Line(R"({"index":4,)" + route));
}
TEST(SubControllers, Routes) {
  CheckRoute<ReqAccessCTLManagerSetRepeatEnterRoute, ReqAccessCTLManagerGetRepeatEnterRoute, RepeatEnterPoint>(
      "accessControlManager.setRepeatEnterRoute ", R"([{"ReaderID":["a","b"]},{"ReaderID":["c"]}])");
  CheckRoute<ReqAccessCTLManagerSetABLockRoute, ReqAccessCTLManagerGetABLockRoute, ABLockPoint>(
      "accessControlManager.setABLockRoute ", R"([{"Doors":)" + ListOf(40, "7") + R"(},{"Doors":[8]}])");
  RepeatEnterCard card = {"c", {}};
  EXPECT_EQ(Call<CReqClearRepeatEnter>(card), "accessControlManager.clearRepeatEnter " + Line(R"({"CardNo":"c"})"));
}

TEST(SubControllers, Cards) {
  QRCodeDecodeInfo code = {0, 1, "short", 1, "long"};
  EXPECT_EQ(Call<ReqAccessCTLManagerSetQRDecodeInfo>(code),
            "accessControlManager.setQRCodeDecodeInfo " + Line(R"({"cipher":"AES-256","key":"long"})"));
  code.bKeyEx = 0, code.cipher = 2;
  EXPECT_EQ(Call<ReqAccessCTLManagerSetQRDecodeInfo>(code),
            "accessControlManager.setQRCodeDecodeInfo " + Line(R"({"cipher":"","key":"short"})"));
  CGetDeviceCardParam get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"CardParam":4000000000}})"));
  EXPECT_EQ(get.m_stuOut.value, 4000000000u);
  EXPECT_EQ(Call<CSetDeviceCardParam>({5}), "accessControlManager.setDeviceCardParam " + Line(R"({"CardParam":5})"));
}
