#include "zqprotocolstack/peripherals/accessory_params.h"

#include <algorithm>
#include <cfloat>
#include <memory>
#include <utility>

#include "Json/value.h"
#include "Mapping/versions.h"
#include "Texts/resolution.h"

namespace Quorin {

using Json::Value;

// These keep a value for what the accessory did not tell, and do not send it.
template <class T> static void Told(Fields f, Json::Name key, T& value, T none) {
  if (f.reading() && !f.has(key)) value = none;
  else if (f.reading() || value != none) f(key, value);
}
static bool FitsByte(Fields f) { return uint32_t(f.asInt()) < 256; }
static void Told(Fields f, Json::Name key, uint8_t& value) {
  Told(f, key, value, uint8_t(255));
  if (f.reading() && !FitsByte(f[key])) value = 255;
}
static void Told(Fields f, Json::Name key, uint32_t& value) { Told(f, key, value, UINT32_MAX); }
static void Told(Fields f, Json::Name key, float& value) { Told(f, key, value, FLT_MAX); }

// Others are marked in that case, and sent once they have a value.
class Marked {
 public:
  Marked(Fields f, uint32_t& untold) : f_(f), untold_(untold) {}
  template <class T, class... AndNames> void operator()(Json::Name key, T& value, AndNames... names) {
    static constexpr char None[sizeof value] = {};
    const uint32_t mark = std::exchange(next_, next_ << 1);
    const bool isTold = f_.reading() ? f_.has(key) && (sizeof value > 1 || FitsByte(f_[key]))
                                     : !(untold_ & mark) || std::memcmp(&value, None, sizeof value);
    if (isTold) f_(key, value, names...);
    else if (f_.reading()) untold_ |= mark;
  }

