// Settings for the snapshots of a traffic camera, such as how many it takes of each violation, the lanes, and the texts
// on the pictures. Also the state of the camera's peripheral devices.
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
  // Whether the CarScheme and SigScheme of Detector[0] apply to all lanes. If so, writing ignores these two members of
  // the other elements of Detector.
  Bool TopLevelScheme;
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
  int32_t MixSnapSpeedSource;      // 0 to 2; 0 any other or missing
  int32_t SnapshotFontSizes[256];  // font sizes of the elements of EventHandler.SnapshotTitle
  uint8_t Reserved[1028];
};
static_assert(sizeof(TrafficSnapshotConfig) == 389600);

struct TrafficSnapshotConfigList {  // "TrafficSnapshotNew"
  int32_t ChannelNum;               // how many channels the device has sent, even if Channels is too small for them
  TrafficSnapshotConfig Channels[8];
};
static_assert(sizeof(TrafficSnapshotConfigList) == 3116808);

// The other record of "TrafficSnapshotNew". The size of the caller's buffer decides which of the two records is used.
struct TrafficSnapshotArrayInfo {
  TrafficSnapshotConfig* Channels;  // the caller's array, with `MaxChannels` elements
  int32_t MaxChannels;              // capacity of Channels, set by the caller
  int32_t ChannelNum;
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

struct TrafficSnapMosaicConfig {
  Bool Enable;
  int32_t PicCompressRate;
  Bool UploadNormalSnap;
};
static_assert(sizeof(TrafficSnapMosaicConfig) == 12);

struct SnapshotRuleEntry {
  int32_t RuleType;  // code of an event type, 1 for all; -1 any other or missing, not written
  int32_t RepeatInterval;
  int32_t SnapShotTypes[4];  // 1 near, 2 far
  int32_t SingleIntervals[4];
};
static_assert(sizeof(SnapshotRuleEntry) == 40);

struct PresetSnapshotEntry {
  int32_t PresetID;
  int32_t RuleNum;
  SnapshotRuleEntry Rules[32];
};
static_assert(sizeof(PresetSnapshotEntry) == 1288);

struct SceneSnapShotWithRuleConfig {
  int32_t PresetNum;
  PresetSnapshotEntry Presets[32];
};
static_assert(sizeof(SceneSnapShotWithRuleConfig) == 41220);

}  // namespace Quorin
