// The telemetry that a drone sends, and the numbers of flight modes. Also a record with the main values of a flight.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

enum EM_UAV_INFO_TYPE : uint32_t {
  UAVInfoNone,
  UAVInfoHeartBeat,
  UAVInfoSysStatus,
  UAVInfoGPSStatus,
  UAVInfoAttitude,
  UAVInfoRCChannels,
  UAVInfoVFRHUD,
  UAVInfoStatusText,
  UAVInfoGlobalPosition,
  UAVInfoGPSRaw,
  UAVInfoSysTime,
  UAVInfoMissionCurrent,
  UAVInfoMountStatus,
  UAVInfoHomePosition,
  UAVInfoMissionReached,
  UAVInfoCommandAck,
  UAVInfoBatteryStatus,
};
struct NET_NOTIFY_UAVINFO {
  EM_UAV_INFO_TYPE emType;
  void* pInfo;  // the record for emType: a NET_UAV_HEARTBEAT for UAVInfoHeartBeat, and so on; null for UAVInfoNone
  uint32_t nInfoSize;
  uint8_t byReserved[516];
};
static_assert(sizeof(NET_NOTIFY_UAVINFO) == 536);

struct NET_UAV_HEARTBEAT {
  int32_t nFlightMode, nVehicleType, nSystemStatus;
  Bool bArmed, bManualInput, bHardwareInLoop, bStabilize, bGuided, bAuto, bTest;
  int32_t nReserved[3];
};
static_assert(sizeof(NET_UAV_HEARTBEAT) == 52);

struct NET_UAV_SENSOR {
  int32_t nSensor;  // 1 to 32
  Bool bEnabled, bHealthy;
};
struct NET_UAV_SYS_STATUS {
  int32_t nSensorCount;
  NET_UAV_SENSOR stuSensors[32];
  int32_t nBatteryVoltage, nBatteryCurrent, nErrorsCount3, nErrorsCount2, nErrorsCount4;
  int32_t nBatteryRemaining;  // 255 if unknown
  uint8_t byReserved[16];
};
static_assert(sizeof(NET_UAV_SYS_STATUS) == 428);

struct NET_UAV_SATELLITE {
  Bool bUsed;
  int32_t nPRN, nElevation, nAzimuth, nSNR;
};
struct NET_UAV_GPS_STATUS {
  int32_t nVisible;
  NET_UAV_SATELLITE stuSatellites[20];
};
static_assert(sizeof(NET_UAV_GPS_STATUS) == 404);

struct NET_UAV_ATTITUDE {
  float fRoll, fPitch, fYaw;  // degrees
  uint8_t byReserved[16];
};
static_assert(sizeof(NET_UAV_ATTITUDE) == 28);

struct NET_UAV_RC_CHANNELS {
  int32_t nRSSI;
  uint8_t byReserved[80];
};
static_assert(sizeof(NET_UAV_RC_CHANNELS) == 84);

struct NET_UAV_VFR_HUD {
  float fGroundSpeed, fAltitude, fClimbRate;
  uint8_t byReserved[12];
};
static_assert(sizeof(NET_UAV_VFR_HUD) == 24);

struct NET_UAV_STATUSTEXT {
  int32_t nSeverity;
  char szText[64];
};
static_assert(sizeof(NET_UAV_STATUSTEXT) == 68);

struct NET_UAV_GLOBAL_POSITION {
  float fLatitude, fLongitude;           // degrees
  int32_t nAltitude, nRelativeAltitude;  // centimetres
  int32_t nVelocity[3];
  int32_t nTimeSinceBoot;  // milliseconds
  int32_t nHeading;
  uint8_t byReserved[4];
};
static_assert(sizeof(NET_UAV_GLOBAL_POSITION) == 40);

struct NET_UAV_GPS_RAW {
  int32_t nHorizontalDilution, nVelocity, nVisible, nVerticalDilution, nCourse, nFixType;
  uint8_t byReserved[20];
};
static_assert(sizeof(NET_UAV_GPS_RAW) == 44);

struct NET_UAV_SYS_TIME {
  DateTimeEx stuTime;      // in UTC
  int32_t nTimeSinceBoot;  // milliseconds
};
static_assert(sizeof(NET_UAV_SYS_TIME) == 40);

struct NET_UAV_MISSION_CURRENT {
  int32_t nSeq;
  uint8_t byReserved[16];
};
static_assert(sizeof(NET_UAV_MISSION_CURRENT) == 20);
using NET_UAV_MISSION_REACHED = NET_UAV_MISSION_CURRENT;

struct NET_UAV_MOUNT_STATUS {
  float fPointingB, fPointingA, fPointingC;  // degrees
  int32_t nModes[3];
  uint8_t byReserved[8];
};
static_assert(sizeof(NET_UAV_MOUNT_STATUS) == 32);

struct NET_UAV_HOME_POSITION {
  float fLatitude, fLongitude;  // degrees
  int32_t nAltitude;            // centimetres
  float fPosition[3], fApproach[3];
  uint8_t byReserved[16];
};
static_assert(sizeof(NET_UAV_HOME_POSITION) == 52);

struct NET_UAV_COMMAND_ACK {
  uint16_t wCommand;
  uint8_t byResult, byReserved[17];
};
static_assert(sizeof(NET_UAV_COMMAND_ACK) == 20);

struct NET_UAV_BATTERY_STATUS {
  int32_t nValues[25], nReserved[7];
};
static_assert(sizeof(NET_UAV_BATTERY_STATUS) == 128);

// Autopilots number their modes from 0 for each type of vehicle. For aircraft with fixed wings, the flight mode is the
// autopilot's number. For quadrotors 100 is added to the number, for rovers 200, and for hexarotors 300.
//
// CustomModeToFlightMode returns 0 for any other type of vehicle, and for an unknown mode.
// FlightModeToCustomMode returns 0 for numbers outside of 0 to 15, 100 to 117, 200 to 216 and 300 to 317.
int CustomModeToFlightMode(int vehicleType, int customMode);
int FlightModeToCustomMode(int flightMode);

// m_stuOut.value is the number of bytes that follow the JSON text. The caller passes these bytes to DecodeUAVInfo.
class CReqNotifyUAVInfo : public Notified<"client.notifyUAVInfo", One<"length">> {
 public:
  bool DecodeUAVInfo(const uint8_t* data, int length);
  // info.pInfo is valid until the next DecodeUAVInfo, or until this object is destroyed.
  void GetUAVInfo(NET_NOTIFY_UAVINFO& info) const { info = m_stuInfo; }

 private:
  NET_NOTIFY_UAVINFO m_stuInfo = {};
  Arena m_record;
};

struct FlightInfo {  // the library has no request class for this record
  float Altitude, Distance, HorizontalSpeed, VerticalSpeed;
  uint32_t RCLinkQuality;
};
void Map(Fields f, FlightInfo& r);

}  // namespace Quorin
