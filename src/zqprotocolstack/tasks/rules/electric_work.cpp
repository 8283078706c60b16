/*
 * Maps the rules about electrical work: a rule holds a list of conditions, and each condition
 * holds a description of one kind of tool. The templates carry the shared outer parts, so a new
 * tool needs its own small Map and a row in TaskElectricRules.
 */
#include "zqprotocolstack/tasks/rules/electric_work.h"

#include "zqprotocolstack/records/colors.h"

namespace Quorin {

static void Map(Fields f, ElectricInsulation& r) { f("Insulate", r.Insulate); }
static void Map(Fields f, ElectricCurtain& r) {
  const Fields color = f["Color"];
  // When writing, a negative Comparison stores no operator, but the colour still goes to element
  // 1; 0 gives != and 1 gives ==.
  if (f.reading() || r.Comparison >= 0) color[0].name(r.Comparison, "!=,==");
  color[1].name(r.Color, WorkClothesColorNames);
}
static void Map(Fields f, ElectricFence& r) { f("Shape", r.Shape, "Unknown,General,Columnar,Grid"); }
static void Map(Fields f, ElectricSignboard& r) { f("Type", r.Type, "Unknown,General,Warning,Nameplate"); }
static void Map(Fields f, ElectricBelt& r) { f("WearType", r.WearType, ",Normal,MissMain,MissBackup,LowHanging"); }

template <class Tool, size_t Size> static void Map(Fields f, ElectricCondition<Tool, Size>& r) {
  f("Exist", r.Exist);
  f("Description", r.Description, r.HasDescription);
}

// Takes the whole rule type rather than its base, so that MapTaskRule also gets the members that
// ElectricBeltRule adds. The constraint keeps other records away from this template.
template <class Rule>
requires requires(Rule& r) { r.DetectCond; }
static void Map(Fields f, Rule& r) {
  MapTaskRule(f, r);
  f("DetectCond", r.DetectCond, r.DetectCondNum);
}

template <class Tool, size_t Size = 1552> constexpr RecordType RuleAbout =
    TypeOf<NET_ELECTRIC_DETECTION_RULE_INFO<ElectricCondition<Tool, Size>>>;
extern const Rows<RuleType> TaskElectricRules = {
    {654, RuleAbout<ElectricInsulation>}, {655, RuleAbout<ElectricInsulation>}, {656, RuleAbout<ElectricCurtain, 1680>},
    {657, RuleAbout<ElectricFence>},      {658, RuleAbout<ElectricSignboard>},  {659, TypeOf<ElectricBeltRule>},
};

}  // namespace Quorin
