/*
 * Reads robot fault alarms into structs, turning names and numbers from the event into small
 * integers. Within and IndexOf replace values outside a known range or table by a fallback. For a
 * RobotFault, Dev has to be read before MapDevice runs, because it decides which module and reason
 * members are filled. RobotErrorReport instead unpacks three values from one number. FaultAlarms
 * is keyed by event name, and RobotMotorUninit has an EventOnly row because it has no fields
 * beyond its head.
 */
#include "zqprotocolstack/stream/robots/faults.h"

#include <algorithm>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// Both limits belong to the range. If low is above high, nothing fits and the result is others;
// the Map of RobotErrorReport relies on this for Kind 0.
static int32_t Within(int32_t n, int32_t low, int32_t high, int32_t others) {
  return n >= low && n <= high ? n : others;
}

// If r.Dev matches no case, the five modules set first stay -1 and no reason is read. The cases
// that return a void call need no break.
static void MapDevice(Fields f, RobotFault& r) {
  r.MotorModule = r.MotorReason = r.LidarModule = r.DMCameraModule = r.CameraModule = -1;
  // A missing or negative Module comes out as 0. That is a valid motor module, but becomes -1 for
  // a lidar, whose range starts at 1.
  const int32_t module = int32_t(f["Module"].asUInt());
  switch (r.Dev) {
    case 1:
      r.MotorModule = Within(module, 0, 21, -1);
      r.MotorReason = Within(int32_t(f["Reason"].asUInt()), 0, 15, -1);
      break;
    case 2: r.LidarModule = Within(module, 1, 255, -1); return f.inRange("Reason", r.LidarReason, 0, 255, 0);
    case 3: return f.upTo("Reason", r.IMUReason, 1);
    case 4: r.DMCameraModule = Within(module, 0, 1, -1); return f.upTo("Reason", r.DMCameraReason, 2);
    // Reads Module again as a signed number, whereas case 13 stores the unsigned reading in the
    // same member.
    case 5: r.MCUModule = f["Module"].asInt(); return f.upTo("Reason", r.MCUReason, 4);
    case 6: return f.upTo("Reason", r.PartialDischargeReason, 4);
    case 7: r.CameraModule = Within(module, 0, 2, -1); return f.upTo("Reason", r.CameraReason, 5);
    case 8: r.TOFModule = module; return f.upTo("Reason", r.TOFReason, 1);
    // Falls back to 0, not to -1 like the other modules that are checked against a range.
    case 9: r.CanModule = Within(module, 1, 254, 0); return f.upTo("Reason", r.CanReason, 1);
    case 10: r.LightModule = module; return f.upTo("Reason", r.LightReason, 1);
    case 11: r.VoiceModule = module; return f.upTo("Reason", r.VoiceReason, 2);
    case 12: r.I2CModule = module; return f.upTo("Reason", r.I2CReason, 6);
    case 13: r.MCUModule = module; return f.upTo("Reason", r.MCUConfigReason, 1);
    case 14: r.TransportStationModule = module; return f.upTo("Reason", r.TransportStationReason, 4);
    case 15: r.WifiModule = module; return f.inRange("Reason", r.WifiReason, -1, 0, 0);
  }
}
static void Map(Fields f, RobotFault& r) {
  MapEvent(f, r);
  f.all("Position", r.Position);
  f("Dev", r.Dev,
    ",Motor,Lidar,IMU,DMCamera,MCU,PartialDischarge,Camera,TOF,Can,Light,Voice,I2C,MCUConfig,TransportStation,Wifi");
  MapDevice(f, r);
  f("Version", r.Version);
  const uint64_t error = f["ErrorNo"].asUInt64();
  // Takes the bytes from the top down, with shifts of 56 to 16. For 0x1122334455667788, ErrorNo
  // becomes 11 22 33 44 55 66 in hex, and the cast below leaves 0x7788 for ErrorNoLow.
  for (int i = 0; i < 6; ++i) r.ErrorNo[i] = uint8_t(error >> (56 - 8 * i));
  r.ErrorNoLow = uint16_t(error);
  f.inRange("FaultLevel", r.FaultLevel, 0, 3, -1);
  f("ReMarks", r.ReMarks);
}

static void Map(Fields f, RobotSensorError& r) {
  MapEvent(f, r);
  f("Error", r.Error, ",ImuHop,ImuNonPeroidic,WheelEncoderHop,WheelEncoderNonPeroidic");
}

// Returns the index of `number` in `all`, or 0 if `number` isn't there.
template <size_t N> static int32_t IndexOf(int32_t number, const int32_t (&all)[N]) {
  const auto found = std::find(all, all + N, number);
  return found == all + N ? 0 : int32_t(found - all);
}
static void Map(Fields f, RobotUpgraderFail& r) {
  MapEvent(f, r);
  r.Type = Within(int32_t(f["Type"].asUInt()), 0, 2, -1);
  // For example, 0x205 is entry 11 of the table, so ErrCode becomes 11. An unknown number gives 0,
  // just like a sent 0. Reordering the table would change the codes.
  r.ErrCode = IndexOf(f["ErrCode"].asInt(), RobotUpgradeErrors);
}

static void Map(Fields f, RobotChargingError& r) {
  MapEvent(f, r);
  f("Error", r.Error,
    ",OverCurrent,UnderCurrent,OverVoltage,UnderVoltage,QuantityNotChange,StationCanotConnected,OverTemp,UnderTemp,"
    "WirelessChargingAbnormal");
}

static void Map(Fields f, RobotStationChargingError& r) {
  MapEvent(f, r);
  f("Error", r.Error, ",OverCurrent,UnderCurrent,OverVoltage,UnderVoltage");
}

static void Map(Fields f, RobotCameraAbnormal& r) {
  MapEvent(f, r);
  f("Reason", r.Reason, ",Disconnected,Restart,DevNotFound,SecurityDogNotFound");
}

static void Map(Fields f, RobotErrorReport& r) {
  MapEvent(f, r);
  static constexpr int32_t LastErrors[] = {0, 3, 81, 81, 4, 9, 5, 2};  // the highest error number of each Kind
  const uint32_t info = f["ErrorInfo"].asUInt();
  // The top byte is Kind, the next one Level, and the low 16 bits are the error: 0x01020003 gives
  // Kind 1, Level 2, Error 3. The shift is done before the mask.
  r.Level = Within(info >> 16 & 0xFF, 1, 3, 0);
  r.Kind = Within(info >> 24, 1, 7, 0);
  // Has to follow the line for Kind, which keeps the index within 0 to 7. With 0x01020004 Error is
  // 0, because Kind 1 ends at 3. For Kind 0 the range 1 to 0 is empty, so Error is 0 too.
  r.Error = Within(info & 0xFFFF, 1, LastErrors[r.Kind], 0);
}

extern const Rows<AlarmType> FaultAlarms = {
    {"RobotFault", TypeOf<RobotFault>},
    {"RobotSensorError", TypeOf<RobotSensorError>},
    {"RobotMotorUninit", EventOnly<RobotMotorUninit>},
    {"RobotUpgraderFail", TypeOf<RobotUpgraderFail>},
    {"RobotChargingError", TypeOf<RobotChargingError>},
    {"RobotStationChargingError", TypeOf<RobotStationChargingError>},
    {"RobotCameraAbnormal", TypeOf<RobotCameraAbnormal>},
    {"RobotErrorReport", TypeOf<RobotErrorReport>},
};

}  // namespace Quorin::Stream
