#include "config/traffic/offline_transfer.h"

#include "config/check_command.h"

TEST(OfflineTransfer, Kinds) {
  Buffer<TrafficTransferOfflineConfig> r("TrafficTransferOffline");
  EXPECT_TRUE(r.parse(Reply(R"({"Type":"MAC","Addresses":"A","ClientID":["A",5],"TransferTimes":[1,2,3]})")));
  EXPECT_EQ(Values(r->Enable.value, r->AddressNum, r->ClientIDNum, r->ClientID[1], r->TransferTimeNum), "0 0 2  2");
  r->AddressNum = r->TransferTimeNum = 0;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Type":"MAC","Addresses":"absent","ClientID":["A",""],"TransferTimes":[]})"));
}
