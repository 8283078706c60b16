#include "config/access/stations.h"

#include "config/check_command.h"

TEST(Stations, VTOInfo) {
  Buffer<VTOInfo> r("VTOInfo");
  EXPECT_TRUE(r.parse(Reply(R"({"B":{"Type":"Vto","Username":"admin"},"A":null})")));
  EXPECT_EQ(Values(r.length, r->EntryNum.value, r->Entries[0].Name, r->Entries[1].Name, r->Entries[1].Type),
            "113668 2  B 1");
  std::strcpy(r->Entries[1].ShortUsername, "old");
  r->Entries[1].HasLongNames = false;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"B":{"Type":"Vto","Username":"old"}})"));
}
