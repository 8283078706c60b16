#include "config/device/remote_cameras.h"

#include "config/check_command.h"

TEST(RemoteCameras, KeepTheirNumbers) {
  Buffer<CFG_VTH_REMOTE_IPC_INFO> r("VTHRemoteIPCInfo");
  EXPECT_TRUE(r.parse(Reply(R"({"Ipc05":{"ProtocolType":"tarvo3 ","Port":80},"Ipc06":{},"Ipc07":null})")));
  EXPECT_EQ(Values(r->nRemoteIPCNum, r->stuRemoteIPC[5].ProtocolType), "1 2");
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 1u);
  EXPECT_TRUE(Has(text["Ipc05"], R"({"ProtocolType":"Tarvo3","Port":80,"StreamType":"absent","IpcRely":""})"));
  r->nRemoteIPCNum = 3;  // more than there are non-empty elements: writes the first three
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Ipc02":{"Port":0},"Ipc05":"absent"})"));
  r->nRemoteIPCNum = 0;
  EXPECT_EQ(r.pack(), "null\n");
}
