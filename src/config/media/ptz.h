// Cameras that pan, tilt and zoom (PTZ): their connection, presets, tours and automatic movements.
#pragma once
#include "Mapping/serial.h"
#include "Mapping/times.h"

namespace Quorin {

struct PtzInfo {
  Given HasNumberInMatrixs;
  uint8_t Reserved1;
  Given HasPTZType;
  uint8_t Reserved2;
  int32_t Reserved3;
  Bool Enable;
  char ProtocolName[128];
  int32_t Address;
  SerialAttributes Attribute;
  int32_t NumberInMatrixs;
  int32_t PTZType;  // 0 or 1
  int32_t Reserved4;
  int32_t Port;
  int32_t HomingPreset;  // -1 for none
  int32_t HomingTime;
  int32_t ControlMode;  // 0 RS-485, 1 coaxial
};
static_assert(sizeof(PtzInfo) == 176);

struct PtzPresetInfo {
  ExactBool Enable;
  char Name[64];
  int32_t Pan;   // 0 to 3600, in tenths of a degree
  int32_t Tilt;  // -1800 to 1800, in tenths of a degree
  int32_t Zoom;  // 0 to 128
};
static_assert(sizeof(PtzPresetInfo) == 80);

// Maps a JSON array of three numbers to pan, tilt and zoom in the units of PtzPresetInfo. Reading anything but an array
// of three elements changes nothing.
void MapPtzPosition(Fields f, int32_t& pan, int32_t& tilt, int32_t& zoom);

struct PtzPresetList {  // "PtzPreset"
  uint32_t MaxCount;    // capacity of Presets, set by the caller
  uint32_t RetCount;
  PtzPresetInfo* Presets;  // the caller's array, with `MaxCount` elements
};
static_assert(sizeof(PtzPresetList) == 16);

struct PtzTourPoint {
  int32_t Values[3];
  Bool Flag;
};
static_assert(sizeof(PtzTourPoint) == 16);

struct PtzTourInfo {
  Bool Enable;
  char Name[64];
  CountOrNone PointNum;
  PtzTourPoint Points[64];
};
static_assert(sizeof(PtzTourInfo) == 1096);

struct PtzTourListInfo {  // "PtzTour"
  CountOrNone TourNum;
  PtzTourInfo Tours[64];
};
static_assert(sizeof(PtzTourListInfo) == 70148);

struct PtzAutoMovementInfo {
  Bool Enable;
  WeekTimeSchedule TimeSection;
  int32_t Function;  // 0 tour, 1 pattern, 2 preset, 3 scan; 4 none, any other or missing
  int32_t TourId, PatternId, PresetId, ScanId;
  Bool AutoHomingEnable;
  int32_t AutoHomingTime;
  Bool SnapshotEnable;
  int32_t SnapshotDelayTime;
  Bool EnableSpecialTime;
  int32_t SpecialTimeNum;
  char SpecialTime[64][32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(PtzAutoMovementInfo) == 4468);

struct PtzAutoMovementChannel {
  PtzAutoMovementInfo Entries[32];
  int32_t EntryNum;
};
static_assert(sizeof(PtzAutoMovementChannel) == 142980);

struct PtzAutoMovementList {         // "PtzAutoMovement"
  PtzAutoMovementChannel* Channels;  // the caller's array, with `MaxChannels` elements
  int32_t MaxChannels;               // capacity of Channels, set by the caller
  int32_t ChannelNum;                // how many channels the device sent, even if this exceeds MaxChannels
};
static_assert(sizeof(PtzAutoMovementList) == 16);

struct IdleMotionInfo {
  ExactBool Enable;
  int32_t Timer;
  int32_t Function;  // 0 none, 1 preset, 2 scan, 3 tour, 4 pattern, 5 automatic panning group
  int32_t PresetId, ScanId, TourId, PatternId, Second;
};
static_assert(sizeof(IdleMotionInfo) == 32);

struct PowerUpConfig {
  Bool Enable;
  int32_t Function;  // -1 automatic, 1 scan, 2 preset, 3 pattern, 4 tour
  int32_t ScanId, PresetId, PatternId, TourId;
};
static_assert(sizeof(PowerUpConfig) == 24);

struct PtzDeviceConfig {
  SerialAttributes Attribute;
  int32_t Address, Port;
  int32_t CurrentMode;  // 0 software, 1 hardware
  char ProtocolName[128];
};
static_assert(sizeof(PtzDeviceConfig) == 144);

}  // namespace Quorin
