// Parameters and replies of small requests about moving a camera, following targets, parking spaces, switches, audio
// inputs and regions of the picture. The library has no request classes for these records; applications define their
// own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct PatrolStatusEvent {
  uint32_t dwSize;
  int32_t Status;  // 1 begun, 2 ended, 3 failed
};
void Map(Fields f, PatrolStatusEvent& r);  // for writing only: writes a complete event with its code and action

struct SwitchStateList {
  uint32_t dwSize;
  int32_t count;
  int32_t Switch[16];  // 1 on, 2 off, 3 "OnFault"
};
bool Map(Fields f, SwitchStateList& r);  // for reading only; returns false if "state" is missing or no array

struct ParkingSpaceStatus {
  uint32_t dwSize;
  int32_t channel;
  char ParkingNum[32];
  uint32_t PresetNum;
  ExactBool HaveCar, ParkingFault;
  int32_t SnapTimes, SnapInterval;
};
void Map(Fields f, ParkingSpaceStatus& r);

struct PtzCommand {
  uint32_t dwSize;
  uint32_t channel;
  int32_t code;  // 0 up, 1 down, 2 left, 3 right, 4 set preset, 5 clear preset, 6 go to preset
  uint32_t arg1, arg2, arg3;
};
void Map(Fields f, PtzCommand& r);

struct TargetDisplay {
  uint32_t dwSize;
  int32_t channel;
  ExactBool displayTargetBox, displayTrackBox, displayTargetNumber;
};
void Map(Fields f, TargetDisplay& r);

struct TrackMode {
  uint32_t dwSize;
  int32_t channel;
  int32_t mode;  // 0 to 3; -1 any other or missing, not written
};
void Map(Fields f, TrackMode& r);

struct BallCameraPosition {
  uint32_t dwSize;
  int32_t channel;
  char ballip[64];
  uint16_t x, y;
  float zoom;
};
void Map(Fields f, BallCameraPosition& r);

struct AudioInputCaps {
  uint32_t dwSize;
  int32_t Mic, LineIn;  // how many microphones and line inputs there are
};
void Map(Fields f, AudioInputCaps& r);

struct RegionModeRect {
  uint32_t dwSize;
  int32_t mode;  // 0 the whole picture, 1 automatic, 2 inside the regions of interest, 3 outside of them
  Rect rect;
};
void Map(Fields f, RegionModeRect& r);

}  // namespace Quorin
