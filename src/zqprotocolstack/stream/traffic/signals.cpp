#include "zqprotocolstack/stream/traffic/signals.h"

#include "Utils/log.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, FlashLightFault& r) {
  MapEvent(f, r);
  f("DevID", r.DevID, r.DevIDNum);
  f("Lane", r.Lane);
}

static void Map(Fields f, ALARM_COIL_FAULT_INFO& r) {
  MapEvent(f, r);
  r.Started = EventOf(f).Action == 1;
  f("Lane", r.Lane);
  f("DevID", r.DevIDs, r.DevIDCount);
  r.DevID = r.DevIDs[0];
}

static void Map(Fields f, RadarConnectState& r) {
  MapEvent(f, r);
  f("ConnectState", r.ConnectState, ",Normal,Exception");
}

static constexpr Names PeripheralFaultNames =
    ",RFIDOffLine,RFIDOutage,LidarOffLine,LidarOutage,ScreenOutage,TrumpetOutage,AlarmLightOutage,CameraOffLine,"
    "RCDOffLine,RadarOffLine,FlashLampOffLine,StroboLampOffLine,FlashLameLifeWarning";
static void Map(Fields f, DeviceAbnormal& r) {
  MapEvent(f, r);
  f("PeripheralType", r.PeripheralType,
    ",RFIDOffLine,RFIDOutage,LidarOffLine,LidarOutage,ScreenOutage,TrumpetOutage,AlarmLightOutage");
  f("AbnormalPeripheralList", r.AbnormalPeripheralList, r.AbnormalPeripheralListNum, PeripheralFaultNames);
  if (!f.has("AbnormalPeripheralList") || !f["AbnormalPeripheralList"].isArray())
    LOG(LogWarning, "[AbnormalPeripheralList] field is not valid.\n");
}

static void Map(Fields f, NET_TRAFFIC_LAMP_STATUS& r) {
  f("Port", r.Port);
  f("Address", r.Address);
  f("SoftwareVersion", r.SoftwareVersion);
  f("DeviceID", r.DeviceID);
  const Fields gps = f["GPS"];
  gps("Latitude", r.GPS.Latitude);
  gps("Longitude", r.GPS.Longitude);
  gps("NumOfSatellite", r.GPS.NumOfSatellite);
  f.inRange("IsOffline", r.IsOffline, 0, 1, -1);
  f.inRange("IsVoltageFault", r.IsVoltageFault, 0, 1, -1);
  f.inRange("IsCurrentFault", r.IsCurrentFault, 0, 1, -1);
  f.inRange("BrightState", r.BrightState, 0, 1, -1);
  f("Power", r.Power);
  f("Temperature", r.Temperature);
  f("PhotoSensitivity", r.PhotoSensitivity);
  f("AmbientBrightnessThreshold", r.AmbientBrightnessThreshold);
  f("WorkMode", r.WorkMode, ",ZqrsStroboscopicLamp,ZqrsSteadyLamp,ZqrsFlashLamp");
  const Fields stroboscopic = f["StroboscopicLampParam"], flash = f["FlashLampParam"];
  stroboscopic("StroboscopicMode", r.StroboscopicLampParam.StroboscopicMode);
  stroboscopic("StayTime", r.StroboscopicLampParam.StayTime);
  stroboscopic("Frequency", r.StroboscopicLampParam.Frequency);
  stroboscopic("BrightLevel", r.StroboscopicLampParam.BrightLevel);
  stroboscopic("PulseWidth", r.StroboscopicLampParam.PulseWidth);
  flash("TriggerMode", r.FlashLampParam.TriggerMode);
  flash("TriggerCount", r.FlashLampParam.TriggerCount);
  flash("FlashCount", r.FlashLampParam.FlashCount);
  flash("PulseWidth", r.FlashLampParam.PulseWidth);
  flash("PulseWidthDetectThreshold", r.FlashLampParam.PulseWidthDetectThreshold);
  flash("ErrorDetectThreshold", r.FlashLampParam.ErrorDetectThreshold);
  f["SteadyLampParam"]("BrightLevel", r.SteadyLampParam.BrightLevel);
}
static void Map(Fields f, ALARM_TRAFFIC_LAMP_WORK_STATE_INFO& r) {
  MapEvent(f, r);
  f("LampStatus", r.LampStatus, r.LampStatusNum);
}

static void Map(Fields f, TrafficLightState::Period& r) {
  f("Type", r.Type, ",Red,Yellow,Green");
  f("Straight", r.Straight);
  f("TurnLeft", r.TurnLeft);
  f("TurnRight", r.TurnRight);
  f("U-Turn", r.UTurn);
}
static void MapLight(Fields f, int32_t& state) {
  state = f.asInt();
  if (state == 1) state = 2;
  else if (state == 2) state = 1;
  else if (state != 3) state = 0;
}
static void Map(Fields f, TrafficLightState::Light& r) {
  MapLight(f["StraightLightState"], r.StraightLightState);
  MapLight(f["TurnLeftLightState"], r.TurnLeftLightState);
  MapLight(f["TurnRightLightState"], r.TurnRightLightState);
  MapLight(f["U-TurnLightState"], r.UTurnLightState);
}
static void Map(Fields f, TrafficLightState& r) {
  MapEvent(f, r);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  f.plusOne("LightSource", r.LightSource, 2);
  f("LightPeriods", r.LightPeriods, r.LightPeriodsNum);
  f("LightStates", r.LightStates, r.LightStatesNum);
}

static void MapFaults(Fields f, int32_t (&lamps)[3]) {
  for (int i = 0; i < 3; ++i) lamps[i] = f.asUInt() >> i & 1;
}
static void Map(Fields f, TrafficLightFault& r) {
  MapEvent(f, r);
  f.inRange("DetectSource", r.DetectSource, 1, 2, 0);
  const Fields faults = f["FaultStates"];
  MapFaults(faults["StraightLightMask"], r.Straight);
  MapFaults(faults["TurnLeftLightMask"], r.TurnLeft);
  MapFaults(faults["TurnRightLightMask"], r.TurnRight);
  MapFaults(faults["U-TurnLightMask"], r.UTurn);
  f.ifPresent("CommInfo", r.CommInfo);
}

extern const Rows<AlarmType> SignalAlarms = {
    {"CoilFault", TypeOf<ALARM_COIL_FAULT_INFO>},
    {"FlashLightFault", TypeOf<FlashLightFault>},
    {"StroboscopicLightFault", TypeOf<StroboscopicLightFault>},
    {"RadarConnectState", TypeOf<RadarConnectState>},
    {"DeviceAbnormal", TypeOf<DeviceAbnormal>},
    {"TrafficLampWorkState", TypeOf<ALARM_TRAFFIC_LAMP_WORK_STATE_INFO>},
    {"TrafficLightState", TypeOf<TrafficLightState>},
    {"TrafficLightFault", TypeOf<TrafficLightFault>},
};

}  // namespace Quorin::Stream
