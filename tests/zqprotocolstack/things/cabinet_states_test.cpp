#include "zqprotocolstack/things/cabinet_states.h"

#include "zqprotocolstack/check_request.h"

static const std::string abnormal = R"({"water":"1","env":"2","tf":"3","illegalOpen":"4","switchStatus":"5","fan":"6",
    "lan":"7","mobileNetwork":"8","outV":{"dc12v1":"9","dc12v2":"10","ac24v1":"11","ac24v2":"12","ac220v1":"13",
    "ac220v2":"14","ac220v3":"15"},"inV":"16","ipcStatus":"17","airSwitch":"18","isWet":"19","lightDecay":"20",
    "switchWarn":{"alarmType":"21","alarmInfo":"22"}})";
static const std::string running = R"({"inV":{"v":"1","c":"2","p":"3","w":"4"},"outV":{"dc12v1":"5","dc12v2":"6",
    "dc12v1State":"7","dc12v2State":"8","ac24v1State":"9","ac24v2State":"10","ac220v1State":"11","ac220v2State":"12",
    "ac220v3State":"13"},"ac220v1Value":{"v":"14","c":"15","p":"16","w":"17"},
    "ac220v2Value":{"v":"18","c":"19","p":"20","w":"21"},"ac220v3Value":{"v":"22","c":"23","p":"24","w":"25"},
    "poe_w":["26","27"],"water":"28","hasIPC":"29","hasFourG":"30","iccid":"31","light":"32","temp":"33",
    "humidity":"34","lon":"35","lat":"36","rom":"37","scm":"38","reclosing":"39","hasReclosing":"40","bordIp":"41",
    "devName":"42","tf":{"total":"43","used":"44","remaining":"45"},"comm":[],"airSwitch":[{"vol":"46",
    "eCurrent":"47","power":"48","onPosition":"49","state":"50","version":"51","mac":"52","sn":"53","id":"54"}]})";

template <class State> static void CheckRoundTrip(int type, const char* path, const std::string& text) {
  const auto state = std::make_unique<State>();
  CReqGetStateManager get;
  get.SetRequest({}, {.emState = type}, state.get());
  EXPECT_EQ(Json::Write(Tree(Sent(get))["params"]), Line("{\"path\":\"" + std::string(path) + "\"}"));
  EXPECT_TRUE(Accepts(get, "{\"result\":true,\"params\":{\"state\":" + text + "}}"));
  EXPECT_EQ(Call<CReqSetStateManager>({.emState = type, .pStateInfo = state.get()}),
            "StateManager.set " + Line("{\"path\":\"" + std::string(path) + "\",\"state\":" + text + "}"));
}

TEST(CabinetStates, States) {
  CheckRoundTrip<NET_CASE_ABNORMAL_STATE_INFO>(0, "CaseAbnormalState", abnormal);
  CheckRoundTrip<NET_CASE_RUNNING_STATE_INFO>(1, "CaseRunningState", running);
  CReqSetStateManager set;
  int length;
  EXPECT_FALSE(set.Serialize(&length));
  set.m_stuIn = {.emState = 2, .pStateInfo = &set};
  EXPECT_FALSE(set.Serialize(&length));
  CReqGetStateManager get;
  EXPECT_NE(get.Deserialize(R"({"result":true})", 0), 0);
}

TEST(CabinetStates, Notices) {
  CStateManagerAttach attach;
  attach.SetRequest({.session = 5, .id = 3}, {.path = 1});
  EXPECT_EQ(Call(attach), "StateManager.attach " + Line(R"({"path":"SerialDataUpLoadState","proc":6})"));
  EXPECT_EQ(Call<CStateManagerDetach>({6}), "StateManager.detach " + Line(R"({"proc":6})"));
  const std::string notice = R"({"method":"client.notifyStateChange","params":{"path":)";
  EXPECT_TRUE(Accepts(attach, notice + R"("SerialDataUpLoadState","state":{"Humidity":1.5,"Temperature":2.5,
      "TempAlarmStatus":2,"HumAlarmStatus":3,"UTC":1704424545}}})"));
  const NET_SERIAL_DATA_UPLOAD_STATE_INFO& r = attach.m_stuNotice.state;
  EXPECT_EQ(Values(r.Humidity, r.Temperature, r.TempAlarmStatus, r.HumAlarmStatus, r.Time.Year, r.Time.UTC),
            "1.5 2.5 2 -1 2024 1704424545");
  EXPECT_EQ(attach.Deserialize((notice + R"("x","state":{}}})").c_str(), 0), 0);
  EXPECT_EQ(Values(attach.m_stuNotice.path, r.Humidity), "0 0");
}
