/*
 * Checks the tables that link alarm and event names with their codes. The tables are not
 * one-to-one: several names can share a code and several codes a name, so going there and back may
 * end elsewhere. The cases pin down which entry wins in each direction and what unknown input
 * gives.
 */
#include "Texts/dictionary.h"

#include "check.h"

TEST(Dictionary, Alarms) {
  // Aliases such as GPS and GPSStatus share 8515. Matching is case-sensitive, and 0 stands for an
  // unknown name.
  const std::pair<const char*, uint32_t> names[] = {
      {"CoilFault", 8473},
      {"GPS", 8515},
      {"GPSStatus", 8515},
      {"AudioAnomaly", 8568},
      {"DovrikAlarm", 13474},
      {"gps", 0},
      {"", 0},
      {"LoginFailure", 13587},
      {"AlarmCutLine", 13451},
      {"XRaySourceAbnormity", 28681},
      {"TrafficPictureAnalyse", 12759},
  };
  for (const auto& [name, code] : names) EXPECT_EQ(AlarmNameToCode(name), code) << name;
  EXPECT_EQ(AlarmNameToCode(nullptr), 0u);

  // Both 12692 and 13587 are called LoginFailure, yet the name leads only to 13587. An unknown
  // code gives a null pointer, which callers have to check.
  const std::pair<uint32_t, const char*> codes[] = {
      {8515, "GPS"},
      {8568, "AudioAbnormalDetection"},
      {12692, "LoginFailure"},
      {13587, "LoginFailure"},
      {12811, "AlarmCutLine"},
      {12916, "RobotEmergencyStopEx"},
      {12759, "TrafficPictureAnalyse"},
      {8474, nullptr},
      {0, nullptr},
  };
  for (const auto& [code, name] : codes) EXPECT_STREQ(AlarmCodeToName(code), name) << code;
}

TEST(Dictionary, EventTypes) {
  for (uint32_t code = 1; code < 1300; ++code) {  // 511 and 826 have names that are only filters
    const char* name = EventTypeCodeToName(code);
    // "All" is what codes without a filter name of their own get, so it cannot lead back to one
    // code.
    if (std::strcmp(name, "All") == 0 || code == 511 || code == 826) continue;
    EXPECT_EQ(EventTypeNameToCode(name), code) << name;
  }
  // Filter and rule names can differ: 881 has no filter name but the rule name IntelliDial. For
  // 270 both names lead back to the code.
  const std::tuple<uint32_t, const char*, const char*> names[] = {
      {2, "CrossLineDetection", "CrossLineDetection"},
      {270, "TrafficYellowPlateInLane", "TrafficYellowInRoute"},
      {511, "Traffic*", "Traffic*"},
      {562, "PassChange", "PassChange"},
      {802, "TrafficReaRendAccident", "TrafficReaRendAccident"},
      {826, "TruckNotCleanForVOKT", "TruckNotCleanForVOKT"},
      {881, "All", "IntelliDial"},
      {1229, "SonarAlarm", "SonarAlarm"},
      {9999, "All", "All"},
      {16777217, "QYFireDetection", "QYFireDetection"},
  };
  for (const auto& [code, filter, rule] : names) {
    EXPECT_STREQ(EventTypeCodeToName(code), filter) << code;
    EXPECT_STREQ(GetRuleTypeName(code), rule) << code;
  }
  // The ending VOKT is also the name of 826, but looking it up gives 1170 like the other endings.
  for (const char* ending : {"VOKT", "DUVO", "QDRN", "ZEBL"})
    EXPECT_EQ(EventTypeNameToCode((std::string("TruckNotCleanFor") + ending).c_str()), 1170u);
  for (uint32_t code : {270, 556, 572, 873, 881, 882}) EXPECT_EQ(EventTypeNameToCode(GetRuleTypeName(code)), code);
}

TEST(Dictionary, PointsOfPositionReports) {
  // The codes follow no single offset: 1 and 7 both lie 8448 below theirs, but 19 and 20 map to
  // 8472 and 8471. Gaps such as 8 give -1.
  const std::pair<int32_t, int32_t> points[] = {{1, 8449},  {7, 8455},   {8, -1},     {19, 8472}, {20, 8471},
                                                {34, 8481}, {165, 8486}, {202, 8583}, {0, -1},    {-1, -1}};
  for (const auto& [type, code] : points) EXPECT_EQ(AlarmTypeToEventCode(type), code) << type;
}
