#include "zqprotocolstack/tasks/rules/works.h"

#include <algorithm>

#include "zqprotocolstack/records/colors.h"

namespace Quorin {

template <class Rule>
requires requires(Rule& r) { r.DetectCond; }
static void Map(Fields f, Rule& r) {
  MapSettings(f, r);
  f["SizeFilter"].create();
  f("DetectCond", r.DetectCond, r.DetectCondNum);
}

static void Map(Fields f, NET_FIRE_SMOKE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  MapNameIfAny(f, "SceneType", r.SceneType, ",IndoorScene,OutdoorScene,Tunnel,Forest");
}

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
  Map(f, r.Colors);
  f("ColorLegal", r.ColorLegal);
  f("TypeLegal", r.TypeLegal);
  f("MultiType", r.MultiType, r.MultiTypeNum, ",LongSleeve,ShortSleeve");
  f("TextureLegal", r.TextureLegal);
  f("Texture", r.Texture, r.TextureNum, ",Checked,Floral,Pure,Stripe,Design,Joint");
}
static void Map(Fields f, LinkGroupWithCutout& r) {
  MapFaceGroup(f, r);
  f.plusOne("CutoutPolicy", r.CutoutPolicy);
}

static void Map(Fields f, NET_WORK_CLOTHES_DESCRIPTION& r) {
  const Fields helmet = f["Helmet"], clothes = f["WorkClothes"], pants = f["WorkPants"], safe = f["Prohelmet"];
  f("Sensitivity", r.Sensitivity);
  f("AlarmTime", r.AlarmTime);
  f("AlarmRepeatTime", r.AlarmRepeatTime);
  MapGarment(helmet, r.Helmet, HumanColorNames);
  Map(helmet, r.Helmet.Colors);
  MapGarment(clothes, r.WorkClothes, HumanColorNames);
  Map(clothes, r.WorkClothes.Detail);
  clothes("LinkGroup", r.WorkClothes.LinkGroup, r.WorkClothes.LinkGroupNum);
  MapGarment(f["WorkVest"], r.WorkVest, HumanColorNames);
  pants("Enable", r.WorkPants.Enable);
  pants("Weared", r.WorkPants.Weared);
  pants("MultiType", r.WorkPants.MultiType, r.WorkPants.MultiTypeNum, ",LongPants,ShortPants");
  safe("Enable", r.Prohelmet.Enable);
  safe("Weared", r.Prohelmet.Weared);
}

static void Map(Fields f, NET_WORK_CLOTHES_DETECTION_RULE_INFO& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("RuleType", r.RuleType, r.RuleTypeNum, ",Helmet,WorkClothes,WorkPants,ProtectiveSuit,Prohelmet,FireProofClothes");
  f("WorkClothesDescription", r.WorkClothesDescription, r.WorkClothesDescriptionNum);
  f("TriggerMode", r.TriggerMode, ",TypeDetect,CompareDetect");
}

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

template <class Tool> static void Map(Fields f, ElectricCondition<Tool>& r) {
  f("Exist", r.Exist);
  f("Description", r.Description, r.HasDescription);
}

template <class Tool> constexpr RecordType RuleAbout =
    TypeOf<NET_ELECTRIC_DETECTION_RULE_INFO<ElectricCondition<Tool>>>;

static void Map(Fields f, ElectricInsulation& r) { f("Insulate", r.Insulate); }
static void Map(Fields f, ElectricCurtain& r) {
  const Fields color = f["Color"];
  if (f.reading() || r.Comparison >= 0) color[0].name(r.Comparison, "!=,==");
  color[1].name(r.Color, WorkClothesColorNames);
}
static void Map(Fields f, ElectricFence& r) { f("Shape", r.Shape, "Unknown,General,Columnar,Grid"); }
static void Map(Fields f, ElectricSignboard& r) { f("Type", r.Type, "Unknown,General,Warning,Nameplate"); }
static void Map(Fields f, ElectricBelt& r) { f("WearType", r.WearType, ",Normal,MissMain,MissBackup,LowHanging"); }

static void Map(Fields f, NET_SMART_KITCHEN_CLOTHES_DETECTION_RULE_INFO& r) {
  f("MaskEnable", r.MaskEnable);
  f("ChefHatEnable", r.ChefHatEnable);
  f("ChefClothesEnable", r.ChefClothesEnable);
  f("ChefClothesColors", r.ChefClothesColors, r.ChefClothesColorsNum, ",Black,White,Red");
  f("ReportInterval", r.ReportInterval);
}

static void Map(Fields f, NET_FIRE_EXTINGUISHER_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("MinlegalNum", r.MinlegalNum);
  f("MaxlegalNum", r.MaxlegalNum);
}

static void Map(Fields f, NET_DIAL_RECOGNITION_RULE_INFO& r) {
  MapRegionRule(f, r);
  MapNameIfAny(f, "Type", r.Type, TaskDialNames);
  f("KinfeOpenAngleThreshold", r.KinfeOpenAngleThreshold);
  f("KinfeClossAngleThreshold", r.KinfeClossAngleThreshold);
}

