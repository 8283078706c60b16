#include "zqprotocolstack/devices/infrared.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/devices/human_input.h"

TEST(Infrared, Inputs) {
  CAttachHook hook;
  EXPECT_TRUE(Accepts(hook, R"({"method":"client.notifyHumanInput","params":{"SID":1,"Type":2,"Message":3,"Param1":4,
      "Param2":5}})"));
  const NET_HUMAN_INPUT& r = hook.m_stuNotice;
  EXPECT_EQ(Values(hook.m_nSID, r.Type, r.Message, r.Param1, r.Param2), "1 2 3 4 5");

  CReqInfraredIntance remote;
  remote.SetRequest({}, {6});
  EXPECT_EQ(Call(remote), "Infrared.factory.instance " + Line(R"({"channel":6})"));
  EXPECT_TRUE(Accepts(remote, R"({"result":7})"));
  EXPECT_EQ(remote.GetObject(), 7u);
  EXPECT_EQ(Call<CReqInfraredKeyCmd>({8}), "Infrared.keyCommand " + Line(R"({"id":8})"));
}
