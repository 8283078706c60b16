/*
 * Checks alarms that consist mainly of an event linkage, plus a few that add parameters of their
 * own. A command name selects the conversion, so most cases are rows of a table that run through
 * the same steps. Replies go from JSON into the record with parse and back with pack, or through
 * both at once with Echo. The later tests reuse one record on purpose, because what an earlier
 * reply left behind is part of the result.
 */
#include "config/alarm/linkage_alarms.h"

#include "config/check_command.h"

TEST(LinkageAlarms, Rules) {
  const std::string table = R"("params":{"table":{"EventHandler":{"Delay":3}}})";
  const struct {
    // The commands differ in two ways: whether a reply without "result" is accepted, and which
    // length is left when the table is missing.
    const char* command;
    bool withoutResult;
    int lengthWithoutTable;
  } cases[] = {
      {"IPConflict", true, -1},
      {"MCSDiskOffline", false, -1},
      {"DoorNotClosed", false, 0},
      {"Emergency", false, 0},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(c.command);
    Buffer<LinkageAlarmConfig> r(c.command);
    EXPECT_EQ(r.parse("{" + table + "}"), c.withoutResult);
    EXPECT_TRUE(r.parse(R"({"result":true,)" + table + "}"));
    // The record was not cleared before, so the zeros show that reading sets a missing Enable and
    // HasBeepTime to 0.
    EXPECT_EQ(Values(r.length, r->Enable, r->EventHandler.Delay, r->EventHandler.HasBeepTime), "337156 0 3 0");
    EXPECT_FALSE(r.parse(R"({"result":true})"));
    EXPECT_EQ(r.length, c.lengthWithoutTable);
  }
}

// Each row gives the parameters sent and the members expected after reading and writing. The word
// "absent" stands for a member that must not be written.
TEST(LinkageAlarms, Parameters) {
  const struct {
    const char *command, *sent, *back;
  } cases[] = {
      {"UserLockAlarm", R"({"EventHandler":{"Delay":3}})", R"({"Enable":"absent","EventHandler":{"Delay":3}})"},
      {"StorageLowSpace", R"({"LowerLimit":5})", R"({"LowerLimit":5})"},
      {"GpsNotAligned", R"({"NotifyTimes":-1})", R"({"NotifyTimes":0})"},
      {"GpsNotAligned", R"({"NotifyTimes":4294967295})", R"({"NotifyTimes":-1})"},
      {"RegulatorDetect", R"({"Senstivity":5,"Sensitivity":6})", R"({"Senstivity":5})"},
      {"RCEmergencyCall", R"({"Mode":"keyboard","AlarmType":1})", R"({"Mode":"Keyboard","AlarmType":null})"},
      {"HighSpeed", R"({"AlertSpeed":5})", R"({"AlertSpeed":5,"Time":0})"},
      {"DiskFluxAlarm", R"({"Enable":5,"Normal":[10]})", R"({"Enable":true,"Normal":[0,0]})"},
  };
  for (const auto& c : cases) EXPECT_TRUE(Has(Echo(c.command, c.sent), c.back)) << c.command << c.sent;
}

TEST(NetMonitorAbort, OneOrMany) {
  Buffer<LinkageAlarmConfig> r("NetMonitorAbort", 2, 0);
  EXPECT_TRUE(r.parse(R"({"params":{"table":[{"Enable":true},{},{}]}})"));
  EXPECT_EQ(Values(r.length, r[0].Enable, r[1].Enable), "674312 1 0");
  // Neither 0 nor 1, so that the two ways of writing the switch can be told apart below.
  r[0].Enable.value = 2;
  r[0].EventHandler.HasDelay = true;
  EXPECT_TRUE(r.parse(Reply("[{}]")));  // a missing Enable stays unchanged, but the linkage becomes empty
  EXPECT_EQ(Values(r[0].Enable.value, r[0].EventHandler.HasDelay), "2 0");
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Enable":false})"));
  // One byte less leaves room for one whole record. The result is then a single object and not a
  // list, and the same Enable value of 2 is written as true.
  r.size -= 1;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Enable":true})"));
}

TEST(PowerFault, TheTableIsOneEntryOrAList) {
  Buffer<PowerFaultConfig> r("PowerFault");
  // Ten entries are sent and eight are kept, so index 7 is the last one filled.
  EXPECT_TRUE(r.parse(Reply(ListOf(10, R"({"Rect":[1,2,3,4]})"))));
  EXPECT_EQ(Values(r.length, r->Count, r->Entries[7].Rect[3]), "2697444 8 4");
  EXPECT_TRUE(r.parse(Reply(R"({"CheckInterval":5,"Rect":[1]})")));
  const Json::Value back = Tree(r.pack());
  EXPECT_EQ(back.size(), 1u);
  // The short Rect replaces its first number; 2, 3 and 4 are left from the previous reply. The
  // single object is written as a list of one.
  EXPECT_TRUE(Has(back[0], R"({"CheckInterval":5,"Rect":[1,2,3,4]})"));
  EXPECT_FALSE(r.parse(Reply("5")));
  // A null table counts as a successful answer without data, unlike the number 5 above.
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, 0);
}
