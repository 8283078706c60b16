// All settings of a camera's analysis but its modules and rules.
#pragma once
#include "config/analysis/calibration.h"
#include "config/analysis/scenes.h"

namespace Quorin {

struct TimePeriodInfo {
  TimeOfDay Day[2], Night[2];  // from and to
  int32_t SwitchMode;          // 1 by colour, 2 by brightness, 3 by position
  int32_t Longitude, Latitude;
};
static_assert(sizeof(TimePeriodInfo) == 60);

struct AnalyseGlobalInfo {  // "RemoteVideoAnalyseGlobal", "VideoAnalyseGlobal"
  char SceneType[128];
  // The scene's detail: what its type and each of the list's needs. FaceDetection has a camera height,
  // too: that of the last type is written.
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
  Given32 HasFaceRecognition;
  FaceSceneDetail FaceRecognition;
  Given HasJitter, HasDejitter;  // only read
  int32_t Jitter;
  Bool Dejitter;
  Given32 HasRuleMode;  // as in TrafficSceneDetail
  int32_t RuleMode;
  int32_t CustomDataLength;
  char CustomData[1024];
  double CameraAngle;
  RegionPoint Landline[2];
  Given32 HasFaceDetection;
  FaceSceneDetail FaceDetection;
  TimeOfDay Day[2], Night[2];
  uint32_t MaxTimePeriods;
  int32_t TimePeriodNum;
  TimePeriodInfo* TimePeriods;  // the caller's, like all lists behind pointers
  uint32_t MaxCalibrateAreas;
  int32_t CalibrateAreaNum;
  CalibrateAreaGroup* CalibrateAreas;
  int32_t SwitchMode;  // as in TimePeriodInfo
  int32_t SceneNum;
  SceneListEntry Scenes[32];
  int32_t ShortTypeNum;
  char ShortTypes[8][16];
  int32_t Depth;  // as in SceneListEntry
  int32_t PtzPresetId;
  int32_t Longitude, Latitude;
  Bool HasTypes;  // the long ones count
  int32_t TypeNum;
  char Types[32][128];
  AnatomyTempSceneDetail AnatomyTemp;
  uint8_t Reserved1[1024];
  SceneDetectRegion* DetectRegions;
  int32_t MaxDetectRegions, DetectRegionNum;
  struct VehicleCalibration VehicleCalibration;
  uint8_t Reserved2[48];
  Bool ParkingSpaceChangeEnable;
  int32_t SceneClass;  // SceneType as a code of RuleClassNames, which counts; 0 when it has none
  int32_t TypeClassNum;
  int32_t TypeClasses[32];  // the same for the first eight of Types: whoever removes one, removes it here, too
  struct ParkingStatistics ParkingStatistics;
};
static_assert(sizeof(AnalyseGlobalInfo) == 6611800);
void Map(Fields f, AnalyseGlobalInfo& r);

}  // namespace Quorin
