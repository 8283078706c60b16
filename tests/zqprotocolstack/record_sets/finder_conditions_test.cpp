#include "zqprotocolstack/record_sets/finder_conditions.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/record_sets/record_finder.h"
#include "zqprotocolstack/records/traffic_list.h"

template <class T> static std::string Condition(int32_t type, T condition) {
  condition.dwSize = sizeof condition;
  CReqFindDBRecord find;
  find.SetRequest({}, {sizeof(RecordFindParam), type, &condition});
  return Json::Write(Tree(Sent(find))["params"]["condition"]);
}

TEST(FinderConditions, Conditions) {
  constexpr DateTime Start = {2024, 1, 2, 3, 4, 5}, End = {2024, 1, 2, 3, 4, 6};
  const std::string times = R"("StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 03:04:06")",
                    range = R"(["<>",1704164645,1704164646])", limits = "[1704164645,1704164646]";
  const std::pair<std::string, std::string> cases[] = {
      {Condition(1, TrafficListCondition{0, "", "", 1, {1}, "", 0}),
       R"({"QueryResultBegin":1,"RapidQuery":true,"PlateType":"Unknown"})"},
      {Condition(2, TrafficListCondition{0, "a", "b", 1, {2}, "c", 18}),
       R"({"PlateNumber":"a","PlateNumberVague":"b","QueryResultBegin":1,"RapidQuery":false,"Province":"c",
           "PlateType":"Other"})"},
      {Condition(3, BurnCaseCondition{0, Start, End}), "{" + times + "}"},
      {Condition(4, AccessCardCondition{0, "a", "b", {2}, {1}, {2}, {1}}), R"({"CardNo":"a","IsValid":true})"},
      {Condition(5, AccessCustomPasswordCondition{0, ""}), R"({"UserID":""})"},
      {Condition(7, HolidayCondition{0, "h"}), R"({"HolidayNo":"h"})"},
      {Condition(8, TrafficFlowCondition{0, {1}, 2, {1}, 3, 1, Start, 1, End, {0}}),
       R"({"Channel":2,"Lane":3,)" + times + "}"},
      {Condition(8, TrafficFlowCondition{0, {0}, 2, {0}, 3, 1, Start, 1, End, {1}}),
       R"({"StatisticsTime":)" + range + "}"},
      {Condition(8, TrafficFlowCondition{0, {0}, 2, {0}, 3, 1, Start, 0, End, {1}}), "null"},
      {Condition(9, VideoTalkLogCondition{0, {1}, 20, {2, 2, 1, 7, 0}, {1}, 1, {1}, {1}, Start, End}),
       R"({"CallType":["Outgoing","Incoming",""],"EndState":["Missed"],"CreateTime":)" + range + "}"},
      {Condition(10, RegistarUserStateCondition{0, {1}, "u", {1}, 2, {1}, 3}),
       R"({"UserID":"u","Online":2,"VideoTalkState":2})"},
      {Condition(11, VideoTalkContactCondition{0, {1}, "a", {1}, "b"}), R"({"VTShortNumber":"a","VTLongNumber":"b"})"},
      {Condition(12, NoticeCondition{0, {1}, "i"}), "null"},
      {Condition(14, NoticeCondition{0, {1}, "i"}), R"({"ID":"i"})"},
      {Condition(16, AccessEventCondition{0, {1}, "c", {1}, Start, End, 2, {{1, 2}, {2, 1}}, {0}, 0, 0, {}}),
       R"({"CardNo":"c","CreateTime":)" + limits +
           R"(,"Orders":[{"Field":"RecNo","Type":"Descent"},{"Field":"CreateTime","Type":"Ascent"}]})"},
      {Condition(16, AccessEventCondition{0, {0}, "c", {1}, Start, End, 0, {}, {1}, 7, 8, {}}),
       R"({"CreateTimeRealUTC":[7,8]})"},
      {Condition(18, ResidentCondition{0, "i"}), R"({"IC":"i"})"},
      {Condition(19, SensorCondition{0, Start, End, 1, {1}, {1}, 2}),
       R"({"time":)" + range + R"(,"ID":["==",1],"Status":["==",2]})"},
      {Condition(19, SensorCondition{0, Start, End, UINT32_MAX, {1}, {1}, 255}), R"({"time":)" + range + "}"},
      {Condition(21, TrafficEleTagCondition{0, Start, End, {1}, 2, {1}, {3}, {1}, "p"}),
       R"({"ThroughTime":)" + range + R"(,"DevID":2,"Match":1,"PlateNumber":"p"})"},
      {Condition(22, AccessBlueToothCondition{0, "u"}), R"({"UserName":"u"})"},
      {Condition(23, AccessAlarmCondition{0, "u", Start, End, 0, 0, {0}, {}}), R"({"UserID":"u",)" + times + "}"},
      {Condition(23, AccessAlarmCondition{0, "", Start, End, 7, 8, {1}, {}}), R"({"CreateTimeRealUTC":[7,8]})"},
      {Condition(24, DoorStatusCondition{0, 4, Start, End}), R"({"Status":"OpenAlways","CreateTime":)" + limits + "}"},
      {Condition(25, AccessCommonPasswordCondition{0, "v", "u"}), R"({"VTONumber":"v","UserID":"u"})"},
      {Condition(26, AppPushCondition{0, {1}, 2, {1}, 7, 8, 3}),
       R"({"Channel":2,"CreateTime":["<>",7,8],"Code":["!=",319356928]})"},
      {Condition(27, HospitalUserCondition{0, "i", 2, "d", {0}, {1}}), R"({"ID":"i","Type":2,"DeviceCode":"d"})"},
      {Condition(28, HospitalDeviceCondition{0, "d"}), R"({"DeviceCode":"d"})"},
      {Condition(29, ConsumptionCondition{0, {1}, "u", {1}, "c", {1}, Start, End, "t"}),
       R"({"UserID":"u","CardNo":"c","TransactionSerialNumber":"t",)" + times + "}"},
      {Condition(30, TrafficSnapCondition{0, 1, 2, {1}, 7, 8, {1}, 3}),
       R"({"RecNo":["<>",1,2],"Time":["<>",7,8],"Event":["==",3]})"},
      {Condition(31, SerialRecordCondition{0, 7, 8}), R"({"CreateTime":[7,8]})"},
      {Condition(34, HospitalVisitationCondition{0, 1, 2, "u"}), R"({"CallUTC":1,"HandleMethod":2,"UUID":"u"})"},
  };
  for (const auto& [condition, expected] : cases) EXPECT_EQ(condition, Line(expected));
}
