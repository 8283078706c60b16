/*
 * Round-trips the settings of region events, stays, water levels and distraction by type number,
 * comparing whole texts where it can. Line() is applied to the expected JSON, so key order and
 * line breaks in the literals don't matter. The fight test instead keeps one record, to look at
 * the stored mode code between reading and writing.
 */
#include "config/rules/check_rule.h"
#include "config/rules/people/movements.h"

TEST(RegionEventRules, Settings) {
  const std::string fire = R"({"DetectRegion":[[1,2]],"MinDuration":3,"OverlapThreshold":4,"RepeatAlarmEnable":true,
      "RepeatAlarmTime":5,"Sensitivity":6})";
  EXPECT_EQ(EchoConfig(12, fire), Line(fire));
  // A negative time is stored as 0. Absent numbers and flags are written as zeros, but an absent
  // DetectRegion isn't written at all.
  EXPECT_EQ(EchoConfig(13, R"({"RepeatAlarmTime":-5})"),
            Line(R"({"MinDuration":0,"OverlapThreshold":0,"RepeatAlarmEnable":false,"RepeatAlarmTime":0,
                "Sensitivity":0})"));
  const std::string paste = R"({"MinDuration":1,"Sensitivity":2})", tail = R"({"Distance":3,"MinDuration":1,
      "Sensitivity":2})";
  EXPECT_EQ(EchoConfig(4, paste), Line(paste));
  EXPECT_EQ(EchoConfig(10, tail), Line(tail));
  // Type 272 takes the same text as type 4 but has no Sensitivity to write back.
  EXPECT_EQ(EchoConfig(272, paste), Line(R"({"MinDuration":1})"));
}

TEST(RegionEventRules, Fight) {
  auto r = std::make_unique<FightDetectionRule>();
  // A known name matches in any case and is written in its own spelling. An unknown name is stored
  // as 255 and an empty one as 0, and both leave the key out.
  const std::tuple<const char*, int32_t, const char*> modes[] = {
      {"\"byaudio\"", 2, "\"ByAudio\""}, {"\"Radar\"", 255, "\"absent\""}, {"\"\"", 0, "\"absent\""}};
  for (const auto& [sent, code, written] : modes) {
    // The record is reused, so each read must replace the mode left by the one before.
    ReadRule(14, *r, R"({"Config":{"DetectMode":)" + std::string(sent) + "}}");
    EXPECT_EQ(r->DetectMode, code);
    EXPECT_TRUE(Has(Tree(WriteConfig(14, *r)), R"({"DetectMode":)" + std::string(written) + "}"));
  }
  // This code is set directly in the record, because no text above produces it.
  r->DetectMode = 7;
  EXPECT_TRUE(Has(Tree(WriteConfig(14, *r)), R"({"DetectMode":"Both"})"));
}

TEST(RegionEventRules, Move) {
  const std::string sent = R"({"DetectType":["fastmove",null,"AbruptSlowdown","AbruptSpeedup","?","FastMove"],
      "Sensitivity":300,"TriggerSpeed":7,"TrackDuration":8,"MinDuration":9,"TriggerPosition":["TopCenter"]})";
  // Sensitivity is kept in one byte, so 300 comes back as 300 - 256 = 44. The null and the unknown
  // "?" are dropped from DetectType, while the repeated FastMove stays.
  EXPECT_EQ(EchoConfig(9, sent), Line(R"({"MinDuration":9,"Sensitivity":44,"SizeFilter":null,
      "DetectType":["FastMove","AbruptSlowdown","AbruptSpeedup","FastMove"],"TrackDuration":8,
      "TriggerPosition":["TopCenter"],"TriggerSpeed":7})"));
}

TEST(StayRules, Settings) {
  // 4294967295 is the largest unsigned 32-bit value; a signed field couldn't return it.
  const std::string left = R"({"DetectRegion":[[1,2],[3,4]],"MinDuration":5,"ReportInterval":4294967295,
      "SizeFilter":null,"TrackDuration":7,"TriggerPosition":["Center","LeftCenter"]})";
  EXPECT_EQ(EchoConfig(277, left), Line(left));
  // Here ReportInterval is signed, unlike in type 277, so -6 must survive.
  const std::string stay = R"({"MinDuration":5,"ReportInterval":-6,"SizeFilter":null,"TrackDuration":7,
      "TriggerPosition":null,"TriggerTargetsNumber":8})";
  EXPECT_EQ(EchoConfig(7, stay), Line(stay));
}

TEST(WaterRules, Settings) {
  const std::string objects = R"({"AlarmInterval":1,"AlarmThreshold":0.5,"DataUpload":true,"DetectRegion":null,
      "UpdateInterval":4294967295})";
  EXPECT_EQ(EchoConfig(599, objects), Line(objects));
  const std::string level = R"({"AlarmInterval":1,"BaseLevel":0.5,"BaseLine":[[1,2]],"DataUpload":true,"HighLevel":1.5,
      "LowLevel":2.5,"UploadInterval":3})";
  EXPECT_EQ(EchoConfig(605, level), Line(level));
}

TEST(DistractionRules, Settings) {
  // The closing brace is left off so that the phone rule can append its further keys to the same
  // text.
  const std::string both = R"({"DetectRegion":[[1,2]],"MinDuration":3,"ReportInterval":4,"Sensitivity":5)";
  EXPECT_EQ(EchoConfig(603, both + "}"), Line(both + "}"));
  const std::string phone = both + R"(,"RelateFace":true,"SizeFilter":null})";
  EXPECT_EQ(EchoConfig(602, phone), Line(phone));
}
