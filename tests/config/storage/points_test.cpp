#include "config/storage/points.h"

#include "config/check_command.h"

TEST(Points, OfOneChannelAndOfMany) {
  Buffer<CFG_RECORD_STORAGE_POINT_INFO> r("RecordStoragePoint", 2);
  const std::string table = R"({"ManualRecord":{"Remote":"NAS"},"AlarmRecord":{"LocalForEmergency":2,"Local":3}})";
  r.size = sizeof r[0];
  EXPECT_TRUE(r.parse(Reply(table)));
  EXPECT_EQ(
      Values(r.length, r->nPointNum, r->stuPoints[0].emRecordType, r->stuPoints[1].szRemote, r->stuPoints[1].dwSize),
      "25476 2 3 NAS 796");
  EXPECT_TRUE(
      Has(Tree(r.pack()), R"({"AlarmRecord":{"LocalForEmergency":true,"Local":3},"ManualRecord":{"Remote":"NAS"}})"));
  r->stuPoints[0].dwSize = 4000000;  // reaches beyond the record, so no point is written
  EXPECT_EQ(r.pack(), "null\n");

  EXPECT_FALSE(r.parse(Reply(ListOf(2, table))));  // an array of all channels fails
  EXPECT_TRUE(Has(Echo("RecordStoragePoint", R"({"TimingRecord":{"Remote":"T"},"VideoLossRecord":{"Remote":"V"}})"),
                  R"({"TimingRecord":{"Remote":"T"},"VideoLossRecord":"absent"})"));

  CFG_RECORD_STORAGE_POINT_LIST_INFO list = {sizeof list, 2, 0, r.records.data()};
  int length = 0;
  EXPECT_TRUE(Parse(r.command, Reply(ListOf(3, table)).c_str(), &list, sizeof list, &length));
  EXPECT_EQ(Values(length, list.nRetNum, r[1].nPointNum), "24 2 2");
  std::vector<char> text(10000);
  EXPECT_TRUE(Pack(r.command, &list, sizeof list, text.data(), uint32_t(text.size())));
  EXPECT_TRUE(Has(Tree(text.data())[1], R"({"ManualRecord":{"Remote":"NAS"}})"));
}
