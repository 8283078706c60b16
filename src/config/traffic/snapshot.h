// When a traffic camera takes pictures, how many of each kind of violation, and how the devices beside it are.
#pragma once
#include "config/alarm/linkage.h"
#include "config/traffic/snapshot_lanes.h"
#include "config/traffic/snapshot_overlay.h"

namespace Quorin {

struct BreakingSnapTimes {
  int32_t Normal, RunRedLight, OverLine, OverYellowLine, Retrograde, UnderSpeed, OverSpeed, WrongRunningRoute,
      YellowInRoute, SpecialRetrograde, TurnLeft, TurnRight, CrossLane, U_Turn, Parking, WaitingArea, WrongRoute,
      ParkingSpaceParking, ParkingSpaceNoParking, RunYellowLight, Stay, PedestrainPriority, VehicleInBusRoute, Backing,
      OverStopLine, ParkingOnYellowBox, RestrictedPlate, NoPassing, WithoutSafeBelt, DriverSmoking, DriverCalling,
      PedestrianRunRedLight, PassNotInOrder;
};
static_assert(sizeof(BreakingSnapTimes) == 132);

struct SnapshotRadar {
  int32_t Angle, AntiJammingValue, ComeInValue, ComeOutValue, DelayTime;
  uint32_t DetectBreaking;
  int32_t DetectMode, InstallMode, Level, MultiTargetFilter, WentEndValue, WentInValue, WentOutValue;
};

struct TrafficSnapshotConfig {
  char DeviceAddress[256];
  uint32_t VideoTitleMask;
  int32_t RedLightMargin;
  float LongVehicleLengthLevel, LargeVehicleLengthLevel[2], MediumVehicleLengthLevel[2], SmallVehicleLengthLevel[2],
      MotoVehicleLengthLevel;
  struct BreakingSnapTimes BreakingSnapTimes;
  TrafficSnapshotDetector Detector[6];
  int32_t CarType, MaxSpeed, FrameMode, AdaptiveSpeed[2];
  AlarmLinkage EventHandler;
  Bool TopLevelScheme;  // the first lane's CarScheme and SigScheme are those of all lanes
  uint32_t VideoTitleMask1, MergeVideoTitleMask, MergeVideoTitleMask1;
  int32_t TriggerSource, SnapMode, WorkMode, CarThreShold, SnapType, CustomFrameInterval[3], KeepAlive;
  TrafficSnapshotOSD OSD, MergeOSD;
  DateTimeSized ValidUntilTime;
  SnapshotRadar Radar;
  char RoadwayCode[128];
  uint32_t VideoTitleMask2, MergeVideoTitleMask2;
  int32_t ParkType;
  uint32_t CoilSpeedAdjustDelayFrameTime;
  Bool CoilSpeedAdjustEnable;
  uint32_t SnapSigMinConfidence;
  int32_t MixSnapSpeedSource;      // 1 or 2; 0 for none
  int32_t SnapshotFontSizes[256];  // of the titles in EventHandler
  uint8_t Reserved[1028];
};
static_assert(sizeof(TrafficSnapshotConfig) == 389600);

struct TrafficSnapshotConfigList {  // "TrafficSnapshotNew", unless the buffer has the size of the next one
  int32_t ChannelNum;               // as many as the device has, also when there is no room for all
  TrafficSnapshotConfig Channels[8];
};
static_assert(sizeof(TrafficSnapshotConfigList) == 3116808);

struct TrafficSnapshotArrayInfo {
  TrafficSnapshotConfig* Channels;  // the caller's
  int32_t MaxChannels, ChannelNum;  // the first is the room
};
static_assert(sizeof(TrafficSnapshotArrayInfo) == 16);

struct CFG_TRAFFIC_SNAP_DEVICE_INFO {
  char szType[260], szSerialNo[260], szVendor[260];
  int32_t nWokingState;
  uint8_t ucLightState;
};
struct CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO {  // "trafficSnap.getDeviceStatus"
  uint32_t nDeviceNum;
  CFG_TRAFFIC_SNAP_DEVICE_INFO stuDevices[16];
};
static_assert(sizeof(CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO) == 12612);

}  // namespace Quorin