static void Map(Fields f, NET_ELECTRIC_FAULT_DETECT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("AirborneDetectEnable", r.AirborneDetectEnable);
  f("NestDetectEnable", r.NestDetectEnable);
  f("DialDetectEnable", r.DialDetectEnable);
  f("LeakageDetectEnable", r.LeakageDetectEnable);
  f("DoorDetectEnable", r.DoorDetectEnable);
  f("RespiratorDetectEnable", r.RespiratorDetectEnable);
  f("SmokingDetectEnable", r.SmokingDetectEnable);
  f("InsulatorDetectEnable", r.InsulatorDetectEnable);
  f("CoverPlateDetectEnable", r.CoverPlateDetectEnable);
  f("PressingPlateDetectEnable", r.PressingPlateDetectEnable);
  f("MetalCorrosion", r.MetalCorrosion);
  f("WearDetectEnable", r.WearDetectEnable);
}

static void Map(Fields f, NET_OCR_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f("Type", r.Type);
  if (f.reading() || !r.Type) {
    const Fields number = f["Number"];
    number("Validbit", r.Validbit);
    number("DetectType", r.DetectType);
    number("UpperLimit", r.UpperLimit);
    number("LowerLimit", r.LowerLimit);
  }
  f("RepeatedReport", r.RepeatedReport);
  f("FuncType", r.FuncType);
  f("AlarmType", r.AlarmType);
  f("MinStringLength", r.MinStringLength);
  f("MaxStringLength", r.MaxStringLength);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Both");
  f("ObjStableSecond", r.ObjStableSecond);
  const Fields regions = f["RecogRegion"];
  if (f.reading()) r.RecogRegionNum = regions.isArray() ? std::min(regions.size(), 50u) : 0;
  const bool hasPoints = f.reading() || r.RecogRegionPointNum;
  for (uint32_t i = 0; hasPoints && i < std::min(r.RecogRegionNum, 50u); ++i)
    regions[int(i)].list(r.RecogRegion[i], r.RecogRegionPointNum);
  f("RegionID", r.RegionID, r.RegionIDNum);
}

static void Map(Fields f, NET_NEAR_OBJECT_DETECT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("DetectObject", r.DetectObject, ",Person,Animal");
  f("NearObjectType", r.NearObjectType, ",MovingForklift,SiliconPackage,MovingSiliconPackage,PouringSiliconPackage");
}

static void Map(Fields f, NET_SILICON_FIRE_PUTTER_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f("Sensibility", r.Sensibility);
}

static void Map(Fields f, NET_MATERIAL_FLOW_STATUS_DETECTION_RULE_INFO& r) { MapSettings(f, r); }

extern const Rows<RuleType> TaskWorkRules = {
    {"FireDetection", TypeOf<NET_FIRE_SMOKE_DETECTION_RULE_INFO>},
    {"SmokeDetection", TypeOf<NET_FIRE_SMOKE_DETECTION_RULE_INFO>},
    {"WorkClothesDetection", TypeOf<NET_WORK_CLOTHES_DETECTION_RULE_INFO>},
    {"WorkStatDetection", TypeOf<NET_WORK_STAT_DETECTION_RULE_INFO>},
    {"ElectricGloveDetection", RuleAbout<ElectricInsulation>},
    {"ElectricLadderDetection", RuleAbout<ElectricInsulation>},
    {"ElectricCurtainDetection", RuleAbout<ElectricCurtain>},
    {"ElectricFenceDetection", RuleAbout<ElectricFence>},
    {"ElectricSignboardDetection", RuleAbout<ElectricSignboard>},
    {"ElectricBeltDetection", TypeOf<ElectricBeltRule>},
    {"SmartKitchenClothesDetection", TypeOf<NET_SMART_KITCHEN_CLOTHES_DETECTION_RULE_INFO>},
    {"ConveyerBeltDetection", TypeOf<NET_CONVEYER_BELT_DETECTION_RULE_INFO>},
    {"FireExtinguisherDetection", TypeOf<NET_FIRE_EXTINGUISHER_DETECTION_RULE_INFO>},
    {"IntelliDial", TypeOf<NET_DIAL_RECOGNITION_RULE_INFO>},
    {"DefectDetection", TypeOf<NET_ELECTRIC_FAULT_DETECT_RULE_INFO>},
    {"DialRecognition", TypeOf<NET_DIAL_RECOGNITION_RULE_INFO>},
    {"OCRDetection", TypeOf<NET_OCR_DETECTION_RULE_INFO>},
    {"NearObjectDetect", TypeOf<NET_NEAR_OBJECT_DETECT_RULE_INFO>},
    {"SiliconFirePutterDetection", TypeOf<NET_SILICON_FIRE_PUTTER_DETECTION_RULE_INFO>},
    {"MaterialFlowStatusDetection", TypeOf<NET_MATERIAL_FLOW_STATUS_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
