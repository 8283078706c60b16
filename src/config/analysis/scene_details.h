// The details of a scene, such as the height of the camera. Which of them a scene has depends on its type.
#pragma once
#include "Mapping/times.h"
#include "config/analysis/traffic_scene.h"

namespace Quorin {

struct FaceSceneDetail {
  double CameraHeight, CameraDistance;
  CountOrNone MainDirectionNum;
  RegionPoint MainDirection[20];
  uint8_t FaceAngleDown, FaceAngleUp, FaceAngleLeft, FaceAngleRight;
  int32_t DetectType;  // 1 small faces, 2 large faces, 3 both
};
static_assert(sizeof(FaceSceneDetail) == 192);
void Map(Fields f, FaceSceneDetail& r);

struct NormalSceneDetail {
  float CameraHeight, CameraAngle, CameraDistance;
  RegionPoint Landline[2];
};
static_assert(sizeof(NormalSceneDetail) == 28);
template <class T> void MapNormalScene(Fields f, T& r) {
  f("CameraHeight", r.CameraHeight);
  f("CameraDistance", r.CameraDistance);
  f("CameraAngle", r.CameraAngle);
  f.exactly("Landline", r.Landline);
}

struct PatrolSceneDetail {
  CountOrNone PlateHintNum;
  char PlateHints[8][128];
};
static_assert(sizeof(PatrolSceneDetail) == 1028);

struct AnatomyTempSceneDetail {
  int32_t FaceDetectType;  // 1 visual, 2 thermal, 3 switched by time
  uint32_t FaceAngleUp, FaceAngleRight, FaceRollRight;
  Bool TempOptimization, EyesWidthDetection;
  uint8_t Reserved[1016];
  struct TimeSection TimeSection;
};
static_assert(sizeof(AnatomyTempSceneDetail) == 1068);
void Map(Fields f, AnatomyTempSceneDetail& r);

struct VehicleCalibration {
  Given32 HasSizes;  // set if all three sizes were read; if false, nothing of this record is written
  uint32_t VehicleWidth, CamHeight, CamToCarhead;
  PointU32 CenterPoint;
};
static_assert(sizeof(VehicleCalibration) == 24);
void Map(Fields f, VehicleCalibration& r);

struct ParkingAreaMode {
  char Name[32];
  uint32_t Count;
  int32_t AreaNum;
  RegionPoint Area[20];
  int32_t SpaceType;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[60];
};
struct ParkingSpaceMode {
  char ParkNo[32];
  RegionPoint Coordinate;
  int32_t SpaceType;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[60];
};
struct ParkingStatistics {
  char StatisticsMode[16];
  int32_t AreaModeNum;
  ParkingAreaMode AreaMode[128];
  int32_t SpaceModeNum;
  ParkingSpaceMode SpaceMode[128];
  uint32_t ConfidenceFilter;
};
static_assert(sizeof(ParkingStatistics) == 47132);
void Map(Fields f, ParkingStatistics& r);

enum class SceneKind : uint8_t { None, Traffic, Normal, Patrol, FaceDetection, FaceRecognition, Crowd, AnatomyTemp };
SceneKind KindOfScene(const char* type, size_t size);
template <size_t N> SceneKind KindOfScene(const char (&type)[N]) { return KindOfScene(type, N); }

}  // namespace Quorin
