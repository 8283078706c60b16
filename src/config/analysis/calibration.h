// Calibration: which distances in a camera's picture stand for which real distances.
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct CalibrateStaff {
  RegionPoint Start, End;
  float Length;
  int32_t Type;  // 1 horizontal, 2 vertical, 3 any, 4 a cross
};

struct CalibrateAreaInfo {
  int32_t LineNum;
  RegionPoint Line[20];
  float Length;
  int32_t AreaNum;
  RegionPoint Area[20];
  int32_t StaffNum;
  CalibrateStaff Staffs[20];
  int32_t Type;    // 1 ground, 2 horizontal, 3 vertical, 4 any
  int32_t Method;  // 1 scene, 2 lane, 3 plate, 4 stereo
};
static_assert(sizeof(CalibrateAreaInfo) == 824);
void Map(Fields f, CalibrateStaff& r);
void Map(Fields f, CalibrateAreaInfo& r);

struct CalibrateAreaGroup {
  int32_t AreaNum;
  CalibrateAreaInfo Areas[10];
};
static_assert(sizeof(CalibrateAreaGroup) == 8244);

struct VideoAnalyseCalibrateInfo {
  int32_t SceneID, PtzPresetID;
  Given32 HasCalibrateArea;  // set by reading, ignored by writing
  CalibrateAreaGroup CalibrateArea;
  int32_t Pan, Tilt;  // in tenths of a degree
  int32_t Zoom;       // 0 to 128
};
static_assert(sizeof(VideoAnalyseCalibrateInfo) == 8268);

struct VideoAnalyseCalibrateList {  // "VideoAnalyseCalibrate"
  int32_t MaxCount;                 // capacity of Scenes, set by the caller
  int32_t Count;
  VideoAnalyseCalibrateInfo* Scenes;  // the caller's array, with `MaxCount` elements
};
static_assert(sizeof(VideoAnalyseCalibrateList) == 16);

}  // namespace Quorin
