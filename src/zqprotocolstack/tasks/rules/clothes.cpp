/*
 * Maps the rules about work clothes, staffing and kitchen clothes to and from JSON. Small
 * functions for a garment, its colours and its details are combined into a description of a
 * person's clothes, and a rule holds a list of such descriptions. None of the rules uses the
 * shared rule helpers, so each member that is to be sent has to be named here. The table at the
 * end connects the event codes with the records.
 */
#include "zqprotocolstack/tasks/rules/clothes.h"

#include "zqprotocolstack/records/colors.h"

namespace Quorin {

// The caller chooses the colour names because the two rules that use garments have different
// lists: the same code in Color need not mean the same colour in both.
static void MapGarment(Fields f, TaskGarment& r, Names colors) {
  f("Enable", r.Enable);
  f("Weared", r.Weared);
  f("DetectColor", r.DetectColor);
  f("Color", r.Color, colors);
}
static void Map(Fields f, NET_MULTI_COLOR_INFO& r) {
  f("DetectMultiColor", r.DetectMultiColor);
  f("MultiColor", r.MultiColor, r.MultiColorNum, HumanColorNames);
}
static void Map(Fields f, NET_CLOTHES_DETAIL_INFO& r) {
  // Passes on the same `f`, so the colour members sit beside "ColorLegal" and not in an object of
  // their own.
  Map(f, r.Colors);
  f("ColorLegal", r.ColorLegal);
  f("TypeLegal", r.TypeLegal);
  f("MultiType", r.MultiType, r.MultiTypeNum, ",LongSleeve,ShortSleeve");
  f("TextureLegal", r.TextureLegal);
  f("Texture", r.Texture, r.TextureNum, ",Checked,Floral,Pure,Stripe,Design,Joint");
}
// The type adds no fields to its base. It exists so that overload resolution picks this function,
// which sends "CutoutPolicy" in addition to the usual group.
static void Map(Fields f, LinkGroupWithCutout& r) {
  MapFaceGroup(f, r);
  f.plusOne("CutoutPolicy", r.CutoutPolicy);
}

static void Map(Fields f, NET_WORK_CLOTHES_DESCRIPTION& r) {
  // The garments that are filled in several steps get a handle each, so that all steps write into
  // the same JSON object.
  const Fields helmet = f["Helmet"], clothes = f["WorkClothes"], pants = f["WorkPants"], safe = f["Prohelmet"];
  f("Sensitivity", r.Sensitivity);
  f("AlarmTime", r.AlarmTime);
  f("AlarmRepeatTime", r.AlarmRepeatTime);
  MapGarment(helmet, r.Helmet, HumanColorNames);
  // Colors is a pointer to the caller's record, unlike the fields of the garment itself, and its
  // members join those already in "Helmet".
  Map(helmet, r.Helmet.Colors);
  MapGarment(clothes, r.WorkClothes, HumanColorNames);
  Map(clothes, r.WorkClothes.Detail);
  clothes("LinkGroup", r.WorkClothes.LinkGroup, r.WorkClothes.LinkGroupNum);
  MapGarment(f["WorkVest"], r.WorkVest, HumanColorNames);
  // Trousers have no colour fields, so MapGarment does not fit and the members are named one by
  // one.
  pants("Enable", r.WorkPants.Enable);
  pants("Weared", r.WorkPants.Weared);
  pants("MultiType", r.WorkPants.MultiType, r.WorkPants.MultiTypeNum, ",LongPants,ShortPants");
  safe("Enable", r.Prohelmet.Enable);
  safe("Weared", r.Prohelmet.Weared);
}

static void Map(Fields f, NET_WORK_CLOTHES_DETECTION_RULE_INFO& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  // The codes are positions in this list, with 0 empty: 3 is "WorkPants" and 5 is "Prohelmet".
  f("RuleType", r.RuleType, r.RuleTypeNum, ",Helmet,WorkClothes,WorkPants,ProtectiveSuit,Prohelmet,FireProofClothes");
  f("WorkClothesDescription", r.WorkClothesDescription, r.WorkClothesDescriptionNum);
  f("TriggerMode", r.TriggerMode, ",TypeDetect,CompareDetect");
}

// Uses only the plain garment fields of helmet, clothes and vest from the nested description.
// Sensitivity, AlarmTime and AlarmRepeatTime exist in both records: the ones sent are those of the
// outer record, and values set in the nested one are ignored.
static void Map(Fields f, NET_WORK_STAT_DESCRIPTION& r) {
  const Fields clothes = f["WorkClothesDescription"];
  MapGarment(clothes["Helmet"], r.WorkClothesDescription.Helmet, WorkClothesColorNames);
  MapGarment(clothes["WorkClothes"], r.WorkClothesDescription.WorkClothes, WorkClothesColorNames);
  MapGarment(clothes["WorkVest"], r.WorkClothesDescription.WorkVest, WorkClothesColorNames);
  f("TriggerNum", r.TriggerNum);
  f("ConditionExpr", r.ConditionExpr);
  f("StatInterval", r.StatInterval);
  f("Sensitivity", r.Sensitivity);
  f("AlarmTime", r.AlarmTime);
  f("AlarmRepeatTime", r.AlarmRepeatTime);
}

static void Map(Fields f, NET_WORK_STAT_DETECTION_RULE_INFO& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("RuleType", r.RuleType, r.RuleTypeNum, ",NoWorker,SingleWorker,NoWorkLeader");
  f("WorkStatDescription", r.WorkStatDescription, r.WorkStatDescriptionNum);
}

// This rule has no region and no list of descriptions, only switches for the pieces of clothing.
static void Map(Fields f, NET_SMART_KITCHEN_CLOTHES_DETECTION_RULE_INFO& r) {
  f("MaskEnable", r.MaskEnable);
  f("ChefHatEnable", r.ChefHatEnable);
  f("ChefClothesEnable", r.ChefClothesEnable);
  // This short list has its own codes, 1 to 3; codes from HumanColorNames do not belong here.
  f("ChefClothesColors", r.ChefClothesColors, r.ChefClothesColorsNum, ",Black,White,Red");
  f("ReportInterval", r.ReportInterval);
}

// The functions above are static, so a record without a row here cannot be reached from other
// files.
extern const Rows<RuleType> TaskClothesRules = {
    {622, TypeOf<NET_WORK_CLOTHES_DETECTION_RULE_INFO>},
    {628, TypeOf<NET_WORK_STAT_DETECTION_RULE_INFO>},
    {669, TypeOf<NET_SMART_KITCHEN_CLOTHES_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
