/*
 * Reads a storage point from JSON and writes it back, comparing both forms.
 */
#include "zqprotocolstack/records/storage_point.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(StoragePoint, BothWays) {
  Parsed<StoragePoint> r(R"({"Order":"Descent","FTP":true,"Remote":"NAS"})");
  EXPECT_EQ(Values(r->Local, r->Order, r->FTP, r->CompressBefore), "-1 2 1 -1");
  // Fields left at -1 for an absent key stay unwritten; the other missing flags come out as false.
  EXPECT_EQ(Written(*r), Line(R"({"AutoSync":false,"Custom":false,"FTP":true,"LocalForEmergency":false,
      "Order":"Descent","Remote":"NAS","USB":false})"));
}
