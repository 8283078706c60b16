/*
 * Maps single rules between JSON and raw memory owned by a caller, without the list around them.
 * The same MapRule call reads or writes, depending on the context given to Fields, and it gets the
 * number of bytes that it may use.
 */
#include "config/rules/check_rule.h"
#include "config/rules/people/movements.h"

// The caller's memory may hold any bytes, may begin at any address, and may be shorter than the record.
TEST(Rules, InTheCallersMemory) {
  const RuleType& type = *RuleTypes().find(11);
  // The extra byte lets the record start at an odd address, and the 'x' filling reveals members
  // that reading fails to clear.
  std::vector<char> memory(sizeof(RioterDetectionRule) + 1, 'x');
  auto r = std::make_unique<RioterDetectionRule>();
  const RuleContext reading(true), writing(false);
  const Json::Value rule =
      Tree(R"({"Config":{"DetectRegion":[[1,2]],"PatrolLinkage":{"Preset":{"List":[{"Index":7}]}}}})");
  EXPECT_TRUE(MapRule(Fields(rule, reading), type, &memory[1], sizeof *r));
  // Members can't be read at the odd address, so the record is first copied to an aligned object.
  std::memcpy(static_cast<void*>(r.get()), &memory[1], sizeof *r);
  // The preset list needs an array that the caller hasn't given, so its count stays 0 and its
  // pointer null.
  EXPECT_EQ(Values(r->DetectRegionNum, r->PatrolLinkage.ListNum, r->PatrolLinkage.List == nullptr, r->Name), "1 0 1 ");

  memory.resize(200);
  // These 199 bytes end before DetectRegion, so reading skips it and writing leaves it out.
  EXPECT_TRUE(MapRule(Fields(rule, reading), type, &memory[1], 199));
  Json::Value back;
  EXPECT_TRUE(MapRule(Fields(&back, writing), type, &memory[1], 199));
  EXPECT_TRUE(Has(back["Config"], R"({"DetectRegion":"absent"})"));
}

TEST(Rules, OlderStructures) {  // members that an older record lacks are not written
  const std::tuple<uint32_t, uint32_t, const char*> cases[] = {
      {13, 12, R"({"MinDuration":0,"Sensitivity":0})"},
      {263, 48, R"({"LaneNumber":0,"MinDuration":0,"SpeedLimit":[0,0]})"},
  };
  for (const auto& [code, missing, written] : cases) {
    const RuleType& type = *RuleTypes().find(code);
    // Exactly the shortened size is allocated. For type 13 the missing 12 bytes hold the last
    // three settings, so just MinDuration and Sensitivity are left to write.
    std::vector<char> rule(type.record.size - missing);
    const RuleContext writing(false);
    Json::Value text;
    EXPECT_TRUE(MapRule(Fields(&text, writing), type, rule.data(), uint32_t(rule.size())));
    EXPECT_EQ(Json::Write(text["Config"]), Line(written));
  }
}
