#include "zqprotocolstack/drones/telemetry.h"

#include <numbers>

#include "Utils/log.h"
#include "zqprotocolstack/drones/frames.h"

namespace Quorin {

int CustomModeToFlightMode(int vehicleType, int customMode) {
  static constexpr struct {
    int vehicleType;
    uint32_t modes;  // bit n is set if mode n is known
    int base;
  } Vehicles[] = {{1, 0x9dff, 0}, {2, 0x3aeff, 100}, {10, 0x1be1d, 200}, {13, 0x3aeff, 300}};
  for (const auto& v : Vehicles)
    if (v.vehicleType == vehicleType && customMode >= 0 && customMode < 32 && v.modes >> customMode & 1)
      return v.base + customMode;
  return 0;
}
int FlightModeToCustomMode(int flightMode) {
  static constexpr int Last[] = {15, 17, 16, 17};
  const int vehicle = flightMode / 100, mode = flightMode % 100;
  return flightMode >= 0 && vehicle < 4 && mode <= Last[vehicle] ? mode : 0;
}

static int32_t UpTo(int32_t last, uint8_t code) { return code <= last ? code : 0; }

static void Decode(const uint8_t* payload, NET_UAV_HEARTBEAT& r) {
  r.nVehicleType = UpTo(27, payload[4]);
  r.nFlightMode = CustomModeToFlightMode(r.nVehicleType, NumberAt<int32_t>(payload, 0));
  r.nSystemStatus = UpTo(7, payload[7]);
  const uint8_t mode = payload[6];
  r.bArmed = mode & 0x80;
  r.bManualInput = mode & 0x40;
  r.bHardwareInLoop = mode & 0x20;
  r.bStabilize = mode & 0x10;
  r.bGuided = mode & 8;
  r.bAuto = mode & 4;
  r.bTest = mode & 2;
}
static void Decode(const uint8_t* payload, NET_UAV_SYS_STATUS& r) {
  const uint32_t present = NumberAt<uint32_t>(payload, 0), enabled = NumberAt<uint32_t>(payload, 4),
                 healthy = NumberAt<uint32_t>(payload, 8);
  for (int i = 0; i < 32; ++i) {
    if (!(present >> i & 1)) continue;
    NET_UAV_SENSOR& sensor = r.stuSensors[r.nSensorCount++];
    sensor.nSensor = i + 1;
    sensor.bEnabled = enabled >> i & 1;
    sensor.bHealthy = healthy >> i & 1;
  }
  r.nBatteryVoltage = NumberAt<uint16_t>(payload, 14);
  r.nBatteryCurrent = NumberAt<int16_t>(payload, 16);
  r.nErrorsCount3 = NumberAt<uint16_t>(payload, 26);
  r.nErrorsCount2 = NumberAt<uint16_t>(payload, 24);
  r.nErrorsCount4 = NumberAt<uint16_t>(payload, 28);
  r.nBatteryRemaining = payload[30];
}
static void Decode(const uint8_t* payload, NET_UAV_GPS_STATUS& r) {
  r.nVisible = payload[0];
  for (int i = 0; i < 20; ++i) {
    const uint8_t* s = payload + 1 + i;
    r.stuSatellites[i] = {{s[20] != 0}, s[0], s[40], s[60], s[80]};
  }
}
static void Decode(const uint8_t* payload, NET_UAV_ATTITUDE& r) {
  const auto degrees = [payload](int offset) {
    return float(double(NumberAt<float>(payload, offset)) * 180 / std::numbers::pi);
  };
  r.fRoll = degrees(4);
  r.fPitch = degrees(8);
  r.fYaw = degrees(12);
}
static void Decode(const uint8_t* payload, NET_UAV_RC_CHANNELS& r) { r.nRSSI = payload[41]; }
static void Decode(const uint8_t* payload, NET_UAV_VFR_HUD& r) { std::memcpy(&r, payload + 4, 12); }
static void Decode(const uint8_t* payload, NET_UAV_STATUSTEXT& r) {
  r.nSeverity = UpTo(7, payload[0]);
  std::memcpy(r.szText, payload + 1, 60);
}
static void Decode(const uint8_t* payload, NET_UAV_GLOBAL_POSITION& r) {
  r.fLatitude = float(NumberAt<int32_t>(payload, 4) / 1e7);
  r.fLongitude = float(NumberAt<int32_t>(payload, 8) / 1e7);
  r.nAltitude = NumberAt<int32_t>(payload, 12) / 10;
  r.nRelativeAltitude = NumberAt<int32_t>(payload, 16) / 10;
  for (int i = 0; i < 3; ++i) r.nVelocity[i] = NumberAt<int16_t>(payload, 20 + 2 * i);
  r.nTimeSinceBoot = NumberAt<int32_t>(payload, 0);
  r.nHeading = NumberAt<uint16_t>(payload, 26);
}
static void Decode(const uint8_t* payload, NET_UAV_GPS_RAW& r) {
  r.nHorizontalDilution = NumberAt<int16_t>(payload, 20);
  r.nVerticalDilution = NumberAt<int16_t>(payload, 22);
  r.nVelocity = NumberAt<int16_t>(payload, 24);
  r.nCourse = NumberAt<int16_t>(payload, 26);
  r.nFixType = payload[28];
  r.nVisible = payload[29];
}
static void Decode(const uint8_t* payload, NET_UAV_SYS_TIME& r) {
  const uint64_t seconds = NumberAt<uint64_t>(payload, 0) / 1000000;
  if (seconds) r.stuTime = UtcSecondsToDateTime(int64_t(seconds));
  r.nTimeSinceBoot = NumberAt<int32_t>(payload, 8);
}
static void Decode(const uint8_t* payload, NET_UAV_MISSION_CURRENT& r) { r.nSeq = NumberAt<uint16_t>(payload, 0); }
static void Decode(const uint8_t* payload, NET_UAV_MOUNT_STATUS& r) {
  r.fPointingA = float(NumberAt<int32_t>(payload, 0)) / 100;
  r.fPointingB = float(NumberAt<int32_t>(payload, 4)) / 100;
  r.fPointingC = float(NumberAt<int32_t>(payload, 8)) / 100;
  for (int i = 0; i < 3; ++i) r.nModes[i] = payload[13 + i];
}
static void Decode(const uint8_t* payload, NET_UAV_HOME_POSITION& r) {
  r.fLatitude = float(NumberAt<int32_t>(payload, 0)) / 1e7f;
  r.fLongitude = float(NumberAt<int32_t>(payload, 4)) / 1e7f;
  r.nAltitude = NumberAt<int32_t>(payload, 8) / 10;
  std::memcpy(r.fPosition, payload + 12, sizeof r.fPosition);
  std::memcpy(r.fApproach, payload + 40, sizeof r.fApproach);
}
static void Decode(const uint8_t* payload, NET_UAV_COMMAND_ACK& r) { std::memcpy(&r, payload, 3); }
static void Decode(const uint8_t* payload, NET_UAV_BATTERY_STATUS& r) {
  for (int i = 0; i < 2; ++i) r.nValues[i] = NumberAt<int32_t>(payload, 4 * i);
  for (int i = 2; i < 22; ++i) {
    const int offset = 4 + 2 * i;
    const bool isSigned = i < 4 || i >= 19;
    r.nValues[i] = isSigned ? NumberAt<int16_t>(payload, offset) : NumberAt<uint16_t>(payload, offset);
  }
  for (int i = 22; i < 25; ++i) r.nValues[i] = payload[26 + i];
}

struct TelemetryMessage {
  int id;
  EM_UAV_INFO_TYPE type;
  uint32_t size;
  void (*decode)(const uint8_t* payload, void* record);
};
template <class T> constexpr TelemetryMessage MessageOf(int id, EM_UAV_INFO_TYPE type) {
  return {id, type, sizeof(T), [](const uint8_t* payload, void* record) { Decode(payload, *static_cast<T*>(record)); }};
}
constexpr TelemetryMessage TelemetryMessages[] = {
    MessageOf<NET_UAV_HEARTBEAT>(0, UAVInfoHeartBeat),
    MessageOf<NET_UAV_SYS_STATUS>(1, UAVInfoSysStatus),
    MessageOf<NET_UAV_SYS_TIME>(2, UAVInfoSysTime),
    MessageOf<NET_UAV_GPS_RAW>(24, UAVInfoGPSRaw),
    MessageOf<NET_UAV_GPS_STATUS>(25, UAVInfoGPSStatus),
    MessageOf<NET_UAV_ATTITUDE>(30, UAVInfoAttitude),
    MessageOf<NET_UAV_GLOBAL_POSITION>(33, UAVInfoGlobalPosition),
    MessageOf<NET_UAV_MISSION_CURRENT>(42, UAVInfoMissionCurrent),
    MessageOf<NET_UAV_MISSION_REACHED>(46, UAVInfoMissionReached),
    MessageOf<NET_UAV_RC_CHANNELS>(65, UAVInfoRCChannels),
    MessageOf<NET_UAV_VFR_HUD>(74, UAVInfoVFRHUD),
    MessageOf<NET_UAV_COMMAND_ACK>(77, UAVInfoCommandAck),
    MessageOf<NET_UAV_BATTERY_STATUS>(147, UAVInfoBatteryStatus),
    MessageOf<NET_UAV_MOUNT_STATUS>(158, UAVInfoMountStatus),
    {175, UAVInfoNone, 0, nullptr},  // a rally point: accepted, but not telemetry
    MessageOf<NET_UAV_HOME_POSITION>(242, UAVInfoHomePosition),
    MessageOf<NET_UAV_STATUSTEXT>(253, UAVInfoStatusText),
};

bool CReqNotifyUAVInfo::DecodeUAVInfo(const uint8_t* data, int length) {
  m_stuInfo = {};
  m_record.clear();
  if (!data || length < 0) return false;
  CUAVMessageParser parser;
  if (!parser.Parse(data, length)) {
    LogSetLocation(__FILE__, __LINE__, LogInfo);
    LogHexDump(data, length);
    return false;
  }
  for (const TelemetryMessage& message : TelemetryMessages) {
    if (message.id != parser.GetMessageId()) continue;
    if (!message.decode) return true;
    void* record = m_record.allocate(message.size);
    if (!record) return false;
    message.decode(parser.GetPayload(), record);
    m_stuInfo = {message.type, record, message.size, {}};
    return true;
  }
  return false;
}

void Map(Fields f, FlightInfo& r) {
  const Fields info = f["info"];
  info("Altitude", r.Altitude);
  info("Distance", r.Distance);
  info("HorizontalSpeed", r.HorizontalSpeed);
  info("VerticalSpeed", r.VerticalSpeed);
  info("RCLinkQuality", r.RCLinkQuality);
}

}  // namespace Quorin
