// Masters, which are cameras that find targets, and slaves, which are dome cameras that zoom in on these targets.
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct MasterSlaveTrackerCollect {  // "masterSlaveTracker.factory.getCollect"
  uint32_t dwSize;
  int32_t Channels;
};
static_assert(sizeof(MasterSlaveTrackerCollect) == 8);

struct MasterSlaveCamera {
  char Type[64], SceneType[64];
};
struct MasterSlaveCameraList {
  int32_t Count;
  MasterSlaveCamera Entries[64];
};
static_assert(sizeof(MasterSlaveCameraList) == 8196);

// Reading and writing cut off the fractions of all floats but the three times.
struct MasterSlaveTrackerGlobal {
  uint32_t dwSize;
  float MaxZoom, MinZoom, ExpectMultiple;
  float PollTrackTime, SelectPointTrackTime, ManualSelectObjectTrackTime;
  float ExpectMultipleEngleX, ExpectMultipleEngleY;
  float TargetFaceSize[2];
  float MinFocus, MaxFocus;
  // 0 a fixed multiple or missing, 1 adapted to the analysis, 2 an adapted multiple; -1 any other, not written
  int32_t ZoomType;
  // 0 alarms, 1 manually selected objects, 2 automatically selected objects, 3 selected points, 4 mixed, 5 controlled
  // by the dome itself
  int32_t TrackingMode;
  MasterSlaveCameraList Cameras, Domes;
  int32_t TrackZoomLevel;
  Bool ReturnPtzPreset;
};
static_assert(sizeof(MasterSlaveTrackerGlobal) == 16460);

struct MasterSlaveTrackerCaps {  // "capsManager.get&MasterSlaveTracker"
  uint32_t dwSize;
  uint8_t SupportedTrackingModes[6];  // 1 at the index of each supported TrackingMode of MasterSlaveTrackerGlobal
  MasterSlaveCameraList Cameras, Domes;
};
static_assert(sizeof(MasterSlaveTrackerCaps) == 16404);

struct CalibrateMatrix {
  char SlaveSN[128];
  uint32_t Count, Matrix[8];
};
static_assert(sizeof(CalibrateMatrix) == 164);

struct CalibratePointPair {
  int32_t Master[2];
  float Slave[3];
};
static_assert(sizeof(CalibratePointPair) == 20);

struct CalibrateMatrixEx {
  char MasterSN[128], SlaveSN[128];
  uint32_t MatrixNum, Matrix[32];
  uint32_t PointPairNum;
  CalibratePointPair PointPairs[10];
  ExactGiven HasExpectRatio;
  float ExpectRatio[2];
};
static_assert(sizeof(CalibrateMatrixEx) == 604);

// The command "CalibrateMatrix" uses this record if the caller's buffer has exactly its size, and otherwise the record
// CalibrateMatrix.
struct CalibrateMatrixExList {
  uint32_t MaxCount;  // capacity of Elements, set by the caller
  uint32_t Count;
  CalibrateMatrixEx* Elements;  // the caller's array, with `MaxCount` elements
};
static_assert(sizeof(CalibrateMatrixExList) == 16);

struct MasterSlaveGlobalConfig {
  Bool Enable, AutoTrack;
  int32_t AutoTrackTime[2], LocateUnlockTime;
  CountOrNone PriorityAreaNum;  // how many areas the device has, even if there are more than 8
  Rect PriorityAreas[8];
  uint32_t TrackZoomScale;
};
static_assert(sizeof(MasterSlaveGlobalConfig) == 156);

struct MasterSlaveGroupMaster {
  int32_t Channel;
  char Serial[48];
};
struct MasterSlaveGroupSlaver {
  int32_t Channel;
  char Serial[48];
  int32_t RegionNum;
  RegionPoint Region[20];
};
struct MasterSlaveGroupConfig {
  char Name[64];
  int32_t Group;
  int32_t MasterType;  // 1 a fish-eye, 2 a camera
  int32_t MasterNum;
  MasterSlaveGroupMaster Master[5];
  int32_t SlaverNum;
  MasterSlaveGroupSlaver Slaver[5];
};
static_assert(sizeof(MasterSlaveGroupConfig) == 1420);

}  // namespace Quorin
