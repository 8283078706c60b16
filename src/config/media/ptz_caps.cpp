#include "config/media/ptz_caps.h"

#include <algorithm>
#include <cstring>

#include "config/command.h"

namespace Quorin {

// Returns whether the value is an array that contains this string.
static bool Lists(Fields list, const char* name) {
  if (!list.isArray()) return false;
  for (uint32_t i = 0; i < list.size(); ++i)
    if (std::strcmp(list[int(i)].asText(), name) == 0) return true;
  return false;
}

// Returns whether the object has this member, even if it is null.
static bool HasMember(Fields f, const char* key) {
  for (uint32_t i = 0; i < f.size(); ++i)
    if (std::strcmp(f.keyAt(int(i)), key) == 0) return true;
  return false;
}

static void ReadMove(Fields axes, Fields types, const char* other, PtzMoveModes& r) {
  r.Pan = Lists(axes, "Pan");
  r.Tile = Lists(axes, "Tile");
  r.Zoom = Lists(axes, "Zoom");
  r.Normal = Lists(types, "Normal");
  r.Other = Lists(types, other);
}

static void ReadRanges(Fields f, PtzProtocolCapsInfo& r) {
  f.natural("CamAddrMin", r.CamAddrMin);
  f.natural("CamAddrMax", r.CamAddrMax);
  f.natural("MonAddrMin", r.MonAddrMin);
  f.natural("MonAddrMax", r.MonAddrMax);
  f.natural("PresetMin", r.PresetMin);
  f.natural("PresetMax", r.PresetMax);
  f.natural("TourMin", r.TourMin);
  f.natural("TourMax", r.TourMax);
  f.natural("PatternMin", r.PatternMin);
  f.natural("PatternMax", r.PatternMax);
  f.natural("TileSpeedMin", r.TileSpeedMin);
  f.natural("TileSpeedMax", r.TileSpeedMax);
  f.natural("PanSpeedMin", r.PanSpeedMin);
  f.natural("PanSpeedMax", r.PanSpeedMax);
  f.natural("AutoScanMin", r.AutoScanMin);
  f.natural("AutoScanMax", r.AutoScanMax);
  f.natural("AuxMin", r.AuxMin);
  f.natural("AuxMax", r.AuxMax);
  f("Interval", r.Interval);
  f("Type", r.Type);
  f("AlarmLen", r.AlarmLen);
  f("NearLightNumber", r.NearLightNumber);
  f("FarLightNumber", r.FarLightNumber);
  f("ZoomMax", r.ZoomMax);
  f("ZoomMin", r.ZoomMin);
}

static void ReadAngles(Fields f, PtzProtocolCapsInfo& r) {
  f.exactly("HorizontalAngle", r.HorizontalAngle);
  f.exactly("VerticalAngle", r.VerticalAngle);
}

static void ReadMasking(Fields f, PtzProtocolCapsInfo& caps) {
  auto& r = caps.PrivacyMasking;
  f("Support", r.Support);
  f("SetColorSupport", r.SetColorSupport);
  if (f.has("SupportType", r.HasSupportType)) f("SupportType", r.SupportType, r.SupportTypeNum, ",Rect,Polygon");
  f("SetMosaicSupport", r.SetMosaicSupport);
  f("SetColorIndependent", r.SetColorIndependent);
  f("SupportMosaicType", r.SupportMosaicType, r.SupportMosaicTypeNum, r.HasSupportMosaicType);
}

static void Map(Fields f, PtzProtocolCapsInfo& r) {
  f("Pan", r.Pan);
  f("Tile", r.Tile);
  f("Zoom", r.Zoom);
  f("Iris", r.Iris);
  f("Preset", r.Preset);
  f("RemovePreset", r.RemovePreset);
  f("Tour", r.Tour);
  f("RemoveTour", r.RemoveTour);
  f("Pattern", r.Pattern);
  f("AutoPan", r.AutoPan);
  f("AutoScan", r.AutoScan);
  f("Aux", r.Aux);
  f("Alarm", r.Alarm);
  f("Wiper", r.Wiper);
  f("Flip", r.Flip);
  f("Menu", r.Menu);
  const bool any = !HasMember(f, "Move");
  r.MoveRelatively = any || Lists(f["Move"], "Relatively");
  r.MoveAbsolutely = any || Lists(f["Move"], "Absolutely");
  r.MoveDirectly = any || Lists(f["Move"], "Directly");
  f("Reset", r.Reset);
  f("GetStatus", r.GetStatus);
  f("SupportLimit", r.SupportLimit);
  f("PtzDevice", r.PtzDevice);
  const Fields viewRange = f["SupportViewRangeType"];
  r.SupportViewRangeType = viewRange.isArray() && viewRange.size();
  r.ViewRangeTypes = std::strcmp(viewRange[0].asText(), "ElectronicCompass") == 0;
  ReadRanges(f, r);
  uint32_t bit = 1;
  for (const char* name : {"Car", "Plate", "People", "Face"}) {
    if (Lists(f["SupportFocusMode"], name)) r.FocusModes |= bit;
    bit <<= 1;
  }
  f("Name", r.Name);
  const Fields auxs = f["Auxs"];
  for (int i = 0; i < 32 && auxs.isArray() && !auxs[i].isNull(); ++i) Map(auxs[i], r.Auxs[i]);
  ReadAngles(f["PtzMotionRange"], r);
  f("SupportPresetTimeSection", r.SupportPresetTimeSection);
  f("Focus", r.Focus);
  f["AutoAreaScan"]("Support", r.AutoAreaScan);
  f["AutoAreaScan"].natural("ScanNum", r.ScanNum);
  ReadMasking(f["PrivacyMasking"], r);
  if (f.has("SDMeasureDistance")) {
    const Fields distance = f["SDMeasureDistance"];
    r.SDMeasureDistance.Support = r.SDMeasureDistance.OsdEnable = true;
    distance.ifPresent("Support", r.SDMeasureDistance.Support);
    distance.ifPresent("OsdEnable", r.SDMeasureDistance.OsdEnable);
    distance.all("DisplayDurationRange", r.SDMeasureDistance.DisplayDurationRange);
  }
  f("SupportPtzPatternOSD", r.SupportPtzPatternOSD);
  f("SupportPtzRS485DetectOSD", r.SupportPtzRS485DetectOSD);
  f("SupportPTZCoordinates", r.SupportPTZCoordinates);
  f("SupportPTZZoom", r.SupportPTZZoom);
  f("DirectionDisplay", r.DirectionDisplay);
  const Fields absolute = f["MoveAbsolutely"], continuous = f["MoveContinuously"];
  ReadMove(absolute["PTZ"], absolute["Type"], "Real", r.AbsoluteMove);
  r.HasContinuousMove = !continuous.isNull();
  ReadMove(continuous["PtzSupport"], continuous["Type"], "Extra", r.ContinuousMove);
  f("UnSupportDirections", r.UnSupportDirections, r.UnSupportDirectionNum,
    ",UP,DOWN,LEFT,RIGHT,LEFTUP,RIGHTUP,LEFTDOWN,RIGHTDOWN");
  f("SupportEptzLink", r.SupportEptzLink);
  const Fields fan = f["PtzFan"], heater = f["WindowHeater"];
  fan("Support", r.PtzFan);
  fan["ClearFog"]("Support", r.ClearFog);
  fan["FanPower"]("Support", r.FanPower);
  heater("Support", r.WindowHeater);
  heater.all("ManualControlPeriod", r.ManualControlPeriod);
  heater("ManualDefaultPeriod", r.ManualDefaultPeriod);
  heater("IsOpposeLight", r.IsOpposeLight);
}

static void Map(Fields f, PtzProtocolListInfo& r) {
  f("RS", r.RS, r.RSNum);
  f("Coaxial", r.Coaxial, r.CoaxialNum);
}

// If the device has created the object, "result" is its number or true.
static void Map(Fields f, PtzFactoryInstance& r) { r.Created = f["result"].asInt() != 0; }

extern const Rows<Command> PtzCapsCommands = {
    ReadRow<PtzProtocolCapsInfo>("ptz.getCurrentProtocolCaps", OneRecord.withTable("caps")),
    ReadRow<PtzProtocolListInfo>("ptz.getProtocol", {.table = "info",
                                                     .result = ParseRules::MustBeExactlyTrue,
                                                     .ifMissing = ParseRules::ReadsAnyway,
                                                     .ifOtherType = ParseRules::ReadsAnyway,
                                                     .mayBeArray = false,
                                                     .length = ParseRules::BytesReadOrZero}),
    ReadRow<PtzFactoryInstance>("ptz.factory.instance", {.table = nullptr, .result = ParseRules::IsTheRecord}),
};

}  // namespace Quorin
