#include "zqprotocolstack/access/multi_door_control.h"

#include "zqprotocolstack/check_request.h"

TEST(MultiDoorControl, Requests) {
  CAttachCheckCentraMultiDoorCtrl attach;
  attach.SetRequest({}, {0, {}, 1, {}});
  EXPECT_EQ(Call(attach), "CentraMultiDoorCtrl.attachCheck " + Line(R"({"Filter":{"Action":1}})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyCentraMultiDoorCtrlCheck","params":{"SID":12,"Req":{"Action":1,
      "TransID":"t","InterLock":{"DoorChannel":2},"AntiSumarine":{"UserID":"u","ReaderID":"r"}}}})"));
  const NET_CENTRA_CHECK_REQUEST_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(attach.m_nSID, r.Action, r.TransID, r.DoorChannel, r.UserID, r.ReaderID), "12 1 t 2 u r");

  CSetCheckResultByCentra answer;
  answer.SetRequest({}, {0, 1, "t", 2, 3});
  EXPECT_EQ(Call(answer), "CentraMultiDoorCtrl.setCheckResultByCentra " + Line(R"({"CentraCheckResp":{"Action":1,
      "TransID":"t","AntiSumarine":{"Result":2},"InterLock":{"Result":3}}})"));
  EXPECT_TRUE(Accepts(answer, R"({"result":true,"params":{"ErrorCode":4}})"));
  EXPECT_EQ(answer.m_stuOut.ErrorCode, 4u);

  EXPECT_EQ(Call<CSetAntiSubmarineRuleCfg>({0, 0, 2, 0, {}, {"a", "b"}}),
            "CentraMultiDoorCtrl.setAntiSubmarineRuleCfg " + Line(R"({"Rule":{"WeakExec":{"ReaderIDs":["a","b"]}}})"));
  EXPECT_EQ(Call<CSetInterLockRule>({0, 1, 2, {3}, {4, 5}}),
            "CentraMultiDoorCtrl.setInterLockRule " +
                Line(R"({"NetInterLockRule":{"ForceExec":{"DoorChannels":[3]},"WeakExec":{"DoorChannels":[4,5]}}})"));
}
