#include "config/storage/groups.h"

#include "config/check_command.h"

TEST(Groups, Members) {
  Buffer<CFG_STORAGE_DEV_GROUP_INFO> r("StorageDevGroup", 2, 0);
  uint8_t members[2][4];
  for (int i = 0; i < 2; ++i) {
    r[i].pbyMembers = members[i];
    r[i].nMaxMemberNum = 4;
  }
  EXPECT_TRUE(r.parse(Reply(R"([null,{"Members":[1,2,3,4,5]},{"Name":"b","Members":[6]}])")));
  EXPECT_EQ(Values(r.length, r[0].nRetMemberNum, members[0][3], r[1].szName, members[1][0], members[1][1]),
            "112 5 4 b 6 255");
  EXPECT_EQ(r.pack(), Line(R"([{"Index":0,"Members":[1,2,3,4],"Name":""},{"Index":0,"Members":[6],"Name":"b"}])"));
  members[1][0] = 4;  // the other group contains 4, too
  EXPECT_EQ(r.pack(), "failed");
  EXPECT_FALSE(r.parse(Reply("[]")));

  Buffer<CFG_RECORD_TO_GROUP_INFO> channels("RecordToGroup");
  EXPECT_TRUE(channels.parse(Reply(R"([{"Channel":1,"GroupName":"g"}])")));
  EXPECT_EQ(Values(channels->nChannel, channels->szGroupName), "0 g");
}

TEST(Groups, Storage) {
  Buffer<CFG_STORAGE_GROUP_INFO> r("StorageGroup", 1, 0);
  SetSizes(*r.command.layout, r.records.data());
  EXPECT_TRUE(r.parse(Reply(R"([{"Name":"g","OverWrite":true,"Channels":[{"Path":"/a"}]},{}])")));
  EXPECT_EQ(Values(r.length, r->nChannelNum, r->stuChannels[0].szPath), "42780 1 /a");
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Name":"g","OverWrite":true,"SubDevices":null})"));
}
