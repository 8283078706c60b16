#include "zqprotocolstack/thermal/radiometry.h"

#include <cstring>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, HeatMapsDirectlyInput& r) { f("channel", r.channel); }
void Map(Fields f, HeatMapsDirectlyOutput& r) {
  f.preserve(r.FileBufSize, r.pstFileBuf);
  const Fields info = f["dataInfo"], unzip = info["Unzip"];
  info("Length", r.Length);
  info("Channel", r.Channel);
  info("Height", r.Height);
  info("Width", r.Width);
  info("Time", r.Time);
  info("sensorType", r.sensorType);
  unzip("ParamB", r.ParamB);
  unzip("ParamR", r.ParamR);
  unzip("ParamF", r.ParamF);
  unzip("ParamO", r.ParamO);
  info("MilliSecond", r.MilliSecond);
  r.ReturnedLength = r.Length;
}
int CReqGetHeatMapsDirectly::Deserialize(const char* text, int length) {
  Json::Value root;
  if (!text || !Json::Parse(text, root) || !ParseResult(root)) return ERR_DATA_INVALID;
  const HeatMapsDirectlyOutput& out = m_stuOut;
  if (!out.pstFileBuf || !out.FileBufSize || out.Length < 0) return ERR_DATA_INVALID;
  // The heat map begins at this index of `text`. One more byte follows the heat map.
  const int64_t begin = int64_t(length) - 1 - out.Length;
  const bool isWhole = !out.Length || (begin > 0 && Json::Parse(std::string(text, size_t(begin)).c_str(), root));
  if (!isWhole) return ERR_DATA_INVALID;  // Length is too large: the heat map would overlap the JSON text
  if (out.FileBufSize < uint32_t(out.Length)) {
    LOG(LogError, "The length of pstFileBuf is not enough, and expectant length is %d.", out.Length);
    return ERR_BUFFER_TOO_SMALL;
  }
  std::memcpy(out.pstFileBuf, text + begin, size_t(out.Length));
  return 0;
}

static void Map(Fields f, UltravioletRuleParam& r) {
  f("Enable", r.Enable);
  f("RuleId", r.RuleId);
  f.all("Rect", r.Rect);
}
void Map(Fields f, UltravioletRuleParamsInput& r) { f("RuleParam", r.RuleParam, r.RuleParamNum); }
static void Map(Fields f, UltravioletPhotonsItem& r) {
  f("RuleId", r.RuleId);
  f("PhotonsNums", r.PhotonsNums);
}
void Map(Fields f, UltravioletPhotonsOutput& r) { f("RuleInfo", r.RuleInfo, r.RuleInfoNum); }

static void Map(Fields f, RadiometryTemper& r) {
  f("Type", r.Type);
  f("TemperatureUnit", r.TemperatureUnit);
  f("Name", r.Name);
  f("TemperAver", r.TemperAver);
  f("TemperMax", r.TemperMax);
  f("TemperMin", r.TemperMin);
  f("PresetId", r.PresetId);
  f("RuleId", r.RuleId);
  f("BlackBodySize", r.BlackBodySize);
}
static void Map(Fields f, RadiometryTemperRecord& r) {
  Map(f, r.Temper);
  f("TemperMaxPoint", r.TemperMaxPoint);
  f("TemperMinPoint", r.TemperMinPoint);
}
void Map(Fields f, CurTemperAllOutput& r) { f.callersArray("TempInfo", r.TempInfo, r.Capacity, r.TempInfoNum); }

void Map(Fields f, GetTemperInput& r) {
  const Fields condition = f["condition"];
  condition("PresetId", r.PresetId);
  condition("RuleId", r.RuleId);
  condition("Type", r.Type, "Spot,Area,Line");
  condition("Name", r.Name);
  condition("channel", r.channel);
}
bool Map(Fields f, GetTemperOutput& r) {
  f("TempInfo", r.Temper);
  return f.has("TempInfo");
}

void Map(Fields f, ThermalYImageOutput& r) {
  const Fields metadata = f["metadata"];
  metadata("Width", r.Width);
  metadata("Height", r.Height);
  metadata("Length", r.Length);
  metadata("PTS", r.PTS);
}

static void Map(Fields f, SetRuleAlarmSetting& r) {
  f("AlarmCondition", r.AlarmCondition);
  f("Duration", r.Duration);
  f("Enable", r.Enable);
  f("Hysteresis", r.Hysteresis);
  f("Id", r.Id);
  f("PreDuration", r.PreDuration);
  f("PreThreshold", r.PreThreshold);
  f("Result", r.Result);
  f("SlopeResult", r.SlopeResult, ",Aver,Max,Min");
  f("Threshold", r.Threshold);
}
void Map(Fields f, SetRadiometryRuleInput& r) {
  f("Channel", r.Channel);
  f("RuleId", r.RuleId);
  f("PresetId", r.PresetId);
  const Fields rule = f["RuleInfo"], local = rule["LocalParameters"];
  rule("AlarmSetting", r.AlarmSetting, r.AlarmSettingNum);
  rule("AreaSubType", r.AreaSubType);
  rule("Enable", r.Enable);
  local("DistanceDecimalPart", r.LocalParameters.DistanceDecimalPart);
  local("Enable", r.LocalParameters.Enable);
  local("ObjectDistance", r.LocalParameters.ObjectDistance);
  local("ObjectEmissivity", r.LocalParameters.ObjectEmissivity);
  local("ReflectedTemp", r.LocalParameters.ReflectedTemp);
  rule["MeterRegion"]("Coordinates", r.Coordinates, r.CoordinatesNum);
  rule("Name", r.Name);
  rule("Type", r.Type);
  rule("T", r.T);
}

}  // namespace Quorin
