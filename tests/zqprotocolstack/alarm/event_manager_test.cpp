#include "zqprotocolstack/alarm/event_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(EventManager, Notify) {
  NET_CARD_RECORD_EVENT card = {.emAction = 1, .nIndex = 3, .nFieldNum = 1, .szField = {"4711"}, .emSaveFlag = 2};
  NET_CHANNEL_EVENT channel = {.emAction = 2, .nIndex = 4};
  NET_WIDE_VIEW_REGION_EVENT region = {.emAction = 1};
  NET_APK_INSTALL_EVENT apk = {.szApkPath = "/a"};
  NET_ALARM_LOCAL_EVENT local = {.nChannel = 5, .emAction = 0, .dwEventID = 6, .szName = "door"};
  NET_SERVICE_ALARM_EVENT service = {.nIndex = 7, .emAction = 1, .szServiceAlarm = "s"};
  NET_INDEX_EVENT index = {8};
  const struct {
    int32_t code;
    const void* event;
    const char* params;
  } cases[] = {
      {0x318e, &card, R"({"action":"Stop","code":"CardRecord","data":{"Field":["4711"],"SaveFlag":"save"},"index":3})"},
      {0x320c, &channel, R"({"code":"VideoMotion","data":null,"index":4})"},
      {0x320d, &region, R"({"code":"WideViewRegion","index":0})"},
      {0x3356, &apk, R"({"action":"Pulse","code":"NASApkInstallRequest","data":{"ApkPath":"/a"},"index":0})"},
      {0x2175, &local,
       R"({"EventID":6,"UTC":0,"action":"Start","code":"AlarmLocal","data":{"Name":"door"},"index":5})"},
      {0x21a7, &service,
       R"({"action":"Stop","code":"KeltoServiceAlarm","data":{"ServiceAlarm":"s"},"index":7,"param":null})"},
      {0x34fc, &index, R"({"action":"Pulse","code":"InviteTimeout","index":8,"param":null})"},
      {0x3189, &index, R"({"action":"Pulse","code":"Hangup","index":0,"param":null})"},
      {1, &index, "null"},
  };
  CReqEventNotifyEvent notify;
  for (const auto& c : cases) {
    notify.SetRequest({}, c.code, c.event);
    EXPECT_EQ(Call(notify), "eventManager.notify " + Line(c.params));
  }
  notify.SetRequest({}, 0x3189, nullptr);
  int length = 1;
  EXPECT_FALSE(notify.Serialize(&length));
}

TEST(EventManager, Confirm) {
  CReqEventConfirmEvent confirm;
  confirm.SetRequest({}, {.nIndex = 1, .emCode = 3, .szName = "n", .bNameValid = {1}});
  EXPECT_EQ(Call(confirm), "eventManager.confirmEvent " + Line(R"({"code":"Emergency","index":1,"name":"n"})"));
  confirm.SetRequest({}, {.emCode = 6, .pszPwd = "p"});
  confirm.m_bPwdAsGiven = true;
  EXPECT_EQ(Call(confirm), "eventManager.confirmEventByPassword " + Line(R"({"index":0,"name":null,"password":"p"})"));
  confirm.SetRequest({}, {.bUseAlarmCode = {1}, .nAlarmCode = 0x2175});
  EXPECT_EQ(Call(confirm), "eventManager.confirmEvent " + Line(R"({"code":"AlarmLocal","index":0,"name":null})"));
  confirm.m_stuIn.nAlarmCode = 1;
  EXPECT_EQ(Call(confirm), "eventManager.confirmEvent " + Line(R"({"code":"","index":0,"name":null})"));
}

TEST(EventManager, Links) {
  CReqEventManagerGetEventLink link;
  link.SetRequest({}, {.nCodeNum = 3, .emCode = {0, 1, 40}});
  EXPECT_EQ(Call(link), "eventManager.getEventLink " + Line(R"({"code":["","CrossLineDetection",""]})"));
  EXPECT_TRUE(Accepts(link, R"({"result":true,"params":{"name":[["RecordEnable","x"],null,["BeepTime"]]}})"));
  const auto& links = link.m_stuOut.emLink;
  EXPECT_EQ(Values(links[0][0], links[0][1], links[2][0]), "3 0 22");

  CReqRemoteEventManagerGetEventLink remote;
  remote.SetRequest({}, {.nChannel = 2, .nCodeNum = 1, .emCode = {29}});
  EXPECT_EQ(Call(remote), "RemoteEventManager.getEventLink " + Line(R"({"Channel":2,"Code":["EmergencyRecordPull"]})"));
  EXPECT_TRUE(Accepts(remote, R"({"result":true,"params":{"Name":[[],["default","SupportVideoMatrix"]]}})"));
  const NET_OUT_GET_REMOTE_EVENT_LINK& r = remote.m_stuOut;
  EXPECT_EQ(
      Values(r.nLinkGroupNum, r.stuLinkGroup[0].nLinkNum, r.stuLinkGroup[1].nLinkNum, r.stuLinkGroup[1].emLink[1]),
      "2 0 2 29");
}

TEST(EventManager, Indexes) {
  CReqEventManagerGetEventIndexes indexes;
  indexes.m_stuIn.nAlarmCode = 0x2175;
  EXPECT_EQ(Call(indexes), "eventManager.getEventIndexes " + Line(R"({"code":"AlarmLocal"})"));
  EXPECT_TRUE(Accepts(indexes, R"({"result":true,"params":{"indexes":[4,5]}})"));
  EXPECT_EQ(Values(indexes.m_stuOut.nIndexNum, indexes.m_stuOut.anIndex[1]), "2 5");
  EXPECT_NE(indexes.Deserialize(R"({"result":true})", 0), 0);
  indexes.m_stuIn.nAlarmCode = 1;
  int length = 1;
  EXPECT_FALSE(indexes.Serialize(&length));

  NET_IN_EVENT_RECEIPT event = {.dwEventID = 4000000000};
  EXPECT_EQ(Call<CReqEventManagerReceipt>({&event}), "eventManager.receipt " + Line(R"({"eventID":4000000000})"));
  CReqEventReset reset;
  reset.SetRequest({}, {"", "other", 3});
  EXPECT_EQ(Call(reset), "eventManager.reset " + Line(R"({"code":"","index":3})"));
}
