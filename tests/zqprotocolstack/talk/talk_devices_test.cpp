#include "zqprotocolstack/talk/talk_devices.h"

#include "zqprotocolstack/check_request.h"

static const char* const Device = R"({"Node":"n","DevType":0,
    "ContactInfo":{"FirstName":"a","FamilyName":"b","VTShortNumber":"c","VTMiddleNumber":"d","VTLongNumber":"e",
      "VTNetAddress":"f","VTOPosition":"g","NickName":"0123456789012345678901234567890123456789","Notes":"i","Type":"j",
      "RegisterType":"k","VTHPassword":"l","VTOBuilding":"m","VTOUnit":"n","GroupNumber":"o","Channel":1,
      "Floors":["1","2"],"LiftControlByVTH":true},
    "FrontDevInfo":{"Enable":true,"Address":"a","Port":2,"Type":"b","MiddleNumber":"c","MachineAddress":"d","RingFile":"e",
      "RingVolume":3,"RtspPort":4,"UnlockDtmf1":"f","UnlockDtmf2":"g","Username":"h","Password":"i","LockNumber":5,
      "LinkIPC":"j","SN":"k"}})";

TEST(TalkDevices, Search) {
  CReqStartFindTalkDev start;
  std::strcpy(start.m_stuIn.stuCondition.szNode, "n");
  EXPECT_EQ(Call(start),
            "TalkDevManager.startFind " + Line(R"({"Condition":{"DevType":"","MiddleNum":"","Node":"n"}})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":4,"Total":5,"Caps":6}})"));
  EXPECT_EQ(Values(start.m_stuOut.Token, start.m_stuOut.stuOut.dwTotal, start.m_stuOut.stuOut.dwCaps), "4 5 6");

  NET_TALKDEV_NICKNAME_EX name = {};
  NET_TALKDEV_RECORD records[1] = {};
  records[0].stuInfo.stuContactInfo.pstuNickNameEx = &name;
  CReqDoFindTalkDev find;
  find.SetRequest({}, {{0, 10, 20}, 4}, {.dwMaxCount = 1, .pstuRecords = records});
  EXPECT_EQ(Call(find), "TalkDevManager.dofind " + Line(R"({"Count":20,"Offset":10,"Token":4})"));
  EXPECT_TRUE(
      Accepts(find, R"({"result":true,"params":{"Info":[{"RecNo":7,"DevInfo":)" + std::string(Device) + "},{}]}}"));
  const NET_TALKDEV_INFO& r = records[0].stuInfo;
  EXPECT_EQ(Values(find.m_stuOut.dwRetCount, records[0].nRecNo, r.emDevType, r.stuContactInfo.nFloorNum,
                   std::strlen(r.stuContactInfo.szNickName), std::strlen(name.szNickName),
                   r.stuFrontDevInfo.szMachineAddress),
            "1 7 1 2 31 40 d");
  EXPECT_NE(find.Deserialize(R"({"result":true})", 0), 0);

  const auto update = std::make_unique<NET_IN_UPDATE_TALKDEV>();  // what was read is written again
  update->nCount = 1;
  update->stuRecord[0] = records[0];
  Json::Value written;
  Write(written, *update);
  EXPECT_EQ(Json::Write(written), Line(R"({"UpdateInfo":[{"RecNo":7,"Info":)" + std::string(Device) + "}]}"));
}

TEST(TalkDevices, Tasks) {
  CAttachTalkDev attach;
  EXPECT_EQ(Call(attach), "TalkDevManager.attach null\n");
  const std::string notice = R"({"method":"client.notifyTalkDevTaskState","params":{"TaskName":"t","Index":1)";
  EXPECT_TRUE(Accepts(attach, notice + R"(,"ErrorCode":0}})"));
  EXPECT_EQ(attach.Deserialize((notice + "}}").c_str(), 0), 0);
  EXPECT_EQ(Values(attach.m_stuNotice.szTaskName, attach.m_stuNotice.nIndex, attach.m_stuNotice.nErrorCode), "t 1 0");

  Json::Value removed;
  Write(removed, NET_IN_REMOVE_TALKDEV{.nCount = 1, .dwRecNo = {5}, .bUseCondition = {1}});
  EXPECT_EQ(Json::Write(removed),
            Line(R"({"RemoveCondition":{"DevType":"","MiddleNum":"","Node":""},"RemoveInfo":[5]})"));
  NET_OUT_TALKDEV_BATCH batch = {};
  Read(Tree(R"({"FailCount":1,"FailCodes":[7]})"), batch);
  EXPECT_EQ(Values(batch.dwFailCount, batch.nFailCodeNum, batch.dwFailCodes[0]), "1 1 7");
}
