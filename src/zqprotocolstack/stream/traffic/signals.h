// Alarms about the state of traffic lights and other devices at the roadside.
#pragma once
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct FlashLightFault {
  double PTS;
  DateTimeEx UTC;
  int32_t Action, DevIDNum, DevID[8], Lane;
  uint8_t Reserved[512];
};
static_assert(sizeof(FlashLightFault) == 600);
using StroboscopicLightFault = FlashLightFault;

struct ALARM_COIL_FAULT_INFO {
  uint32_t Lane;
  uint32_t DevID;  // the first element of DevIDs
  DateTime UTC;
  Bool Started;
  int32_t Index;
  uint8_t Reserved1[28];
  int32_t DevIDCount;
  uint32_t DevIDs[8];
  uint8_t Reserved2[1064];
};
static_assert(sizeof(ALARM_COIL_FAULT_INFO) == 1168);

struct RadarConnectState {
  int32_t ConnectState;  // 1 normal, 2 faulty
  uint8_t Reserved[1024];
};
static_assert(sizeof(RadarConnectState) == 1028);

struct DeviceAbnormal : IndexActionPtsHead {
  char Name[128];
  int32_t PeripheralType;  // 1 RFID offline, 2 RFID outage, 3 lidar offline, 4 lidar outage, 5 screen outage,
                           // 6 horn outage, 7 alarm light outage
  int32_t AbnormalPeripheralList[4];  // 1 to 7 as in PeripheralType, 8 camera offline, 9 RCD offline, 10 radar offline,
                                      // 11 flash lamp offline, 12 strobe lamp offline, 13 flash lamp soon worn out
  int32_t AbnormalPeripheralListNum;
  uint8_t Reserved[1000];
};
static_assert(sizeof(DeviceAbnormal) == 1208);

struct NET_STROBOSCOPIC_LAMP_PARAM {
  uint32_t StroboscopicMode, StayTime, Frequency, BrightLevel, PulseWidth;
  uint8_t Reserved[36];
};
struct NET_FLASH_LAMP_PARAM {
  uint32_t TriggerMode, TriggerCount, FlashCount, PulseWidth, PulseWidthDetectThreshold, ErrorDetectThreshold;
  uint8_t Reserved[32];
};
struct NET_STEADY_LAMP_PARAM {
  uint32_t BrightLevel;
  uint8_t Reserved[124];
};
struct NET_TRAFFIC_LAMP_STATUS {
  uint32_t Port, Address;
  char SoftwareVersion[128], DeviceID[32];
  struct {
    uint32_t Latitude, Longitude, NumOfSatellite;
  } GPS;
  uint8_t Reserved[4];
  int32_t IsOffline, IsVoltageFault, IsCurrentFault, BrightState;  // the number in the JSON (0 or 1), otherwise -1
  uint32_t Power, Temperature, PhotoSensitivity, AmbientBrightnessThreshold;
  int32_t WorkMode;  // 1 stroboscopic, 2 steady, 3 flash
  NET_STROBOSCOPIC_LAMP_PARAM StroboscopicLampParam;
  NET_FLASH_LAMP_PARAM FlashLampParam;
  NET_STEADY_LAMP_PARAM SteadyLampParam;
};
static_assert(sizeof(NET_TRAFFIC_LAMP_STATUS) == 460);

struct ALARM_TRAFFIC_LAMP_WORK_STATE_INFO {
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Index, LampStatusNum;
  NET_TRAFFIC_LAMP_STATUS LampStatus[8];
  uint8_t Reserved[256];
};
static_assert(sizeof(ALARM_TRAFFIC_LAMP_WORK_STATE_INFO) == 3984);

struct TrafficLightState : IndexedEventHead {
  int32_t Source, FrameSequence;
  int32_t LightSource;  // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  int32_t LightPeriodsNum;
  struct Period {
    int32_t Type;  // 1 red, 2 yellow, 3 green
    int32_t Straight, TurnLeft, TurnRight, UTurn;
    uint8_t Reserved[60];
  } LightPeriods[4];
  struct Light {  // each state: 1 if the number in the JSON is 2, 2 if it is 1, 3 if it is 3, otherwise 0
    int32_t StraightLightState, TurnLeftLightState, TurnRightLightState, UTurnLightState;
    uint8_t Reserved[64];
  } LightStates[8];
  int32_t LightStatesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(TrafficLightState) == 2184);

struct TrafficLightFault {
  int32_t Action, Index;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t DetectSource;                                      // the number in the JSON (1 or 2), otherwise 0
  int32_t Straight[3], TurnLeft[3], TurnRight[3], UTurn[3];  // one element for each lamp: 1 if the lamp is faulty
  EVENT_COMM_INFO CommInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficLightFault) == 3352);

}  // namespace Quorin::Stream
