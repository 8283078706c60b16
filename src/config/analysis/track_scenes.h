// The scenes in which a PTZ camera tracks objects.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct TrackSingleScene {
  uint32_t dwSize;
  int32_t AlarmDelay, PresetID;
};
struct TrackTourPoint {
  uint32_t dwSize;
  int32_t PresetID, Duration;
};
struct TrackMultiScene {
  uint32_t dwSize;
  int32_t AlarmDelay;
  int32_t TourPathNum;
  TrackTourPoint TourPath[10];
  int32_t PriorMode;  // what has priority: 1 detection, 2 switching
};
struct TrackFullScene {
  uint32_t dwSize;
  int32_t AlarmDelay, PresetID, Duration;
};
static_assert(sizeof(TrackMultiScene) == 136 && sizeof(TrackFullScene) == 16);

struct TrackPositionLimit {
  uint32_t dwSize;
  ExactBool Enable;
  int32_t Type, Top, Bottom, Left, Right;
};
struct TrackScene {
  uint32_t dwSize;
  int32_t PresetID;
  char Name[128];
  int32_t Duration;
  double MaxZoom;
  TrackPositionLimit PositionLimit;
  int32_t Regression;
  int32_t Direction;  // 1 approaching, 2 leaving, 3 both, 4 westward, 5 eastward, 6 northward, 7 southward, 8 other
};
static_assert(sizeof(TrackPositionLimit) == 28 && sizeof(TrackScene) == 192);

struct IntelliTrackSceneConfig {
  uint32_t dwSize;
  ExactBool Enable;
  int32_t Type;
  double MaxZoom;
  char Category[128];
  TrackSingleScene SingleScene;
  TrackMultiScene MultiScene;
  TrackFullScene FullScene;
  int32_t SceneNum;
  TrackScene Scene[10];
  double CameraHeight;
  int32_t IdleDelay;
  int32_t TrackMode;  // 1 indoors, 2 outdoors, 3 in a classroom
};
static_assert(sizeof(IntelliTrackSceneConfig) == 2256);

}  // namespace Quorin
