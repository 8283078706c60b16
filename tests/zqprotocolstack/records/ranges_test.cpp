/*
 * Reads a value range and writes it twice, with real and with whole numbers.
 */
#include "zqprotocolstack/records/ranges.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(Ranges, WholeAndReal) {
  Parsed<ValueRange> r(R"({"Max":99.99,"Min":0,"Step":0.5,"Default":null})");
  EXPECT_EQ(Values(r->HasStep, r->HasDefault), "1 0");
  EXPECT_TRUE(Has(TreeOf(*r), R"({"Max":99.98999786376953,"Step":0.5,"Default":"absent"})"));
  Json::Value whole;
  const Context writing{false};
  // Fractions are cut, not rounded: 99.99 becomes 99 and 0.5 becomes 0.
  PacketRangeMaxMinDefaultStep(*r, Fields(&whole, writing));
  EXPECT_EQ(Json::Write(whole), Line(R"({"Max":99,"Min":0,"Step":0})"));
}
