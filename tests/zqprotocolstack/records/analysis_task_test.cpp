#include "zqprotocolstack/records/analysis_task.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(AnalysisTask, Files) {
  Parsed<NET_EMERGENCY_FILE_INFO> r(
      "{\"FileType\":\"jpg\",\"Format\":4,\"Uid\":\"u\",\"Flags\":" + ListOf(70, "\"Card\"") +
      ",\"VideoKeyEncryptionKeyIds\":" + ListOf(10, "\"k\"") + "}");
  EXPECT_EQ(Values(r->fileType, r->format, r->flags[63], r->extension->uid, r->extension->keyIdCount), "5 0 4 u 8");
  Parsed<RuleIdentity> rule(R"({"Type":"CrossLineDetection","Class":"Normal"})");
  EXPECT_EQ(Values(rule->ruleType, rule->eventTypeCode), "CrossLineDetection 2");
}
