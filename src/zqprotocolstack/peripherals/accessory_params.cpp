#include "zqprotocolstack/peripherals/accessory_params.h"

#include <algorithm>
#include <cfloat>
#include <memory>

#include "Json/value.h"
#include "Mapping/versions.h"
#include "Texts/resolution.h"

namespace Quorin {

using Json::Value;

// Maps a member that may be missing. A missing member reads as `unknown`, and this value isn't written.
template <class T> static void MapOptional(Fields f, Json::Name key, T& value, T unknown) {
  if (f.reading() && !f.has(key)) value = unknown;
  else if (f.reading() || value != unknown) f(key, value);
}
static bool FitsByte(Fields f) { return uint32_t(f.asInt()) < 256; }
static void MapOptional(Fields f, Json::Name key, uint8_t& value) {
  MapOptional(f, key, value, uint8_t(255));
  if (f.reading() && !FitsByte(f[key])) value = 255;
}
static void MapOptional(Fields f, Json::Name key, uint32_t& value) { MapOptional(f, key, value, UINT32_MAX); }
static void MapOptional(Fields f, Json::Name key, float& value) { MapOptional(f, key, value, FLT_MAX); }

// Maps members that may be missing, but have no value for "unknown". Each gets a bit in a mask, in the order of the
// calls. Reading sets the bit of a missing member. Writing leaves such a member out while all its bytes are 0.
class OptionalMembers {
 public:
  OptionalMembers(Fields f, uint32_t& missing) : f_(f), missing_(missing) {}
  template <class T, class... AndNames> void operator()(Json::Name key, T& value, AndNames... names) {
    const uint32_t bit = next_;
    next_ <<= 1;
    if (f_.writing()) {
      const bool isStillMissing = missing_ & bit && AllZero(value);
      if (!isStillMissing) f_(key, value, names...);
      return;
    }
    const bool fits = sizeof value > 1 || FitsByte(f_[key]);
    if (f_.has(key) && fits) f_(key, value, names...);
    else missing_ |= bit;
  }

