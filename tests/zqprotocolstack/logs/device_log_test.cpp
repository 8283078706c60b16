/*
 * Checks how log searches, the export and the key request are written, and how category names
 * become numbers. Conditions are compared as whole messages, so a member that should be left out
 * fails the test as surely as a wrong value.
 */
#include "zqprotocolstack/logs/device_log.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/logs/thermal_log.h"

constexpr DateTime Start = {2024, 1, 2, 3, 4, 5}, End = {2024, 1, 2, 3, 4, 6};
static const std::string Times = R"("StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 03:04:06")";

TEST(DeviceLog, Conditions) {
  const std::string start = "log.startFind ";
  // The first case has no TypesNum, so Type becomes the list, and order 2 is "Descent". The second
  // drops the times for want of a start, and "all" drops the types. The third prefers its two
  // Types to Type and sends times in UTC form.
  const std::pair<LogQueryCondition, std::string> cases[] = {
      {{.StartTime = Start, .EndTime = End, .Type = "System", .StartNo = 2, .UseTypes = {1}, .Order = 2},
       Times + R"(,"Types":["System"],"StartNo":2,"Order":"Descent")"},
      {{.EndTime = End, .Type = "all", .UseTypes = {2}, .TypesNum = 2, .Order = 3}, R"("Order":"")"},
      {{.Type = "System",
        .UseTypes = {1},
        .TypesNum = 2,
        .Types = {"a", "b"},
        .UseRealUTC = {1},
        .StartTimeRealUTC = Start,
        .EndTimeRealUTC = End},
       R"("Types":["a","b"],"StartTimeRealUTC":"2024-01-02T03:04:05Z","EndTimeRealUTC":"2024-01-02T03:04:06Z")"},
      {{}, R"("Types":[""])"}};
  for (const auto& [condition, expected] : cases)
    EXPECT_EQ(Call<CReqQueryLogStart>(condition), start + Line(R"({"condition":{"Translate":true,)" + expected + "}}"));

  EXPECT_EQ(Call<CReqStartFindThermLog>({56, 9, Start, End}),
            start + Line(R"({"condition":{"Types":["Temperature"],)" + Times + "}}"));
  // Type 9 is "Temperature" above. Type 10 with an empty start gives no condition at all, and null
  // is sent.
  EXPECT_EQ(Call<CReqStartFindThermLog>({56, 10, {}, End}), start + Line("null"));
}

TEST(DeviceLog, Others) {
  EXPECT_EQ(Call<CReqThermLogInstance>({}), "log.factory.instance " + Line(R"({"type":"ThermoLog"})"));
  CExportEncrypedLog exported;
  exported.SetRequest({}, {{8, 2}, 7});
  EXPECT_EQ(Call(exported), "log.exportEncrypedLog " + Line(R"({"Token":7,"Condition":{"RequestLength":2}})"));
  EXPECT_TRUE(Accepts(exported, R"({"result":true,"params":{"Info":{"DataLength":9}}})"));
  EXPECT_EQ(exported.m_stuOut.DataLength, 9);
  EXPECT_EQ(Call<CSetLogEncryptKey>({{40, "p"}, 7}),
            "log.setEncryptKey " + Line(R"({"Condition":{"Token":7,"Password":"p"}})"));
}

TEST(DeviceLog, Categories) {
  const Json::Value names = Tree(R"(["SystemConfig","UserAccount","Storage","system","SystemLog","EventPlayback",
      "RecordConfig","Storage"])");
  const Context reading{true};
  int32_t list[10], count;
  // The return value counts the 8 names read and count the 6 numbers stored. "Storage" occurs
  // twice but no number does. The rest of list stays unset.
  EXPECT_EQ(ParseKeywordCategoryList(Fields(names, reading), list, 10, &count), 8);
  EXPECT_EQ(Values(count, list[0], list[1], list[2], list[3], list[4], list[5]), "6 1 6 3 7 8 5");
}
