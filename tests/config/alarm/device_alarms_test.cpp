/*
 * Sends JSON replies through the conversion of three alarm tables and compares the record, its
 * length and the text written back. Buffer holds the record: parse fills it and sets length, pack
 * writes it as JSON again.
 */
#include "config/alarm/device_alarms.h"

#include "config/check_command.h"

TEST(BurnFull, Entries) {
  Buffer<BurnFullConfig> r("BurnFull");
  EXPECT_TRUE(r.parse(Reply(R"([{"BurnDisk":"A","ChangeDisk":true,"BurnStop":true,"lowerLimit":5,
      "EventHandler":{"TimeSection":[["1 08:00:00-17:30:00"]]}},{"BurnStop":true}])")));
  EXPECT_EQ(Values(r.length, r->Count, r->Entries[0].BurnStop, r->Entries[0].EventHandler.TimeSection[0][0].EndHour),
            "10831108 2 1 17");
  const Json::Value back = Tree(r.pack());
  // Entry 0 was sent with both ChangeDisk and BurnStop true. Both are accepted when read, but
  // BurnStop is written as false; entry 1, which has BurnStop alone, keeps it.
  EXPECT_TRUE(Has(back[0], R"({"BurnDisk":"A","ChangeDisk":true,"BurnStop":false,"lowerLimit":5})"));
  EXPECT_TRUE(Has(back[1], R"({"BurnStop":true})"));
  EXPECT_FALSE(r.parse(Reply("{}")));
  // A refused table sets the length to 0 but leaves the two entries of the earlier call in the
  // record.
  EXPECT_EQ(Values(r.length, r->Count), "0 2");
}

TEST(BatteryLowPowerAlarm, SetPoints) {
  Buffer<BatteryLowPowerAlarmConfig> r("BatteryLowPowerAlarm");
  EXPECT_TRUE(r.parse(Reply(R"({"LowSet":[10,20,30],"Mode":-1})")));
  EXPECT_EQ(Values(r->LowSetCount, r->Enable.value), "3 0");
  // The count comes from the caller here, so writing has to limit it to the 8 set points of the
  // record.
  r->LowSetCount = 9;
  const Json::Value back = Tree(r.pack());
  EXPECT_EQ(back["LowSet"].size(), 8u);
  EXPECT_TRUE(Has(back, R"({"Mode":"absent"})"));
}

TEST(SCADADev, OneOrMany) {
  Buffer<SCADADevConfig> r("SCADADev", 2, 0);
  EXPECT_TRUE(r.parse(Reply(R"([{"DevName":"Pump"},{"Slot":3},{}])")));
  // Two records of 337292 bytes give 674584; the third element has no room and is dropped without
  // an error.
  EXPECT_EQ(Values(r.length, r[0].DevName, r[1].Slot), "674584 Pump 3");
  EXPECT_EQ(Tree(r.pack()).size(), 2u);
  EXPECT_FALSE(r.parse(Reply("5")));
}