 private:
  Fields f_;
  uint32_t& missing_;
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
  if (f.has("LockLoginTimes")) MapOptional(f, "LockLoginTimes", r.LockLoginTimes);
}
static void Map(Fields f, NET_WPAN_CARD_READER& r) {
  f("Enable", r.Enable);
  if (f.has("Encryption")) MapOptional(f, "Encryption", r.Encryption);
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
  f.wholeOrEmpty("Password", r.Password);
}
static void Map(Fields f, NET_WPAN_OVER_TEMPERATURE_ALARM& r) {
  f("Enable", r.Enable);
  f("LowerLimit", r.LowerLimit);
  f("UpperLimit", r.UpperLimit);
}
static void Map(Fields f, NET_WPAN_ARMING_INFO& r) {
  f("Type", r.Type, Names("ArmingAtHome,ArmedOut").orMinusOne());
  f("Enable", r.Enable);
  f("DelayEnable", r.DelayEnable);
}
static void Map(Fields f, NET_WPAN_BUTTON& r) {
  f("Enable", r.Enable);
  f("Type", r.Type, Names("Fire,Emergency,Medical").orMinusOne());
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

static void MapStates(Fields f, OptionalMembers& optional, NET_WPAN_ACCESSORY_INFO& r) {
  constexpr Names switches = "OFF,ON,off,on";
  MapOptional(f, "AlarmLedIndication", r.AlarmLedIndication);
  optional("ExPowerCheck", r.ExPowerCheck);
  if (f.reading() || r.Tamper != 255) f("Tamper", r.Tamper, switches);
  if (f.reading()) r.Tamper = f.has("Tamper") ? r.Tamper & 1 : 255;
  MapOptional(f, "24HDefenceStatus", r._24HDefenceStatus);
  MapOptional(f, "AlarmStatus", r.AlarmStatus);
  optional("ExternalAlarmStatus", r.ExternalAlarmStatus);
  MapOptional(f, "LedIndication", r.LedIndication);
  MapOptional(f, "BeepIndication", r.BeepIndication);
  MapOptional(f, "SosStatus", r.SosStatus);
  MapOptional(f, "ViaTrace", r.ViaTrace);
  optional("SensorType", r.SensorType, Names("NC,NO").orMinusOne());
  MapOptional(f, "LockState", r.LockState);
  optional("SensorFailure", r.SensorFailure);
  optional("SignalStrengthTest", r.SignalStrengthTest);
  optional("SensitivityTest", r.SensitivityTest);
  optional("VolumeTest", r.VolumeTest);
  optional("SnapshotTest", r.SnapshotTest);
  optional("WifiTest", r.WifiTest);
  optional("BlockState", r.BlockState);
}
static void MapLevels(Fields f, OptionalMembers& optional, NET_WPAN_ACCESSORY_INFO& r) {
  optional("ShortAddr", r.ShortAddr);
  MapOptional(f, "Percent", r.Percent);
  MapOptional(f, "SignalLevel", r.SignalLevel);
  MapOptional(f, "EntryDelay", r.EntryDelay);
  MapOptional(f, "ExitDelay", r.ExitDelay);
  MapOptional(f, "AlarmDuring", r.AlarmDuring);
  optional("TriggerAlarmInterval", r.TriggerAlarmInterval);
  f.inRange("State", r.State, 0, 2, -1);
  f.inRange("BeepVolume", r.BeepVolume, 1, 3, 0);
  f.inRange("Sensentivity", r.Sensentivity, 1, 3, 0);
  f.inRange("PowerRegulation", r.PowerRegulation, 0, 3, -1);
  f.inRange("Online", r.Online, 1, 2, 0);
  f("AlarmType", r.AlarmType, Names("Intrusion,Fire,Medical,Panic,Gas,Hold-up").orMinusOne());
  f("InputType", r.InputType, Names("Tamper,Sensor").orMinusOne());
  f.inRange("LedBrightnessLevel", r.LedBrightnessLevel, 0, 3, -1);
  f("OperationMode", r.OperationMode, Names("Panic,Control,MuteFireAlarm").orMinusOne());
  f.inRange("AntiMispress", r.AntiMispress, 1, 3, 0);
  const bool isPowerStateSent = f.reading() && f.has("ExPowerState");
  f.inRange("ExPowerState", r.ExPowerState, 0, 2, isPowerStateSent ? 2 : -1);
  f.inRange("Volume", r.Volume, 1, 3, 0);
  MapOptional(f, "AmbientTemperature", r.AmbientTemperature);
}
static void ReadMeasurements(Fields f, NET_WPAN_ACCESSORY_INFO& r) {
  f("DeviceIdentification", r.DeviceIdentification);
  f("ExternalSensor", r.ExternalSensor, r.ExternalSensorNum);
  f("MovementDetected", r.MovementDetected);
  MapOptional(f, "InputVoltage", r.InputVoltage);
  MapOptional(f, "ElectricCurrent", r.ElectricCurrent);
  MapOptional(f, "Power", r.Power);
  MapOptional(f, "ElectricEnergy", r.ElectricEnergy);
  f("Chime", r.Chime, r.HasChime);
  f("CameraInfo", r.CameraInfo);
}
void Map(Fields f, NET_WPAN_ACCESSORY_INFO& r) {
  OptionalMembers optional(f, r.Output.Untold);
  optional("RecordEnable", r.RecordEnable);
  optional("ExternalAlarmEnable", r.ExternalAlarmEnable);
  optional("ArmingWithoutPassword", r.ArmingWithoutPassword);
  MapStates(f, optional, r);
  MapLevels(f, optional, r);
  f("SN", r.SN);
  optional("Name", r.Name);
  optional("Version", r.Version);
  optional("Model", r.Model);
  optional("AlarmTone", r.AlarmTone);
  optional("RelayTran", r.RelayTran);
  f("Type", r.Type, AccessoryTypeNames);
  optional("Heartbeat", r.Heartbeat);
  optional("Caps", r.Caps);
  optional("LockInfo", r.LockInfo);
  optional("CardReader", r.CardReader);
  optional("ImageInfo", r.ImageInfo);
  optional("ExternalWifi", r.ExternalWifi);
  optional("WifiInfo", r.WifiInfo);
  optional("OverTemperatureAlarm", r.OverTemperatureAlarm);
  auto list = [&, bit = 1u](Json::Name key, auto& items, int32_t& count) mutable {
    if (r.Output.Listed & bit) f.orEmptyList(key, items, count);
    else f(key, items, count);
    if (f.reading() && count) r.Output.Listed |= bit;
    bit <<= 1;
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
  const int32_t capacity = std::max(m_stuIn.capacity, 0);
  m_stuIn.recordsNum = int32_t(std::min(info.size(), uint32_t(capacity)));
  for (int i = 0; i < capacity; ++i) {
    *read = {};
    Read(info[i], *read);
    CopyElement(LayoutOf<NET_WPAN_ACCESSORY_INFO>, read.get(), m_stuIn.records, size_t(i));
  }
  return true;
}

}  // namespace Quorin
