// The global settings of a camera's video analysis, such as its scenes, lanes and calibration.
#pragma once
#include "config/analysis/calibration.h"
#include "config/analysis/scenes.h"

namespace Quorin {

struct TimePeriodInfo {
  TimeOfDay Day[2], Night[2];  // begin and end
  int32_t SwitchMode;          // 1 by colour, 2 by brightness, 3 by position
  int32_t Longitude, Latitude;
};
static_assert(sizeof(TimePeriodInfo) == 60);

struct AnalyseGlobalInfo {  // "RemoteVideoAnalyseGlobal", "VideoAnalyseGlobal"
  char SceneType[128];
  // This record has members for the details of several types of scenes. SceneType and the further types in Types or
  // ShortTypes mostly decide which of these members are read and written. FaceDetection and FaceRecognition also have a
  // CameraHeight and a CameraDistance: to change one of these values, change it in all three places.
  double CameraHeight, CameraDistance;
  RegionPoint NearDetectPoint, FarDetectPoint;
  int32_t NearDistance, FarDistance;
  char Type[128];
  CountOrNone LaneNum;
  TrafficLane Lanes[8];
  CountOrNone PlateHintNum;
  char PlateHints[8][128];
  TrafficRoad Road;
  int32_t StaffNum;
  CalibrateStaff Staffs[20];
  CalibrateAreaGroup CalibrateArea;
  Given32 HasFaceRecognition;  // set by reading, ignored by writing
  FaceSceneDetail FaceRecognition;
  Given HasJitter, HasDejitter;  // set by reading, ignored by writing
  int32_t Jitter;
  Bool Dejitter;
  Given32 HasRuleMode;  // see TrafficSceneDetail
  int32_t RuleMode;
  int32_t CustomDataLength;
  char CustomData[1024];
  double CameraAngle;
  RegionPoint Landline[2];
  Given32 HasFaceDetection;  // set by reading, ignored by writing
  FaceSceneDetail FaceDetection;
  TimeOfDay Day[2], Night[2];  // see TimePeriodInfo
  uint32_t MaxTimePeriods;     // capacity of TimePeriods, set by the caller
  int32_t TimePeriodNum;
  TimePeriodInfo* TimePeriods;  // the caller's array, with `MaxTimePeriods` elements
  uint32_t MaxCalibrateAreas;   // capacity of CalibrateAreas, set by the caller
  int32_t CalibrateAreaNum;
  CalibrateAreaGroup* CalibrateAreas;  // the caller's array, with `MaxCalibrateAreas` elements
  int32_t SwitchMode;                  // see TimePeriodInfo
  int32_t SceneNum;
  SceneListEntry Scenes[32];
  int32_t ShortTypeNum;
  char ShortTypes[8][16];
  int32_t Depth;  // see SceneListEntry
  int32_t PtzPresetId;
  int32_t Longitude, Latitude;
  Bool HasTypes;  // the caller sets it after changing Types, and clears it after changing ShortTypes
  int32_t TypeNum;
  char Types[32][128];
  AnatomyTempSceneDetail AnatomyTemp;
  uint8_t Reserved1[1024];
  SceneDetectRegion* DetectRegions;  // the caller's array, with `MaxDetectRegions` elements
  int32_t MaxDetectRegions;          // capacity of DetectRegions, set by the caller
  int32_t DetectRegionNum;           // how many regions were read; writing takes all MaxDetectRegions elements
  struct VehicleCalibration VehicleCalibration;
  uint8_t Reserved2[48];
  Bool ParkingSpaceChangeEnable;
  // The code of SceneType in RuleClassNames, or 0 if SceneType has no code. The type is written as the name of this
  // code, or as SceneType if the code has no name.
  int32_t SceneClass;
  int32_t TypeClassNum;
  // The types as codes of RuleClassNames. Writing prefers these codes to the names in Types and ShortTypes: to change
  // or remove a type, change or remove its code, too.
  int32_t TypeClasses[32];
  struct ParkingStatistics ParkingStatistics;
};
static_assert(sizeof(AnalyseGlobalInfo) == 6611800);
void Map(Fields f, AnalyseGlobalInfo& r);

}  // namespace Quorin
