#include "config/analysis/global.h"

#include <algorithm>
#include <cstddef>
#include <string>

#include "Utils/base64.h"
#include "Utils/log.h"
#include "config/analysis/scene_extension.h"
#include "config/command.h"
#include "config/rules/rule.h"

namespace Quorin {

static_assert(offsetof(AnalyseGlobalInfo, Road) == 18000 && offsetof(AnalyseGlobalInfo, StaffNum) == 176992 &&
              offsetof(AnalyseGlobalInfo, HasRuleMode) == 185932 && offsetof(AnalyseGlobalInfo, Day) == 187192 &&
              offsetof(AnalyseGlobalInfo, Scenes) == 187280 && offsetof(AnalyseGlobalInfo, HasTypes) == 6558244 &&
              offsetof(AnalyseGlobalInfo, VehicleCalibration) == 6564456 &&
              offsetof(AnalyseGlobalInfo, ParkingStatistics) == 6564668);

template <class T> static void MapTimePeriod(Fields f, T& r) {
  f.all("Day", r.Day);
  f.all("Night", r.Night);
  f("SwitchMode", r.SwitchMode, AnyCase("ByColor,ByBrightness,ByPos").from(1).omitUnnamed().ignoreUnknown());
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
}
static void Map(Fields f, TimePeriodInfo& r) { MapTimePeriod(f, r); }

static void Map(Fields f, CalibrateAreaGroup& r) {
  f.createList();
  f.list(r.Areas, r.AreaNum);
}

// Converts the members whose names are `name` and a number: "Scene1", "Scene2" and so on. If a number is missing,
// reading ignores the members with higher numbers.
template <class T>
static void MapNumbered(Fields f, const std::string& name, T* items, uint32_t capacity, int32_t& count) {
  const uint32_t most = std::min({f.reading() ? capacity : uint32_t(count), capacity, 32u});
  if (f.reading()) count = 0;
  for (uint32_t i = 0; items && i < most; ++i) {
    const std::string key = name + std::to_string(i + 1);
    if (!f.has(key)) return;
    if (f.reading()) {
      f[key].readInto(&items[i], TypeOf<T>);
      ++count;
    } else {
      Map(f[key], items[i]);
    }
  }
}

static void MapCustomData(Fields f, AnalyseGlobalInfo& r) {
  const bool isMissing = f.reading() ? !f.has("CustomData") : r.CustomDataLength <= 0;
  if (isMissing) return;
  const int32_t size = sizeof r.CustomData;
  if (f.writing()) {
    const int32_t length = std::min(r.CustomDataLength, size);
    std::string text(size_t(Base64EncodeLen(length)), 0);
    Base64Encode(text.data(), r.CustomData, length);
    return f["CustomData"].store(text.c_str());
  }
  const char* text = f["CustomData"].asText();
  std::string bytes(size_t(Base64DecodeLen(text)), 0);
  r.CustomDataLength = std::min(Base64Decode(bytes.data(), text), size);
  std::copy_n(bytes.data(), r.CustomDataLength, r.CustomData);
}

template <size_t N> static void MapDetail(Fields f, const char (&type)[N], AnalyseGlobalInfo& r) {
  if (f.writing()) Map(f, r.VehicleCalibration);
  switch (KindOfScene(type)) {
    case SceneKind::Traffic:
      MapTrafficScene(f, r);
      f("ParkingSpaceChangeEnable", r.ParkingSpaceChangeEnable);
      return f("ParkingStatistics", r.ParkingStatistics);
    case SceneKind::Normal: return MapNormalScene(f, r);
    case SceneKind::Patrol: return f.strict("PlateHints", r.PlateHints, r.PlateHintNum);
    case SceneKind::FaceDetection:
      if (f.reading()) r.HasFaceDetection = true;
      return Map(f, r.FaceDetection);
    case SceneKind::FaceRecognition:
      if (f.reading()) r.HasFaceRecognition = true;
      return Map(f, r.FaceRecognition);
    case SceneKind::Crowd: return f("CameraHeight", r.CameraHeight);
    case SceneKind::AnatomyTemp: return Map(f, r.AnatomyTemp);
    case SceneKind::None: break;
  }
  if (f.reading()) Map(f, r.VehicleCalibration);
  else LOG(LogInfo, "There is no configuration about this scene type.");
}

// Converts the scene types once more, as codes of RuleClassNames. Writing replaces only the types that have a code.
static void MapClasses(Fields f, AnalyseGlobalInfo& r) {
  constexpr Names Classes = Names(RuleClassNames).omitUnnamed();
  f("Type", r.SceneClass, Classes);
  f("TypeList", r.TypeClasses, r.TypeClassNum, Classes);
  if (f.reading()) r.TypeClassNum = r.ShortTypeNum;
}

void Map(Fields f, AnalyseGlobalInfo& r) {
  f.preserve(r.TimePeriods, r.MaxTimePeriods, r.CalibrateAreas, r.MaxCalibrateAreas);
  for (const SceneListEntry& entry : r.Scenes) f.preserve(entry.DetectRegions, entry.MaxDetectRegions);

  MapTimePeriod(f["TimePeriod"], r);
  MapNumbered(f, "TimePeriod", r.TimePeriods, r.MaxTimePeriods, r.TimePeriodNum);

  const Fields scene = f["Scene"], detail = scene["Detail"];
  MapScene(scene, r);
  MapClasses(scene, r);
  if (f.reading()) {
    r.HasJitter = scene.has("Jitter");
    r.HasDejitter = scene.has("Dejitter");
  }
  scene("Jitter", r.Jitter);
  scene("Dejitter", r.Dejitter);
  MapCustomData(scene, r);
  MapDetail(detail, r.SceneType, r);
  detail.callersArrayToCapacity("DetectRegions", r.DetectRegions, r.MaxDetectRegions, r.DetectRegionNum);
  for (uint32_t i = 0; r.HasTypes && i < std::min(uint32_t(r.TypeNum), 32u); ++i) MapDetail(detail, r.Types[i], r);
  for (uint32_t i = 0; !r.HasTypes && i < std::min(uint32_t(r.ShortTypeNum), 8u); ++i)
    MapDetail(detail, r.ShortTypes[i], r);
  scene("Staffs", r.Staffs, r.StaffNum);

  f("CalibrateArea", r.CalibrateArea.Areas, r.CalibrateArea.AreaNum);
  MapNumbered(f, "CalibrateArea", r.CalibrateAreas, r.MaxCalibrateAreas, r.CalibrateAreaNum);
  MapNumbered(f, "Scene", r.Scenes, 32, r.SceneNum);
}

static void Map(Fields f, AnalyseGlobalInfoEx& r) {
  Map(f, r.Info);
  MapSceneExtension(f["Scene"]["Detail"], r.Info, r.Detail);
}

constexpr ParseRules RemoteRules{.clears = ParseRules::AllButCallersMembers,
                                 .ifOtherType = ParseRules::SucceedsWithLength0};

// Each of the two commands has two records. The size of the caller's buffer tells which one it contains. The larger
// one, AnalyseGlobalInfoEx, begins with the smaller one.
constexpr Command Larger = Row<AnalyseGlobalInfoEx>("VideoAnalyseGlobal",
                                                    OneOrEmpty.withCallersMembers().withOptionalResult(), WholeText),
                  LargerRemote =
                      Row<AnalyseGlobalInfoEx>("RemoteVideoAnalyseGlobal", RemoteRules, ArrayUnlessOne(WholeText));

extern const Rows<Command> GlobalCommands = {
    WithAlternative(
        Row<AnalyseGlobalInfo>("VideoAnalyseGlobal", OneOrEmpty.withCallersMembers().withOptionalResult(), WholeText),
        Larger),
    WithAlternative(Row<AnalyseGlobalInfo>("RemoteVideoAnalyseGlobal", RemoteRules, ArrayUnlessOne(WholeText)),
                    LargerRemote),
};

}  // namespace Quorin