 private:
  Fields f_;
  uint32_t& untold_;
  uint32_t next_ = 1;
};

static void Map(Fields f, NET_WPAN_RELAY_TRAN& r) {
  f.inRange("Enable", r.Enable, 0, 2, -1);
  f("RelayIndex", r.RelayIndex);
}
static void Map(Fields f, NET_WPAN_HEARTBEAT& r) {
  f("Interval", r.Interval);
  f("OfflineTimes", r.OfflineTimes);
}
static void Map(Fields f, NET_WPAN_ACCESSORY_CAPS& r) {
  f("SupportAlarmTone", r.SupportAlarmTone);
  f("SupportCardReader", r.SupportCardReader);
  f("SupportChime", r.SupportChime);
  f("SupportOverTemperatureAlarm", r.SupportOverTemperatureAlarm);
  f("SupportExternalWifi", r.SupportExternalWifi);
  f("SupportWifiInfo", r.SupportWifiInfo);
}
static void Map(Fields f, NET_WPAN_LOCK_INFO& r) {
  f("LockLoginEnable", r.LockLoginEnable);
  f("LoginFailLockTime", r.LoginFailLockTime);
  if (f.has("LockLoginTimes")) Told(f, "LockLoginTimes", r.LockLoginTimes);
}
static void Map(Fields f, NET_WPAN_CARD_READER& r) {
  f("Enable", r.Enable);
  if (f.has("Encryption")) Told(f, "Encryption", r.Encryption);
}
static void Map(Fields f, NET_WPAN_IMAGE_INFO& r) {
  const Fields resolution = f["ResolutionName"];
  if (f.reading()) r.ResolutionName = ResolutionNameToCode(resolution.asText());
  else if (r.ResolutionName != 255) resolution.store(ResolutionCodeToName(r.ResolutionName));
  f("SnapshotNumber", r.SnapshotNumber);
  f("SnapshotTimes", r.SnapshotTimes);
}
static void Map(Fields f, NET_WPAN_EXTERNAL_WIFI& r) {
  f("Enable", r.Enable);
  f.inRange("Priority", r.Priority, 1, 3, 0);
}
static void Map(Fields f, NET_WPAN_WIFI_INFO& r) {
  f("SyncEnable", r.SyncEnable);
  f("SSID", r.SSID);
  f.whole("Password", r.Password);
}
static void Map(Fields f, NET_WPAN_OVER_TEMPERATURE_ALARM& r) {
  f("Enable", r.Enable);
  f("LowerLimit", r.LowerLimit);
  f("UpperLimit", r.UpperLimit);
}
static void Map(Fields f, NET_WPAN_ARMING_INFO& r) {
  f("Type", r.Type, Names("ArmingAtHome,ArmedOut").orNone());
  f("Enable", r.Enable);
  f("DelayEnable", r.DelayEnable);
}
static void Map(Fields f, NET_WPAN_BUTTON& r) {
  f("Enable", r.Enable);
  f("Type", r.Type, Names("Fire,Emergency,Medical").orNone());
  f.orNull("SirenLinkage", r.SirenLinkage, r.SirenLinkageNum);
}
static void Map(Fields f, NET_WPAN_OUTPUT& r) {
  f.plusOne("Status", r.Status);
  if (f.writing()) return;
  f("Mode", r.Mode);
  f("PulseDuration", r.PulseDuration);
}
static void Map(Fields f, NET_WPAN_TAMPER_INFO& r) {
  f("Enable", r.Enable, r.HasEnable);
  f("Type", r.Type, ",NC,NO");
  f.plusOne("Status", r.Status);
}
static void Map(Fields f, NET_WPAN_EXTERNAL_SENSOR& r) {
  f("TamperInfo", r.TamperInfo);
  f("Status", r.Status, -1);
  f("InputType", r.InputType);
}
static void Map(Fields f, NET_WPAN_MOVEMENT_DETECTED& r) {
  f("Enable", r.Enable, r.HasEnable);
  f("SirenLinkage", r.SirenLinkage, r.SirenLinkageNum);
}
static void Map(Fields f, NET_WPAN_CAMERA_INFO& r) {
  r.Valid = !f.isNull();
  f("Status", r.Status);
  f("Version", r.Version);
  f("SN", r.SN);
}

static void MapStates(Fields f, Marked& marked, NET_WPAN_ACCESSORY_INFO& r) {
  constexpr Names switches = "OFF,ON,off,on";
  Told(f, "AlarmLedIndication", r.AlarmLedIndication);
  marked("ExPowerCheck", r.ExPowerCheck);
  if (f.reading() || r.Tamper != 255) f("Tamper", r.Tamper, switches);
  if (f.reading()) r.Tamper = f.has("Tamper") ? r.Tamper & 1 : 255;
  Told(f, "24HDefenceStatus", r._24HDefenceStatus);
  Told(f, "AlarmStatus", r.AlarmStatus);
  marked("ExternalAlarmStatus", r.ExternalAlarmStatus);
  Told(f, "LedIndication", r.LedIndication);
  Told(f, "BeepIndication", r.BeepIndication);
  Told(f, "SosStatus", r.SosStatus);
  Told(f, "ViaTrace", r.ViaTrace);
  marked("SensorType", r.SensorType, Names("NC,NO").orNone());
  Told(f, "LockState", r.LockState);
  marked("SensorFailure", r.SensorFailure);
  marked("SignalStrengthTest", r.SignalStrengthTest);
  marked("SensitivityTest", r.SensitivityTest);
  marked("VolumeTest", r.VolumeTest);
  marked("SnapshotTest", r.SnapshotTest);
  marked("WifiTest", r.WifiTest);
  marked("BlockState", r.BlockState);
}
static void MapLevels(Fields f, Marked& marked, NET_WPAN_ACCESSORY_INFO& r) {
  marked("ShortAddr", r.ShortAddr);
  Told(f, "Percent", r.Percent);
  Told(f, "SignalLevel", r.SignalLevel);
  Told(f, "EntryDelay", r.EntryDelay);
  Told(f, "ExitDelay", r.ExitDelay);
  Told(f, "AlarmDuring", r.AlarmDuring);
  marked("TriggerAlarmInterval", r.TriggerAlarmInterval);
  f.inRange("State", r.State, 0, 2, -1);
  f.inRange("BeepVolume", r.BeepVolume, 1, 3, 0);
  f.inRange("Sensentivity", r.Sensentivity, 1, 3, 0);
  f.inRange("PowerRegulation", r.PowerRegulation, 0, 3, -1);
  f.inRange("Online", r.Online, 1, 2, 0);
  f("AlarmType", r.AlarmType, Names("Intrusion,Fire,Medical,Panic,Gas,Hold-up").orNone());
  f("InputType", r.InputType, Names("Tamper,Sensor").orNone());
  f.inRange("LedBrightnessLevel", r.LedBrightnessLevel, 0, 3, -1);
  f("OperationMode", r.OperationMode, Names("Panic,Control,MuteFireAlarm").orNone());
  f.inRange("AntiMispress", r.AntiMispress, 1, 3, 0);
  f.inRange("ExPowerState", r.ExPowerState, 0, 2, f.reading() && f.has("ExPowerState") ? 2 : -1);
  f.inRange("Volume", r.Volume, 1, 3, 0);
  Told(f, "AmbientTemperature", r.AmbientTemperature);
}
static void ReadMeasurements(Fields f, NET_WPAN_ACCESSORY_INFO& r) {
  f("DeviceIdentification", r.DeviceIdentification);
  f("ExternalSensor", r.ExternalSensor, r.ExternalSensorNum);
  f("MovementDetected", r.MovementDetected);
  Told(f, "InputVoltage", r.InputVoltage);
  Told(f, "ElectricCurrent", r.ElectricCurrent);
  Told(f, "Power", r.Power);
  Told(f, "ElectricEnergy", r.ElectricEnergy);
  f("Chime", r.Chime, r.HasChime);
  f("CameraInfo", r.CameraInfo);
}
void Map(Fields f, NET_WPAN_ACCESSORY_INFO& r) {
  Marked marked(f, r.Output.Untold);
  marked("RecordEnable", r.RecordEnable);
  marked("ExternalAlarmEnable", r.ExternalAlarmEnable);
  marked("ArmingWithoutPassword", r.ArmingWithoutPassword);
  MapStates(f, marked, r);
  MapLevels(f, marked, r);
  f("SN", r.SN);
  marked("Name", r.Name);
  marked("Version", r.Version);
  marked("Model", r.Model);
  marked("AlarmTone", r.AlarmTone);
  marked("RelayTran", r.RelayTran);
  f("Type", r.Type, AccessoryTypeNames);
  marked("Heartbeat", r.Heartbeat);
  marked("Caps", r.Caps);
  marked("LockInfo", r.LockInfo);
  marked("CardReader", r.CardReader);
  marked("ImageInfo", r.ImageInfo);
  marked("ExternalWifi", r.ExternalWifi);
  marked("WifiInfo", r.WifiInfo);
  marked("OverTemperatureAlarm", r.OverTemperatureAlarm);
  auto list = [&, mark = 1u](Json::Name key, auto& items, int32_t& count) mutable {
    if (r.Output.Listed & mark) f.orEmpty(key, items, count);
    else f(key, items, count);
    if (f.reading() && count) r.Output.Listed |= mark;
    mark <<= 1;
  };
  list("AreaNumber", r.AreaNumber, r.AreaNumberNum);
  list("ControlAreaNum", r.ControlAreaNum, r.ControlAreaNumNum);
  list("RecordChannels", r.RecordChannels, r.RecordChannelsNum);
  list("SirenLinkage", r.SirenLinkage, r.SirenLinkageNum);
  list("ArmingInfo", r.ArmingInfo, r.ArmingInfoNum);
  list("Button", r.Button, r.ButtonNum);
  f("Output", r.Output);
  f.unlessEmpty("DelayUploadSeq", r.DelayUploadSeq);
  if (f.reading()) ReadMeasurements(f, r);
}

void Map(Fields f, NET_IN_GET_ACCESSORY_INFO& r) {
  const Fields condition = f["Condition"];
  condition.orNull("SN", r.SN, r.SNNum);
  condition("FilterValidField", r.FilterValidField);
}
bool Map(Fields f, NET_IN_SET_ACCESSORY_PARAM& r) {
  if (!r.info.SN[0]) return false;
  f["Condition"]("SN", r.info.SN);
  f["Condition"]("FilterValidField", r.info.FilterValidField);
  f("Info", r.info);
  return true;
}

bool CReqLowRateWPANGetAccessoryInfo::ParseResult(const Value& root) {
  const Value& info = root["params"]["Info"];
  if (!root["result"].asBool() || !m_stuIn.records || info.isNull() || !info.isArray()) return false;
  const auto read = std::make_unique<NET_WPAN_ACCESSORY_INFO>();
  const int32_t room = std::max(m_stuIn.capacity, 0);
  m_stuIn.recordsNum = int32_t(std::min(info.size(), uint32_t(room)));
  for (int i = 0; i < room; ++i) {
    *read = {};
    Read(info[i], *read);
    CopyEntry(LayoutOf<NET_WPAN_ACCESSORY_INFO>, read.get(), m_stuIn.records, size_t(i));
  }
  return true;
}

}  // namespace Quorin
