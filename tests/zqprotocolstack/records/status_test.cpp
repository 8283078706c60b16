/*
 * Checks a disk health item, a departure time and the reading of a list of keyword categories.
 */
#include "zqprotocolstack/records/status.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(Status, Small) {
  Parsed<DiskHealthItem> disk(R"({"Sync":-3,"Raw":"r"})");
  EXPECT_EQ(Values(disk->Sync, disk->Raw), "-1 r");
  Parsed<PassengerInfo> passenger(R"({"DepartureTime":"2024/03/01 08:15:00"})");
  EXPECT_EQ(Values(passenger->DepartureTime.Day, passenger->DepartureTime.Minute), "1 15");

  const Json::Value names = Tree(R"(["SystemConfig","UserAccount","Storage","system","SystemLog","EventPlayback",
      "RecordConfig","Storage"])");
  const Context reading{true};
  int32_t list[10], count;
  // All 8 names are counted in the result, but only 6 are stored: "system" is unknown in this
  // spelling and "Storage" comes twice.
  EXPECT_EQ(ParseKeywordCategoryList(Fields(names, reading), list, 10, &count), 8);
  EXPECT_EQ(Values(count, list[0], list[1], list[2], list[3], list[4], list[5]), "6 1 6 3 7 8 5");
}
