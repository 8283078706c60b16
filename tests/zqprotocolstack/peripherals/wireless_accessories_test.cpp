#include "zqprotocolstack/peripherals/wireless_accessories.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

const char Paired[] = R"({"ID":5,"IDH":1,"Type":"SmartLock","User":"0123456789","Enable":true,"Name":"n","Channel":2,
  "Mode":"Polling","SenseMethod":"ThreeMethod","SN":"sn","TaskID":3,"RoomNo":"r","MaxFingerprints":4,"MaxCards":5,
  "MaxPwd":6,"RandSalt":"salt"})";
static std::string ValuesOf(const NET_CODEID_INFO& r) {
  return Values(r.dwSize, r.ID, r.Type, r.User, r.Enable, r.Name, r.Channel, r.Mode, r.SenseMethod, r.SN, r.TaskID,
                r.RoomNo, r.MaxFingerprints, r.MaxCards, r.MaxPwd, r.RandSalt);
}
const char PairedValues[] = "352 4294967301 7 0123456 1 n 2 2 10 sn 3 r 4 5 6 salt";

TEST(WirelessAccessories, Subscription) {
  CReqLowRateWPANAttach attach;
  attach.SetRequestInfo({5, 3, 4});
  EXPECT_EQ(Call(attach), "LowRateWPAN.attach " + Line(R"({"proc":5})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":4294967295}})"));
  EXPECT_EQ(attach.m_stuOut.value, UINT32_MAX);
  CReqLowRateWPANDetach detach;
  detach.SetRequest({5, 3, 4}, {-1});
  EXPECT_EQ(Call(detach), "LowRateWPAN.detach " + Line(R"({"SID":-1,"proc":5})"));

  CReqLowRateWPANNotify notify;
  const std::string accessory = std::string(R"("info":[)") + Paired + "]", method = "client.notifyLowRateWPAN";
  EXPECT_TRUE(Accepts(notify, "{\"method\":\"" + method + "\",\"params\":{" + accessory + "}}"));
  EXPECT_EQ(Values(notify.GetResult(), ValuesOf(notify.m_stuOut)), std::string("0 ") + PairedValues);
  const struct {
    std::string method, params;
    int result;
  } refused[] = {{method, R"("error":"Existed",)" + accessory, 1},
                 {method, R"("error":"Other",)" + accessory, 2},
                 {method, R"("info":[])", 2},
                 {"client.notify", accessory, 2}};
  for (const auto& c : refused) {
    EXPECT_NE(notify.Deserialize(("{\"method\":\"" + c.method + "\",\"params\":{" + c.params + "}}").c_str(), 0), 0);
    EXPECT_EQ(notify.GetResult(), c.result) << c.params;
  }
}

TEST(WirelessAccessories, List) {
  CReqLowRateWPANCodeIDList list;
  list.SetRequest({}, {.startIndex = 1, .num = 2});
  EXPECT_EQ(Call(list), "LowRateWPAN.getCodeIDList " + Line(R"({"num":2,"startIndex":1})"));
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"info":)" + ListOf(5, Paired) + "}}"));
  EXPECT_EQ(Values(list.m_stuIn.infoNum, list.m_stuOut.count, ValuesOf(list.m_stuOut.items[1])),
            std::string("5 2 ") + PairedValues);
  CReqLowRateWPANCodeIDNum number;
  EXPECT_TRUE(Accepts(number, R"({"result":true,"params":{"totalNum":9}})"));
  EXPECT_EQ(number.m_stuOut.totalNum, 9);

  Parsed<NET_ACCESSORY_SIGNAL_LIST> signals(R"({"info":[{"SN":"a","Signal":1},{"SN":"b","Signal":2}]})");
  EXPECT_EQ(Values(signals->infoNum, signals->info[1].SN, signals->info[1].Signal), "2 b 2");
  signals.read(Tree(R"({"info":{"SN":"c","Signal":3}})"));
  EXPECT_EQ(Values(signals->infoNum, signals->info[0].SN, signals->info[0].Signal), "1 c 3");
}

TEST(WirelessAccessories, Changes) {
  NET_CODEID_INFO one;
  Read(Tree(Paired), one);
  const std::string common =
      R"("ID":5,"IDH":1,"Name":"n","SN":"sn","SenseMethod":"ThreeMethod","TaskID":3,"RoomNo":"r")";
  EXPECT_EQ(Call<CReqLowRateWPANAdd>({0, one}),
            "LowRateWPAN.add " + Line("{\"info\":{" + common + R"(,"Channel":2,"Type":"SmartLock"}})"));
  one.Enable.value = 2;
  EXPECT_EQ(
      Call<CReqLowRateWPANModify>({0, one}),
      "LowRateWPAN.modify " + Line("{\"info\":{" + common + R"(,"User":"0123456","Enable":false,"Mode":"Polling"}})"));
  EXPECT_EQ(Call<CReqLowRateWPANRemove>({0, one.ID, "sn"}),
            "LowRateWPAN.remove " + Line(R"({"ID":5,"IDH":1,"SN":"sn"})"));
  EXPECT_EQ(Call<CReqLowRateWPANRemoveAll>({}), "LowRateWPAN.removeAll null\n");
  EXPECT_EQ(Call<CReqLowRateWPANSetWorkMode>({0, 3}), "LowRateWPAN.setWorkMode " + Line(R"({"mode":3})"));
  EXPECT_EQ(Call<CReqSetLowRateWPANPower>({0, 3, "sn"}), "LowRateWPAN.setPower " + Line(R"({"SN":"sn","power":3})"));
}

TEST(WirelessAccessories, Status) {
  CReqLowRateWPANAccessoryStatus get;
  EXPECT_EQ(Call(get), "LowRateWPAN.getAccessoryStatus null\n");
  get.m_stuIn = {.SNNum = 2, .SN = {"a", "b"}};
  EXPECT_EQ(Call(get), "LowRateWPAN.getAccessoryStatus " + Line(R"({"SN":["a","b"]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Status":[{"Online":7,"AlarmState":2,"Tamper":"ON"},)" +
                               ListOf(59, R"({"SN":"a","Percent":1,"Volt":2.5,"Intensity":3,"Signal":4,"Tamper":"on",
                                 "DoorState":"off","Name":"n","Online":2,"AlarmState":1,"Version":"v"})")
                                   .substr(1) +
                               "}}"));
  const auto& status = get.m_stuOut.Status;
  EXPECT_EQ(Values(get.m_stuOut.StatusNum, status[0].Online, status[0].AlarmState, status[0].Tamper), "56 0 -1 0");
  const NET_ACCESSORY_STATUS& r = status[55];
  EXPECT_EQ(Values(r.SN, r.Percent, r.Volt, r.Intensity, r.Signal, r.Tamper, r.DoorState, r.Name, r.Online,
                   r.AlarmState, r.Version),
            "a 1 2.5 3 4 1 2 n 2 1 v");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
}
